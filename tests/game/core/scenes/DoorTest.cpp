/*
 * Checks doors between places: how taps open them and lead through, how a thing travels, and what
 * is saved on the way. The fixture writes two houses whose doors lead to each other, and House1
 * starts with a ball. A trip begins with a tap on the entrance of an open door or with the ball in
 * its doorway; VeskLoader then loads the other house, and Arrive waits for it. The ball's unique
 * id shows that the same thing has arrived and that no copy stayed behind.
 */
#include "PlaceTest.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/Input.h"
#include "game/core/scenes/portals/SceneDoorBase.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

/// Two houses that are connected by a red door at x = -6 and a blue one at x = 6.
struct DoorTest : PlaceTest {
  // Builds the JSON of one house; both houses contain the id tables of both places. For example,
  // the red door of House1 aims at 10200 and is listed with 10201, and the red door of House2 aims
  // at 10100 and is listed with 10101. The blue doors end in 2 instead, which keeps the pairs
  // apart.
  static std::string WithDoors(const std::string& name, int other) {
    auto door = [&](const std::string& colour, int x, int suffix) {
      return R"({"template": "places/Door", "name": ")" + colour + R"(", "at": [)" + std::to_string(x) +
             R"(, 0], "SceneDoorByAnimator": {"staticDataID": "S-)" + colour + name + R"(", "targetSceneID": )" + std::to_string(other) +
             R"(, "sceneIDSuffix": )" + std::to_string(suffix) + R"(},
                "below": {"Doorway": {"ActionAreaDoorPortal": {"acceptedItemFilterType": "None"}}}})";
    };
    return R"({"objects": [{"template": "places/Place", "name": ")" + name + R"(", "below": {"Ids": null},
        "SceneUidHelper": {"uidContainers": ["Ids1", "Ids2"]}, "LocalSceneManager": {"ownedAreas": ["Floor"], "uidHelper": "."},
        "children": [
          {"name": "Ids1", "SceneUidContainer": {"sceneId": 10100, "doorAreaIDs": [["", "S-RedHouse1", 10201], ["", "S-BlueHouse1", 10202]]}},
          {"name": "Ids2", "SceneUidContainer": {"sceneId": 10200, "doorAreaIDs": [["", "S-RedHouse2", 10101], ["", "S-BlueHouse2", 10102]]}},
          {"name": "Floor", "at": [0, -3], "layer": "Area", "BoxCollider2D": {"size": [20, 1]},
           "ActionAreaAttach": {"isFloorArea": true}, "children": [)" + door("Red", -6, 101) + "," + door("Blue", 6, 2) + "]}]}]}";
  }
  DoorTest() {
    assets.Write("scenes/House1.json", WithDoors("House1", 10200));
    assets.Write("scenes/House2.json", WithDoors("House2", 10100));
    assets.Write("scenes/House1Items.json", R"({"objects": [{"name": "/House1/Floor", "children": [
        {"template": "GameItems/Ostrel/House1/Ball1"}]}]})");
    // The default data is made from the scene files, so they must all be written by now. The
    // restart then begins with this data.
    DefaultDataAuthor::WriteDefaultData();
    Restart();
  }
  // The door must exist in the loaded scene, as the result isn't checked for null.
  static SceneDoorBase* Door(const char* name) { return Scenes::FindObject(name)->Get<SceneDoorBase>(); }
  // Toggles the door before the ball goes in, so the door must be closed when this is called. The
  // path names House1, so it only works there, and the drop point fits the red door.
  static bool PutThrough(const std::string& door) {
    Door(door.c_str())->ToggleDoor();
    return Put(Ball(), ("/House1/Floor/" + door + "/Doorway").c_str(), {-6, -2});
  }
  // Gives the middle of a door part on the screen. The path depends on the current house, so a
  // point must be fetched again after a trip.
  Vec2 In(const char* door, const char* part) {
    return stage.ScreenPoint(Scenes::FindObject(std::string("/") + Here() + "/Floor/" + door + "/" + part)->Get<Collider2D>()->WorldBounds().Center());
  }
  void TapIn(const char* door, const char* part) { stage.Tap(In(door, part)); }
};

