#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "game/core/world/CameraControllerDirection.h"

namespace QX::Vesk::Core {

/// Tells which way a finger swipes, and when it has gone far enough to be sure. All points are pixels.
class CameraControllerTouchCalculator {
 public:
  static constexpr float minDistanceInCentimeters = 0.2f;
  static constexpr float inchesToCentimeters = 2.54f;

  static float ScreenPixelsPerCm();
  static float ScreenDistanceToCm(float pixels) { return pixels / ScreenPixelsPerCm(); }
  static bool AssertMinTouchDistance(float pixels);
  static CameraControllerDirection GetTouchDirection(Vec2 start, Vec2 last);
  /// For an angle in degrees, clockwise from the right. Up and down take 60 degrees each, the sides the rest.
  static CameraControllerDirection GetDirection(float swipeAngle);
  static bool IsAngleInRange(float angle, float referenceAngle, float delta);
};

}  // namespace QX::Vesk::Core
