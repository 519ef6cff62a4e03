#pragma once
#include "common/gestures/QXGesture.h"

namespace QXCommon {

/// Recognises one or more fingers that rest on the screen.
class QXHold : public QXGesture {
 public:
  /// The duration is in seconds. The distance is in pixels, unlike that of other gestures.
  QXHold(int requiredNumberOfTouches, float minDurationToHold, float allowedDistanceToMove);
  Event<float> OnHold;     ///< raised once; passes the seconds since the fingers came down
  Event<float> OnHoldEnd;  ///< raised after OnHold, when a finger is lifted or moves too far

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
