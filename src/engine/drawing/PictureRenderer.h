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
  Color tint = White;  ///< Multiplied by `color` when the picture is drawn. The night darkens pictures with it.
  /// If set, the picture is drawn in another place, moved in world space. The object itself and everything on it stay.
  std::optional<Affine> nudge;
  Bounds LocalBounds() const override;
  void Draw(DrawList& list) override;

 protected:
  Affine DrawnAt() const { return nudge ? *nudge * Owner().World() : Owner().World(); }
};

/// Shows a texture, centred on its object, at a size in world units.
class TextureRenderer : public Renderer {
  DESCRIBED(TextureRenderer, Renderer, "TextureRenderer")
 public:
  std::shared_ptr<Texture> texture;
  Vec2 size{1, 1};
  Bounds LocalBounds() const override;
  void Draw(DrawList& list) override;
};

/// Shows a line through points, with round ends. Its width may change from start to end.
class LineRenderer : public Renderer {
  DESCRIBED(LineRenderer, Renderer, "LineRenderer")
 public:
  std::vector<Vec2> points;
  float width = 0.1f, endWidth = -1;  ///< In units. An `endWidth` below 0 means the same as `width`.
  bool inWorld = false;               ///< True: the points are world positions. False: they are relative to the object.
  Bounds LocalBounds() const override;
  Bounds WorldBounds() const override;
  void Draw(DrawList& list) override;
};

}  // namespace engine
