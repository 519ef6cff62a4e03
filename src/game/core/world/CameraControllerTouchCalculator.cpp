/*
 * Turns a finger's way in pixels into one of four directions, and measures lengths in centimetres
 * so that the shortest valid swipe is equally long on screens of different density.
 */
#include "game/core/world/CameraControllerTouchCalculator.h"

#include "engine/drawing/Camera.h"

namespace QX::Vesk::Core {

using Direction = CameraControllerDirection;

float CameraControllerTouchCalculator::ScreenPixelsPerCm() { return Screen::Dpi() / inchesToCentimeters; }

bool CameraControllerTouchCalculator::AssertMinTouchDistance(float pixels) {
  return ScreenDistanceToCm(pixels) >= minDistanceInCentimeters;
}

Direction CameraControllerTouchCalculator::GetTouchDirection(Vec2 start, Vec2 last) {
  const Vec2 way = (last - start).Normalized();
  float angle = std::atan2(way.y, way.x) * RadToDeg;
  if (angle < 0) angle += 360;
  // `atan2` counts counterclockwise, `GetDirection` clockwise: a swipe straight up gives 90 here
  // and is passed on as 270.
  return GetDirection(360 - angle);
}

Direction CameraControllerTouchCalculator::GetDirection(float swipeAngle) {
  if (IsAngleInRange(swipeAngle, 270, 30)) return Direction::Up;
  if (IsAngleInRange(swipeAngle, 90, 30)) return Direction::Down;
  if (IsAngleInRange(swipeAngle, 180, 60)) return Direction::Left;
  // What remains lies below 60 or above 300. It wraps around 0, so a single range couldn't cover
  // it.
  return Direction::Right;
}

bool CameraControllerTouchCalculator::IsAngleInRange(float angle, float referenceAngle, float delta) {
  return referenceAngle - delta <= angle && angle <= referenceAngle + delta;
}

}  // namespace QX::Vesk::Core
