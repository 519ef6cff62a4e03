#pragma once
#include "common/Prelude.h"
#include "engine/drawing/PictureRenderer.h"

namespace QX::Vesk::Core {

/// Tints everything behind it like coloured glass, for a night or a dark room. Colours become darker, but not grey. This is much
/// faster than a picture of that size.
class Veil : public Renderer {
  DESCRIBED(Veil, Renderer, "QX.Vesk.Core.Veil")
 public:
  static constexpr Vec2 Size{1000, 400};
  float opacity = 1;  ///< Strength of the tint, from 0 to 1. `color.a` reduces it.
  bool haze = false;  ///< if true, covers like mist instead of tinting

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

/// Makes LampGlows and shining particles behind it bright again. Must be in front of the veils that darken them.
class Lamplight : public Renderer {
  NAMED(Lamplight, Renderer, "QX.Vesk.Core.Lamplight")
 public:
  Bounds LocalBounds() const override { return {Vec3(Veil::Size * -0.5f), Vec3(Veil::Size * 0.5f)}; }
  void Draw(DrawList& list) override;
};

}  // namespace QX::Vesk::Core
