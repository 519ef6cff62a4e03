#pragma once
#include <memory>

#include "engine/drawing/Picture.h"
#include "engine/math/Color.h"
#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"

namespace engine {

/// Looks along its object's forward axis and shows `size` units from its middle to the upper edge.
/// Cameras draw in the order of their depth, lowest first. Screen points are pixels from the lower left.
class Camera : public Component {
  DESCRIBED(Camera, Component, "Camera")
 public:
  float size = 5;                      ///< half the height seen, in world units
  float depth = 0;
  float nearPlane = 0.3f, farPlane = 1000;
  bool perspective = false;            ///< for rays and conversions of the few scenes with depth
  float fieldOfView = 60;
  bool clears = true;                  ///< fills its part of the screen with `background` first
  Color background{0.75f, 0.9f, 0.97f, 1};
  Rect viewport{0, 0, 1, 1};           ///< its part of the screen, 0 to 1
  LayerMask mask;
  std::shared_ptr<Texture> target;     ///< draws there instead of on the screen

  static Camera* Main();               ///< the first active one tagged "MainCamera"
  static const std::vector<Camera*>& All();  ///< active ones, lowest depth first

  Rect PixelRect() const;
  float Aspect() const;
  /// The part of the world in view, at the plane z = 0.
  Rect View() const;
  Vec3 ScreenToWorld(Vec3 screen) const;    ///< screen.z: distance from the camera
  Vec3 WorldToScreen(Vec3 world) const;
  Vec3 ScreenToViewport(Vec3 screen) const;
  Vec3 ViewportToWorld(Vec3 viewport) const;
  Vec3 WorldToViewport(Vec3 world) const;
  Ray ScreenRay(Vec2 screen) const;         ///< begins at the near plane
  /// Draws once now, even while disabled, and gives the pixels.
  Pixels Render(int width, int height);

  void OnEnable() override;
  void OnDisable() override;
};

/// The picture that is put together each display frame.
class Screen {
 public:
  static int Width();   ///< pixels
  static int Height();
  static float Dpi();   ///< 160 when the device doesn't say
  static Rect SafeArea();
  /// Draws the frame again and reads it, waiting for pictures that are still being prepared.
  static Pixels Capture();
};

}  // namespace engine