TEST_F(DoorTest, ATapOpensADoorAndAnotherLeadsThrough) {
  for (auto* colour : {"Blue", "Red"}) {
    Go(10100);
    TapIn(colour, "Entrance");
    EXPECT_TRUE(Door(colour)->isOpen);
    TapIn(colour, "Entrance");  // ignored, as the door still moves
    EXPECT_FALSE(VeskLoader::IsLoading());
    stage.Run(0.5f);
    TapIn(colour, "Entrance");
    EXPECT_TRUE(VeskLoader::IsLoading());
    Arrive();
    EXPECT_EQ(Here(), "House2");
    const float camera = Scenes::FindObject("CameraRig")->Position().x;
    // The product is positive only if the camera and the door are on the same side of x = 0. With
    // the red door at -6, a camera at -3 gives 18, and one at 3 would give -18.
    EXPECT_GT(camera * Door(colour)->Position().x, 0) << colour;
    // The portal of this trip must be forgotten on arrival, so that it can't affect the next
    // change of scene.
    EXPECT_EQ(ScenePortal::SwitchScenePortalID, -1);
  }
}

TEST_F(DoorTest, DoorsIgnoreDragsAndCancelledTouches) {
  Go(10100);
  const auto touchOtherwise = [&] {
    const Vec2 at = In("Red", "Entrance");
    stage.Drag(at, at + Vec2(300, 0));
    stage.Drag(at + Vec2(300, 0), at);
    stage.Press(at);
    stage.MoveTo(at + Vec2(200, 0));
    stage.MoveTo(at);
    stage.Release();  // the finger has moved, though it ends where it began
    stage.Press(at);
    Input::CancelFingers();  // as when the window loses the focus
    stage.Run(0.5f);
  };
  // The same touches are tried on a closed door, which must stay shut, and later on an open one,
  // which must neither close nor lead away.
  touchOtherwise();
  EXPECT_FALSE(Door("Red")->isOpen);
  TapIn("Red", "Entrance");
  stage.Run(0.5f);
  touchOtherwise();
  EXPECT_TRUE(Door("Red")->isOpen);
  EXPECT_FALSE(VeskLoader::IsLoading());
  TapIn("Red", "Entrance");
  EXPECT_TRUE(VeskLoader::IsLoading());
}

TEST_F(DoorTest, AThingGoesThroughADoorToAnotherPlace) {
  Go(10100);
  const std::string id = Ball()->UniqueDataID();
  ASSERT_TRUE(PutThrough("Red"));
  Arrive();
  ASSERT_EQ(Here(), "House2");
  ASSERT_TRUE(stage.RunUntil([] { return BallIsOn() == "Floor"; }, 3));
  // The thing keeps its id on the trip, so it is still the same one for the save data.
  EXPECT_EQ(Ball()->UniqueDataID(), id);
  EXPECT_NEAR(Ball()->Position().x, -6, 2.5f);
  // Any shrinking on the way through the door must be undone.
  EXPECT_EQ(Ball()->Owner().LocalScale(), Vec3(1, 1, 1));
  EXPECT_FALSE(VeskLoader::IsLoading());
  Go(10100);
  EXPECT_EQ(Ball(), nullptr);
}

TEST_F(DoorTest, NothingPassesAClosedDoor) {
  Go(10100);
  auto drop = [&] {
    // The ball is first taken from the area that holds it, so that the drop is decided by the
    // position alone. That position is 0.2 beside the middle of the red door.
    if (auto* area = Ball()->HoldingArea()) area->InterruptAction(Ball());
    Ball()->TryToAttach({}, Vec2{-5.8f, 1});
    stage.Run(1);
  };
  drop();
  EXPECT_EQ(BallIsOn(), "Floor");
  EXPECT_FALSE(VeskLoader::IsLoading());
  Door("Red")->ToggleDoor();
  // The door must have finished moving before the ball is dropped again.
  stage.Run(1);
  drop();
  EXPECT_TRUE(VeskLoader::IsLoading());
  Arrive();
  EXPECT_EQ(Here(), "House2");
  ASSERT_TRUE(stage.RunUntil([] { return BallIsOn() == "Floor"; }, 3));  // the ball arrives, though the door in House2 is closed
}

