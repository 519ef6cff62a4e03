#pragma once
#include <optional>

#include "engine/drawing/Picture.h"
#include "engine/drawing/Renderer.h"

namespace engine {

/// Shows a vector picture at its object, tinted by `color`.
class PictureRenderer : public Renderer {
  DESCRIBED(PictureRenderer, Renderer, "PictureRenderer")
 public:
  std::shared_ptr<Picture> picture;
  bool flipX = false, flipY = false;
  /// Moves it within the world to the eye alone: its object, and all that stands on it, stays.
  std::optional<Affine> nudge;
  Bounds LocalBounds() const override;
  void Draw(DrawList& list) override;

 protected:
  Affine DrawnAt() const { return nudge ? *nudge * Owner().World() : Owner().World(); }
};

/// Shows a texture at a size in world units, middle at its object.
class TextureRenderer : public Renderer {
  DESCRIBED(TextureRenderer, Renderer, "TextureRenderer")
 public:
  std::shared_ptr<Texture> texture;
  Vec2 size{1, 1};
  Bounds LocalBounds() const override;
  void Draw(DrawList& list) override;
};

/// A line of even or changing width through points, with round ends.
class LineRenderer : public Renderer {
  DESCRIBED(LineRenderer, Renderer, "LineRenderer")
 public:
  std::vector<Vec2> points;
  float width = 0.1f, endWidth = -1;  ///< below 0: as `width`
  bool inWorld = false;               ///< points are world places, not local ones
  Bounds LocalBounds() const override;
  Bounds WorldBounds() const override;
  void Draw(DrawList& list) override;
};

}  // namespace engine
