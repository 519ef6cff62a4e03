/*
 * Works as a small state machine that its owner drives once per frame. DoTouch starts Scrolling,
 * in which DoUpdate follows the finger and samples the speed. DoUntouch turns the samples into a
 * release speed and starts Decelerating, which lasts until the speed is almost zero. DoUpdate
 * moves containerBounds by the same step that it returns, so the owner must apply each step to the
 * real content.
 */
#include "common/scrollers/Scroller.h"

#include <numeric>

#include "common/maths/Vector3Extensions.h"

namespace QXCommon {
namespace {

Vec2 Shorten(Vec2 v, float longest) { return Vector3Extensions::CopyClampMagnitude(v, 0, longest).XY(); }

/// Returns how far the content must move along one axis to cover the window. Smaller content must lie within the window instead.
float GetCorrection(float windowMin, float windowMax, float contentMin, float contentMax) {
  // Moving by low aligns the lower edges, and by high the upper ones. With a window from 0 to 10,
  // content from 2 to 30 gives -2 and -20, so it moves by -2, the shorter way. Content from -5 to
  // 20 gives 5 and -10; the signs differ, so it stays.
  const float low = windowMin - contentMin, high = windowMax - contentMax;
  const float way = low < 0 && high < 0 ? std::max(low, high) : low > 0 && high > 0 ? std::min(low, high) : 0;
  return std::abs(way) < 1e-5f ? 0 : way;
}

}  // namespace

void Scroller::DoTouch(Vec2 touchPosition) {
  touchSpeeds.clear();
  state = ScrollerState::Scrolling;
  lastTouchPosition = touchPosition;
  speed = {};
}

Vec2 Scroller::DoUpdate(Vec2 touchPosition, float deltaTime) {
  Vec2 delta;
  if (state == ScrollerState::Scrolling) {
    delta = touchPosition - lastTouchPosition;
    if (IsOutOfBound()) delta *= EndZoneSpeedPercentage;
    lastTouchPosition = touchPosition;
    // These samples include the slowdown beyond the end. A step without time is left out, as it
    // would divide by zero.
    if (deltaTime > 0) touchSpeeds.push_back(delta / deltaTime);
    if (touchSpeeds.size() > SpeedSampleLenght) touchSpeeds.pop_front();
  } else if (state == ScrollerState::Decelerating) {
    speed = GetDeceleratingSpeed(deltaTime);
    delta = speed * deltaTime;
    if (speed.LengthSquared() < EquivalentToZero) state = ScrollerState::Idle;
  }
  containerBounds.min += delta;
  containerBounds.max += delta;
  return delta;
}

void Scroller::DoUntouch() {
  state = ScrollerState::Decelerating;
  // The speed is an average of up to five steps, so a finger that rested for the last five
  // releases the content without a slide.
  speed = Shorten(GetReleaseSpeed(), maxReleaseSpeed);
}

bool Scroller::NeedCorrection(Vec2& correction) const {
  const Bounds &window = viewportBounds, &content = containerBounds;
  correction = {GetCorrection(window.min.x, window.max.x, content.min.x, content.max.x),
                GetCorrection(window.min.y, window.max.y, content.min.y, content.max.y)};
  return correction != Vec2{};
}

Vec2 Scroller::GetReleaseSpeed() const {
  if (touchSpeeds.empty()) return {};
  return std::accumulate(touchSpeeds.begin(), touchSpeeds.end(), Vec2{}) / static_cast<float>(touchSpeeds.size());
}

Vec2 Scroller::GetDeceleratingSpeed(float deltaTime) const {
  Vec2 back;
  NeedCorrection(back);
  back *= EndZoneRollBackEase;
  // With a speed and a deceleration of 30, a step of 0.1 seconds leaves 27. The lower limit of 0
  // keeps the content from turning back.
  Vec2 slower = Shorten(speed, std::max(speed.Length() - decelerationSpeed * deltaTime, 0.0f));
  // On an axis that is out of bounds, the pull back replaces the slide: 2 units too far gives a
  // speed of 8. The other axis goes on sliding.
  if (back.x != 0) slower.x = Clamp(back.x, -maxReleaseSpeed, maxReleaseSpeed);
  if (back.y != 0) slower.y = Clamp(back.y, -maxReleaseSpeed, maxReleaseSpeed);
  return slower;
}

}  // namespace QXCommon
