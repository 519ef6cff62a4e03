/*
 * Plays with the things on the Belvane ship and checks how they react to taps, drags, drops and
 * passing time. Tests find objects by their paths below /Ship, then either call methods on them or
 * run a touch script on the stage, and let time pass before they look at the outcome. The portrait
 * tests have a fixture of their own without the shared SetUp, because they choose themselves
 * whether the screen changes before or after the ship is loaded.
 */
#include "../../HomeTest.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/FakePlatform.h"
#include "game/content/Belvane/Beach/BeachThings.h"
#include "game/content/Belvane/Ship/ShipThings.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/Seen.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {
namespace {

struct ShipTest : HomeTest {
  void SetUp() override {
    VeskGameName::SelectEdition("Belvane");
    Go(Ship);
  }
  // Inactive objects are included, so packed things such as the towel in a closed case are found
  // too. A wrong path gives null instead of a crash, which is why several tests assert their
  // pointers first.
  template <class T> static T* At(const std::string& path) {
    auto* object = Scenes::FindObject("/Ship/" + path, Inactive::Include);
    return object ? object->Get<T>() : nullptr;
  }
};

TEST_F(ShipTest, ATapDoesntRestartTheSpinningNeedle) {
  auto* compass = At<BelvaneShipCompass>("Cabins/ChartTable/Top/ShipCompass");
  auto* needle = At<OstrelSVGAnimator>("Cabins/ChartTable/Top/ShipCompass");
  ASSERT_TRUE(compass && needle);
  compass->OnItemTap();
  stage.Run(0.6f);
  // The second tap comes while the needle spins. At the check 1.3 seconds have passed since the
  // first tap but only 0.7 since this one, so a restarted spin would still be playing. The third
  // tap, after the stop, has to start it again.
  compass->OnItemTap();
  stage.Run(0.7f);
  EXPECT_FALSE(needle->IsPlaying());
  compass->OnItemTap();
  EXPECT_TRUE(needle->IsPlaying());
}

TEST_F(ShipTest, TheGullsSongEnds) {
  std::string why;
  EXPECT_TRUE(stage.RunScript("look world:27,8\nwait 0.5\ntap world:26.9,8.4\nwait 0.5", &why)) << why;
  auto* notes = At<EffectController>("Whale/Gull1/Breath");
  EXPECT_TRUE(notes->IsPlaying());
  // The notes were playing half a second after the tap; being silent four seconds later shows that
  // the effect doesn't loop.
  stage.Run(4);
  EXPECT_FALSE(notes->IsPlaying());
}

TEST_F(ShipTest, TheMouseHoleIsInFrontOfTheCabinsWall) {
  EXPECT_TRUE(stage.RunScript("look /Ship/Whale/Mouse"));
  auto* hole = At<PictureRenderer>("Whale/Mouse");
  // The front entry is the thing drawn foremost at the hole's centre, so a wall covering the hole
  // would take its place. The list is checked for being empty first, as front() needs an entry.
  const auto seen = Seen::At(hole->WorldBounds().Center().XY());
  ASSERT_FALSE(seen.empty());
  EXPECT_EQ(seen.front(), hole) << seen.front()->Path();
}

TEST_F(ShipTest, AMealDoesntStartTheHeart) {
  auto* tomato = At<ItemDraggable>("Cabins/GalleyShelf/Top/ItemFood");
  Drop(tomato, Scenes::FindObject("/Ship/Cabins/Heart/Mouth")->Position().XY());
  EXPECT_EQ(tomato->CurrentState(), ObjectState::InActiveAndHiding) << "the heart has eaten the tomato";
  EXPECT_FALSE(At<OstrelSVGAnimator>("Cabins/Heart/Beating")->IsPlaying());
}

TEST_F(ShipTest, OnlySwipesBesideTheWheelMoveTheView) {
  // Returns how far the view moved sideways. Each call first looks at x 24 again, so the result
  // doesn't depend on an earlier pull, and the last wait lets the camera come to rest.
  const auto pull = [&](const std::string& from, const std::string& to) {
    std::string why;
    EXPECT_TRUE(stage.RunScript("look world:24,7\nwait 0.5\ndrag world:" + from + " to world:" + to + " in 0.6\nwait 1", &why)) << why;
    return std::abs(Camera::Main()->Position().x - 24);
  };
  // The first swipe starts on the wheel and must leave the view still. The second starts half a
  // unit further left and lower, and its 5 units must move the view by more than 3.
  EXPECT_LT(pull("21.6,9.6", "23.6,8.2"), 0.01f);
  EXPECT_GT(pull("21.1,10.5", "26.1,10.5"), 3);
}

TEST_F(ShipTest, PackedThingsTravelWithTheCase) {
  auto* box = At<BelvaneShipTrollyCase>("Cabins/TrollyCase02");
  auto* towel = At<ItemDraggable>("Cabins/TrollyCase02/Inside/Towel");
  ASSERT_TRUE(box && towel);
  EXPECT_EQ(towel->CurrentState(), ObjectState::InActiveAndHiding);
  Drop(box, {33.5f, 7.5f});
  // The case is opened only after its move, so the towel has to turn active at the new spot. The
  // deck must still hold the case afterwards.
  box->OnItemTap();
  EXPECT_TRUE(box->IsOpen());
  EXPECT_EQ(towel->CurrentState(), ObjectState::Active);
  EXPECT_EQ(box->HoldingArea(), At<ActionAreaAttach>("Deck"));
}

TEST_F(ShipTest, TwoFriendsShareTheBoat) {
  const std::string boat = "SeaLeft/SeaWaterArea/ShipBoat";
  auto* seats = At<BelvaneBeachBoatAttachArea>(boat + "/Seats");
  auto* captain = Scenes::FindObject("/Ship/Deck/Animal")->Get<Animal>();
  ASSERT_TRUE(seats && captain);
  auto* baby = dynamic_cast<Animal*>(seats->PossessedObjects().front());
  ASSERT_TRUE(baby);
  // The collider follows whether anybody sits in the boat: it stays on when the captain joins,
  // stays on when the baby leaves, and goes off only when the captain leaves as well.
  EXPECT_TRUE(At<Collider2D>(boat)->Enabled()) << "the boat can be pulled, as a friend sits in it";
  ASSERT_TRUE(seats->TriggerAction(captain, false));
  stage.Run(1);
  EXPECT_GT(std::abs(captain->Position().x - baby->Position().x), 1);
  Drop(baby, {30, 8});
  EXPECT_TRUE(At<Collider2D>(boat)->Enabled()) << "the captain still sits in the boat";
  Drop(captain, {28, 8});
  EXPECT_FALSE(At<Collider2D>(boat)->Enabled());
  EXPECT_EQ(baby->HoldingArea(), At<ActionAreaAttach>("Deck"));
}

TEST_F(ShipTest, ABucketSinksToTheGroundOfTheSea) {
  constexpr float GroundOfSea = 0.9f;
  std::string why;
  // Four points across the water are tried with the same bucket, which each pass drags from
  // wherever the last one left it. Two seconds after the release it must lie below 0.9.
  for (const char* at : {"53.5,4", "56,4", "57,4", "60,4"}) {
    EXPECT_TRUE(stage.RunScript(std::string("look world:57,5.6\nwait 0.5\ndrag WaterBucket to world:") + at + " in 0.8\nwait 2", &why)) << why;
    EXPECT_LT(Thing("WaterBucket")->Position().y, GroundOfSea) << at;
  }
}

TEST_F(ShipTest, APetInTheSeaKeepsItsHeadOut) {
  auto* bird = Thing("Pet");
  // One drop is above the floating height and one below it; both must end between 2.4 and 2.8, so
  // the pet sinks or rises to the same level.
  for (const float height : {5.0f, 1.5f}) {
    Drop(bird, {7, height});
    EXPECT_EQ(Holder("Pet"), "/Ship/SeaLeft/SeaWaterArea");
    EXPECT_NEAR(bird->Position().y, 2.6f, 0.2f) << height;
  }
}

TEST_F(ShipTest, ABabysFaceStaysAboveTheSea) {
  auto* baby = At<BelvaneBeachBoatAttachArea>("SeaLeft/SeaWaterArea/ShipBoat/Seats")->PossessedObjects().front()->Get<Animal>();
  constexpr float Waves = 3.06f, FromEyesToChin = 0.6f;
  for (const float y : {4.5f, 2.0f, 0.8f}) {
    Drop(baby, {9, y});
    EXPECT_EQ(baby->HoldingArea(), At<ActionAreaAttach>("SeaLeft/OtherSeaWaterArea"));
    // With waves at 3.06, the glasses must be above 3.66 while the baby's own position stays below
    // 2.76: the face is dry, but the body is in the water.
    EXPECT_GT(baby->GlassesArea()->Transform().Position().y - FromEyesToChin, Waves) << "the baby was dropped at height " << y;
    EXPECT_LT(baby->Position().y, Waves - 0.3f) << "the baby doesn't stand on the water";
  }
}

TEST_F(ShipTest, AFriendDroppedOnTheFunnelFliesOut) {
  auto* captain = At<Animal>("Deck/Animal");
  const float funnel = Scenes::FindObject("/Ship/Deck/Funnel")->Position().x;
  std::string why;
  // The captain is lifted, carried over the funnel and released. The last wait is short on
  // purpose, as the next check must catch him in flight, above height 8, before he lands on the
  // deck beside the funnel.
  ASSERT_TRUE(stage.RunScript("look world:26,7\nwait 0.5\npress world:19.1,8.3\nmove world:20,9 in 0.3\nmove world:31.2,10.3 in 1\nwait 0.6\nrelease\nwait 0.6", &why)) << why;
  EXPECT_GT(captain->Position().y, 8) << "the captain is still in the air";
  stage.Run(2);
  EXPECT_EQ(captain->HoldingArea(), At<ActionAreaAttach>("Deck"));
  EXPECT_GT(std::abs(captain->Position().x - funnel), 1.5f);
}

struct PortraitShipTest : HomeTest {
  static bool SeesHelm() {
    const auto view = LocalSceneManager::Instance()->CameraController()->MainCamera->View();
    return view.Contains(Scenes::FindObject("/Ship/Deck/Helm")->Position().XY());
  }
};

TEST_F(PortraitShipTest, TheFirstVisitBeginsOnTheDeck) {
  VeskGameName::SelectEdition("Belvane");
  stage.Device().screen = {720, 1280};
  Go(Ship);
  EXPECT_TRUE(SeesHelm());
  // Moves the view away from the helm before leaving. The helm being out of sight on return shows
  // that the opening view on the deck is used for the first visit alone.
  LocalSceneManager::Instance()->CameraController()->SetCameraPosition({30, 5});
  Go(Ship + 700);
  Go(Ship);
  EXPECT_FALSE(SeesHelm());
}

/// The screen is turned to portrait format after the ship was loaded.
TEST_F(PortraitShipTest, ASwipeOverTheWheelMovesTheViewAndATapTurnsTheWheel) {
  VeskGameName::SelectEdition("Belvane");
  Go(Ship);
  stage.Device().screen = {720, 1560};
  stage.Run(0.1f);
  std::string why;
  // The swipe goes 2.2 units left, so the view has to move right from 22.7 past 24.5 while the
  // wheel's counter stays at 0. The counter carries on through the steps below: the tap makes it
  // 1, the wide-screen swipe 2.
  EXPECT_TRUE(stage.RunScript("look world:22.7,7\ndrag world:23.6,8.8 to world:21.4,8.8 in 0.4\nwait 1\nexpect Helm PropCycle.current = 0", &why)) << why;
  EXPECT_GT(LocalSceneManager::Instance()->CameraController()->Position().x, 24.5f);
  EXPECT_TRUE(stage.RunScript("look world:22.7,7\nwait 0.3\ntap world:22.7,8.8\nwait 0.5\nexpect Helm PropCycle.current = 1", &why)) << why;
  // On a wide screen, the swipe turns the wheel instead of moving the view.
  stage.Device().screen = {1280, 720};
  EXPECT_TRUE(stage.RunScript("look world:22.7,5\nwait 0.5\ndrag world:23.6,8.8 to world:21.4,8.8 in 0.4\nwait 1\nexpect Helm PropCycle.current = 2\n"
                              "expect CameraRig near 22.7,5.6 within 0.1", &why)) << why;
}

}  // namespace
}  // namespace QX::Vesk::Belvane
