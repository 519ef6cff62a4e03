#pragma once
#include "common/gestures/QXGesture.h"

namespace QXCommon {

struct QXPinchResult {
  float deltaScale = 0;        ///< change of accumulatedScale since the last event
  float accumulatedScale = 1;  ///< the fingers' distance, divided by their distance at the start
};

/// Recognises two fingers that move apart or together.
class QXPinch : public QXGesture {
 public:
  explicit QXPinch(float minScaleDistanceToRecognize);
  Event<QXPinchResult> OnPinchStart, OnPinch, OnPinchEnd;

  float DistanceBetweenTouches() const;  ///< centimetres; never quite 0 for two fingers

  void TouchDown(QXTouch* touch) override;
  void Touching(QXTouch* touch) override;
  void TouchUp(QXTouch* touch) override;
  void TriggerEvent() override;
  void Reset() override;

 private:
  float minScaleDistance;
  float deltaScale = 0;
  float initialDistance = 0;   // centimetres between the fingers when the pinch was recognised
  float firstDistance = 0;     // the same distance when the second finger came down
  float previousDistance = 0;
  QXPinchResult pinchResult;
};

}  // namespace QXCommon
