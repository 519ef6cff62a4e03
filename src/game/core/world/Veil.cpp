/*
 * Hands veils, glows and lamplight to the draw list, each as its own kind of entry.
 */
#include "game/core/world/Veil.h"

#include "engine/drawing/DrawList.h"

namespace QX::Vesk::Core {

void Veil::Describe(Description& d) {
  Renderer::Describe(d);
  d("opacity", opacity)("haze", haze);
}

void Veil::Draw(DrawList& list) {
  const float thickness = Clamp01(color.a * opacity);
  if (thickness <= 0) return;
  const Rect area{-Size.x / 2, -Size.y / 2, Size.x, Size.y};
  // Haze passes the thickness on as alpha. A shade instead runs from white to the full tint: at
  // thickness 0.5, a red of 0.2 becomes 0.6.
  if (haze) list.AddRect(area, Owner().World(), {color.r, color.g, color.b, thickness});
  else list.AddShade(area, Owner().World(), Lerp(White, Color{color.r, color.g, color.b, 1}, thickness));
}

void Glow::Draw(DrawList& list) {
  if (picture) list.AddLight(*picture, DrawnAt(), color);
}

void LampGlow::Draw(DrawList& list) {
  Glow::Draw(list);
  if (picture) list.AddLamp(*picture, DrawnAt(), color);
}

void Lamplight::Draw(DrawList& list) { list.AddLamplight(); }

}  // namespace QX::Vesk::Core
