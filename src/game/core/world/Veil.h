#pragma once
#include "common/Prelude.h"
#include "engine/drawing/PictureRenderer.h"

namespace QX::Vesk::Core {

/// Coloured glass before everything behind it, as far as any view reaches: night, dark rooms, the stage for a
/// spotlight. It darkens and never greys. Far cheaper than a picture of that size.
class Veil : public Renderer {
  DESCRIBED(Veil, Renderer, "QX.Vesk.Core.Veil")
 public:
  static constexpr Vec2 Size{1000, 400};
  float opacity = 1;  ///< at its thickest; `color` says how much of that is seen
  bool haze = false;  ///< mist that covers, in place of glass

  Bounds LocalBounds() const override { return {Vec3(Size * -0.5f), Vec3(Size * 0.5f)}; }
  void Draw(DrawList& list) override;
};

/// The light around a lamp: a picture that brightens what lies behind it.
class Glow : public PictureRenderer {
  NAMED(Glow, PictureRenderer, "QX.Vesk.Core.Glow")
 public:
  void Draw(DrawList& list) override;
};

/// The light around a lamp that can be carried. It stays bright in the dark, and isn't drawn over friends in front of the lamp.
class LampGlow : public Glow {
  NAMED(LampGlow, Glow, "QX.Vesk.Core.LampGlow")
 public:
  void Draw(DrawList& list) override;
};

/// Brightens all LampGlows and shining particles behind it, which the dark of the place has shaded.
class Lamplight : public Renderer {
  NAMED(Lamplight, Renderer, "QX.Vesk.Core.Lamplight")
 public:
  Bounds LocalBounds() const override { return {Vec3(Veil::Size * -0.5f), Vec3(Veil::Size * 0.5f)}; }
  void Draw(DrawList& list) override;
};

}  // namespace QX::Vesk::Core
