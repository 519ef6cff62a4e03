#pragma once
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/play/Stage.h"

namespace engine {

/// A stage that draws, with pictures made for tests. On its usual screen, one unit is 20 pixels.
struct DrawingStage : Stage {
  explicit DrawingStage(Vec2 screen = {200, 200}) : Stage({screen, true, Resources::ProjectFolder() + "../tests/engine/drawing/assets"}) {
    camera = AddCamera(5);
    camera->background = Black;
  }
  PictureRenderer* Show(const char* picture, Vec3 at, const Color& color = White, SceneObject* parent = nullptr) {
    auto* renderer = Add(picture, at, parent)->Add<PictureRenderer>();
    renderer->picture = Resources::Load<Picture>(picture);
    renderer->color = color;
    return renderer;
  }
  Camera* camera;
};

/// Returns the colour of a pixel as "#rrggbb". `screen` is counted from the lower left.
inline std::string ColorAt(const Pixels& pixels, Vec2 screen) {
  const auto* p = pixels.At(static_cast<int>(screen.x), pixels.height - 1 - static_cast<int>(screen.y));
  return Color{p[0] / 255.0f, p[1] / 255.0f, p[2] / 255.0f}.ToText();
}

constexpr Color Red{1, 0, 0}, Green{0, 1, 0}, Blue{0, 0, 1};

}  // namespace engine
