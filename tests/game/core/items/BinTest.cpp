/*
 * Checks the areas that use things up: the trash bin with its lid, the plain destroying area and
 * the toilet. A test hands the fixture's plate, with the cup on it, to such an area and lets the
 * stage run, since the flight and the lid take time. Things that were used up are then found among
 * the place's orphan items, while their objects stay active until the flight is over. Several
 * tests check the opposite: a thing that was refused, taken back or passed on must not appear
 * there.
 */
#include "ItemTest.h"
#include "common/touch/QXRaycastHit.h"
#include "game/core/items/areas/VeskTrashbin.h"
#include "game/core/items/food/ItemConsumable.h"

namespace QX::Vesk::Core {
namespace {

/// A bin with a lid above a floor, and a plate with a cup on it.
struct BinTest : ItemTest {
  // The setup is done here and not in a constructor because the ASSERT macros return from the
  // function, which a constructor doesn't allow. The mouth and the lid are created before the bin
  // whose fields refer to them.
  void SetUp() override {
    stage.Add("Mouth", {0, 2}, &place->Owner());
    stage.Add("Lid", {0, 1.5f}, &place->Owner());
    floor = Area("Floor", {0, -4}, {16, 1});
    bin = Area<VeskTrashbin>("Bin", {0, 0}, {2, 2}, R"("type": "ToggleLid", "repositionPoint": "/Place/Mouth",
                             "animationTarget": "/Place/Lid", "openAngle": 90)");
    plate = Thing("Plate", {5, -3});
    Area("Top", {5, -3}, {1, 1}, "", plate);
    plate->Initialize();
    cup = Thing("Cup", {5, -3});
    Open();
    ASSERT_TRUE(floor->ForceTriggerAction(plate));
    // Top is the only area created on the plate, so it is the first of its owned areas.
    ASSERT_TRUE(dynamic_cast<ActionAreaAttach*>(plate->ownedAreas[0].Get())->ForceTriggerAction(cup));
  }
  /// Lets the area activate the things that it gets, as after the opening of a place.
  static void Reactivate(ActionArea& area) {
    // Going through InActive first makes sure that the area becomes Active by a real change,
    // whatever its state was.
    for (const auto state : {ObjectState::InActive, ObjectState::Active}) area.ToggleArea(state, true);
  }
  // Keeps the order of the orphans, so comparisons also check that a thing comes before what lies
  // on it.
  std::vector<ItemDraggable*> UsedUp() const {
    std::vector<ItemDraggable*> items;
    for (ItemDraggable* item : place->OrphanItems()) items.push_back(item);
    return items;
  }
  ActionAreaAttach* floor;
  VeskTrashbin* bin;
  ItemDraggable *plate, *cup;
};

TEST_F(BinTest, TheBinSwallowsAThingWithEverythingOnIt) {
  Reactivate(*bin);
  stage.Press(At({5, -3}));
  Pass({5, -3}, {4, 0});
  Pass({4, 0}, {0, 0});
  EXPECT_EQ(bin->Lid(), VeskTrashbin::LidState::ItemHovering) << "the lid must open as soon as a thing is held over the bin";
  Pass({0, 0}, {-4, 0});
  stage.Run(1.2f);
  EXPECT_EQ(bin->Lid(), VeskTrashbin::LidState::Closed) << "the lid must close after a thing was only carried past";
  stage.MoveTo(At({0, 0}));
  stage.Run(1);
  EXPECT_EQ(bin->Lid(), VeskTrashbin::LidState::ItemHovering);
  stage.Release();
  stage.Step(2);
  // Both things count as used up two steps after the release, long before the flight ends. The
  // plate brings the cup along without the cup being dropped itself.
  EXPECT_EQ(UsedUp(), (std::vector<ItemDraggable*>{plate, cup}));
  EXPECT_TRUE(plate->Owner().IsActive());  // the plate still flies into the bin
  // Unlike the toilet, the bin takes another thing while the first is still flying. That makes
  // three used-up things in the end: plate, cup and this one.
  ASSERT_TRUE(bin->TriggerAction(Thing("Second", {3, 0}), true));
  stage.Run(3);
  EXPECT_FALSE(plate->Owner().IsActive());
  EXPECT_FALSE(cup->Owner().IsActive());
  EXPECT_NE(plate->CurrentState(), ObjectState::Active) << "a thing in the bin makes no sounds";
  EXPECT_EQ(UsedUp().size(), 3u);
  EXPECT_TRUE(bin->PossessedObjects().empty());
  EXPECT_EQ(bin->Lid(), VeskTrashbin::LidState::Closed);
  EXPECT_NEAR(Scenes::FindObject("Lid")->Angle(), 0, 0.01f);
}

// One protected thing on the plate is enough to refuse the whole plate. Once the key is taken off,
// the same plate is accepted.
TEST_F(BinTest, TheBinRefusesThingsThatMustNotBeDestroyed) {
  auto* key = Thing("Key", {5, -3}, R"("canDestroy": false)");
  auto* top = dynamic_cast<ActionAreaAttach*>(plate->ownedAreas[0].Get());
  ASSERT_TRUE(top->ForceTriggerAction(key));
  EXPECT_FALSE(bin->TriggerAction(plate, true));
  top->InterruptAction(key);
  EXPECT_TRUE(bin->TriggerAction(plate, true));
}

TEST_F(BinTest, AThingTakenBackFromTheBinIsKept) {
  ASSERT_TRUE(bin->TriggerAction(plate, true));
  // No stage time passes between the two calls, so the plate is taken back before its flight has
  // begun to move.
  bin->InterruptAction(plate);
  EXPECT_TRUE(UsedUp().empty());
}

TEST_F(BinTest, AThingThatTheFallbackAreaTookIsKept) {
  auto* shy = Area<ActionAreaDestroy>("Shy", {-4, 0}, {1, 1}, R"("acceptedItemFilterType": "Size", "acceptedItemSizes": "ItemHuge",
                                      "fallbackArea": "/Place/Floor")");
  shy->Initialize();
  // The result is true although the area itself refuses the plate, because the floor took it as
  // the fallback. Success therefore doesn't mean that the thing may be used up.
  EXPECT_TRUE(shy->TriggerAction(plate, false));
  EXPECT_EQ(plate->HoldingArea(), floor);
  EXPECT_TRUE(UsedUp().empty());
  EXPECT_EQ(plate->CurrentState(), ObjectState::Active);
}

TEST_F(BinTest, BinnedFoodIsConsumedWithEverythingOnIt) {
  auto* bread = Thing<ItemConsumable>("Bread", {0, 3});
  auto* top = Area("Crust", {0, 3}, {1, 1}, "", bread);
  bread->Initialize();
  auto* spoon = Thing("Spoon", {0, 3});
  ASSERT_TRUE(top->ForceTriggerAction(spoon));
  ASSERT_TRUE(bin->TriggerAction(bread, true));
  stage.Run(2);
  EXPECT_EQ(UsedUp(), (std::vector<ItemDraggable*>{bread, spoon}));
  EXPECT_TRUE(top->PossessedObjects().empty());
  // The cast brings both pointers to one type, as the list needs.
  for (auto* thing : {static_cast<ItemDraggable*>(bread), spoon}) EXPECT_NE(thing->CurrentState(), ObjectState::Active);
}

// Three taps make one opening and one closing. The middle one comes with no stage time after the
// first, so it is lost; if it were queued or reversed the movement, the lid wouldn't rest at 90
// degrees after a second.
TEST_F(BinTest, ATapOpensTheLidAndASecondOneClosesIt) {
  bin->HandleOnToggleLidTouch({});
  bin->HandleOnToggleLidTouch({});  // ignored, as the lid is still opening
  stage.Run(1);
  EXPECT_EQ(bin->Lid(), VeskTrashbin::LidState::Openned);
  EXPECT_NEAR(Scenes::FindObject("Lid")->Angle(), 90, 0.01f);
  bin->HandleOnToggleLidTouch({});
  stage.Run(1);
  EXPECT_EQ(bin->Lid(), VeskTrashbin::LidState::Closed);
}

TEST_F(BinTest, AToiletFlushesOneThingAtATime) {
  auto* toilet = Area<ActionAreaToilet>("Toilet", {-5, 0}, {1, 1});
  toilet->Initialize();
  toilet->SetOwner(place);
  Reactivate(*toilet);
  ASSERT_TRUE(toilet->TriggerAction(plate, true));
  // The plate is still on its way, but its slot is already taken, so the duck is refused. The slot
  // must be free again once the flush is over.
  EXPECT_FALSE(toilet->TriggerAction(Thing("Duck", {0, 0}), true));
  stage.Run(3);
  EXPECT_EQ(UsedUp(), (std::vector<ItemDraggable*>{plate, cup}));
  EXPECT_FALSE(cup->Owner().IsActive());
  EXPECT_NE(cup->CurrentState(), ObjectState::Active) << "a thing that was flushed away makes no sounds";
  EXPECT_FALSE(toilet->IsSlotTaken());
}

}  // namespace
}  // namespace QX::Vesk::Core
