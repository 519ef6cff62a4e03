/*
 * Drives the moving props of a place with simulated fingers and time, and checks what can then be
 * seen and heard. The props are built from JSON, mostly through Prop, which also initialises them
 * and runs one step. Waiting times are chosen to end clearly before or after a change, such as the
 * end of an animation, so whoever alters the timing of a prop has to look at the numbers here as
 * well.
 */
#include "PropsTest.h"

#include <ctime>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Time.h"
#include "game/core/scenes/props/PropCycle.h"
#include "game/core/scenes/props/SoundKey.h"
#include "game/core/scenes/props/TapAnimations.h"
#include "game/core/scenes/props/TweenAnimation.h"
#include "game/core/scenes/props/VeskClock.h"
#include "game/core/scenes/props/VeskHintRender.h"
#include "game/core/scenes/props/VeskTrigger.h"
#include "game/core/scenes/props/VeskVehicle.h"
#include "game/core/world/Animal.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

// A piece of JSON without outer braces or a closing comma, to be joined to other fields by whoever
// uses it.
const std::string touchable = R"("BoxCollider2D": {"size": [2, 2]}, "QXRaycastReceiver": {}, "PictureRenderer": {},
    "ObjectSortingLink": {"sortingLinkType": "SortingRenderer", "linkedSortingRenderer": "."})";

struct ClockTest : PropsTest {
  // The extra fields follow the last one of the VeskClock block, so they must be empty or begin
  // with a comma.
  VeskClock* Clock(const std::string& fields = "") {
    auto* clock = stage.AddJson(R"({"name": "Clock", )" + touchable + R"(, "VeskClock": {"autoSetup": true, "hourHand": "Hour",
        "minuteHand": "Minute", "touchReceiver": ".")" + fields + R"(}, "children": [{"name": "Hour"}, {"name": "Minute"}]})")->Get<VeskClock>();
    clock->Initialize();  // a clock's owner may initialise it, too
    stage.Step();
    return clock;
  }
  static void ExpectHands(VeskClock* clock, float hour, float minute, const char* when) {
    // Compares directions on the circle, not plain numbers: 270 and -90 differ by 360, whose
    // remainder is 0.
    const auto off = [](float a, float b) { return std::abs(std::remainder(a - b, 360.0f)); };
    EXPECT_LT(off(clock->hourHand->LocalAngle(), hour), 0.5f) << when << ": " << clock->hourHand->LocalAngle();
    EXPECT_LT(off(clock->minuteHand->LocalAngle(), minute), 0.5f) << when << ": " << clock->minuteHand->LocalAngle();
  }
};

TEST_F(ClockTest, AClockCanShowAnotherTimeZone) {
  // Taken before the clocks are built and compared with the time afterwards. If a minute passed in
  // between, the clocks may show either one and the test is skipped.
  const std::time_t before = std::time(nullptr);
  auto* here = Clock();
  auto* there = Clock(R"(, "useTimeZoneOffset": true, "timeZoneOffset": 8)");
  std::tm local{}, world{};
  const std::time_t now = std::time(nullptr);
  if (now / 60 != before / 60) GTEST_SKIP() << "the minute changed while the clocks were set";
  localtime_r(&now, &local);
  gmtime_r(&now, &world);
  ExpectHands(here, -30.0f * local.tm_hour, -6.0f * local.tm_min, "here");
  // The offset is added to the hour in UTC. At 20 o'clock this gives 28 hours or -840 degrees, the
  // same direction as -120, which is four o'clock.
  ExpectHands(there, -30.0f * (world.tm_hour + 8), -6.0f * local.tm_min, "there");
}

TEST_F(ClockTest, TheHandsRaceWhileAFingerHoldsTheClock) {
  auto* clock = Clock();
  clock->ShowTime(10, 15);
  // Clockwise angles are negative, so ten o'clock is -300, the same as 60, and a quarter past is
  // -90, the same as 270. The hour hand points straight at the ten and doesn't creep on with the
  // minutes.
  ExpectHands(clock, 60, 270, "a quarter past ten");
  stage.Tap(At({0, 0}));
  stage.Run(0.5f);
  EXPECT_TRUE(Heard("Clock"));
  stage.Run(0.8f);
  // A short tap sends the hands to the next full hour. Eleven o'clock is -330 degrees, the same as
  // 30.
  ExpectHands(clock, 30, 0, "eleven");
  stage.Run(0.6f);
  EXPECT_FALSE(Heard("Clock"));

  stage.Press(At({0, 0}));
  stage.Run(3.2f);
  stage.Release();
  stage.Run(2);
  // From eleven, three hours lead to two o'clock, which is -60 degrees.
  ExpectHands(clock, -60, 0, "three hours on");

  stage.Tap(At({0, 0}));
  stage.Press(At({0, 0}));  // the hands still move
  // This point lies outside the clock's collider, which reaches only 1 unit from its middle.
  // Lifting this finger mustn't end the hold of the first one.
  stage.Press(At({3, 0}), 1);
  stage.Release(1);
  stage.Run(3.2f);
  stage.Release();
  stage.Run(2);
  ExpectHands(clock, -150, 0, "three more hours on, although another finger was lifted");
}

