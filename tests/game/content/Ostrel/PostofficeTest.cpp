/*
 * Plays through the post office scene: chest, packing machine, letter box, pigeon, stamp press and
 * scales. Each test starts in the loaded place, finds its objects by scene path and lets game time
 * pass with `stage.Run` before it checks what moving parts have done. Where saving matters, a test
 * goes to the street, restarts and comes back; from then on it finds things by their ids.
 */
#include "../../HomeTest.h"
#include "game/content/Ostrel/Postoffice/PostPigeon.h"
#include "game/content/Ostrel/Postoffice/PostTools.h"
#include "game/content/Ostrel/Postoffice/PostWrapping.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr int BrownParcel = 2, Stamped = 1;

struct PostofficeTest : HomeTest {
  void SetUp() override { Go(PostOffice); }

  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/Postoffice/Floor/" + path, Inactive::Include); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  // Returns -1 for a thing without a wrapping. This is below each look that the tests ask for, so
  // a bare thing also fails checks such as `>= BrownParcel`.
  static int Look(const ItemDraggable& thing) {
    const auto wrapping = thing.EffectManager()->GetSaveData();
    return wrapping.IsWrapped ? wrapping.WrapSVGIndex : -1;
  }
  /// Finds a thing by its id after the place was loaded again.
  static ItemDraggable* Again(const std::string& id) {
    // The result is null if no active item has this id, or if the item with this id isn't an
    // `ItemDraggable`.
    for (auto& item : LocalSceneManager::Find()->ActiveItems())
      if (item && item->UniqueDataID() == id) return dynamic_cast<ItemDraggable*>(item.Get());
    return nullptr;
  }
};

TEST_F(PostofficeTest, AShutChestOpensWhenAFriendUnwrapsItInHerHand) {
  auto* chest = At<ItemDraggable>("Chest");
  const auto* lid = chest->Get<DoorMechanism>();
  ASSERT_FALSE(lid->IsOpen());
  chest->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  ASSERT_TRUE(At<Animal>("Animal")->LeftHandArea()->TriggerAction(chest, false));
  // The lid is checked between the two steps, so that its opening can only come from the
  // unwrapping and not from the move into the hand.
  EXPECT_FALSE(lid->IsOpen());
  chest->EffectManager()->UnWrapItem(false);
  EXPECT_TRUE(lid->IsOpen());
}

TEST_F(PostofficeTest, ThingsAndFriendsOnTheirWayAreSaved) {
  auto* robot = At<ItemDraggable>("Robot");
  auto* paper = At<ItemDraggable>("Counter/Shelf1/Paper");
  auto* ball = At<ItemDraggable>("Football");
  auto* girl = At<ItemDraggable>("Animal:2");
  // The ids are copied now because the pointers belong to the scene before the restart. `Again`
  // uses the ids to find the new objects.
  const std::string robotId = robot->UniqueDataID(), paperId = paper->UniqueDataID(), ballId = ball->UniqueDataID(), girlId = girl->UniqueDataID();
  auto* table = At<ActionAreaAttach>("Packer/In");
  auto* saddle = At<ActionAreaAttach>("Pigeon/Bird/Saddle");
  ASSERT_TRUE(table->ForceTriggerAction(robot));
  ASSERT_TRUE(table->ForceTriggerAction(paper));  // the machine packs first the robot, then the paper
  ASSERT_TRUE(At<ActionAreaAttach>("LetterBox/Mouth")->ForceTriggerAction(ball));
  ASSERT_TRUE(saddle->ForceTriggerAction(girl));
  At<PostPigeon>("Pigeon")->Fly();
  // The place is left one second after everything was set going. The save must therefore settle
  // where each thing ends up: packed things at the machine's exit, the ball in a pigeonhole, the
  // girl on the saddle.
  stage.Run(1);

  Go(Street);
  Restart();
  Go(PostOffice);
  for (auto& [id, place] : {std::pair{robotId, "Packer/Out"}, {paperId, "Packer/Out"}, {ballId, "Pigeonholes/"}, {girlId, "Pigeon/Bird/Saddle"}}) {
    auto* thing = Again(id);
    ASSERT_TRUE(thing) << place;
    ASSERT_TRUE(thing->HoldingArea()) << place;
    // Only a part of the path is compared, so the ball may lie in any of the pigeonholes.
    EXPECT_NE(thing->HoldingArea()->Path().find(place), std::string::npos) << thing->HoldingArea()->Path();
    EXPECT_TRUE(thing->Component::Owner().IsActive());
  }
  // The two limits tell parcels from letters: a paper with look 2 or 3 would pass as a parcel
  // here, but fail the check for 6 below.
  EXPECT_GE(Look(*Again(robotId)), BrownParcel);
  EXPECT_GE(Look(*Again(paperId)), 6) << "paper is packed as a letter";
  EXPECT_EQ(Look(*Again(ballId)), -1) << "the ball was posted without a wrapping";

  auto *lower = Again(robotId), *upper = Again(paperId);
  const float height = lower->Position().y;
  EXPECT_GT(upper->Position().y, height + 0.5f) << "the letter stands on the parcel, so that both are seen";
  // With the parcel gone, the letter must sink to the height the parcel had, so `height` is read
  // before this call.
  lower->HoldingArea()->InterruptAction(lower);
  stage.Run(1);
  EXPECT_NEAR(upper->Position().y, height, 0.05f);
}

