/*
 * Sends simulated fingers through the stage and checks which touches QXInput holds and which
 * events it reports. The fixture's diary listens to the hub from the start, so tests call Take()
 * to drop the notes of their preparation. Several Input::Finger() calls before one stage.Step()
 * let fingers change in the same step.
 */
#include <gtest/gtest.h>

#include <set>
#include <stdexcept>

#include "TouchDiary.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

namespace QXCommon {
namespace {

struct TouchHubTest : testing::Test {
  Stage stage;
  QXInput& hub = QXInput::Instance();
  TouchDiary* diary = stage.Add("Diary")->Add<TouchDiary>();
  TouchHubTest() { diary->HearHub(); }
};

TEST_F(TouchHubTest, AFingerKeepsTheSameTouchObject) {
  stage.Press({100, 100}, 3);
  QXTouch* touch = QXInput::GetTouch(3);
  ASSERT_TRUE(touch);
  EXPECT_EQ(touch->touchPhase, TouchPhase::Began);
  stage.MoveTo({130, 90}, 3);
  EXPECT_EQ(QXInput::GetTouch(3), touch);
  EXPECT_EQ(touch->touchPosition, Vec2(130, 90));
  EXPECT_EQ(touch->deltaPosition, Vec2(30, -10));
  EXPECT_EQ(touch->startPosition, Vec2(100, 100));
  stage.Step();
  EXPECT_EQ(touch->touchPhase, TouchPhase::Stationary);
  stage.Release(3);
  // The first "on3" comes from MoveTo(), the second from the step in which the finger rests: a
  // stationary finger is reported, too.
  EXPECT_EQ(diary->Take(), "down3 on3 on3 up3 ");
  EXPECT_EQ(QXInput::TouchCount(), 0);
  // The hub keeps the object after the touch has ended and marks it as free, so the pointer can
  // still be read here.
  EXPECT_EQ(touch->fingerId, QXTouch::freeFingerId);
}

TEST_F(TouchHubTest, ASeventeenthFingerIsIgnored) {
  for (int i = 0; i < 17; ++i) Input::Finger(i, TouchPhase::Began, {float(i), 0});
  stage.Step();
  EXPECT_EQ(QXInput::TouchCount(), 16);
  diary->Take();
  Input::Finger(4, TouchPhase::Ended, {4, 0});  // makes room, but too late for finger 16, which came down before
  Input::Finger(16, TouchPhase::Moved, {0, 0});
  stage.Step();
  EXPECT_FALSE(QXInput::GetTouch(16));
  Input::Finger(16, TouchPhase::Ended, {0, 0});
  diary->Take();
  stage.Step();
  // Notes are separated by spaces, so "16" can only come from finger 16. Even its end must stay
  // unreported, as it never became a touch.
  EXPECT_EQ(diary->Take().find("16"), std::string::npos);
  EXPECT_EQ(QXInput::TouchCount(), 15);
}

TEST_F(TouchHubTest, TouchesEndWhenInputStopsOrTheGamePauses) {
  for (bool pause : {false, true}) {
    stage.Press({0, 0}, 1);
    stage.Press({0, 0}, 2);
    diary->Take();
    if (pause) {
      Loop::SetPaused(true);
      stage.Step();
      Loop::SetPaused(false);
    } else {
      hub.DisableInput();
      EXPECT_EQ(QXInput::TouchCount(), 0);
      hub.EnableInput();
    }
    EXPECT_EQ(diary->Take(), "up1 up2 ");
    // Fingers 1 and 2 are still down for the stage, but their touches have ended. They must stay
    // silent until they are pressed again, which the second round does.
    stage.MoveTo({9, 9}, 1);
    stage.Release(1);
    stage.Release(2);
    EXPECT_EQ(diary->Take(), "");
  }
}

/// Disables input during a touch event, as a door to another place does.
struct Door : Component {
  NAMED(Door, Component, "Door")
 public:
  void Leave(QXTouch*) { QXInput::Instance().DisableInput(); }
  void Fail(QXTouch*) { throw std::runtime_error("stuck"); }
};

TEST_F(TouchHubTest, TouchesEndOnceIfAListenerDisablesInput) {
  auto* door = stage.Add("Door")->Add<Door>();
  // `diary` is registered before and after `door`, so it notes each event twice. A finger's `up` events come last.
  const struct { QXInput::QXInputHandler QXInput::*event; const char* heard; } cases[]{
      {&QXInput::OnTouchDown, "on0 on0 down1 up0 up0 down1 up1 up1 "},
      {&QXInput::OnTouching, "on0 on0 up0 up0 "},
      {&QXInput::OnTouchUp, "on0 on0 down1 down1 up0 up1 up1 up0 "}};
  // In the first case, finger 0 ends as soon as the door disables input, between the two "down1".
  // Finger 1 is just being reported, so its "up1" waits until the second listener has heard
  // "down1". In the last case, the "up1" pair falls between the two "up0", because finger 1 ends
  // while finger 0's end is being reported.
  for (auto& c : cases) {
    stage.Press({0, 0}, 0);
    diary->Take();
    (hub.*c.event).Add(door, &Door::Leave);
    diary->HearHub();
    stage.Press({0, 0}, 1);
    stage.Release(0);
    stage.Release(1);
    EXPECT_EQ(diary->Take(), c.heard);
    EXPECT_EQ(QXInput::TouchCount(), 0);
    // Removes the door and both registrations of the diary, so that the next case starts with one
    // diary again.
    hub.OnTouchDown.Clear(), hub.OnTouching.Clear(), hub.OnTouchUp.Clear();
    diary->HearHub();
    hub.EnableInput();
  }
  // Each finger must have its own QXTouch.
  for (int i = 0; i < 16; ++i) Input::Finger(i, TouchPhase::Began, {});
  stage.Step();
  // A set drops duplicates, so two fingers sharing an object would leave fewer than 16.
  EXPECT_EQ(std::set(QXInput::Touches().begin(), QXInput::Touches().end()).size(), 16u);
}

TEST_F(TouchHubTest, TouchesEndEvenIfListenersFail) {
  auto* door = stage.Add("Door")->Add<Door>();
  hub.OnTouchUp.Add(door, &Door::Fail);
  stage.Press({0, 0}, 0);
  stage.Press({0, 0}, 1);
  Input::Finger(0, TouchPhase::Ended, {});
  Input::Finger(1, TouchPhase::Ended, {});
  // Both fingers end in the same step and the listener throws for each. The first exception must
  // not keep the second touch from ending, and each one leaves a line in the log.
  stage.Step();
  EXPECT_EQ(QXInput::TouchCount(), 0);
  EXPECT_EQ(stage.TakeLog().size(), 2u);
}

TEST_F(TouchHubTest, FakeTouchesStayWithTheirOwner) {
  QXTouch fake(-5, TouchPhase::Began, {7, 7}, {}, 0, false, true);
  hub.HandleFakeTouch(&fake);
  EXPECT_EQ(QXInput::GetTouch(-5), &fake);
  hub.DisableInput();
  hub.EnableInput();
  EXPECT_EQ(diary->Take(), "down-5 up-5 ");
  // Unlike the hub's own touches, a fake one keeps its finger id when it ends, because it belongs
  // to the caller.
  EXPECT_EQ(fake.fingerId, -5);
  for (int i = 0; i < 16; ++i) Input::Finger(i, TouchPhase::Began, {});
  stage.Step();
  for (auto* touch : QXInput::Touches()) EXPECT_NE(touch, &fake);
  diary->Take();
  hub.HandleFakeTouch(&fake);  // ignored, as 16 fingers are down
  EXPECT_EQ(diary->Take(), "");
  fake.touchPhase = TouchPhase::Moved;  // reported, although its beginning was ignored
  hub.HandleFakeTouch(&fake);
  EXPECT_EQ(diary->Take(), "on-5 ");
}

}  // namespace
}  // namespace QXCommon
