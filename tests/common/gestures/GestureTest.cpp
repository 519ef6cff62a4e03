/*
 * Feeds finger movements to the gestures and checks which events they raise and with which values.
 * A test creates its gestures as local objects, attaches a `Heard` to their events and adds them
 * to `QXGestureRecognizer`, whose list is shared by the whole program. The stage then plays the
 * fingers. Positions are in pixels while the gestures measure in centimetres, so `Cm` converts
 * between them. Several expected values are smaller than the finger's way, as they count from the
 * moment a gesture was recognised.
 */
#include <gtest/gtest.h>

#include <memory>

#include "common/gestures/QXFingerRotate.h"
#include "common/gestures/QXGestureRecognizer.h"
#include "common/gestures/QXHold.h"
#include "common/gestures/QXPinch.h"
#include "common/gestures/QXSwipe.h"
#include "common/gestures/QXTap.h"
#include "common/gestures/QXTwist.h"
#include "engine/play/Stage.h"

namespace QXCommon {
namespace {

constexpr float Cm = 160 / 2.54f;  // pixels in a centimetre, if the screen's density is unknown

// Remembers the latest value of an event and how often it was raised.
template <class T> struct Heard {
  int times = 0;
  T last{};
  void Hear(T value) { last = value, ++times; }
};
// The listeners are kept until the program ends, so an event never calls a deleted one. Each has
// its own allocation, as the returned pointer must stay valid when the vector grows.
template <class T> Heard<T>* Listen(Event<T>& event) {
  static std::vector<std::unique_ptr<Heard<T>>> all;
  all.push_back(std::make_unique<Heard<T>>());
  event.Add(all.back().get(), &Heard<T>::Hear);
  return all.back().get();
}

struct GestureTest : testing::Test {
  Stage stage;
  // The recognizer's list outlasts the test, so it is emptied for the next one.
  ~GestureTest() override { QXGestureRecognizer::RemoveAllGestures(); }
  /// Moves a finger along a circle from its top, clockwise if `degrees` is positive.
  void Circle(float degrees, int steps = 36) {
    for (int i = 0; i <= steps; ++i) {
      // Using the sine for x and the cosine for y puts angle 0 at the top and makes positive
      // angles run clockwise. The first position presses the finger; the caller has to release it.
      const float angle = degrees * i / steps * DegToRad;
      const Vec2 at = Vec2{600, 300} + 2 * Cm * Vec2{std::sin(angle), std::cos(angle)};
      i ? stage.MoveTo(at) : stage.Press(at);
    }
  }
};

TEST_F(GestureTest, OnlyQuickTapsCountAsADoubleTap) {
  QXTap tap(2, 0.5f, 0.5f);
  auto* heard = Listen(tap.OnTap);
  QXGestureRecognizer::AddGesture(&tap);
  stage.Tap({100, 100});
  stage.Tap({100, 100});
  EXPECT_EQ(heard->times, 1);
  EXPECT_EQ(heard->last, 2);
  // The third tap starts a new count instead of extending the first pair.
  stage.Tap({100, 100});
  stage.Run(0.5f);
  stage.Tap({100, 100});  // too late for a double tap
  stage.Press({100, 100});
  stage.MoveTo({100 + Cm, 100});  // too far for a tap
  stage.Release();
  // Follows the fourth tap quickly, but the movement in between must have broken the pair.
  stage.Tap({100, 100});
  EXPECT_EQ(heard->times, 1);
}

TEST_F(GestureTest, AHoldIsReportedOnceAndHasAnEnd) {
  QXHold hold(1, 0.5f, 1);
  auto *held = Listen(hold.OnHold), *ended = Listen(hold.OnHoldEnd);
  QXGestureRecognizer::AddGesture(&hold);
  stage.Press({100, 100});
  stage.Run(0.45f);
  EXPECT_EQ(held->times, 0);
  stage.Run(0.5f);
  EXPECT_EQ(held->times, 1);
  // The hold is reported when its 0.5 seconds are reached, and not again during the rest of the
  // 0.95 seconds.
  EXPECT_NEAR(held->last, 0.5f, 0.03f);
  stage.MoveTo({102, 100});
  stage.Release();
  EXPECT_EQ(ended->times, 1);
  EXPECT_NEAR(ended->last, 0.95f, 0.04f);
}

TEST_F(GestureTest, SwipesReportTheirDirection) {
  QXSwipe swipe(2, 0);
  auto* heard = Listen(swipe.OnSwipe);
  QXGestureRecognizer::AddGesture(&swipe);
  const struct { Vec2 way; SwipeDirection direction; } cases[]{
      {{1, 0}, SwipeDirection::Right}, {{1, 1}, SwipeDirection::UpRight}, {{0, 1}, SwipeDirection::Up},
      {{-1, 1}, SwipeDirection::UpLeft}, {{-1, 0}, SwipeDirection::Left}, {{-1, -1}, SwipeDirection::DownLeft},
      {{0, -1}, SwipeDirection::Down}, {{1, -1}, SwipeDirection::DownRight}};
  for (auto& c : cases) {
    heard->times = 0;
    stage.Drag({640, 360}, Vec2{640, 360} + 3 * Cm * c.way, 0.2f);
    EXPECT_EQ(heard->times, 1);
    EXPECT_EQ(heard->last.swipeDirection, c.direction);
    // The way is 3 cm in 0.2 seconds, so 15 cm a second; diagonally it is 15 * 1.414 = 21.2.
    EXPECT_NEAR(heard->last.velocity, 15 * c.way.Length(), 2.5f);
  }
  heard->times = 0;
  stage.Press({100, 100});
  for (float y : {2.0f, 0.0f, 2.0f}) stage.MoveTo(Vec2{100 + 3 * Cm, 100 + y * Cm});
  stage.Release();
  EXPECT_EQ(heard->times, 1) << "a swipe should count if it was straight until it was long enough";
  stage.Press({100, 100});
  // Goes 0.4 cm to the right each time while jumping up and down by 1 cm. It ends 3.2 cm away, so
  // its length isn't what rules it out. The count isn't reset, so it must stay at 1.
  for (int i = 1; i < 9; ++i) stage.MoveTo(Vec2{100 + i * 0.4f * Cm, 100 + i % 2 * Cm});
  stage.Release();
  EXPECT_EQ(heard->times, 1) << "a zigzag shouldn't count as a swipe";
}

TEST_F(GestureTest, TwoFingersPinchAndTwist) {
  QXPinch pinch(0.1f);
  QXTwist twist(5);
  auto *pinchStart = Listen(pinch.OnPinchStart), *pinched = Listen(pinch.OnPinch), *pinchEnd = Listen(pinch.OnPinchEnd);
  auto *twistStart = Listen(twist.OnTwistStart), *twisted = Listen(twist.OnTwist), *twistEnd = Listen(twist.OnTwistEnd);
  QXGestureRecognizer::AddGesture(&pinch);
  QXGestureRecognizer::AddGesture(&twist);
  const Vec2 still{600, 300};
  stage.Press(still, 0);
  stage.Press(still + Vec2{0, 2 * Cm}, 1);
  for (float cm = 2.125f; cm <= 4.25f; cm += 0.125f) stage.MoveTo(still + Vec2{0, cm * Cm}, 1);
  EXPECT_EQ(pinchStart->times, 1);
  // The pinch is recognised at a distance of 2.125 cm, and the scale counts from there: 4.25 /
  // 2.125 = 2.
  EXPECT_NEAR(pinched->last.accumulatedScale, 2, 1e-3f);
  EXPECT_EQ(twistStart->times, 0);
  for (int angle = 3; angle <= 60; angle += 3)
    stage.MoveTo(still + 4 * Cm * Vec2{std::sin(angle * DegToRad), std::cos(angle * DegToRad)}, 1);
  EXPECT_EQ(twistStart->times, 1);
  // The twist needs 5 degrees, which the second move passes at 6. The angle counts from there: 60
  // - 6 = 54.
  EXPECT_NEAR(twisted->last.accumulatedAngle, 54, 0.1f);
  EXPECT_GT(twisted->times, 17);
  stage.Release(1);
  // Lifting one of the two fingers ends both gestures.
  EXPECT_EQ(pinchEnd->times + twistEnd->times, 2);
  stage.Press(still + Vec2{0, 2 * Cm}, 1);  // the first finger is still down
  stage.MoveTo(still + Vec2{0, Cm}, 1);
  EXPECT_EQ(pinchStart->times, 2);
}

TEST_F(GestureTest, OneFingerRotatesAlongACircle) {
  QXFingerRotate any(1, 90, 10), left(1, 90, 10, RotateDirection::Left);
  auto *start = Listen(any.OnRotateStart), *turned = Listen(any.OnRotate), *end = Listen(any.OnRotateEnd);
  auto* leftTurned = Listen(left.OnRotate);
  QXGestureRecognizer::AddGesture(&any);
  QXGestureRecognizer::AddGesture(&left);
  Circle(360);
  // The first 10 degrees are needed to recognise the rotation and don't count: 360 - 10 = 350.
  EXPECT_NEAR(turned->last.accumulatedAngle, 350, 2);
  // The finger turns by 10 degrees in each of 60 steps a second, so about 600 degrees a second.
  EXPECT_NEAR(turned->last.rotateValocity, 350 * 60 / (turned->times - 1), 5);  // measured from the start of the rotation
  const int times = turned->times;
  stage.Step(5);  // a resting finger raises events, but turns nothing
  EXPECT_EQ(turned->times, times + 5);
  EXPECT_NEAR(turned->last.accumulatedAngle, 350, 2);
  EXPECT_EQ(turned->last.rotateDirection, RotateDirection::Right);
  stage.Release();
  EXPECT_EQ(start->times, 1);
  EXPECT_EQ(end->times, 1);
  // The finger went clockwise, which the gesture for the left direction ignores.
  EXPECT_EQ(leftTurned->times, 0);
  Circle(-360);
  stage.Release();
  EXPECT_NEAR(leftTurned->last.accumulatedAngle, -350, 2);
  stage.Drag({100, 100}, {900, 100});  // a straight line isn't a rotation
  // The second start came from the circle to the left, so the line has added none.
  EXPECT_EQ(start->times, 2);
}

TEST_F(GestureTest, GesturesMayBeRemovedInTheirOwnEvent) {
  struct Once {
    QXTap* tap;
    int times = 0;
    // Removes the gesture while the recognizer is still handling it.
    void Hear(int) { ++times, QXGestureRecognizer::RemoveGesture(tap); }
  };
  auto tap = std::make_unique<QXTap>(1, 1, 1);
  Once once{tap.get()};
  tap->OnTap.Add(&once, &Once::Hear);
  QXGestureRecognizer::AddGesture(tap.get());
  stage.Tap({1, 1});
  stage.Tap({1, 1});
  EXPECT_EQ(once.times, 1);
  QXGestureRecognizer::AddGesture(tap.get());
  stage.Press({1, 1});
  // Destroys the gesture while its finger is down. It must leave the recognizer's list by itself,
  // or the release would reach a deleted object.
  tap.reset();
  stage.Release();
  EXPECT_TRUE(QXGestureRecognizer::Gestures().empty());
}

}  // namespace
}  // namespace QXCommon
