// Tests of slides, vehicles, lamps, the hose, and small components that scenes connect.
#include "../../../core/items/ItemTest.h"
#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "game/content/Quorra/Shared/AnimationUtilities.h"
#include "game/content/Quorra/Shared/AreaPath.h"
#include "game/content/Quorra/Shared/QuorraLight.h"
#include "game/content/Quorra/Shared/QuorraVehicle.h"
#include "game/content/Quorra/Shared/WashingHose.h"

namespace QX::Vesk::Quorra {
namespace {

/// Records which of its functions were called.
struct Ear : Component {
  NAMED(Ear, Component, "test.Ear")
 public:
  // Each call adds its word and a space, so one comparison checks which functions ran, how often
  // and in what order.
  std::string told;
  void On() { told += "on "; }
  void Off() { told += "off "; }
};

struct MachineryTest : ItemTest {
  // Heard asks this player, so the place needs it, with the three sounds that the lamp and hose
  // tests look for, before a test begins.
  MachineryTest() {
    place->soundPlayer = stage.AddJson(R"({"name": "Sounds", "SoundPlayer": {"soundLists": ["List"]}, "children": [
        {"name": "List", "SoundList": {"sounds": ["sounds/General_Shower", "sounds/General_Light_On", "sounds/General_Light_Off"]}}]})")->Get<SoundPlayer>();
  }
  bool Heard(const char* sound) const { return place->soundPlayer->IsSoundPlaying(sound); }
};

TEST_F(MachineryTest, AThingSlidesToTheEndUnlessItIsTakenOff) {
  stage.Add("A", {0, 3});
  stage.Add("B", {4, 0});
  // The path leads from (0, 3) to (4, 0) in one second, so the ball should be well under way after
  // half of it. The limits of 1 and 3.5 leave room for a speed that isn't even.
  auto* chute = Area<AreaPath>("Chute", {0, 3}, {2, 2}, R"("pathPoints": ["/A", "/B"], "duration": 1)");
  Open();
  auto* ball = Thing("Ball", {0, 3.2f});
  ASSERT_TRUE(chute->TriggerAction(ball, true));
  stage.Run(0.5f);
  EXPECT_GT(ball->Position().x, 1);
  EXPECT_LT(ball->Position().x, 3.5f);
  stage.Run(1);
  ExpectAt(ball, {4, 0});
  EXPECT_EQ(ball->HoldingArea(), chute);
  EXPECT_EQ(ball->Owner().LocalScale(), Vec3(1, 1, 1));

  ball->OnItemDragStart(ball);
  ASSERT_TRUE(chute->TriggerAction(ball, true, Vec2{0, 3}));
  stage.Run(0.4f);
  // The ball is grabbed in the middle of its second ride. It must leave the chute, and its
  // position must then stay the same, which fails if the slide goes on moving it.
  Hold(ball->Position().XY(), {2, 5});
  EXPECT_FALSE(ball->HoldingArea());
  const Vec3 at = ball->Position();
  stage.Run(0.5f);
  EXPECT_EQ(ball->Position(), at);
}

TEST_F(MachineryTest, AVehicleBrakesWithinItsStoppingDistanceAndItsTyresRoll) {
  // The tyre is 2 units wide, so it makes half a turn for each pi units of the way.
  auto* object = stage.AddJson(R"({"name": "Car", "QuorraVehicle": {"maxSpeed": 3.1415927, "acceleration": 2, "tyres": ["Tyre"]}, "children": [
      {"name": "Tyre", "QuorraVehicleTyre": {}, "scale": 0.002, "Veil": {}}]})");
  auto* car = object->Get<QuorraVehicle>();
  auto* tyre = object->Find("Tyre");
  car->StartDrive(false);
  // At an acceleration of 2 the top speed of pi is reached after about 1.6 seconds, so the car
  // drives steadily when the angle is measured.
  stage.Run(3);
  const float angle = tyre->LocalAngle();
  stage.Run(0.5f);
  // Half a second at pi units a second is pi / 2 units, a quarter turn. The remainder brings the
  // difference between -180 and 180, so a turn past zero, such as 10 - 280 = -270, still counts as
  // 90.
  EXPECT_NEAR(std::remainder(angle - tyre->LocalAngle(), 360.0f), 90, 1);
  const float from = car->Position().x, way = car->StoppingDistance();
  // The way to brake from speed v at rate a is v * v / (2 * a), here pi * pi / 4, or about 2.47
  // units.
  EXPECT_NEAR(way, 3.1415927f * 3.1415927f / 4, 0.01f);
  car->StopDrive();
  stage.Run(3);
  EXPECT_NEAR(car->Position().x - from, way, 0.05f);
  EXPECT_EQ(car->StoppingDistance(), 0);
  // With true the car drives the other way, so x falls below the place near from + way where it
  // had stopped.
  car->StartDrive(true);
  stage.Run(0.5f);
  EXPECT_LT(car->Position().x, from + way);

  auto* bare = stage.AddJson(R"({"name": "Bare", "QuorraVehicle": {"maxSpeed": 1}, "QuorraVehicleTyre": {}})");
  // Without a tyre picture to turn, Roll leaves the object as it is and logs one message, which
  // TakeLog must return below.
  bare->Get<QuorraVehicleTyre>()->Roll(1);
  EXPECT_EQ(bare->LocalAngle(), 0);
  EXPECT_EQ(bare->Get<QuorraVehicle>()->StoppingDistance(), 0);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"QuorraVehicleTyre: no tyre render found under Bare !"});
}

