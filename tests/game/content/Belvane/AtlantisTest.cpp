/*
 * Plays through Atlantis and checks the statues that wake the king, the throne that turns and the
 * trident in its rock. SetUp restarts the edition and enters the place before each test. Things
 * are found by path or shape, then moved with drops, scripts or direct calls. GoAwayAndBack loads
 * the place again to show what the save keeps, and objects are looked up anew after it.
 */
#include "../../HomeTest.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Belvane/Atlantis/AtlantisThrone.h"
#include "game/content/Belvane/Atlantis/SaveRecords.h"
#include "game/content/Belvane/Atlantis/StatuePuzzle.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Belvane {
namespace {

struct AtlantisTest : HomeTest {
  void SetUp() override {
    Restart("Belvane");
    Go(Atlantis);
  }
  // If the wait fails, gtest leaves only this helper, and the calling test goes on without having
  // returned to Atlantis.
  void GoAwayAndBack() {
    VeskLoader::LoadSharedOstrel();
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
    Go(Atlantis);
  }
  // Inactive objects count too, because the tests also look up glows that are switched off.
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/Atlantis/" + path, Inactive::Include); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  static AtlantisStatueItem* Statue(ShapeTypeEnum shape) {
    for (ItemBase* item : LocalSceneManager::Instance()->ActiveItems())
      if (auto* statue = dynamic_cast<AtlantisStatueItem*>(item); statue && statue->StatueType() == shape) return statue;
    return nullptr;
  }
  static bool KingWakes() { return At<AtlantisStatuePuzzle>("Ground/King")->IsAwake(); }
};

TEST_F(AtlantisTest, TheKingWakesForGoodWhenEachStatueIsInItsHole) {
  auto* star = Statue(ShapeTypeEnum::Star);
  const Vec2 starHole = Object("Ground/King/Star")->Position().XY(), squareHole = Object("Ground/King/Ractangle")->Position().XY();
  // Calling the drag handlers directly tests the glow alone, without moving the statue.
  star->HandleOnDragStartSpecificActions();
  EXPECT_TRUE(Object("Ground/King/Star/Glow")->IsActive());
  EXPECT_FALSE(Object("Ground/King/Triangle/Glow")->IsActive());
  star->HandleOnDragEndSpecificActions();
  EXPECT_FALSE(Object("Ground/King/Star/Glow")->IsActive());

  Drop(star, squareHole);
  EXPECT_EQ(star->HoldingArea(), At<ActionAreaAttach>("Ground"));
  Drop(star, starHole);
  Drop(Statue(ShapeTypeEnum::Ractangle), squareHole);
  // Two of the three statues are placed, which isn't enough. The mouth stays hidden until he
  // wakes.
  EXPECT_FALSE(KingWakes());
  EXPECT_EQ(At<ActionArea>("Ground/King/Mouth")->CurrentState(), ObjectState::InActiveAndHiding);
  Drop(Statue(ShapeTypeEnum::Triangle), Object("Ground/King/Triangle")->Position().XY());
  EXPECT_TRUE(KingWakes());

  // The hole of a statue that a finger takes out again shows where the statue belongs.
  std::string why;
  EXPECT_TRUE(stage.RunScript("look world:15,5\nwait 0.2\npress /Atlantis/Ground/King/Star/Statue\nmove world:20,1.5 in 0.4\nwait 0.1\n"
                              "expect /Atlantis/Ground/King/Star/Glow active\nrelease\nwait 1.5\nexpect /Atlantis/Ground/King/Star/Glow inactive", &why)) << why;
  GoAwayAndBack();
  // The star lies on the ground by now, so the waking has to be saved in its own right. Counting
  // filled holes after loading would find only two and leave him asleep.
  EXPECT_TRUE(KingWakes());
  EXPECT_EQ(At<ActionArea>("Ground/King/Mouth")->CurrentState(), ObjectState::Active);
  EXPECT_EQ(Statue(ShapeTypeEnum::Star)->HoldingArea(), At<ActionAreaAttach>("Ground"));
  EXPECT_EQ(Statue(ShapeTypeEnum::Triangle)->HoldingArea(), At<ActionAreaAttach>("Ground/King/Triangle"));
}

TEST_F(AtlantisTest, AStatueOfAnUnknownShapeKeepsItsPicture) {
  auto* star = Statue(ShapeTypeEnum::Star);
  const auto picture = star->Owner().Get<PictureRenderer>()->picture;
  // The record is copied, so that the new index can't reach an object the statue may still share.
  auto record = std::make_shared<StatueSaveData>(static_cast<StatueSaveData&>(*star->GetSaveData()));
  record->StatueIndex = 99;
  star->ApplySaveData(record);
  EXPECT_EQ(star->Owner().Get<PictureRenderer>()->picture, picture);
}

TEST_F(AtlantisTest, TheThroneDoesntTurnWhileSomebodySitsThere) {
  auto* throne = At<AtlantisThrone>("Ground/Throne");
  auto* seat = At<ActionArea>("Ground/Throne/Throne/Seat");
  auto* rider = dynamic_cast<Animal*>(At<ActionAreaAttach>("Ground/Bench/Right")->PossessedObjects().front());
  ASSERT_TRUE(seat->TriggerAction(rider, false));
  // The rider keeps the throne from turning. Once he is dropped elsewhere, the same call turns it
  // into the golden ball, whose seat then refuses him.
  throne->Turn();
  EXPECT_EQ(throne->ThroneType(), ThroneTypeEnum::Throne);
  Drop(rider, {20, 5});
  throne->Turn();
  EXPECT_EQ(throne->ThroneType(), ThroneTypeEnum::GoldenBall);
  EXPECT_FALSE(seat->TriggerAction(rider, false));
  GoAwayAndBack();
  EXPECT_EQ(At<AtlantisThrone>("Ground/Throne")->ThroneType(), ThroneTypeEnum::GoldenBall);
}

TEST_F(AtlantisTest, TheTridentLeavesItsRockForGoodAndSinks) {
  auto* cleft = At<ActionAreaAttach>("Ground/Rock/Cleft");
  ASSERT_EQ(cleft->PossessedObjects().size(), 1u);
  // A trip before anybody touches the trident must leave it in the cleft.
  GoAwayAndBack();
  cleft = At<ActionAreaAttach>("Ground/Rock/Cleft");
  ASSERT_EQ(cleft->PossessedObjects().size(), 1u);
  auto* trident = dynamic_cast<ItemDraggable*>(cleft->PossessedObjects().front());
  Drop(trident, {62, 6});
  EXPECT_EQ(trident->HoldingArea(), At<ActionAreaAttach>("Ground"));
  // Even a drop right on the cleft must not put the trident back.
  Drop(trident, cleft->Position().XY());
  EXPECT_TRUE(cleft->PossessedObjects().empty());

  auto* swimmer = dynamic_cast<Animal*>(At<ActionAreaAttach>("Ground/Bench/Right")->PossessedObjects().front());
  Drop(swimmer, {37, 5});
  EXPECT_EQ(swimmer->HoldingArea(), At<ActionAreaAttach>("Water"));
  EXPECT_EQ(swimmer->HoldingArea()->AnimalPose(), AnimalPose::Swim);
  // A swimmer stays near the height of the drop, here between 4.4 and 5.6.
  EXPECT_NEAR(swimmer->Position().y, 5, 0.6f);
}

}  // namespace
}  // namespace QX::Vesk::Belvane