/// Creates toys with an animation of two pictures, each shown for a second.
struct TapAnimationTest : PropsTest {
  // The block is named after T, so the same JSON serves each kind of toy. Extra fields must begin
  // with a comma. At one picture a second, progress runs from 0 to 2 in two seconds.
  template <class T> T* Toy(const std::string& fields) {
    return Prop<T>(R"({"name": "Toy", )" + touchable + R"(, "OstrelSVGAnimator": {"playOnAwake": false, "useStandardFPS": false, "fps": 1,
        "frames": ["effects/Drop", "effects/Sparkle"]}, ")" + std::string(T::Info().ShortName()) + R"(": {"animator": ".")" + fields + "}}");
  }
  // The 0.1 seconds after the tap count towards the times in the tests.
  void Tap() {
    stage.Tap(At({0, 0}));
    stage.Run(0.1f);
  }
};

TEST_F(TapAnimationTest, ATapRestartsTheAnimationOnlyIfAllowed) {
  for (const bool always : {false, true}) {
    auto* toy = Toy<VeskTapPlayAnimation>(always ? R"(, "animationMode": "AlwayReplay")" : "");
    Tap();
    stage.Run(1);
    Tap();
    // The second tap comes 1.1 seconds after the first. A restart leaves the progress near 0.1 at
    // this point, otherwise it has gone on to about 1.2.
    EXPECT_EQ(toy->animator->progress < 0.5f, always);
    EXPECT_TRUE(toy->animator->IsPlaying());
    // The old toy has to go before the next round, as the new one lies at the same spot and is
    // meant to get the taps.
    DestroyNow(&toy->Owner());
  }
}

TEST_F(TapAnimationTest, TapsPlayTheAnimationForwardsAndBackwards) {
  auto* toy = Toy<VeskTapToggleAnimation>(R"(, "soundName": "DrawerOpen", "inverseSoundName": "DrawerClose")");
  Tap();
  EXPECT_TRUE(Heard("DrawerOpen"));
  // Comes only 0.1 seconds after the first tap. If it counted, the animation would turn round and
  // not reach 2.
  Tap();
  stage.Run(2);
  EXPECT_NEAR(toy->animator->progress, 2, 0.01f) << "a tap during the animation must be ignored";
  Tap();
  EXPECT_TRUE(Heard("DrawerClose"));
  stage.Run(2);
  EXPECT_NEAR(toy->animator->progress, 0, 0.01f);
}

TEST_F(TapAnimationTest, ASoundPlaysUntilTheToyIsSwitchedOff) {
  auto* toy = Toy<VeskTapToggleAnimation>(R"(, "animationType": "TogglePlaying", "soundName": "RunningWater")");
  Tap();
  // Longer than the two seconds of the animation, which therefore ends by itself while the sound
  // carries on.
  stage.Run(3);
  EXPECT_FALSE(toy->animator->IsPlaying());
  EXPECT_TRUE(Heard("RunningWater"));
  Tap();  // restarts only the animation
  Tap();  // stops the animation and the sound
  stage.Run(1);
  EXPECT_FALSE(Heard("RunningWater"));
}

TEST_F(TapAnimationTest, AMusicBoxRunsDown) {
  auto* toy = Toy<VeskTapToggleAnimation>(R"(, "animationType": "TogglePlaying", "soundName": "MusicBoxTune")");
  // A looping animation has no end of its own, so only the end of the tune can stop it.
  toy->animator->wrapMode = WrapMode::LOOP;
  // The second round shows that the first tap after running down starts the box again and isn't
  // taken for switching it off.
  for (int round = 0; round < 2; ++round) {
    Tap();
    stage.Run(12);
    EXPECT_TRUE(toy->animator->IsPlaying() && Heard("MusicBoxTune"));
    stage.Run(20);
    EXPECT_FALSE(toy->animator->IsPlaying() || Heard("MusicBoxTune"));
  }
}

