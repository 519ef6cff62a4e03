#pragma once
#include <memory>

#include "engine/drawing/Picture.h"
#include "engine/math/Color.h"
#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"

namespace engine {

/// Shows the world as seen along the forward axis of its object. Cameras are drawn in the order of `depth`, the lowest first.
/// Points on the screen are in pixels from the lower left.
class Camera : public Component {
  DESCRIBED(Camera, Component, "Camera")
 public:
  float size = 5;                      ///< half the view's height, in units; not used with perspective
  float depth = 0;
  float nearPlane = 0.3f, farPlane = 1000;
  bool perspective = false;            ///< true: distant objects look smaller, and `fieldOfView` (degrees) replaces `size`
  float fieldOfView = 60;
  bool clears = true;                  ///< fills the camera's part of the screen with `background` first
  Color background{0.75f, 0.9f, 0.97f, 1};
  Rect viewport{0, 0, 1, 1};           ///< the part of the screen to draw on, 0 to 1
  LayerMask mask;
  std::shared_ptr<Texture> target;     ///< if set, the camera draws on this instead of the screen

  static Camera* Main();               ///< the first active camera with the tag "MainCamera", or null
  static const std::vector<Camera*>& All();  ///< the active cameras, sorted by `depth`

  Rect PixelRect() const;
  float Aspect() const;
  /// Returns the part of the world that the camera shows at z = 0.
  Rect View() const;
  Vec3 ScreenToWorld(Vec3 screen) const;    ///< the z of `screen` is the distance from the camera
  Vec3 WorldToScreen(Vec3 world) const;
  Vec3 ScreenToViewport(Vec3 screen) const;
  Vec3 ViewportToWorld(Vec3 viewport) const;
  Vec3 WorldToViewport(Vec3 world) const;
  Ray ScreenRay(Vec2 screen) const;         ///< the ray through a point on the screen, from the near plane on
  /// Immediately draws what the camera shows, even if it is disabled.
  Pixels Render(int width, int height);

  void OnEnable() override;
  void OnDisable() override;
};

/// Sizes are in pixels.
class Screen {
 public:
  static int Width();
  static int Height();
  static float Dpi();   ///< pixels per inch; 160 if the device doesn't tell
  static Rect SafeArea();
  /// Draws the frame again and returns it. Waits until all pictures are sharp.
  static Pixels Capture();
};

}  // namespace engine