TEST_F(MachineryTest, LampsAreSilentWhileThePlaceIsLoaded) {
  auto* object = stage.AddJson(R"({"name": "Lamp", "QuorraLight": {"on": false, "onList": ["On"], "offList": ["Off"]},
                                   "children": [{"name": "On"}, {"name": "Off"}]})");
  auto* lamp = object->Get<QuorraLight>();
  // Initialize puts the lamp into its off state without a sound. Sounds are expected only once
  // OnSceneInitialized has run, as the toggle below shows.
  lamp->Initialize();
  EXPECT_FALSE(object->Find("On")->IsActive());
  EXPECT_FALSE(Heard("General_Light_Off"));
  place->OnSceneInitialized();
  lamp->Toggle();
  EXPECT_TRUE(object->Find("On")->IsActive());
  EXPECT_FALSE(object->Find("Off")->IsActive());
  EXPECT_TRUE(Heard("General_Light_On"));
}

TEST_F(MachineryTest, TheHoseSpraysWhileHeldAndAfterATap) {
  auto* hose = stage.AddJson(Object("Hose", {1, 1}, {1, 1}, R"("PictureRenderer": {}, "QXRaycastReceiver": {},
      "QXDrag2D": {"dragAreaController": {"dragOnPlane": true}}, "WashingHose": {"drag": "."})"))->Get<WashingHose>();
  hose->Initialize();
  stage.Tap(At({1, 1}));
  EXPECT_TRUE(Heard("General_Shower"));
  stage.Run(0.5f);
  // The finger moves by (2, 1) and takes the hose along from x = 1, while the water runs. Letting
  // go must stop the water at once, and the hose then has 1.2 seconds to return to its place.
  Hold({1, 1}, {3, 2});
  EXPECT_TRUE(hose->IsPlayingWaterEffect());
  EXPECT_GT(hose->Position().x, 2);
  stage.Release();
  EXPECT_FALSE(hose->IsPlayingWaterEffect());
  stage.Run(1.2f);
  EXPECT_NEAR(hose->Position().x, 1, 0.001f);
  // This tap starts the water, as the first one did, and the tap 0.3 seconds later must stop it.
  stage.Tap(At({1, 1}));
  stage.Run(0.3f);
  stage.Tap(At({1, 1}));
  EXPECT_FALSE(hose->IsPlayingWaterEffect());
}

TEST_F(MachineryTest, AnimationsPlayByNameAndObjectListsToggle) {
  auto* object = stage.AddJson(R"({"name": "Mixer", "PictureRenderer": {}, "SVGAnimatorExtension": {"playOnAwake": false, "Animations": [
      {"name": "mix", "frames": ["effects/Drop", "effects/Sparkle"]}, {"name": "none", "frames": []}]}, "ObjectListToggle": {}})");
  auto* book = object->Get<SVGAnimatorExtension>();
  // One name has an empty list of frames and the other differs from "mix" in its capital letter,
  // so neither may start to play.
  for (const char* unknown : {"none", "Mix"}) {
    book->Play(unknown);
    EXPECT_FALSE(book->IsPlaying()) << unknown;
  }
  book->Play("mix");
  EXPECT_TRUE(book->IsPlaying());
  EXPECT_EQ(book->Frames().size(), 2u);

  auto* list = object->Get<ObjectListToggle>();
  auto* ear = object->Add<Ear>();
  list->OnToggleEventOn.Add(ear, &Ear::On);
  list->OnToggleEventOff.Add(ear, &Ear::Off);
  list->ToggleList();
  list->ToggleList();
  // The list starts in its on state, so the first toggle raises the off event and the second
  // brings it back on.
  EXPECT_EQ(ear->told, "off on ");
  EXPECT_TRUE(list->State);
}

}  // namespace
}  // namespace QX::Vesk::Quorra