TEST_F(PostofficeTest, ThePigeonBringsAnAnswer) {
  auto* letter = dynamic_cast<ItemDraggable*>(At<ActionAreaAttach>("Pigeon/Bird/Satchel/Inside")->PossessedObjects().at(0));
  const int sent = Look(*letter);
  At<PostPigeon>("Pigeon")->Fly();
  stage.Run(8);
  EXPECT_NE(Look(*letter), sent);
  EXPECT_GE(Look(*letter), static_cast<int>(PostLook::Letter));
}

TEST_F(PostofficeTest, AParcelGetsOneStampAndKeepsIt) {
  auto* press = At<StampPress>("Press");
  auto* pad = At<ActionAreaAttach>("Press/Pad");
  auto* parcel = At<ItemDraggable>("Ball2");
  ASSERT_EQ(Look(*parcel), BrownParcel);
  std::string failure;
  // The parcel is dragged by a finger rather than attached by a call, so this also shows that a
  // drop at this point reaches the pad.
  EXPECT_TRUE(stage.RunScript("look world:20,4\nwait 0.5\ndrag /Postoffice/Floor/Ball2 to world:23.9,3.4 in 0.6\nwait 1", &failure)) << failure;
  ASSERT_EQ(parcel->HoldingArea(), pad) << "the parcel lies below the press";
  // The first press turns look 2 into 3. The second must leave it at 3, not raise it to 4, and the
  // parcel must stay on the pad both times.
  for (int i = 0; i < 2; ++i) {
    press->Press();
    stage.Run(1);
    EXPECT_EQ(Look(*parcel), BrownParcel + Stamped);
    EXPECT_TRUE(pad->Holds(parcel));
  }
  const std::string id = parcel->UniqueDataID();
  Go(Street);
  Restart();
  Go(PostOffice);
  EXPECT_EQ(Look(*Again(id)), BrownParcel + Stamped);

  // A thing that isn't packed gets no stamp.
  Again(id)->OnItemTap();
  stage.Run(1);
  // `press` points into the scene before the restart, so the press is looked up again.
  At<StampPress>("Press")->Press();
  stage.Run(1);
  EXPECT_EQ(Look(*Again(id)), -1);
}

TEST_F(PostofficeTest, TheNeedleShowsTheWeightOnTheScales) {
  auto* plate = At<ActionAreaAttach>("Scales/Plate");
  const auto needle = [this] {
    stage.Run(1.5f);
    const float angle = Object("Scales/Needle")->LocalRotation().ToEuler().z;
    // Angles above 180 become negative, so that readings can be compared across zero: 240 is read
    // as -120, which is less than 120.
    return angle > 180 ? angle - 360 : angle;
  };
  const float light = needle();
  ASSERT_TRUE(plate->ForceTriggerAction(At<ItemDraggable>("Animal")));
  const float heavy = needle();
  EXPECT_LT(heavy, light - 60);
  // The friend is now a child of the plate, hence the longer path. The plain path `Animal` finds
  // another friend further down.
  ASSERT_TRUE(At<Animal>("Scales/Plate/Animal")->LeftHandArea()->TriggerAction(At<ItemDraggable>("ToyBear"), true));
  EXPECT_LT(needle(), heavy - 5) << "the friend on the scales was given a bear";
  // If the weight is more than the needle can show, it stops at the end of the dial.
  for (const char* more : {"Animal", "Scooter"}) ASSERT_TRUE(plate->ForceTriggerAction(At<ItemDraggable>(more)));
  // More weight turns the needle towards smaller angles, from 120 for an empty plate down to -120
  // at the end of the dial.
  EXPECT_NEAR(needle(), -120, 1);
  plate->ReleaseAllItems();
  EXPECT_NEAR(needle(), 120, 1);
}

}  // namespace
}  // namespace QX::Vesk::Ostrel
