#pragma once
#include <optional>

#include "common/gestures/QXGesture.h"

namespace QXCommon {

enum class RotateDirection { Left, Right };  ///< right is clockwise

struct QXFingerRotateResult {
  RotateDirection rotateDirection = RotateDirection::Left;
  float rotateValocity = 0;    ///< degrees a second, the whole angle over the time since the gesture began
  float deltaAngle = 0;        ///< clockwise is positive
  float accumulatedAngle = 0;
};

/// One finger that draws a circle.
class QXFingerRotate : public QXGesture {
 public:
  /// Begins with the touch when the three are 0. Turns against the allowed direction don't count.
  QXFingerRotate(float minimumFingerDistance, float minAngleToStart, float minVelocityToStart,
                 std::optional<RotateDirection> allowedRotateDirection = {});
  Event<QXFingerRotateResult> OnRotateStart;  ///< once, before the first OnRotate
  Event<QXFingerRotateResult> OnRotate;       ///< every step until the finger lifts
  Event<QXFingerRotateResult> OnRotateEnd;    ///< with the last result

  void TouchDown(QXTouch* touch) override;
  void Touching(QXTouch* touch) override;
  void TouchUp(QXTouch* touch) override;
  void TriggerEvent() override;
  void Reset() override;

 private:
  static float GetAngleBetweenVectors(Vec2 from, Vec2 to);
  void Follow(Vec2 position);
  bool HasTurnedEnough(const QXTouch& touch) const;
  void Begin();
  void FillResult();

  float minDistance;
  float minAngle;
  float minVelocity;
  std::optional<RotateDirection> allowedDirection;
  Vec2 lastPosition, currentPosition;  // the ends of the last stretch
  double startTime = 0;
  float accumulatedAngle = 0;
  float deltaAngle = 0;
  QXFingerRotateResult fingerRotateResult;
};

}  // namespace QXCommon
