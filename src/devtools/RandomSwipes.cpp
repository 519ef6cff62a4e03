#include "devtools/RandomSwipes.h"

#include <algorithm>

#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"

namespace QX::Vesk::Core {

std::optional<RandomRounds::Way> RandomSwipes::Begin() {
  const float width = float(Screen::Width()), height = float(Screen::Height());
  const Vec2 from(Random::Range(0.0f, width), Random::Range(0.0f, height));
  const float way = width * Random::Range(0.3f, 0.7f);
  const float x = from.x > width / 2 ? from.x - way : from.x + way;
  return Way{.from = from, .to = {std::clamp(x, 0.0f, width), from.y}, .steps = Random::Range(8, 30)};
}

void RandomSwipes::End() {
  if (HasLeft()) Complain("this swipe left the place");
}

}  // namespace QX::Vesk::Core
