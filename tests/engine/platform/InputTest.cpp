/*
 * Checks how reports of fingers and keys, which may arrive in bursts between two steps, are spread
 * over the steps that follow. The tests feed Input directly, let a Stage step, and then read what
 * a game would see in that step. No press or lift may get lost: what doesn't fit in one step waits
 * for the next.
 */
#include <gtest/gtest.h>

#include "engine/platform/FakePlatform.h"
#include "engine/platform/Input.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

namespace engine {
namespace {

/// Lists all touches in one line, each as finger, phase and x: "0 Began 10".
std::string Seen() {
  std::string all;
  for (auto& t : Input::Touches())
    all += (all.empty() ? "" : "; ") + std::to_string(t.finger) + " " + NameOf(t.phase) + " " + std::to_string(int(t.position.x));
  return all;
}

TEST(InputTest, FastTouchesAreNeverLost) {
  Stage stage;
  const auto down = [](float x) { Input::Finger(0, TouchPhase::Began, {x, 0}); };
  const auto move = [](float x) { Input::Finger(0, TouchPhase::Moved, {x, 0}); };
  const auto up = [](float x) { Input::Finger(0, TouchPhase::Ended, {x, 0}); };
  down(1), move(2), move(3), up(4), down(5);  // all before the next step
  std::vector<std::string> steps;
  for (int i = 0; i < 4; ++i) stage.Step(), steps.push_back(Seen());
  // The moves merge into the lift, so x = 2 and 3 are not seen. A finger can't end and begin in
  // the same step, so the new touch waits for the third.
  EXPECT_EQ(steps, (std::vector<std::string>{"0 Began 1", "0 Ended 4", "0 Began 5", "0 Stationary 5"}));

  move(6), move(9);
  stage.Step();
  EXPECT_EQ(Seen(), "0 Moved 9");
  EXPECT_EQ(Input::Touches()[0].delta, Vec2(4, 0));
  up(9);
  stage.Step(2);
  EXPECT_EQ(Seen(), "");
}

TEST(InputTest, IncompleteTouchReportsLeaveNoFingerPressed) {
  Stage stage;
  Input::Finger(3, TouchPhase::Moved, {1, 0});
  Input::Finger(3, TouchPhase::Ended, {1, 0});
  stage.Step();
  EXPECT_EQ(Seen(), "");

  // The report that ends the first touch is missing.
  Input::Finger(3, TouchPhase::Began, {1, 0});
  stage.Step();
  // A second Began implies the lost end: the old touch is cancelled at the new place, and the new
  // touch begins one step later.
  Input::Finger(3, TouchPhase::Began, {2, 0});
  stage.Step();
  EXPECT_EQ(Seen(), "3 Canceled 2");
  stage.Step();
  EXPECT_EQ(Seen(), "3 Began 2");

  Input::Finger(1, TouchPhase::Began, {7, 0});
  Input::CancelFingers();
  stage.Step();
  // The game hasn't seen finger 1 yet, so it begins first and is cancelled one step later; finger
  // 3 is cancelled at once.
  EXPECT_EQ(Seen(), "1 Began 7; 3 Canceled 2");
  stage.Step();
  EXPECT_EQ(Seen(), "1 Canceled 7");
  stage.Step();
  EXPECT_EQ(Seen(), "");
}

TEST(InputTest, QuickTapsAtOneSpotAreCounted) {
  Stage stage;
  const auto tap = [&](Vec2 at) {
    stage.Press(at);
    const int count = Input::Touches().at(0).tapCount;
    stage.Release();
    return count;
  };
  EXPECT_EQ(tap({100, 100}), 1);
  EXPECT_EQ(tap({105, 100}), 2);
  EXPECT_EQ(tap({400, 100}), 1);
  stage.Run(1);
  EXPECT_EQ(tap({400, 100}), 1);
}

TEST(InputTest, SimultaneousKeysArePressedInOrder) {
  Stage stage;
  const std::vector typed{Key::Num1, Key::Num9, Key::Num9, Key::Num0};
  for (Key key : typed) Input::SetKey(key, true), Input::SetKey(key, false);
  std::vector<Key> heard;
  for (int step = 0; step < 10; ++step) {
    stage.Step();
    // Within one step, this scan finds keys in the order of the enum and each key once, so only
    // presses spread over several steps can give 1, 9, 9, 0.
    for (Key key = Key::Back; key < Key::Count; key = Key(int(key) + 1))
      if (Input::WasPressed(key)) heard.push_back(key);
  }
  EXPECT_EQ(heard, typed);
}

TEST(InputTest, KeysStayPressedForAtLeastOneStep) {
  Stage stage;
  Input::SetKey(Key::A, true);
  Input::SetKey(Key::A, false);
  Input::Type("a");
  stage.Step();
  EXPECT_TRUE(Input::IsDown(Key::A) && Input::WasPressed(Key::A));
  EXPECT_EQ(Input::TypedText(), "a");
  stage.Step();
  EXPECT_TRUE(!Input::IsDown(Key::A) && Input::WasReleased(Key::A));
  EXPECT_EQ(Input::TypedText(), "");
  stage.Step();
  EXPECT_FALSE(Input::WasReleased(Key::A));
}

}  // namespace
}  // namespace engine