TEST_F(PropsTest, HintsPulseWhileAFriendIsCarried) {
  auto* hint = Prop<VeskHintRender>(R"({"name": "Hint", "VeskHintRender": {"autoInitialize": true}, "children": [{"name": "Arrow", "PictureRenderer": {}}]})");
  auto& arrow = hint->render->Owner();
  EXPECT_FALSE(hint->render->Enabled());
  Animal::OnAnimalDragToggled(true);
  stage.Run(1);
  EXPECT_NEAR(arrow.LocalScale().x, 1.5f, 0.02f);
  Animal::OnAnimalDragToggled(true);  // a second friend is picked up
  stage.Run(0.5f);
  EXPECT_NEAR(arrow.LocalScale().x, 1.25f, 0.02f);
  // One call with false hides the hint although true came twice, so this is a switch and not a
  // count.
  Animal::OnAnimalDragToggled(false);
  EXPECT_FALSE(hint->render->Enabled());

  // With no picture to pulse, initialising must only log a message. The comparison also demands
  // that nothing else was logged before it in this test.
  auto* none = stage.AddJson(R"({"name": "None", "VeskHintRender": {}})")->Get<VeskHintRender>();
  none->Initialize();
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"VeskHintRender(None): can't find render."});
}

TEST_F(PropsTest, WheelsTurnAsFarAsTheCarGoes) {
  auto* car = Prop<VeskVehicle>(R"({"name": "Car", "VeskVehicle": {"autoStart": true, "tyres": ["Wheel", "Empty"]},
      "children": [{"name": "Wheel", "PictureRenderer": {"picture": "effects/Sparkle"}}, {"name": "Empty", "LineRenderer": {}}]})");
  auto& wheel = car->tyres[0]->Owner();
  // The angle per unit of road shrinks as the wheel grows. A width of 1 gives 360 / 6.283, about
  // 57.3 degrees.
  const float degreesPerUnit = 360 / (2 * Pi * car->tyres[0]->WorldBounds().Size().x);
  // Moves the car by the same amount in each step, so 2 * Time::Step means two units a second.
  const auto drive = [&](Vec2 by, int steps) {
    for (int i = 0; i < steps; ++i) {
      car->Owner().Move(Vec3(by));
      stage.Step();
    }
  };
  drive({2 * Time::Step, 0}, 3);  // until the wheels turn at full speed
  wheel.SetLocalAngle(0);
  drive({2 * Time::Step, 0}, 15);
  // Fifteen steps cover half a unit when a step lasts 1/60 second. Turning clockwise lowers the
  // angle from 0, which is read as 360 minus the turn.
  EXPECT_NEAR(wheel.LocalAngle(), 360 - degreesPerUnit / 2, 0.5f) << "the wheels of a car that drives to the right must turn clockwise";
  // Three steps at rest bring the mean speed back to zero before the angle is reset.
  drive({}, 3);
  wheel.SetLocalAngle(0);
  drive({}, 5);
  EXPECT_NEAR(wheel.LocalAngle(), 0, 0.01f);
  drive({-2 * Time::Step, 0}, 10);
  // The first two steps turn the wheel by one third and two thirds of a full step and the other
  // eight fully. That makes 9 steps of 2/60 units, or 0.3 units.
  EXPECT_NEAR(wheel.LocalAngle(), degreesPerUnit * 0.3f, 0.5f) << "the speed is the mean of three steps, so the wheels start slowly";
  // This tyre has no picture to take a size from, so it must be left alone.
  EXPECT_EQ(car->tyres[1]->Owner().LocalAngle(), 0);
}

struct Ball : Component, IVeskTriggerListener {
  NAMED(Ball, Component, "test.TriggerBall")
 public:
  void OnHolderContactBegin(IVeskTriggerHolder* other) override { met.push_back(other); }
  void OnHolderContactEnd(IVeskTriggerHolder* other) override { parted.push_back(other); }
  std::vector<IVeskTriggerHolder*> met, parted;
};

TEST_F(PropsTest, TriggersReportOtherTriggersThatTheyTouch) {
  ClassOf<Ball>();
  std::vector<Ball*> balls;
  for (float x : {0.0f, 3.0f}) {
    auto* object = stage.AddJson(R"({"name": "Ball", "test.TriggerBall": {}, "children": [{"name": "Trigger", "VeskTrigger": {}, "CircleCollider2D": {"isTrigger": true}}]})");
    object->SetPosition(Vec2{x, 0});
    balls.push_back(object->Get<Ball>());
    object->GetBelow<VeskTrigger>()->SetHolder(balls.back());
  }
  // The wall overlaps the second ball but has no VeskTrigger, so neither ball may hear of it.
  stage.AddJson(R"({"name": "Wall", "at": [3, 0], "BoxCollider2D": {}})");
  stage.Run(0.1f);
  EXPECT_TRUE(balls[0]->met.empty() && balls[1]->met.empty());
  // Only half a unit now separates the two balls, so their triggers overlap.
  balls[0]->Owner().SetPosition(Vec2{2.5f, 0});
  stage.Run(0.1f);
  // Switching off one collider must end the contact for both sides, not just for the ball it
  // belongs to.
  balls[0]->Owner().GetBelow<VeskTrigger>()->ToggleCollider(false);
  stage.Run(0.1f);
  const auto only = [](IVeskTriggerHolder* one) { return std::vector<IVeskTriggerHolder*>{one}; };
  for (int i : {0, 1}) {
    EXPECT_EQ(balls[i]->met, only(balls[1 - i]));
    EXPECT_EQ(balls[i]->parted, only(balls[1 - i]));
  }
}

