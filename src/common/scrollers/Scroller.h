#pragma once
#include <deque>

#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace QXCommon {

/// The sums of scrolling: content that follows a finger, flies on when let go and springs back from its
/// ends. Each update tells how far to move the content.
class Scroller {
 public:
  static constexpr float EndZoneRollBackEase = 4;          ///< speed back for each unit beyond the end
  static constexpr float EndZoneSpeedPercentage = 0.25f;   ///< of the finger's, beyond the end
  static constexpr int SpeedSampleLenght = 5;
  static constexpr float EquivalentToZero = 0.01f;         ///< squared speed at which it comes to rest
  enum class ScrollerState { Idle, Scrolling, Decelerating };

  Scroller(const Bounds& viewport, const Bounds& container, float maxReleaseSpeed, float decelerationSpeed)
      : viewportBounds(viewport), containerBounds(container), maxReleaseSpeed(maxReleaseSpeed),
        decelerationSpeed(decelerationSpeed) {}

  void DoTouch(Vec2 touchPosition);
  Vec2 DoUpdate(Vec2 touchPosition, float deltaTime);  ///< the position counts only while a finger is down
  void DoUntouch();
  bool IsOutOfBound() const { Vec2 correction; return NeedCorrection(correction); }
  ScrollerState State() const { return state; }

 private:
  bool NeedCorrection(Vec2& correction) const;  // how far the content has to go back, on each axis
  Vec2 GetDeceleratingSpeed(float deltaTime) const;
  Vec2 GetReleaseSpeed() const;

  Bounds viewportBounds, containerBounds;  // the container's goes along with the content
  float maxReleaseSpeed, decelerationSpeed;
  ScrollerState state = ScrollerState::Idle;
  Vec2 lastTouchPosition, speed;
  std::deque<Vec2> touchSpeeds;  // the newest last
};

}  // namespace QXCommon
