/*
 * Checks the easing curves as plain functions, then motions that move, scale, rotate and shake an
 * object on a stage. Motions of one object wait in a queue: each starts when the one before it has
 * ended or was stopped. Callbacks add a word to `told`, so its text shows which motions reported
 * their end, and in which order. The expected positions rest on steps of 1/60 second.
 */
#include <gtest/gtest.h>

#include "common/tween/QXTweenTransform.h"
#include "engine/play/Stage.h"
#include "engine/time/Time.h"

namespace QX::Base::Tween {
namespace {

using Ease = QXTweenEaseType;

TEST(QXTweenEasingTest, EasingFollowsItsCurves) {
  // The columns are the factors after a quarter, a half and three quarters of the time. QuadIn,
  // for example, gives 0.25 * 0.25 = 0.0625. The Back and Elastic curves may leave the range from
  // 0 to 1.
  struct { Ease ease; float quarter, half, most; } cases[] = {
      {Ease::LinearEaseInOut, 0.25f, 0.5f, 0.75f},     {Ease::QuadIn, 0.0625f, 0.25f, 0.5625f},
      {Ease::QuadOut, 0.4375f, 0.75f, 0.9375f},        {Ease::CubicInOut, 0.0625f, 0.5f, 0.9375f},
      {Ease::QuartOut, 0.683594f, 0.9375f, 0.996094f}, {Ease::StrongIn, 0.000977f, 0.03125f, 0.237305f},
      {Ease::SineIn, 0.07612f, 0.292893f, 0.617317f},  {Ease::ExpoIn, 0.004524f, 0.03025f, 0.175777f},
      {Ease::ExpoInOut, 0.015625f, 0.5f, 0.984375f},   {Ease::CircularOut, 0.661438f, 0.866025f, 0.968246f},
      {Ease::BackIn, -0.064137f, -0.087698f, 0.182590f}, {Ease::BackInOut, -0.099682f, 0.5f, 1.099682f},
      {Ease::ElasticOut, 0.911612f, 1.015625f, 1.005524f}, {Ease::ElasticInOut, 0.011970f, 0.5f, 0.988030f},
      {Ease::BounceOut, 0.472656f, 0.765625f, 0.972656f}, {Ease::BounceInOut, 0.117188f, 0.5f, 0.882813f}};
  for (auto& c : cases) {
    const float found[] = {QXTweenEasing::GetEasingFactor(c.ease, 0.25f, 0, 1, 1), QXTweenEasing::GetEasingFactor(c.ease, 0.5f, 0, 1, 1),
                           QXTweenEasing::GetEasingFactor(c.ease, 0.75f, 0, 1, 1)};
    EXPECT_NEAR(found[0], c.quarter, 1e-5) << NameOf(c.ease);
    EXPECT_NEAR(found[1], c.half, 1e-5) << NameOf(c.ease);
    EXPECT_NEAR(found[2], c.most, 1e-5) << NameOf(c.ease);
  }
  // Relies on the curves being numbered from 0 to 36 without gaps. The number after them stands
  // for no curve and gives 0, so a new curve means changing both the loop and that check.
  for (int i = 0; i <= 36; ++i) {
    const auto ease = static_cast<Ease>(i);
    EXPECT_NEAR(QXTweenEasing::GetEasingFactor(ease, 0, 0, 1, 1), 0, 1e-6) << NameOf(ease);
    EXPECT_NEAR(QXTweenEasing::GetEasingFactor(ease, 1, 0, 1, 1), ease == Ease::ExpoIn ? 0.999f : 1, 1e-6) << NameOf(ease);
  }
  EXPECT_EQ(QXTweenEasing::GetEasingFactor(static_cast<Ease>(37), 0.5f, 0, 1, 1), 0);
}

struct QXTweenTest : testing::Test {
  engine::Stage stage;
  SceneObject* box = stage.Add("Box");
  std::string told;
  // The lambda holds its own copy of `word`, as it runs long after Tell() has returned.
  std::function<void()> Tell(std::string word) {
    return [this, word] { told += word; };
  }
};

TEST_F(QXTweenTest, MotionsRunOneAfterAnother) {
  QXTweenTransform::QXMove(box, {2, 0}, 0.5f, Ease::LinearNone, Tell("a"));
  QXTweenTransform::QXScale(box, {3, 1, 1}, 0.5f, Ease::QuadIn, Tell("b"));
  EXPECT_NEAR(box->Position().x, 2 / 30.0f, 1e-5);  // the first step is taken immediately
  // A step covers 2 * (1/60) / 0.5 = 2/30. With the immediate one, 16 steps make 32/30, which is 1
  // + 2/30.
  stage.Step(15);
  EXPECT_NEAR(box->Position().x, 1 + 2 / 30.0f, 1e-5);
  Time::SetScale(0);
  stage.Step(15);
  EXPECT_NEAR(box->Position().x, 1 + 2 / 30.0f, 1e-5);
  Time::SetScale(1);
  // This is the 30th step that counts, as those at time scale 0 moved nothing. The box has
  // arrived, but the callback and the next motion follow one step later.
  stage.Step(14);
  EXPECT_EQ(box->Position().x, 2);
  EXPECT_EQ(told, "");
  EXPECT_EQ(box->LocalScale().x, 1);
  stage.Step();
  EXPECT_EQ(told, "a");
  EXPECT_GT(box->LocalScale().x, 1);
  stage.Step(30);
  EXPECT_EQ(told, "ab");
  EXPECT_EQ(box->LocalScale().x, 3);
  EXPECT_FALSE(box->Get<QXTweenObjManager>()->IsRunning());
  EXPECT_FALSE(box->Get<QXTweenMotion>());
}

TEST_F(QXTweenTest, StoppedMotionsLeaveTheObjectWhereItIs) {
  QXTweenTransform::StopAll(box);  // nothing to stop
  QXTweenTransform::QXMove(box, {2, 0}, 1, Ease::LinearNone, Tell("a"));
  QXTweenTransform::QXMove(box, {0, 0}, 0, Ease::LinearNone, Tell("b"));
  stage.Step(30);
  const float there = box->Position().x;
  EXPECT_GT(there, 0.9f);
  // Drops the first motion without calling its callback, so "a" is never told, and starts the next
  // one at once.
  QXTweenTransform::StopCurrent(box);
  EXPECT_EQ(box->Position().x, 0);  // the queued motion to x = 0 takes no time
  stage.Step();
  EXPECT_EQ(told, "b");
  QXTweenTransform::QXMove(box, {2, 0}, Tell("c"));
  QXTweenTransform::QXMove(box, {9, 0}, Tell("d"));
  // With `true`, the running motion's callback is called, but not that of the waiting one: "c" is
  // told, "d" isn't.
  box->Get<QXTweenObjManager>()->StopAll(true);
  stage.Run(2);
  EXPECT_EQ(told, "bc");
  QXTweenTransform::QXMove(box, {2, 0}, [this] {
    QXTweenTransform::StopAll(box);
    QXTweenTransform::QXMove(box, {5, 0}, Tell("e"));
  });
  // The callback stops everything and queues a new motion while StopCurrent() is still at work.
  // That new motion must survive and run to its end.
  box->Get<QXTweenObjManager>()->StopCurrent(true);
  stage.Run(2);
  EXPECT_EQ(told, "bce");
  EXPECT_EQ(box->Position().x, 5);
}

TEST_F(QXTweenTest, DeactivatingAnObjectDoesNotBlockLaterMotions) {
  QXTweenTransform::QXScale(box, {0, 0}, 1, Ease::LinearNone, Tell("closed "));
  stage.Step(10);
  box->SetActive(false);
  stage.Step(10);
  // Queued while the box is inactive. It has to wait until the box is active again, and the
  // interrupted motion before it must neither block it nor report its end.
  QXTweenTransform::QXScale(box, {2, 2, 1}, 0.5f, Ease::LinearNone, Tell("open "));
  stage.Run(1);
  EXPECT_EQ(told, "");
  box->SetActive(true);
  stage.Run(1);
  EXPECT_EQ(told, "open ");
  EXPECT_EQ(box->LocalScale().x, 2);
  // Callbacks may destroy the object. If one throws, the next motion still runs.
  QXTweenTransform::QXMove(box, {1, 0}, 0.1f, Ease::LinearNone, [] { throw std::runtime_error("fails"); });
  // If the box lived on, the motion behind this one would tell "never". `box` must not be used
  // after this callback has run.
  QXTweenTransform::QXMove(box, {2, 0}, 0.1f, Ease::LinearNone, [this] { DestroyNow(box); });
  QXTweenTransform::QXMove(box, {3, 0}, 0.1f, Ease::LinearNone, Tell("never"));
  stage.Run(1);
  EXPECT_EQ(told, "open ");
}

TEST_F(QXTweenTest, RotationsTakeTheLongWayAndShakesReturn) {
  box->SetLocalAngle(270);
  QXTweenTransform::QXRotate(box, {0, 0, 0}, 1, Ease::LinearNone);
  stage.Step(29);
  // After 30 steps, half of the second has passed: 270 to 0 is then at 135. The short way through
  // 360 would be at 315.
  EXPECT_NEAR(box->LocalAngle(), 135, 0.1f);
  stage.Step(32);
  box->SetPosition(Vec2{1, 2});
  QXTweenTransform::QXShake(box, QXTweenAxis::Vertical, 1, 0.5f, Tell("done"));
  float farthest = 0;
  // The immediate step and these 59 fill the shake's second. It may move y by up to 0.5, but not
  // x, and two steps later the box must be back exactly where it was.
  for (int i = 0; i < 59; ++i) {
    stage.Step();
    EXPECT_EQ(box->Position().x, 1);
    farthest = std::max(farthest, std::abs(box->Position().y - 2));
  }
  EXPECT_GT(farthest, 0.2f);
  EXPECT_LE(farthest, 0.5f);
  stage.Step(2);
  EXPECT_EQ(box->Position(), Vec3(1, 2));
  EXPECT_EQ(told, "done");
}

TEST_F(QXTweenTest, RectanglesCanBeMovedAndResized) {
  stage.Add("Canvas")->Add<Canvas>();
  SceneObject* canvas = Canvas::All().front() ? &Canvas::All().front()->Owner() : nullptr;
  auto* rect = stage.Add("Popup", {}, canvas)->Add<UIRect>();
  rect->anchorMin = rect->anchorMax = {0, 0};
  stage.Step();
  QXTweenTransform::QXMoveLocal(rect, Vec2{300, 200}, 0.1f, Ease::LinearNone);
  QXTweenTransform::QXScale(rect, Vec2{50, 20}, 0.1f, Ease::LinearNone);
  stage.Run(0.5f);
  EXPECT_EQ(rect->anchoredPosition, Vec2(300, 200));
  EXPECT_EQ(rect->sizeDelta, Vec2(50, 20));
  // For a rectangle, QXScale() changes its size, so the object's own scale has to stay 1.
  EXPECT_EQ(rect->Owner().LocalScale().x, 1);
  QXTweenTransform::QXMove(rect, canvas->Position(), 0.1f, Ease::LinearNone);
  stage.Run(0.5f);
  rect->Place();
  EXPECT_EQ(rect->anchoredPosition, Vec2(640, 360));
}

}  // namespace
}  // namespace QX::Base::Tween
