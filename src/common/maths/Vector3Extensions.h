/*
 * Offers small vector calculations that return a new value and leave their arguments unchanged.
 * The scrollers use the clamping to limit speeds, and Vector3Helper builds its angles in the axis
 * planes on GetCWAngleInPlane.
 */
#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QXCommon {

class Vector3Extensions {
 public:
  static Vec3 CopyChangeX(Vec3 v, float x) { return {x, v.y, v.z}; }
  static Vec3 CopyChangeY(Vec3 v, float y) { return {v.x, y, v.z}; }
  static Vec3 CopyChangeZ(Vec3 v, float z) { return {v.x, v.y, z}; }
  static Vec3 CopyChangeXY(Vec3 v, float x, float y) { return {x, y, v.z}; }
  static Vec3 CopyChangeYZ(Vec3 v, float y, float z) { return {v.x, y, z}; }
  static Vec3 CopyChangeXZ(Vec3 v, float x, float z) { return {x, v.y, z}; }
  // Keeps the direction only, so a negative magnitude turns the vector round.
  static Vec3 CopyChangeMagnitude(Vec3 v, float magnitude) { return v.Normalized() * magnitude; }
  static Vec3 CopyClampMagnitude(Vec3 v, float min, float max) {
    // With limits 0 and 3, a length of 5 becomes 3, while a length of 2 stays.
    return CopyChangeMagnitude(v, Clamp(v.Length(), min, max));
  }
  // Ignores z: from (0, 0, 9) to (3, 4, 0) it is 5.
  static float DistanceInXYPlane(Vec3 a, Vec3 b) { return Vec2{a.x - b.x, a.y - b.y}.Length(); }
  static float DistanceInXZPlane(Vec3 a, Vec3 b) { return Vec2{a.x - b.x, a.z - b.z}.Length(); }
  static float DistanceInYZPlane(Vec3 a, Vec3 b) { return Vec2{a.y - b.y, a.z - b.z}.Length(); }
  /// In degrees; positive if the turn from `from` to `to` is clockwise.
  static float GetCWAngleInPlane(Vec2 from, Vec2 to);
};

}  // namespace QXCommon
