/*
 * Checks how friends and things ride the escalators of the shopping centre, where they get off,
 * and when the view changes floors with them. Rides start by taking a thing out of its present
 * area and triggering the area at one end of an escalator; the tests then let time run and look at
 * the holder, the floor of the view and the hum. Other tests cut rides short by saving, by leaving
 * the place or by grabbing the rider, and expect it to end in a definite spot. Floor indexes start
 * at 0, while the floor objects are named from Floor1.
 */
#include "../../../HomeTest.h"
#include "common/sound/SoundPlayer.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/FakePlatform.h"
#include "game/content/Quorra/Hall/ActionAreaEscalator.h"
#include "game/content/Quorra/Hall/ShoppingQuorraCameraController.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraFloorLevelContainer.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr const char* Up1 = "/ShoppingQuorra/Escalator1/Up";

struct HallTest : HomeTest {
  HallTest() { Restart("Quorra"); }
  static CameraController& View() { return *LocalSceneManager::Instance()->CameraController(); }
  static int Floor() { return View().FloorLevelContainer()->GetFloorIndex(View().CurrentFloorLevel()); }
  static ActionAreaEscalator* End(const std::string& path) { return Scenes::FindObject(path)->Get<ActionAreaEscalator>(); }
  static bool Humming() { return LocalSceneManager::Instance()->SoundPlayer()->IsSoundPlaying("General_Escalator"); }
  /// Puts the thing on an escalator, and waits until it rides.
  ItemDraggable* PutOn(const char* name, const char* end = Up1) {
    auto* thing = Thing(name);
    // The thing must leave its present area before the escalator takes it, or two areas would
    // claim it.
    thing->HoldingArea()->InterruptAction(thing);
    EXPECT_TRUE(End(end)->TriggerAction(thing, true));
    // The hum doesn't tell riders apart. If an earlier rider is still on its way, this wait
    // doesn't show that the new one has started.
    stage.RunUntil([] { return Humming(); });
    return thing;
  }
  static std::string HolderOf(const ItemDraggable* thing) { return thing->HoldingArea() ? thing->HoldingArea()->Path() : ""; }
};

TEST_F(HallTest, OnlyTheFirstVisitsBeginOnTheTopFloor) {
  std::set<int> seen;
  for (int visit = 1; visit <= 12; ++visit) {
    // Odd visits come from the start scene and even ones from the shared place, so both ways in
    // are counted.
    visit % 2 ? VeskLoader::LoadStartScene() : VeskLoader::LoadSharedOstrel();
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
    Go(ShoppingCentre);
    // Index 3 is the top floor. The ten later visits are collected in the set, which must end up
    // with more than one floor.
    if (visit <= 2) EXPECT_EQ(Floor(), 3);
    else seen.insert(Floor());
  }
  EXPECT_GT(seen.size(), 1u);
  EXPECT_EQ(VeskPlayerPrefsHelper::Instance().belvaneQuorraOpenedTimes, 12);

  View().SetCameraPosition({40, 17}, 1);
  // Coming back from a shop is not a new visit: the view stays where it was left, and the count
  // remains 12.
  Go(ClothesStore);
  Go(ShoppingCentre);
  EXPECT_EQ(Floor(), 1);
  EXPECT_NEAR(View().Position().x, 40, 0.1f);
  EXPECT_EQ(VeskPlayerPrefsHelper::Instance().belvaneQuorraOpenedTimes, 12);

  // The open place is reloaded when another game has saved. This must not move the view.
  VeskLoader::LoadStartScene();
  ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
  Go(ShoppingCentre);
  View().SetCameraPosition({41, 17}, 1);
  VeskLoader::ReloadCurrentScene(false);
  ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
  EXPECT_NEAR(View().Position().x, 41, 0.1f);
}

