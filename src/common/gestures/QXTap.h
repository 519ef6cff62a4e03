#pragma once
#include "common/gestures/QXGesture.h"

namespace QXCommon {

/// Recognises one or more taps. The last must end within `maxDurationOfTap` seconds after the first finger came down.
class QXTap : public QXGesture {
 public:
  QXTap(int requiredNumberOfTaps, float maxDurationOfTap, float maxDistanceOfTouch);
  Event<int> OnTap;  ///< called with the required number of taps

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
