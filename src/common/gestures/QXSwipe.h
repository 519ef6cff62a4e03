#pragma once
#include "common/gestures/QXGesture.h"

namespace QXCommon {

enum class SwipeDirection {
  Left = 1, Right = 2, Up = 4, Down = 8, UpLeft = 16, DownLeft = 32, UpRight = 64, DownRight = 128,
  Horizontal = Left | Right, Vertical = Up | Down, Cardinal = Horizontal | Vertical,
  DiagonalUp = UpLeft | UpRight, DiagonalDown = DownLeft | DownRight,
  DiagonalLeft = UpLeft | DownLeft, DiagonalRight = UpRight | DownRight, Diagonal = DiagonalUp | DiagonalDown,
  RightSide = Right | DiagonalRight, LeftSide = Left | DiagonalLeft,
  TopSide = Up | DiagonalUp, BottomSide = Down | DiagonalDown, All = Cardinal | Diagonal,
};

struct QXSwipeResult {
  SwipeDirection swipeDirection{};  ///< always a single one
  float velocity = 0;               ///< centimetres a second
  Vec2 startPoint, endPoint;        ///< pixels
};

/// A straight stroke, told as soon as it is long enough.
class QXSwipe : public QXGesture {
 public:
  /// Without a limit of time when that is 0 or less.
  QXSwipe(float minDistanceToSwipe, float maxTimeToSwipe);
  Event<QXSwipeResult> OnSwipe;

  Vec2 StartPoint() const { return touchPoints.empty() ? Vec2{} : touchPoints.front(); }
  Vec2 EndPoint() const { return touchPoints.empty() ? Vec2{} : touchPoints.back(); }
  static SwipeDirection GetDirection(float swipeAngle);  ///< degrees, clockwise from the right
  static bool IsAngleInRange(float angle, float referenceAngle, float delta);

  void TouchDown(QXTouch* touch) override;
  void Touching(QXTouch* touch) override;
  void TouchUp(QXTouch* touch) override;
  void TriggerEvent() override;
  void Reset() override;

 private:
  bool IsComplete();
  static constexpr float trueSwipeRatio = 1.1f;  // how much longer than straight the way may be
  float maxTime;
  float minDistance;
  float swipeVelocity = 0;
  std::vector<Vec2> touchPoints;
  double startTime = 0;
  SwipeDirection swipeDirection{};
};

}  // namespace QXCommon
