/*
 * Tries out the rides, toys and sounds of the amusement park, which is place 40100 of the Lurra
 * edition. Rides are started through their own methods where just their motion matters, and
 * through scripts or a test finger where the touch itself is part of the check. Speeds change
 * gradually, so the tests run the stage for a little longer than a change takes before they
 * measure. Sounds are looked for either in the place's player or among all sound sources, where a
 * silent source doesn't count.
 */
#include "../../HomeTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/TestFinger.h"
#include "engine/sound/Sound.h"
#include "game/content/Lurra/AmusementPark/ParkThings.h"
#include "game/content/Lurra/AmusementPark/ParkWheel.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/WrapEffectType.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/TapAnimations.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Lurra {
namespace {

struct AmusementParkTest : HomeTest {
  void SetUp() override {
    VeskGameName::SelectEdition("Lurra");
    Go(40100);
  }
  // Paths are relative to the park's ground, and the result is null if nothing is there. Objects
  // that are switched off are found, too.
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/AmusementPark/Ground/" + path, Inactive::Include); }
  static void Wrap(ItemDraggable* thing) { thing->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true); }
  /// True if the sound plays and isn't silent. Sounds that no finger has caused are often silent.
  static bool IsHeard(const std::string& sound) {
    return std::ranges::any_of(Scenes::FindAll<SoundSource>(), [&](auto* source) {
      return source->IsPlaying() && source->clip->Name() == sound && source->shade.volume > 0;
    });
  }
};

TEST_F(AmusementParkTest, AFanSpeedsUpInASecondAndStopsWhenWrapped) {
  auto* fan = Object("GiftStall/Counter/ParkFan")->Get<ParkFan>();
  fan->OnItemTap();
  stage.Run(0.5f);
  // Half a second into a speed-up that takes one second, the fan should be at about half its top
  // speed, give or take 30.
  EXPECT_NEAR(fan->CurrentSpeed(), ParkFan::MAXSPEED / 2, 30);
  stage.Run(0.6f);
  // After 1.1 seconds in all, the speed must be exactly the maximum. It has to stop there and not
  // run past it.
  EXPECT_EQ(fan->CurrentSpeed(), ParkFan::MAXSPEED);

  Wrap(fan);
  stage.Run(1.1f);
  EXPECT_EQ(fan->CurrentSpeed(), 0);
  fan->OnItemTap();  // the tap unwraps the fan
  // If the unwrapping tap had also switched the fan on, it would be close to full speed after this
  // second, so a speed of 0 proves that it didn't.
  stage.Run(1);
  EXPECT_FALSE(fan->IsWrapped());
  EXPECT_EQ(fan->CurrentSpeed(), 0);
  fan->OnItemTap();
  stage.Run(1.1f);
  EXPECT_EQ(fan->CurrentSpeed(), ParkFan::MAXSPEED);
}

TEST_F(AmusementParkTest, AMapIsOpenOnlyInAHand) {
  auto* map = Object("ParkMap")->Get<ParkMap>();
  auto& root = map->Component::Owner();
  // The box that a finger can hit has to follow the look of the map: 4.7 by 3.4 when open, 2.1 by
  // 1.3 when folded.
  const auto* touch = root.GetBelow<BoxCollider2D>(Inactive::Include);
  const auto isOpen = [&] { return root.Find("Open")->IsActive() && !root.Find("Open")->IsHidden(); };
  const auto isFolded = [&] { return root.Find("Folded")->IsActive() && !root.Find("Folded")->IsHidden(); };
  EXPECT_TRUE(isFolded() && !isOpen());

  auto* holder = Object("Animal")->Get<Animal>();
  Drop(map, Scenes::FindObject(holder->Component::Owner().Path() + "/Body/Breath/LeftArm/Hand")->Position().XY());
  ASSERT_EQ(map->Parent(), holder);
  EXPECT_TRUE(isOpen() && !isFolded());
  EXPECT_EQ(touch->size, Vec2(4.7f, 3.4f));

  Drop(map, {17, 2});
  EXPECT_TRUE(isFolded() && !isOpen());
  Wrap(map);
  // In its wrapping the map shows neither of its two looks, so both conditions have to be false.
  EXPECT_FALSE(isOpen() || isFolded());
  map->OnItemTap();
  EXPECT_TRUE(isFolded() && !isOpen());
  EXPECT_EQ(touch->size, Vec2(2.1f, 1.3f));

  Wrap(map);
  Drop(map, Scenes::FindObject(holder->Component::Owner().Path() + "/Body/Breath/LeftArm/Hand")->Position().XY());
  ASSERT_EQ(map->Parent(), holder);
  // The map was wrapped before it came into the hand, so unwrapping has to choose the look by
  // where the map is now: open in a hand, folded on the ground.
  stage.RunScript("tap " + map->Component::Path() + "\nwait 0.5");
  EXPECT_TRUE(isOpen() && !isFolded()) << "unwrapped in a hand";
}

