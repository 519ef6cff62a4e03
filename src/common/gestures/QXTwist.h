#pragma once
#include "common/gestures/QXGesture.h"

namespace QXCommon {

struct QXTwistResult {
  float deltaAngle = 0;        ///< degrees since the last event; clockwise is positive
  float accumulatedAngle = 0;  ///< degrees since the twist began, from -180 to 180
};

/// Recognises two fingers that turn about each other.
class QXTwist : public QXGesture {
 public:
  explicit QXTwist(float minRotationToStart);
  Event<QXTwistResult> OnTwistStart, OnTwist, OnTwistEnd;

  float AngleBetweenFingers() const;

  void TouchDown(QXTouch* touch) override;
  void Touching(QXTouch* touch) override;
  void TouchUp(QXTouch* touch) override;
  void TriggerEvent() override;
  void Reset() override;

 private:
  void Begin();
  float minRotation;
  float deltaRotation = 0;
  float previousRotation = 0;
  float firstRotation = 0;    // the fingers' angle when the second one came down
  float initialRotation = 0;  // the fingers' angle when the twist began
  QXTwistResult twistResult;
};

}  // namespace QXCommon
