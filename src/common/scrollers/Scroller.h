#pragma once
#include <deque>

#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace QXCommon {

/// Calculates how scrolled content moves. The content follows a finger, slides on when it is let go, and springs back if it has
/// moved beyond its end.
class Scroller {
 public:
  static constexpr float EndZoneRollBackEase = 4;          ///< speed of springing back: this many times the remaining distance per second
  static constexpr float EndZoneSpeedPercentage = 0.25f;   ///< share of the finger's speed for content that was pulled beyond its end
  static constexpr int SpeedSampleLenght = 5;
  static constexpr float EquivalentToZero = 0.01f;         ///< squared speed below which the content stops
  enum class ScrollerState { Idle, Scrolling, Decelerating };

  Scroller(const Bounds& viewport, const Bounds& container, float maxReleaseSpeed, float decelerationSpeed)
      : viewportBounds(viewport), containerBounds(container), maxReleaseSpeed(maxReleaseSpeed),
        decelerationSpeed(decelerationSpeed) {}

  void DoTouch(Vec2 touchPosition);
  /// Returns how far to move the content. `touchPosition` only counts while a finger is down.
  Vec2 DoUpdate(Vec2 touchPosition, float deltaTime);
  void DoUntouch();
  bool IsOutOfBound() const { Vec2 correction; return NeedCorrection(correction); }
  ScrollerState State() const { return state; }

 private:
  bool NeedCorrection(Vec2& correction) const;  // sets how far the content must move back; returns false if it needn't
  Vec2 GetDeceleratingSpeed(float deltaTime) const;
  Vec2 GetReleaseSpeed() const;

  Bounds viewportBounds, containerBounds;  // containerBounds is moved with the content
  float maxReleaseSpeed, decelerationSpeed;
  ScrollerState state = ScrollerState::Idle;
  Vec2 lastTouchPosition, speed;
  std::deque<Vec2> touchSpeeds;  // the content's speed in the last steps with a finger, the newest last
};

}  // namespace QXCommon
