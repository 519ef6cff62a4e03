/*
 * Checks the simulators that stand in for fingers on a computer, one with keys and one with the
 * mouse. The fixture makes the device an editor before a simulator is added, and its diary listens
 * to the shared touch input, noting words such as "down-2 ". The simulated fingers have negative
 * numbers.
 */
#include <gtest/gtest.h>

#include "TouchDiary.h"
#include "common/touch/QXDoubleTouchSimulator.h"
#include "common/touch/QXKeyboardTouchSimulator.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"

namespace QXCommon {
namespace {

struct SimulatorTest : testing::Test {
  Stage stage;
  TouchDiary* diary = stage.Add("Diary")->Add<TouchDiary>();
  SimulatorTest() {
    stage.Device().installation = Installation::Editor;
    stage.AddCamera();
    diary->HearHub();
  }
};

TEST_F(SimulatorTest, KeysMoveSimulatedFingers) {
  auto* simulator = stage.Add("Keys")->Add<QXKeyboardTouchSimulator>();
  // A second simulator gives way and destroys itself, so `instance` stays the first.
  Ref second = stage.Add("More keys")->Add<QXKeyboardTouchSimulator>();
  stage.Step();
  EXPECT_TRUE(second.Lost());
  EXPECT_EQ(QXKeyboardTouchSimulator::instance, simulator);
  Input::SetKey(Key::RightAlt, true);
  Input::SetKey(Key::Q, true);
  for (int i = 0; i < 2; ++i) stage.Step();  // keys are pressed one per step
  // The arrow moves finger -2, while -3 rests.
  Input::SetKey(Key::Right, true);
  stage.Run(0.5f);
  const QXTouch* touch = QXInput::GetTouch(-2);
  EXPECT_NEAR(touch->touchPosition.x, 100, 1);
  EXPECT_EQ(touch->touchPhase, TouchPhase::Moved);
  EXPECT_EQ(QXInput::GetTouch(-3)->touchPhase, TouchPhase::Stationary);
  diary->Take();
  Input::SetKey(Key::RightAlt, false);
  stage.Step();
  EXPECT_EQ(diary->Take(), "up-2 on-3 ");
  // Q is still down here, so without this its touch would never end.
  DestroyNow(simulator);  // also ends its touches
  EXPECT_EQ(diary->Take(), "up-3 ");
}

TEST_F(SimulatorTest, ASecondFingerMirrorsTheMouse) {
  stage.Add("Mirror")->Add<QXDoubleTouchSimulator>();
  Input::Mouse({100, 100});
  Input::SetKey(Key::Alt, true);
  stage.Step();
  Input::Mouse({110, 130});
  Input::MouseButton(0, true);
  stage.Step();
  EXPECT_EQ(diary->Take(), "down-2 ");
  // The point where the mouse was when Alt went down is the middle of the mirror: 2 * 100 - 110 =
  // 90 and 2 * 100 - 130 = 70.
  EXPECT_EQ(QXInput::GetTouch(-2)->touchPosition, Vec2(90, 70));
  // Letting go of Alt lifts the finger, even with the mouse button still held.
  Input::SetKey(Key::Alt, false);
  stage.Step(2);
  EXPECT_EQ(diary->Take(), "up-2 ");
}

// Holds the keys of both simulators on a store installation, where neither may create a touch.
TEST_F(SimulatorTest, SimulatorsAreOffForPlayers) {
  stage.Device().installation = Installation::Store;
  stage.Add("Keys")->Add<QXKeyboardTouchSimulator>();
  stage.Add("Mirror")->Add<QXDoubleTouchSimulator>();
  Input::SetKey(Key::RightAlt, true);
  Input::SetKey(Key::Alt, true);
  stage.Step(3);
  EXPECT_EQ(diary->Take(), "");
}

}  // namespace
}  // namespace QXCommon