TEST_F(AmusementParkTest, TheWheelKeepsItsGondolasUprightAndStopsAtItsLever) {
  auto* wheel = Object("Wheel")->Get<ParkWheel>();
  auto* gondola = Object("Wheel/Gondola1");
  auto* hub = Object("Wheel/Tail");
  // Gives how far the first gondola gets in this time and checks on the way that it hangs level at
  // 3.2 from the hub. The distance is a straight line between two points of the circle, so it
  // can't exceed 6.4, however fast the wheel turns.
  const auto way = [&](float seconds) {
    const Vec3 from = gondola->Position();
    stage.Run(seconds);
    EXPECT_NEAR(Distance(gondola->Position().XY(), hub->Position().XY()), 3.2f, 0.01f);
    EXPECT_NEAR(gondola->LocalAngle(), 0, 0.01f);
    return Distance(gondola->Position().XY(), from.XY());
  };
  const float calm = way(1);
  EXPECT_GT(calm, 0);
  wheel->Hurry();
  // The wheel needs time to change its speed, so measuring starts after 1.5 seconds.
  stage.Run(1.5f);
  EXPECT_GT(way(1), calm * 5);
  wheel->PullLever();
  stage.Run(1.5f);
  EXPECT_FALSE(PlaceSounds::Player()->IsSoundPlaying("Amusement_Wheel"));
  EXPECT_EQ(way(1), 0);
  wheel->PullLever();
  stage.Run(1.5f);
  // The lever brings back the hurried speed that the wheel had before it stopped, not the calm
  // one.
  EXPECT_GT(way(1), calm * 5);
  wheel->PullLever();
  stage.Run(1.5f);
  wheel->Hurry();  // called by a tap on the wheel
  stage.Run(1);
  // A tap has to set a wheel in motion that the lever has stopped.
  EXPECT_GT(way(1), 0);
}

TEST_F(AmusementParkTest, TheLiftIsSilentOnceItIsDown) {
  stage.RunScript("look Giraffe\nwait 1\ntap world:54,9\nwait 1");
  EXPECT_TRUE(IsHeard("Amusement_Lift"));
  stage.Run(6);
  EXPECT_FALSE(IsHeard("Amusement_Lift"));
}

TEST_F(AmusementParkTest, TheCarouselsMusicEndsWithTheRide) {
  // The second tap comes about seven seconds after the first, while the carousel turns. Had it
  // started the music again, the sound would still be heard at the check three seconds later.
  stage.RunScript("look Carousel\nwait 1\ntap world:37.2,9\nwait 7\ntap world:37.2,9\nwait 3");
  EXPECT_FALSE(IsHeard("Amusement_Carousel")) << "a tap during the ride doesn't start the music again";
}

TEST_F(AmusementParkTest, TheSwansDontJumpWhenTheirRideBegins) {
  const auto* swan = Object("Water/Swan");
  // Lets the swans move for a while first, so that the ride has to begin from wherever they are by
  // then.
  stage.Run(6);
  Object("Water")->Get<VeskTapPlayEngineAnimation>()->PlayTapAnimation();
  for (int i = 0; i < 60; ++i) {
    const float x = swan->Position().x;
    stage.Step();
    // Compares neighbouring steps, not the start and the end, because a jump is a large change
    // within one step. The limit is 0.1 per step, and the test stops at the first jump.
    ASSERT_NEAR(swan->Position().x, x, 0.1f);
  }
}

TEST_F(AmusementParkTest, PetsRideAsFriendsDo) {
  for (int i = 0; i < 2; ++i) Object("Wheel")->Get<ParkWheel>()->PullLever();  // the second pull stops the wheel
  auto* dog = Object("Pet")->Get<ItemDraggable>();
  for (const char* seat : {"Wheel/Gondola5/Sit", "Carousel/Fox/Sit", "Giraffe/Lift/Left", "Whale/Boat/Middle"}) {
    // The dog is let go a little above the seat, so the seat's own area has to catch it. A wheel
    // in motion would carry the gondola away from this point.
    Drop(dog, Object(seat)->Position().XY() + Vec2{0, 0.6f});
    EXPECT_EQ(dog->HoldingArea()->Path(), Object(seat)->Path());
  }
}

TEST_F(AmusementParkTest, TheToyHammerStaysWhereItIsPut) {
  auto* hammer = Object("Hammer")->Get<ItemDraggable>();
  TestFinger::LookAt({40, 6});
  TestFinger finger(*hammer);
  // This just sets the finger's goal. The hammer moves while the loop below steps the stage.
  finger.CarryTo({35, 0.8f});
  while (finger.Rests()) stage.Step();
  stage.Run(1);
  EXPECT_NEAR(hammer->Position().x, 35, 1);
  Go(40200);
  Go(40100);
  // Searched for by name and not by its old path, as the hammer may hang below another object
  // after the return. The path is printed if the place is wrong.
  const auto* there = Thing("Hammer");
  ASSERT_TRUE(there);
  EXPECT_NEAR(there->Position().x, 35, 1) << there->Path();
}

TEST_F(AmusementParkTest, EachPlaceHasItsTuneByDayAndByNight) {
  auto* music = VeskMusicPlayer::IMusicPlayerInsance();
  ASSERT_TRUE(dynamic_cast<LurraMusicPlayer*>(music));
  const auto plays = [&](const char* tune) { return music->Get<SoundPlayer>()->IsSoundPlaying(tune); };
  EXPECT_TRUE(plays("BGM_AmusementPark"));
  music->ToggleDayNight(false);
  // The park has the same tune after the switch, so it has to go on playing.
  EXPECT_TRUE(plays("BGM_AmusementPark"));
  Go(40200);
  // The player itself outlives the change of place. Just its tune is another one.
  EXPECT_EQ(VeskMusicPlayer::IMusicPlayerInsance(), music);
  EXPECT_TRUE(plays("BGM_PetResort"));
}

}  // namespace
}  // namespace QX::Vesk::Lurra
