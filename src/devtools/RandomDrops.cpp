#include "devtools/RandomDrops.h"

#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"

namespace QX::Vesk::Core {

std::optional<RandomRounds::Way> RandomDrops::Begin() {
  const Vec2 at(Random::Range(0.0f, float(Screen::Width())), Random::Range(0.0f, float(Screen::Height())));
  return Way{.from = at, .to = at};
}

void RandomDrops::End() {}

}  // namespace QX::Vesk::Core
