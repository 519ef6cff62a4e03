#include "game/core/world/Veil.h"

#include "engine/drawing/DrawList.h"

namespace QX::Vesk::Core {

void Veil::Describe(Description& d) {
  Renderer::Describe(d);
  d("opacity", opacity);
}

void Veil::Draw(DrawList& list) {
  Color seen = color;
  seen.a *= opacity;
  list.AddRect({-Size.x / 2, -Size.y / 2, Size.x, Size.y}, Owner().World(), seen);
}

void Glow::Draw(DrawList& list) {
  if (picture) list.AddLight(*picture, DrawnAt(), color);
}

}  // namespace QX::Vesk::Core
