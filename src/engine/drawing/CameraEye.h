#pragma once
#include "engine/drawing/Camera.h"

namespace engine {

class DrawList;
class Renderer;

/// A camera's placement, worked out once for many questions. In eye space x is right, y up and z the
/// distance from the camera.
class CameraEye {
 public:
  explicit CameraEye(const Camera& camera);
  Vec3 ToEye(Vec3 world) const { return inverse * (world - position); }
  Vec3 ToWorld(Vec3 eye) const { return turn * eye + position; }
  float Distance(Vec3 world) const { return Dot(forward, world - position); }
  /// Half of what is seen at this distance, up and sideways.
  Vec2 HalfSize(float distance) const;
  /// Whether it shows the renderer at all: layer, switches and place.
  bool Shows(const Renderer& renderer) const;

  /// Cameras that look straight along z, and may turn about it, draw world places as they are. For others each
  /// renderer's place is first moved into eye space.
  void Prepare(DrawList& list, const Renderer& renderer) const;
  float PixelsPerUnit() const;  ///< of a list for this camera
  /// From a list's units to the camera's part of the screen, -1 to 1: two rows of three.
  void ToClip(float (&matrix)[6]) const;

 private:
  const Camera& camera;
  float aspect;
  Vec3 position, forward;
  Quaternion turn, inverse;
  bool flat;
  Bounds seen;  // world, when flat
};

}  // namespace engine
