#pragma once
#include "common/gestures/QXGesture.h"

namespace QXCommon {

/// One or more fingers that rest on the screen.
class QXHold : public QXGesture {
 public:
  /// The distance that a finger may move is in pixels here.
  QXHold(int requiredNumberOfTouches, float minDurationToHold, float allowedDistanceToMove);
  Event<float> OnHold;     ///< once, with the seconds held
  Event<float> OnHoldEnd;  ///< after OnHold, when a finger lifts or strays

  void TouchDown(QXTouch* touch) override;
  void Touching(QXTouch* touch) override;
  void TouchUp(QXTouch* touch) override;
  void TriggerEvent() override;

 private:
  float SecondsHeld() const;
  void End();
  int requiredTouches;
  float minDuration;
  float allowedDistance;
  double startTime = 0;
};

}  // namespace QXCommon
