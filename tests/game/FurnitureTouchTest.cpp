/*
 * Touches furniture at fixed world positions and checks that the right object reacts. `Tap` goes
 * through `LookAt`, turns the spot into a screen point, presses with a trembling finger and waits,
 * so a test can check the result at once. Tests that drag call `LookAt` themselves first, because
 * screen points depend on where the camera is. Doors and drawers that only need to be open are
 * opened by code, followed by a second for their movement.
 */
#include "HomeTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {
namespace {

struct FurnitureTouchTest : HomeTest {
  // Puts the middle of the view 4 units to the right of the spot, so {3, 2} gives {7, 2}. The
  // short run comes before callers ask for screen points.
  void LookAt(Vec2 spot) {
    auto& view = *LocalSceneManager::Find()->CameraController();
    view.SetCameraPosition(spot + Vec2{4, 0});  // the dock's button in the middle must not cover `spot`
    view.AlignCameraImmediately();
    stage.Run(0.1f);
  }
  /// Taps as small children do: the finger rests for a second and trembles.
  void Tap(Vec2 spot) {
    LookAt(spot);
    const Vec2 finger = stage.ScreenPoint(Vec3(spot));
    stage.Press(finger);
    // Two rests of 0.51 make just over a second. Both offsets are in screen units and count from
    // the first touch, so the finger ends at {-3, 5} from it, not at the sum of the two.
    for (const Vec2 way : {Vec2{4, 2}, {-3, 5}}) stage.Run(0.51f), stage.MoveTo(finger + way);
    stage.Release();
    stage.Run(1);
  }
};

TEST_F(FurnitureTouchTest, FurnitureReactsWhereverItIsVisible) {
  struct Case {
    const char* what;
    Vec2 spot;
    const char* then;
  };
  Go(10100);
  // The order matters, as the cases share one visit: the wardrobe and the drawer are opened by one
  // case and closed by the next.
  for (auto& c : std::initializer_list<Case>{
           {"the cupboard below a water tap", {6.85f, 1.6f}, "/House1/Downstairs/Sink/On active"},
           {"the bin, with nobody in front of it", {12.75f, 1.5f}, "/House1/Downstairs/Bin/Lid angle > 50"},
           {"the cable of a lamp", {15.9f, 5.1f}, "/House1/Downstairs/KitchenLamp VeskLight.on = false"},
           {"a wardrobe's door", {27.1f, 8.5f}, "/House1/Upstairs/Wardrobe DoorMechanism.isOpen = true"},
           {"the door of the open wardrobe", {24.45f, 8.6f}, "/House1/Upstairs/Wardrobe DoorMechanism.isOpen = false"},
           {"a drawer", {3, 2.2f}, "/House1/Downstairs/SmallCounter/Drawer1 DoorMechanism.isOpen = true"},
           {"the knob of the open drawer", {3, 1.84f}, "/House1/Downstairs/SmallCounter/Drawer1 DoorMechanism.isOpen = false"}}) {
    Tap(c.spot);
    std::string why;
    EXPECT_TRUE(stage.RunScript(std::string("expect ") + c.then, &why)) << c.what << ": " << why;
  }
  auto* tablet = Thing("Ipad");
  Tap(tablet->Position().XY() + Vec2{0, 0.3f});
  EXPECT_TRUE(tablet->Component::Owner().Find("Clouds")->IsActive()) << "the tablet didn't react to a tap";
  Go(10200);
  Tap({21, 7.6f});
  EXPECT_EQ(LocalSceneManager::Find()->DayNightController()->GetTimeState(), TimeState::Night) << "a tap on the window behind the stairs didn't make it night";
}

TEST_F(FurnitureTouchTest, SmallFurnitureReactsToTouchesSlightlyBesideIt) {
  Restart("Quorra");
  Go(20500);
  const auto time = [] { return LocalSceneManager::Find()->DayNightController()->GetTimeState(); };
  Tap({25.65f, 5.6f});
  EXPECT_EQ(time(), TimeState::Day) << "a tap slightly beside the fish reached the window behind it";
  // The window must react here, 0.45 units further left. This shows that the tap before didn't
  // fail merely because the window is dead.
  Tap({25.2f, 5.6f});
  EXPECT_EQ(time(), TimeState::Night);

  Restart("Lurra");
  Go(40300);
  auto* water = Scenes::FindObject("/FirstAidCenter/Ground/Basin")->Find("Running");
  for (const bool runs : {true, false}) {
    Tap({runs ? 38.15f : 38.45f, 3.35f});
    EXPECT_EQ(water->IsActive(), runs) << "the first touch should turn the water on, and the second one off";
  }
}

TEST_F(FurnitureTouchTest, AFingerTakesThingsOutOfOpenDrawers) {
  const struct { const char* edition; int place; std::string drawer, thing; Vec2 spot; } cases[] = {
      {"Ostrel", House1, "/House1/Downstairs/SmallCounter/Drawer1", "Fork", {2.6f, 2.33f}},  // a fork is thin, so the finger may miss it slightly
      {"Ostrel", House1, "/House1/Upstairs/Drawers/Drawer2", "Towel", {23.3f, 7.55f}},
      {"Quorra", ClothesStore, "/ClothesStore/Downstairs/Till/Drawer1", "ItemGlasses", {6.1f, 2.2f}},
      {"Belvane", Spa, "/Spa/Floor/Vanity/Drawer2", "ItemFood", {25, 2.9f}},
      {"Lurra", FirstAidCenter, "/FirstAidCenter/Ground/Counter/Drawer24", "ItemFood", {26.04f, 2.15f}}};
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    LookAt(c.spot);
    Scenes::FindObject(c.drawer)->Get<DoorMechanism>()->OpenDoor();
    stage.Run(1);
    // The thing must be inside at first, or the check after the drag would pass without any drag.
    ASSERT_TRUE(Scenes::FindObject(c.drawer + "/Inside/" + c.thing));
    stage.Drag(stage.ScreenPoint(Vec3(c.spot)), stage.ScreenPoint(Vec3(c.spot + Vec2{0, 3})));
    EXPECT_FALSE(Scenes::FindObject(c.drawer + "/Inside/" + c.thing)) << c.drawer;
  }
}