TEST_F(DoorTest, SavingDuringATripNeitherLosesNorDuplicatesThings) {
  // Saves at moments from 0 to about 2.8 after the start of loading, so that they fall into
  // different phases of the trip.
  for (float moment = 0; moment < 3; moment += 0.4f) {
    Restart();
    // Without this, the ball would already be in House2 from the previous round.
    SaveDataManager::DeleteSaveData();
    Go(10100);
    const std::string id = Ball()->UniqueDataID();
    ASSERT_TRUE(PutThrough("Red"));
    ASSERT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }));
    stage.Run(moment);
    LinkerGameGlobalManager::Instance().TrySaveGameState();
    // Whichever house the ball belongs to at this moment, its id must be somewhere in the save.
    EXPECT_NE(Save().find(id), std::string::npos) << moment;
    Arrive();
    ASSERT_TRUE(stage.RunUntil([] { return BallIsOn() == "Floor"; }, 3)) << moment;
    EXPECT_EQ(Ball()->UniqueDataID(), id);
    Go(10100);
    EXPECT_EQ(Ball(), nullptr) << moment;
  }
}

TEST_F(DoorTest, ASlidingDoorCannotBeTouchedWhileItMoves) {
  Go(10100);
  // The wing slides from x = 0 to x = 2. In takes touches while the door is closed, Out while it
  // is open, and Way leads through.
  auto* gate = stage.AddJson(R"({"name": "Gate", "at": [0, 3], "children": [
      {"name": "Wing"}, {"name": "Open", "at": [2, 0]}, {"name": "Shut"},
      {"name": "In", "BoxCollider2D": {}, "QXRaycastReceiver": {}}, {"name": "Out", "BoxCollider2D": {}, "QXRaycastReceiver": {}},
      {"name": "Way", "BoxCollider2D": {}, "QXRaycastReceiver": {}}, {"name": "Step", "BoxCollider2D": {}}],
    "SceneDoorByTweener": {"receiverDoorOpen": "Out", "receiverDoorClosed": "In", "receiverEntrance": "Way", "extraColliders": ["Step"],
      "doors": [{"door": "Wing", "openReference": "Open", "closeReference": "Shut"}]}})")->Get<SceneDoorBase>();
  gate->Initialize();
  // Lists the parts whose colliders are enabled, in a fixed order, so that a whole state can be
  // compared as one string.
  const auto canTouch = [&] {
    std::string parts;
    for (auto* part : {"In", "Out", "Way", "Step"}) if (gate->Owner().Find(part)->Get<Collider2D>()->Enabled()) parts += part;
    return parts;
  };
  stage.Run(1);
  EXPECT_EQ(canTouch(), "In");
  gate->HandleDoorOnTouch();
  stage.Run(0.3f);
  // The door is still sliding, so neither this touch, which would close it, nor the one on the
  // entrance may have an effect.
  gate->HandleDoorOnTouch();
  gate->HandleEntranceOnTouch();
  EXPECT_TRUE(gate->isOpen);
  stage.Run(0.6f);
  EXPECT_TRUE(gate->canInteract);
  EXPECT_NEAR(gate->Owner().Find("Wing")->LocalPosition().x, 2, 0.001f);
  EXPECT_EQ(canTouch(), "OutWayStep");
  gate->ToggleFunction(false);
  EXPECT_EQ(canTouch(), "");
  // Switching the function on again restores the parts of the open state only; In stays off.
  gate->ToggleFunction(true);
  EXPECT_EQ(canTouch(), "OutWayStep");
}

TEST_F(DoorTest, ThingsCantPassADoorToAMissingPlace) {
  Go(10100);
  Door("Red")->targetSceneID = 10300;
  // The doorway does accept the ball, though no trip can follow. The ball must then come back to
  // the floor of the same house instead of vanishing.
  ASSERT_TRUE(PutThrough("Red"));
  EXPECT_TRUE(stage.RunUntil([] { return BallIsOn() == "Floor"; }, 3));
  EXPECT_FALSE(VeskLoader::IsLoading());
}

}  // namespace
}  // namespace QX::Vesk::Core
