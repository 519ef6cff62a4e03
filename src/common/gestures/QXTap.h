#pragma once
#include "common/gestures/QXGesture.h"

namespace QXCommon {

/// One or more taps, all within `maxDurationOfTap` seconds of the first touch-down.
class QXTap : public QXGesture {
 public:
  QXTap(int requiredNumberOfTaps, float maxDurationOfTap, float maxDistanceOfTouch);
  Event<int> OnTap;  ///< how many taps were asked for

  void TouchDown(QXTouch* touch) override;
  void Touching(QXTouch* touch) override;
  void TouchUp(QXTouch* touch) override;
  void TriggerEvent() override;
  void Reset() override;

 private:
  int requiredTaps;
  float maxDuration;
  float maxDistance;
  double startTime = 0;
  int tapCount = 0;
};

}  // namespace QXCommon