TEST_F(HallTest, FriendsRideEveryEscalatorAndTheViewGoesAlong) {
  Go(ShoppingCentre);
  View().SetCameraPosition({26, 5}, 0);
  auto* cat = PutOn("/ShoppingQuorra/Floor1/Floor/Animal");
  struct { const char* end; int floor; } rides[]{{Up1, 1}, {"/ShoppingQuorra/Escalator2/Up", 2}, {"/ShoppingQuorra/Escalator3/Up", 3},
      {"/ShoppingQuorra/Escalator3/Down", 2}, {"/ShoppingQuorra/Escalator2/Down", 1}, {"/ShoppingQuorra/Escalator1/Down", 0}};
  for (auto& [end, floor] : rides) {
    // This compares pointers, not text. It works because the first entry of the table is Up1
    // itself. PutOn has already started that ride, so the first round skips the trigger.
    if (end != Up1) {
      cat->HoldingArea()->InterruptAction(cat);
      ASSERT_TRUE(End(end)->TriggerAction(cat, true));
    }
    const bool isGoingUp = std::string(end).ends_with("Up");
    stage.Run(isGoingUp ? 1 : 3.5f);  // the steps are on the lower floor, where a ride down ends
    const Vec3 climbed = cat->Position() - Scenes::FindObject(end)->Parent()->Position();
    EXPECT_GT(climbed.y, 1) << end;
    // A rider that is 3 across from the foot of the steps must be 4 up. The absolute value lets
    // escalators lean to either side.
    EXPECT_NEAR(climbed.y / std::abs(climbed.x), 4 / 3.0f, 0.1f) << end;  // the slope of the steps
    stage.Run(7);
    // Index 1 belongs to the object Floor2, hence the added one.
    EXPECT_EQ(HolderOf(cat), "/ShoppingQuorra/Floor" + std::to_string(floor + 1) + "/Floor") << end;
    EXPECT_EQ(Floor(), floor) << end;
    EXPECT_FALSE(Humming()) << end;
  }
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(HallTest, TwoRidersGetOffSideBySide) {
  Go(ShoppingCentre);
  ItemDraggable* riders[]{Thing("/ShoppingQuorra/Floor1/Floor/Animal"), Thing("/ShoppingQuorra/Floor1/Floor/Animal:2")};
  for (auto* rider : riders) {
    rider->HoldingArea()->InterruptAction(rider);
    // Both riders get on without any time between them, so they would arrive on the same spot if
    // nothing spread them out.
    End(Up1)->TriggerAction(rider, true);
  }
  const auto apart = [&] { return std::abs(riders[0]->Position().x - riders[1]->Position().x); };
  stage.Run(8);
  EXPECT_GT(apart(), 1);
  // Here the save itself ends the ride, with no time to walk apart. The places must differ at
  // once, and again when the riders are sent off anew.
  for (int save = 0; save < 3; ++save) {  // also happens when the window loses the focus
    for (auto* rider : riders) {
      rider->HoldingArea()->InterruptAction(rider);
      End(Up1)->TriggerAction(rider, true);
    }
    LocalSceneManager::Find()->SaveSceneData();
    EXPECT_GT(apart(), 0.8f);
  }
}

TEST_F(HallTest, RidersArriveInViewOnPortraitScreens) {
  // The screen is set before the place opens. A tall, narrow screen shows much less to the left
  // and right, where a rider could arrive out of sight.
  stage.Device().screen = {540, 1170};
  Go(ShoppingCentre);
  View().SetCameraPosition({26, 5}, 0);
  auto* cat = PutOn("/ShoppingQuorra/Floor1/Floor/Animal");
  for (const std::string ride : {"1/Up", "2/Up", "3/Up", "3/Down", "2/Down", "1/Down"}) {
    cat->HoldingArea()->InterruptAction(cat);
    ASSERT_TRUE(End("/ShoppingQuorra/Escalator" + ride)->TriggerAction(cat, true));
    stage.Run(9);
    const Rect view = Camera::Main()->View();
    // The rider must be at least 0.7 inside the left or right edge: with a view 6 wide, less than
    // 2.3 from its centre.
    EXPECT_LT(std::abs(cat->Position().x - view.Center().x), view.width / 2 - 0.7f) << ride << " " << cat->Position().x;
  }
}

TEST_F(HallTest, AFriendHeldAtTheUpperEndRidesDown) {
  Go(ShoppingCentre);
  View().SetCameraPosition({26, 5}, 0);
  auto* cat = PutOn("/ShoppingQuorra/Floor1/Floor/Animal")->AsAnimal();
  stage.Run(8);
  ASSERT_EQ(Floor(), 1);
  const Vec3 opening = End("/ShoppingQuorra/Escalator1/Down")->Position(), face{cat->FacePosition()};
  stage.Press(stage.ScreenPoint(face));
  // The finger comes from above and stops 2.6 over the opening, because it holds the cat by the
  // face and the body hangs lower. The screen point is worked out anew for each step, as the view
  // may have moved.
  for (const float up : {4.0f, 2.6f}) stage.MoveTo(stage.ScreenPoint(opening + Vec3{0, up})), stage.Run(0.6f);
  stage.Release();
  stage.Run(8);
  EXPECT_EQ(HolderOf(cat), "/ShoppingQuorra/Floor1/Floor");
}

TEST_F(HallTest, HoldingAFriendAtTheUpperEdgeRaisesTheView) {
  Go(ShoppingCentre);
  View().SetCameraPosition({26, 5}, 0);
  stage.Run(0.1f);
  const auto* cat = Thing("/ShoppingQuorra/Floor1/Floor/Animal")->AsAnimal();
  stage.Press(stage.ScreenPoint(Vec3(cat->FacePosition())));
  // Moves straight up the screen to 432 and then to 662.4 of 720, and waits there. Holding the cat
  // near the edge must be enough to change the floor.
  for (const float up : {0.6f, 0.92f}) stage.MoveTo({stage.ScreenPoint({25.2f, 5}).x, up * 720}), stage.Run(0.2f);
  stage.Run(2);
  EXPECT_EQ(Floor(), 1);
  stage.Release();
}

TEST_F(HallTest, MovingFriendsAndThingsSurviveASave) {
  Go(ShoppingCentre);
  auto* cat = PutOn("/ShoppingQuorra/Floor1/Floor/Animal", "/ShoppingQuorra/Escalator3/Up");
  // The cat is found by its ID later, because the pointer doesn't outlast the change of place.
  const std::string who = cat->UniqueDataID();
  auto* toy = Thing("PlucheToy");
  toy->HoldingArea()->InterruptAction(toy);
  ASSERT_TRUE(Scenes::FindObject("/ShoppingQuorra/Floor2/Floor/GoodsSlide/Top")->Get<ActionAreaAttach>()->TriggerAction(toy, true));
  stage.Run(0.5f);  // the cat and the toy still move when the child leaves
  Go(ClothesStore);
  Go(ShoppingCentre);
  toy = Thing("/ShoppingQuorra/Floor2/Floor/GoodsSlide/Top/PlucheToy");
  ASSERT_TRUE(toy);
  // The toy still belongs to the top of the slide but lies at its last way point, so reopening
  // must put it there directly.
  EXPECT_EQ(toy->Position().XY(), Scenes::FindObject("/ShoppingQuorra/Floor2/Floor/GoodsSlide/Way7")->Position().XY()) << "the toy doesn't slide again";
  // The cat was on its way up the third escalator, so it must turn up on the floor where that one
  // ends.
  auto* top = Scenes::FindObject("/ShoppingQuorra/Floor4/Floor")->Get<ActionAreaAttach>();
  EXPECT_TRUE(top->GetPossessedObjectWithID(who));
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(HallTest, TheViewDoesntFollowThingsOnEscalators) {
  Go(ShoppingCentre);
  View().SetCameraPosition({26, 5}, 0);
  View().MoveToNextFloorLevel();
  stage.Run(2);
  View().MoveToPreviousFloorLevel();
  stage.Run(2);
  auto* ball = PutOn("Ball4");
  stage.Run(0.5f);
  // The ball still hums, so this returns without waiting for the scooter. The times below
  // therefore count from the moment it is put on.
  auto* scooter = PutOn("Scooter");
  stage.Run(1.7f);
  EXPECT_TRUE(Humming());  // the scooter still rides
  stage.Run(0.2f);
  // Grabbing the scooter in mid-ride must end its ride: its height stays the same for the next
  // second, and no area holds it.
  scooter->OnItemDragStart(scooter);
  const Vec3 at = scooter->Position();
  stage.Run(1);
  EXPECT_EQ(scooter->Position().y, at.y);
  EXPECT_EQ(HolderOf(scooter), "");
  stage.Run(6);
  EXPECT_EQ(HolderOf(ball), "/ShoppingQuorra/Floor2/Floor");
  EXPECT_EQ(Floor(), 0);
  EXPECT_FALSE(Humming());
}

TEST_F(HallTest, RidersGetOffBeforeASave) {
  Go(ShoppingCentre);
  View().SetCameraPosition({26, 5}, 0);
  // After these seconds, the ball gets on, rides on the lower floor, rides on the upper floor, or jumps off.
  for (float ridden : {0.1f, 1.5f, 3.5f, 5.2f}) {
    auto* ball = Thing("Ball4");
    auto* end = End(Up1);
    // From the second round on, the ball lies on Floor2, where the save before has put it.
    if (auto* area = ball->HoldingArea()) area->InterruptAction(ball);
    ASSERT_TRUE(end->TriggerAction(ball, true));
    stage.Run(ridden);
    LocalSceneManager::Instance()->SaveSceneData();
    EXPECT_EQ(HolderOf(ball), "/ShoppingQuorra/Floor2/Floor") << ridden;
    const Vec3 at = ball->Position();
    stage.Run(1);
    // The exact comparison shows that nothing of the ride is left to move the ball after the save.
    EXPECT_EQ(ball->Position(), at) << ridden;
  }
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(HallTest, AnEscalatorWithoutAnotherEndIsReported) {
  // Makes a single end that wants a partner on Floor4. Initialize is called directly, and the
  // missing partner must give one message in the log.
  stage.AddJson(R"({"name": "Lost", "BoxCollider2D": {}, "ActionAreaEscalator": {"escalatorFloorLevel": "Floor1", "linkedFloorLevel": "Floor4",
                    "inScreenPoint": ".", "outScreenPoint": "."}})")->Get<ActionAreaEscalator>()->Initialize();
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"This escalator links to Floor4 but no suitable escalator is found in scene!"});
}

}  // namespace
}  // namespace QX::Vesk::Quorra
