#pragma once
#include "engine/drawing/Camera.h"

namespace engine {

class DrawList;
class Renderer;

/// The position and view of a camera, calculated once for many conversions. In eye space, x points right, y up, and z is the
/// distance from the camera.
class CameraEye {
 public:
  explicit CameraEye(const Camera& camera);
  Vec3 ToEye(Vec3 world) const { return inverse * (world - position); }
  Vec3 ToWorld(Vec3 eye) const { return turn * eye + position; }
  float Distance(Vec3 world) const { return Dot(forward, world - position); }
  /// Returns half the width and height of the view at this distance from the camera, in units.
  Vec2 HalfSize(float distance) const;
  /// True if the renderer is visible, on a layer that the camera shows, and within the view.
  bool Shows(const Renderer& renderer) const;

  /// Prepares `list` for this renderer: if the camera is tilted or has perspective, positions are stored relative to the camera,
  /// otherwise as world positions.
  void Prepare(DrawList& list, const Renderer& renderer) const;
  float PixelsPerUnit() const;  ///< screen pixels for one unit of this camera's draw list
  /// Returns the matrix (two rows of three) from the draw list's units to the camera's part of the screen, where x and y go from -1
  /// to 1.
  void ToClip(float (&matrix)[6]) const;

 private:
  const Camera& camera;
  float aspect;
  Vec3 position, forward;
  Quaternion turn, inverse;
  bool flat;    // true if the camera looks straight along z, without perspective
  Bounds seen;  // the visible part of the world; only set if `flat`
};

}  // namespace engine