TEST_F(FurnitureTouchTest, AThingThatIsHiddenInAnOpenPresentCanBeTakenOut) {
  Go(House1);
  auto* present = Scenes::FindObject("/House1/Upstairs/Present");
  auto *sponge = Thing("WashingSponge"), *soldier = Thing("ToySoldier");
  const auto open = [&] { present->Get<DoorMechanism>()->OpenDoor(), stage.Run(1); };
  open();
  Drop(sponge, {12.4f, 7.2f});
  Drop(soldier, {9, 7});
  // Opened once more after the two drops, so that the present is open when the finger reaches in.
  open();
  // The soldier is the counterexample: he lies outside, so `IsBelow` does tell what is in the
  // present.
  ASSERT_TRUE(sponge->Owner().IsBelow(present) && !soldier->Owner().IsBelow(present));
  LookAt({12.4f, 6.9f});
  stage.Drag(stage.ScreenPoint({12.4f, 6.9f, 0}), stage.ScreenPoint({10, 9, 0}));
  EXPECT_FALSE(sponge->Owner().IsBelow(present));
}

TEST_F(FurnitureTouchTest, AnOpenDrawerClosesWhereverItsFrontIsTapped) {
  Go(House1);
  auto* drawer = Scenes::FindObject("/House1/Downstairs/SmallCounter/Drawer1")->Get<DoorMechanism>();
  auto* below = Scenes::FindObject("/House1/Downstairs/SmallCounter/Drawer2")->Get<DoorMechanism>();
  const auto open = [&] { drawer->OpenDoor(), stage.Run(1); };
  open();
  Tap({3, 2});
  EXPECT_FALSE(drawer->IsOpen()) << "the knife behind the front got the tap";
  open();
  Tap({3, 1.9f});
  EXPECT_FALSE(drawer->IsOpen()) << "the tap was lost, as the finger trembled";
  open();
  // `stage.Tap` doesn't move the camera, so these points rely on the view that the `Tap` before
  // left at {7, 1.9}. No time is run between the taps: the first closes the drawer, and the second
  // must not reach `below`.
  for (int i = 0; i < 2; ++i) stage.Tap(stage.ScreenPoint({3, 1.84f, 0}));
  stage.Run(1);
  EXPECT_FALSE(drawer->IsOpen() || below->IsOpen()) << "the second of two quick taps opened the drawer below";
}

TEST_F(FurnitureTouchTest, ABellRingsWhenItsRopeIsPulled) {
  Go(10900);
  const Vec2 rope = Scenes::FindObject("/School/Gallery/Bell/Rope")->Position().XY() - Vec2{0, 3};
  LookAt(rope);
  stage.Press(stage.ScreenPoint(Vec3(rope)));
  stage.MoveTo(stage.ScreenPoint(Vec3(rope - Vec2{0, 1.5f})));
  // The finger is still down when the sound is checked, so the pull has to ring the bell, not the
  // release.
  stage.Run(0.3f);
  EXPECT_TRUE(LocalSceneManager::Find()->SoundPlayer()->IsSoundPlaying("School_Bell"));
}

}  // namespace
}  // namespace QX::Vesk::Core