TEST_F(PropsTest, ANewCurtainIgnoresTouchesForASecond) {
  auto* curtain = stage.AddJson(R"({"name": "Curtain", "BoxCollider2D": {}, "ClothesShopDelayCurtain": {}})");
  auto* collider = curtain->Get<Collider2D>();
  stage.Run(0.8f);
  // Switching the curtain off and on starts the wait anew. 0.8 seconds later it's still closed to
  // touches, although 1.6 seconds have passed since it was made.
  curtain->SetActive(false);
  curtain->SetActive(true);
  stage.Run(0.8f);
  EXPECT_FALSE(collider->Enabled());
  stage.Run(0.3f);
  EXPECT_TRUE(collider->Enabled());
}

TEST_F(PropsTest, AFingerCanSlideOverPianoKeys) {
  std::vector<SceneObject*> lights;
  // The keys are two units wide and two apart, so they meet without a gap and a sliding finger
  // passes straight from one to the next.
  for (int x : {0, 2, 4}) {
    auto* key = Prop<SoundKey>(R"({"name": "Key", "at": [)" + std::to_string(x) + ", 0], " + touchable +
                               R"(, "SoundKey": {"soundName": "PianoKey", "pressedLook": "Light"}, "children": [{"name": "Light"}]})");
    lights.push_back(key->pressedLook);
  }
  // Draws the keys as text, a star for a lit one and a dot for a dark one, so "*.*" means that the
  // outer two are pressed.
  const auto lit = [&] { std::string text; for (auto* light : lights) text += light->IsActive() ? '*' : '.'; return text; };
  stage.Press(At({0, 0}));
  EXPECT_EQ(lit(), "*..");
  EXPECT_TRUE(Heard("PianoKey"));
  stage.Press(At({4, 0}), 1);
  EXPECT_EQ(lit(), "*.*");
  // The first finger moves on to the middle key, so its old key goes dark while the second
  // finger's key stays lit.
  stage.MoveTo(At({2, 0}));
  stage.Step();
  EXPECT_EQ(lit(), ".**");
  stage.Release();
  stage.Release(1);
  stage.Step();
  EXPECT_EQ(lit(), "...");
  // Dragging the view across the keys doesn't press them.
  stage.Press(At({0, 3}));
  stage.MoveTo(At({2, 0}));
  stage.Step();
  EXPECT_EQ(lit(), "...");
  stage.Release();
}

TEST_F(PropsTest, ATelevisionChangesItsProgrammes) {
  // Starting from -1, the first call of Next must already arrive at B, and the calls after it
  // alternate between A and B.
  auto* television = Prop<PropCycle>(R"({"name": "Television", "PropCycle": {"current": -1, "looks": [{"object": "A"}, {"object": "B", "sound": "RunningWater"}]},
      "children": [{"name": "A"}, {"name": "B"}]})");
  for (const bool second : {true, false, true}) {
    television->Next();
    stage.Run(0.5f);
    EXPECT_EQ(television->looks[0].object->IsActive(), !second);
    EXPECT_EQ(television->looks[1].object->IsActive(), second);
    // The sound belongs to B alone, so it has to stop when A is shown and start again afterwards.
    EXPECT_EQ(Heard("RunningWater"), second);
  }
}

TEST_F(PropsTest, ARestartedMotionBeginsWhereItFirstBegan) {
  auto* swing = stage.AddJson(R"({"name": "Swing", "turn": -10, "TweenAnimation": {"kind": "Turn", "to": [0, 0, 20], "relative": true}})")->Get<TweenAnimation>();
  for (int i = 0; i < 2; ++i) {
    // The swing turns from -10 by 20 degrees to 10. If the second round began where the first one
    // ended, it would finish at 30.
    swing->Restart();
    stage.Run(1.1f);
    EXPECT_NEAR(swing->Owner().LocalAngle(), 10, 0.1f);
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
