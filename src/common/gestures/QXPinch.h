#pragma once
#include "common/gestures/QXGesture.h"

namespace QXCommon {

struct QXPinchResult {
  float deltaScale = 0;        ///< since the event before
  float accumulatedScale = 1;  ///< since the start
};

/// Two fingers that move apart or together.
class QXPinch : public QXGesture {
 public:
  explicit QXPinch(float minScaleDistanceToRecognize);
  Event<QXPinchResult> OnPinchStart, OnPinch, OnPinchEnd;

  float DistanceBetweenTouches() const;  ///< never quite 0

  void TouchDown(QXTouch* touch) override;
  void Touching(QXTouch* touch) override;
  void TouchUp(QXTouch* touch) override;
  void TriggerEvent() override;
  void Reset() override;

 private:
  float minScaleDistance;
  float deltaScale = 0;
  float initialDistance = 0;   // when the pinch began
  float firstDistance = 0;     // when the second finger came
  float previousDistance = 0;
  QXPinchResult pinchResult;
};

}  // namespace QXCommon
