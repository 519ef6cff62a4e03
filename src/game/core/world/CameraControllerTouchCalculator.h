#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "game/core/world/CameraControllerDirection.h"

namespace QX::Vesk::Core {

/// Finds out the direction of a swipe, and whether it is long enough to be sure. All points are in pixels.
class CameraControllerTouchCalculator {
 public:
  static constexpr float minDistanceInCentimeters = 0.2f;
  static constexpr float inchesToCentimeters = 2.54f;

  static float ScreenPixelsPerCm();
  static float ScreenDistanceToCm(float pixels) { return pixels / ScreenPixelsPerCm(); }
  static bool AssertMinTouchDistance(float pixels);
  static CameraControllerDirection GetTouchDirection(Vec2 start, Vec2 last);
  /// Returns the direction of an angle in degrees, clockwise from the right. Up and down cover 60 degrees each.
  static CameraControllerDirection GetDirection(float swipeAngle);
  static bool IsAngleInRange(float angle, float referenceAngle, float delta);
};

}  // namespace QX::Vesk::Core
