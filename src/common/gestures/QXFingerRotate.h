#pragma once
#include <optional>

#include "common/gestures/QXGesture.h"

namespace QXCommon {

enum class RotateDirection { Left, Right };  ///< right is clockwise

struct QXFingerRotateResult {
  RotateDirection rotateDirection = RotateDirection::Left;
  float rotateValocity = 0;    ///< accumulatedAngle divided by the seconds since the gesture began
  float deltaAngle = 0;        ///< degrees in the last step; clockwise is positive
  float accumulatedAngle = 0;
};

/// Recognises a finger that draws a circle.
class QXFingerRotate : public QXGesture {
 public:
  /// The gesture begins once the finger exceeds all three minimums: centimetres, degrees, and degrees a second. If all are 0, it
  /// begins with the touch. Turns against the allowed direction don't count.
  QXFingerRotate(float minimumFingerDistance, float minAngleToStart, float minVelocityToStart,
                 std::optional<RotateDirection> allowedRotateDirection = {});
  Event<QXFingerRotateResult> OnRotateStart;  ///< raised once, before the first OnRotate
  Event<QXFingerRotateResult> OnRotate;       ///< raised in each step until the finger is lifted
  Event<QXFingerRotateResult> OnRotateEnd;    ///< passes the last result again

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
  Vec2 lastPosition, currentPosition;  // start and end of the finger's last movement
  double startTime = 0;
  float accumulatedAngle = 0;
  float deltaAngle = 0;
  QXFingerRotateResult fingerRotateResult;
};

}  // namespace QXCommon
