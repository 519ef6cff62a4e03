/*
 * Collects the positions of a finger and tests the whole path after each movement and once more at
 * the lift. A path that is quick, straight and long enough raises OnSwipe, and the reset after it
 * drops the finger, so the rest of that touch is ignored.
 */
#include "common/gestures/QXSwipe.h"

#include "common/gestures/QXGestureRecognizer.h"
#include "engine/time/Time.h"

namespace QXCommon {

QXSwipe::QXSwipe(float minDistanceToSwipe, float maxTimeToSwipe)
    : maxTime(maxTimeToSwipe), minDistance(minDistanceToSwipe) {}

void QXSwipe::TouchDown(QXTouch* touch) {
  if (state != QXGestureState::Idle) return;
  trackedTouches.push_back(touch);
  touchPoints.push_back(touch->touchPosition);
  startTime = Time::Now();
  SetState(QXGestureState::Began);
}

void QXSwipe::Touching(QXTouch* touch) {
  if (state != QXGestureState::Began || !IsTracked(touch)) return;
  touchPoints.push_back(touch->touchPosition);
  if (TryRecognize()) SetState(QXGestureState::Recognized);
}

void QXSwipe::TouchUp(QXTouch* touch) {
  if (state != QXGestureState::Began || !IsTracked(touch)) return;
  touchPoints.push_back(touch->touchPosition);
  SetState(TryRecognize() ? QXGestureState::Recognized : QXGestureState::FailedOrEnded);
}

bool QXSwipe::TryRecognize() {
  if (maxTime > 0 && Time::Now() - startTime > maxTime) return false;
  if (touchPoints.size() < 2) return false;
  float path = 0;
  for (size_t i = 1; i < touchPoints.size(); ++i) path += Distance(touchPoints[i - 1], touchPoints[i]);
  const Vec2 way = EndPoint() - StartPoint();
  // For 100 pixels of straight line the path may be up to 110 long. A finger that goes 60 right
  // and then 80 up has a path of 140 and fails.
  if (path > trueSwipeRatio * way.Length()) return false;
  if (QXGestureRecognizer::ScreenPixelsToCM(way.Length()) < minDistance) return false;
  swipeVelocity = Speed(QXGestureRecognizer::ScreenPixelsToCM(path), startTime);
  const float angle = std::atan2(way.y, way.x) * RadToDeg;
  // atan2 counts counter-clockwise, GetDirection clockwise. Straight up is 90 and becomes 270,
  // which is Up; exactly right is 0 and becomes 360, which no part contains, so it ends as Right.
  swipeDirection = GetDirection(360 - (angle < 0 ? angle + 360 : angle));
  return true;
}

SwipeDirection QXSwipe::GetDirection(float swipeAngle) {
  constexpr struct { float from; SwipeDirection direction; } parts[]{
      {292.5f, SwipeDirection::UpRight}, {247.5f, SwipeDirection::Up}, {202.5f, SwipeDirection::UpLeft},
      {157.5f, SwipeDirection::Left}, {112.5f, SwipeDirection::DownLeft}, {67.5f, SwipeDirection::Down},
      {22.5f, SwipeDirection::DownRight}};
  // Both borders belong to a part, and the first match wins: 292.5 is UpRight, not Up.
  for (auto& part : parts)
    if (swipeAngle >= part.from && swipeAngle <= part.from + 45) return part.direction;
  return SwipeDirection::Right;
}

bool QXSwipe::IsAngleInRange(float angle, float referenceAngle, float delta) {
  return angle >= referenceAngle - delta && angle <= referenceAngle + delta;
}

void QXSwipe::TriggerEvent() {
  OnSwipe({swipeDirection, swipeVelocity, StartPoint(), EndPoint()});
  // Comes after the event, so that listeners can still read StartPoint and EndPoint.
  Reset();
}

void QXSwipe::Reset() {
  QXGesture::Reset();
  touchPoints.clear();
}

}  // namespace QXCommon
