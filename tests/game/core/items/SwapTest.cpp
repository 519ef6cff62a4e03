/*
 * Checks what becomes of an item that a newcomer pushes out of a full area. The newcomer is held
 * at once, while the old item belongs to no area until it reaches a free hook or, if the hook is
 * taken, whatever lies at the falling point. The tests let this journey run out, catch the item by
 * hand, cut the journey short by preparing a save, or take away its goal. In each case the item
 * must end in a proper area.
 */
#include "ItemTest.h"
#include "game/core/items/ActionAreaRedirect.h"
#include "game/core/items/ItemDraggablePoolManager.h"

namespace QX::Vesk::Core {
namespace {

/// Three areas: `head`, which holds one thing, a hook beside it, and a floor below.
struct SwapTest : ItemTest {
  void SetUp() override {
    stage.Add("HookPoint", {5, 2}, &place->Owner());
    stage.Add("Falling", {0, -2}, &place->Owner());
    hook = Area<ActionAreaAttachSlot>("Hook", {5, 2}, {1, 1});
    floor = Area("Floor", {0, -4}, {16, 1});
    // With room for one item, head is full as soon as it holds old, so the next item causes a
    // swap.
    head = Area<ActionAreaSwap>("Head", {0, 2}, {1, 1}, R"("swappingAreas": [["/Place/Hook", "/Place/HookPoint", true]],
                                                           "backupFallingPoint": "/Place/Falling", "maxItems": 1)");
    Open();
    old = Thing("Old", {0, 2});
    fresh = Thing("Fresh", {3, -3});
    ASSERT_TRUE(head->ForceTriggerAction(old));
  }
  // Leaves old in the middle of its journey, a quarter of a second after the swap, when no area
  // holds it. The callers go on from this state.
  void PushOut() {
    ASSERT_TRUE(head->TriggerAction(fresh, true));
    EXPECT_EQ(head->PossessedObjects(), std::vector<SaveableObject*>{fresh});
    EXPECT_EQ(old->HoldingArea(), nullptr);
    stage.Run(0.25f);
  }
  ActionAreaAttachSlot* hook;
  ActionAreaSwap* head;
  ActionAreaAttach* floor;
  ItemDraggable *old, *fresh;
};

TEST_F(SwapTest, TheOldThingMovesToAFreeHook) {
  PushOut();
  stage.Run(3);
  EXPECT_EQ(old->HoldingArea(), hook);
  ExpectAt(old, {5, 2});
  ExpectAt(fresh, {0, 2});
}

TEST_F(SwapTest, TheOldThingFallsIfTheHookIsTaken) {
  ASSERT_TRUE(hook->ForceTriggerAction(Thing("Scarf", {5, 2})));
  PushOut();
  stage.Run(3);
  EXPECT_EQ(old->HoldingArea(), floor);
  // The item rests on the floor's upper edge: -4 + 0.5 = -3.5.
  EXPECT_NEAR(old->Position().y, -3.5f, 0.01f);
}

TEST_F(SwapTest, TheOldThingIsNeverRedirectedBack) {
  // The ladder lies exactly at the falling point and leads to head. If old followed it, it would
  // push fresh out in turn. The place is opened again because the ladder was added after SetUp.
  Area<ActionAreaRedirect>("Ladder", {0, -2}, {2, 1}, R"("redirectPoint": "/Place/Head")");
  Open();
  ASSERT_TRUE(hook->ForceTriggerAction(Thing("Scarf", {5, 2})));
  PushOut();
  place->OnScenePreparingSave();
  EXPECT_EQ(old->HoldingArea(), floor);
  EXPECT_EQ(fresh->HoldingArea(), head);
}

TEST_F(SwapTest, AForcedThingAlsoReplacesTheOldOne) {
  ASSERT_TRUE(head->ForceTriggerAction(fresh));
  EXPECT_EQ(head->PossessedObjects(), std::vector<SaveableObject*>{fresh});
  stage.Run(3);
  EXPECT_EQ(old->HoldingArea(), hook);
}

TEST_F(SwapTest, AThingCanBeCaughtOnItsWay) {
  PushOut();
  const Vec2 at = old->Position().XY();
  Hold(at, {-5, 3});
  ExpectAt(old, {-5, 3});  // the old thing no longer moves to the hook
  stage.Release();
  stage.Run(2);
  EXPECT_EQ(old->HoldingArea(), floor);
  // Once caught, the item has no claim on the hook any more, so the hook must stay empty.
  EXPECT_TRUE(hook->PossessedObjects().empty());
}

TEST_F(SwapTest, FallingThingsLandBeforeASave) {
  PushOut();
  place->OnScenePreparingSave();
  EXPECT_EQ(old->HoldingArea(), hook);
  // A thing whose fall was interrupted must land before a save, too.
  ASSERT_TRUE(head->TriggerAction(Thing("Third", {0, 0}), true));
  tween::Kill(&fresh->Owner());
  place->OnScenePreparingSave();
  EXPECT_NE(fresh->HoldingArea(), nullptr);
}

/// An area that counts things but keeps none, like a mouth or a bin.
struct Passing : ActionArea {
  NAMED(Passing, ActionArea, "Passing")
 public:
  void OnActionTriggered(ItemDraggable*) override { ++taken; }
  int taken = 0;
};

TEST_F(SwapTest, ASaveLandsAFallingThingOnlyOnce) {
  ASSERT_TRUE(hook->ForceTriggerAction(Thing("Scarf", {5, 2})));
  auto* mouth = Area<Passing>("Mouth", {0, -2}, {1, 1});
  // The mouth is added after the place was opened, so it is initialised by hand.
  mouth->Initialize();
  PushOut();
  place->OnScenePreparingSave();
  // The area keeps nothing, so a second landing wouldn't show in its contents, only as a count of
  // 2.
  EXPECT_EQ(mouth->taken, 1);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(SwapTest, AFallingThingSurvivesIfItsPlateDisappears) {
  ASSERT_TRUE(hook->ForceTriggerAction(Thing("Scarf", {5, 2})));
  auto* plate = Thing("Plate", {0, -2});
  Area("Top", {0, -2}, {1, 1}, "", plate);
  plate->Initialize();
  // The fall ends in two ways, by time in the first round and by a save in the second.
  for (const bool saved : {false, true}) {
    // In the second round head holds fresh, so this brings old back in, and PushOut then swaps the
    // two again.
    ASSERT_TRUE(head->ForceTriggerAction(old));
    plate->Owner().SetActive(true);
    // The plate has been in the pool after the first round, so it is put back under the falling
    // point.
    plate->Owner().SetParent(nullptr);
    plate->Owner().SetPosition(Vec2{0, -2});
    PushOut();
    // Old is already a child of the plate while it falls, so it would vanish with the plate if it
    // weren't released in time.
    ASSERT_TRUE(old->Owner().IsBelow(&plate->Owner()));
    plate->Owner().SetActive(false);  // like a plate that a bin has swallowed
    ItemDraggablePoolManager::Instance().ReturnItem(plate);
    if (saved) place->OnScenePreparingSave();
    else stage.Run(3);
    EXPECT_EQ(old->HoldingArea(), floor) << saved;
    EXPECT_TRUE(old->Owner().IsActive()) << saved;
    // Takes the plate out of the pool again, so that the next round can use the same object.
    ASSERT_EQ(ItemDraggablePoolManager::Instance().GetItem(plate->ItemId()), plate);
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
