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
  SwipeDirection swipeDirection{};  ///< a single direction, never a combination
  float velocity = 0;               ///< centimetres a second
  Vec2 startPoint, endPoint;        ///< pixels on the screen
};

/// Recognises a straight movement of a finger, as soon as it is long enough.
class QXSwipe : public QXGesture {
 public:
  /// The distance is in centimetres, the time in seconds. A time of 0 or less means no limit.
  QXSwipe(float minDistanceToSwipe, float maxTimeToSwipe);
  Event<QXSwipeResult> OnSwipe;

  Vec2 StartPoint() const { return touchPoints.empty() ? Vec2{} : touchPoints.front(); }
  Vec2 EndPoint() const { return touchPoints.empty() ? Vec2{} : touchPoints.back(); }
  static SwipeDirection GetDirection(float swipeAngle);  ///< `swipeAngle`: degrees, clockwise from the right
  static bool IsAngleInRange(float angle, float referenceAngle, float delta);

  void TouchDown(QXTouch* touch) override;
  void Touching(QXTouch* touch) override;
  void TouchUp(QXTouch* touch) override;
  void TriggerEvent() override;
  void Reset() override;

 private:
  bool TryRecognize();
  static constexpr float trueSwipeRatio = 1.1f;  // longest path of a swipe, as a multiple of the straight line
  float maxTime;
  float minDistance;
  float swipeVelocity = 0;
  std::vector<Vec2> touchPoints;
  double startTime = 0;
  SwipeDirection swipeDirection{};
};

}  // namespace QXCommon
