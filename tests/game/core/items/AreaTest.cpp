/*
 * Builds areas from JSON fields and checks which things they accept, where those things end up,
 * how they are stacked and sorted, and what happens to them when an owner or area goes away. The
 * tests mostly call TriggerAction, ForceTriggerAction and InterruptAction directly instead of
 * simulating touches. They then compare both sides of the link: what the area possesses, and the
 * holding area, position, state or sorting order of the thing. Where an area belongs to a thing,
 * the area is created first and the thing's Initialize() is called afterwards.
 */
#include "ItemTest.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ActionAreaAttachSlotMultiPoint.h"
#include "game/core/items/SortedRendererController.h"

namespace QX::Vesk::Core {
namespace {

using AreaTest = ItemTest;

/// A thing that areas treat as a friend.
struct Guest : ItemDraggable {
  NAMED(Guest, ItemDraggable, "Guest")
 public:
  // No Animal exists at this address, so the pointer must never be dereferenced, only compared
  // with null.
  Animal* AsAnimal() override { return reinterpret_cast<Animal*>(this); }  // areas only check that the result isn't null
  Vec2 PoseOffset(AnimalPose pose, AnimalSleepDirection side) const override {
    // The side's numeric value gives the direction of the shift. In the bed case further down, a
    // drop at x = -5 is expected at x = -7, a shift of -2.
    if (pose == AnimalPose::Sleep) return {2.0f * static_cast<int>(side), 0};
    return pose == AnimalPose::Sit ? Vec2{0, -1.5f} : Vec2{};
  }
};
struct Stain : ItemDraggable {
  NAMED(Stain, ItemDraggable, "Stain")
 public:
  bool IsBlot() const override { return true; }
};

TEST_F(AreaTest, FiltersDecideWhatMayEnter) {
  // The apple states no size, and the cases below count it as ItemSmall.
  auto* apple = Thing("Apple", {}, R"("itemId": 10105)");
  auto* wardrobe = Thing("Wardrobe", {}, R"("itemId": 10106, "size": "ItemBig")");
  auto* guest = Thing<Guest>("Guest", {}, R"("itemId": 10107, "size": "Animal")");
  const std::string small = R"("acceptedItemSizes": ["ItemSmall"], )", apples = R"("acceptedItems": [10105], )";
  // Each row holds the area's fields and the expected answer for each thing. An exclusion by id
  // matters only if the ItemId filter is listed: the second row excludes the apple but filters by
  // size, so the apple still enters. Several filters are alternatives: in the last row the
  // wardrobe passes by its id 10106 and the apple by its size, while the guest fails both. A type
  // filter also matches base classes, as ItemDraggable admits the guest too.
  struct { std::string fields; bool apple, wardrobe, guest; } cases[]{
      {"", true, true, true},
      {small + R"("acceptedItemFilterType": ["Size"], "excludeItems": [10105])", true, false, false},
      {R"("acceptedItemSizes": ["ItemSmall", "ItemBig"], "acceptedItemFilterType": ["Size"])", true, true, false},
      {R"("acceptedItemTypes": ["Guest"], "acceptedItemFilterType": ["ItemType"])", false, false, true},
      {R"("acceptedItemTypes": ["QX.Vesk.Core.ItemDraggable"], "acceptedItemFilterType": ["ItemType"])", true, true, true},
      {R"("acceptedItemTypes": ["NoSuchThing"], "acceptedItemFilterType": ["ItemType"])", false, false, false},
      {apples + R"("acceptedItemFilterType": ["ItemId"])", true, false, false},
      {apples + R"("excludeItems": [10105], "acceptedItemFilterType": ["ItemId"])", false, false, false},
      {R"("acceptedItems": [10106], "acceptedItemFilterType": ["ItemId", "Size"], )" + small + R"("excludeItems": [10107])", true, true, false},
  };
  for (auto& c : cases) {
    auto* area = Area("Area", {}, {1, 1}, c.fields);
    area->Initialize();
    EXPECT_EQ(area->CanItemTriggerArea(apple, false), c.apple) << c.fields;
    EXPECT_EQ(area->CanItemTriggerArea(wardrobe, false), c.wardrobe) << c.fields;
    EXPECT_EQ(area->CanItemTriggerArea(guest, false), c.guest) << c.fields;
    // An inactive area refuses even a suitable thing. Passing true as the second argument
    // overlooks the inactive state but not the filters, so the answer is again that of the row.
    area->ToggleArea(ObjectState::InActive, false);
    EXPECT_FALSE(area->CanItemTriggerArea(apple, false));
    EXPECT_EQ(area->CanItemTriggerArea(apple, true), c.apple) << c.fields;
  }
}

TEST_F(AreaTest, ParcelsAreJudgedByTheirSize) {
  auto* apple = Thing("Apple", {}, R"("itemId": 10105)");
  apple->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  const std::string apples = R"("acceptedItems": [10105], "acceptedItemFilterType": ["ItemId"])";
  // A wrapped apple no longer counts by its id or type, so the filter for 10105 refuses it unless
  // wrapped things are allowed. In the fourth row it enters by size, although its id is excluded.
  // Leaving out allowWrappedItem differs from setting it to false: the last row has no filter at
  // all and still refuses the parcel.
  struct { std::string fields; bool parcel; } cases[]{
      {apples, false},
      {apples + R"(, "allowWrappedItem": true)", true},
      {R"("acceptedItemTypes": ["QX.Vesk.Core.ItemDraggable"], "acceptedItemFilterType": ["ItemType"])", false},
      {R"("acceptedItemSizes": ["ItemSmall"], "excludeItems": [10105], "acceptedItemFilterType": ["Size", "ItemId"])", true},
      {R"("allowWrappedItem": false)", false},
  };
  for (auto& c : cases) {
    auto* area = Area("Area", {}, {1, 1}, c.fields);
    area->Initialize();
    EXPECT_EQ(area->CanItemTriggerArea(apple, false), c.parcel) << c.fields;
  }
}

// The fallback areas form a chain from Ring to B to Full. Ring takes nothing, so the first thing
// lands in B and fills it. The second is refused by all three in turn, and the call must then
// return false and leave the thing without a holding area. Forcing doesn't lift the limit of
// maxItems either.
TEST_F(AreaTest, RefusedThingsGoToTheFallbackArea) {
  auto* full = Area("Full", {0, 0}, {2, 2}, R"("maxItems": 0)");
  auto* b = Area("B", {4, 0}, {2, 2}, R"("maxItems": 1, "fallbackArea": "/Place/Full")");
  auto* ring = Area("Ring", {-4, 0}, {2, 2}, R"("maxItems": 0, "fallbackArea": "/Place/B")");
  Open();
  EXPECT_TRUE(ring->TriggerAction(Thing("One", {}), false));
  EXPECT_EQ(b->PossessedObjects().size(), 1u);
  auto* two = Thing("Two", {});
  EXPECT_FALSE(ring->TriggerAction(two, false));
  EXPECT_FALSE(full->ForceTriggerAction(two));
  EXPECT_EQ(two->HoldingArea(), nullptr);
}

TEST_F(AreaTest, AreasDecideWhereThingsLie) {
  auto* point = stage.Add("Point", {5, 3}, &place->Owner());
  auto* seat = Area<ActionAreaAttachSlot>("Seat", {4, 0}, {2, 2}, R"("triggerAnimalPose": true, "animalPose": "Sit")");
  auto* bed = Area("Bed", {-4, 0}, {4, 2}, R"("triggerAnimalPose": true, "animalPose": "Sleep", "sleepDirection": "Right")");
  auto* box = Area("Box", {0, 0}, {2, 2});
  // The only attach point is for ItemBig and ItemSmall, so the guest with its size Animal gets the
  // stand's own position instead of Point.
  auto* stand = Area<ActionAreaAttachSlotMultiPoint>("Stand", {0, 3}, {1, 1},
      R"("attachPointSettings": [[["ItemBig", "ItemSmall"], "/Place/Point"]])");
  // The drawer is a plain object with a collider, not an area. The desk places things inside it
  // but remains their holding area.
  stage.AddJson(R"({"name": "Drawer", "at": [7, -3], "BoxCollider2D": {"size": [1, 0.5]}})")->SetParent(&place->Owner());
  auto* desk = Area<ActionAreaAttachRedirect>("Desk", {7, -2}, {3, 2}, R"("redirectArea": "/Place/Drawer")");
  Open();
  auto* guest = Thing<Guest>("Guest", {0, 0}, R"("size": "Animal")");
  auto* thing = Thing("Thing", {3, 3});
  // The rows depend on their order, because each one moves its thing on from where the last one
  // left it. The seat puts the thing at (4, 0), so the nearest spot in the box, which reaches from
  // -1 to 1, is (1, 0); from its first position (3, 3) it would be (1, 1). The drawer spans x 6.5
  // to 7.5 and y -3.25 to -2.75, so a drop at (6, -2) is moved to its corner (6.5, -2.75).
  struct { ActionArea* area; ItemDraggable* item; std::optional<Vec2> drop; Vec2 place; } cases[]{
      {seat, guest, Vec2{4.5f, 0.5f}, {4, -1.5f}},
      {stand, guest, {}, {0, 3}},
      {bed, guest, Vec2{-5, 0.5f}, {-7, 0.5f}},
      {seat, thing, {}, {4, 0}},
      {box, thing, {}, {1, 0}},                    // no drop point: the nearest spot inside the box
      {box, thing, Vec2{0.5f, 7}, {0.5f, 1}},
      {stand, thing, {}, point->Position().XY()},
      {desk, thing, Vec2{6, -2}, {6.5f, -2.75f}},
  };
  for (auto& c : cases) {
    ASSERT_TRUE(c.area->ForceTriggerAction(c.item, c.drop));
    ExpectAt(c.item, c.place);
    EXPECT_EQ(c.item->HoldingArea(), c.area);
  }
}

TEST_F(AreaTest, AStackIsNeverHigherThanTheTableAllows) {
  // The depth counts the lowest box as well, so a limit of 2 means one box with one more on top.
  auto* table = Area("Table", {0, 0}, {4, 1}, R"("maxStackingDepth": 2)");
  Open();
  ActionAreaAttach* tops[4];
  ItemDraggable* boxes[4];
  for (int i = 0; i < 4; ++i) {
    boxes[i] = Thing("Box" + std::to_string(i), {0, 3});
    tops[i] = Area("Top" + std::to_string(i), {0, 3}, {1, 1}, "", boxes[i]);
    boxes[i]->Initialize();
  }
  // The stack is built from above: box 1 is already on box 0 when box 0 sets off for the table, so
  // the limit is reached before it arrives.
  EXPECT_TRUE(tops[0]->TriggerAction(boxes[1], false));
  EXPECT_TRUE(table->TriggerAction(boxes[0], true));
  // The table allows only two boxes in a stack. Boxes on their way to the table count, too.
  EXPECT_FALSE(tops[1]->TriggerAction(boxes[2], false));
  // Once box 0 no longer heads for the table, the limit doesn't bind its stack, and box 2 may go
  // on top. The stack is then 3 high, and the table must refuse it as a whole.
  table->InterruptAction(boxes[0]);
  EXPECT_TRUE(tops[1]->TriggerAction(boxes[2], false));
  EXPECT_FALSE(table->TriggerAction(boxes[0], false));
  EXPECT_EQ(boxes[0]->GetStackingDepth(), 3);
}

TEST_F(AreaTest, LowerAndLaterThingsAreDrawnInFront) {
  stage.AddJson(R"({"name": "Wood", "PictureRenderer": {"sortingLayer": "Range_02", "sortingOrder": 1000}})");
  auto* shelf = Area("Shelf", {0, 0}, {4, 4}, R"("itemsSortingMode": "SortingRenderer",
      "itemsSortingRendererSettings": ["/Wood", 10], "itemsSortingShiftingSettings": [true, 2])");
  Open();
  auto* early = Thing("Early", {0, 0.2f});
  auto* high = Thing("High", {0, 0.5f});
  auto* late = Thing("Late", {1, 0.2f});
  for (auto* item : {early, high, late}) EXPECT_TRUE(shelf->TriggerAction(item, false));
  // From back to front the order is High, Early, Late. High lies at y = 0.5 and goes behind the
  // two at y = 0.2, and of those the one that came later is in front. The front one gets 1000 from
  // Wood plus the 10 from the settings, and each thing behind it is 70 lower.
  EXPECT_EQ(high->GetOrderInLayer(), 870);
  EXPECT_EQ(early->GetOrderInLayer(), 940);
  EXPECT_EQ(late->GetOrderInLayer(), 1010);
  EXPECT_EQ(late->GetSortingLayerValue(), SortingLayers::Find("Range_02"));
}

TEST_F(AreaTest, AnInactiveOwnerDeactivatesEverythingInItsAreas) {
  auto* room = stage.Add("Room")->Add<SaveableObjectStatic>();
  auto* shelf = Area("Shelf", {0, 0}, {4, 1}, "", room);
  room->Initialize();
  auto* tray = Thing("Tray", {0, 0});
  auto* top = Area("Top", {0, 0}, {1, 1}, "", tray);
  tray->Initialize();
  auto* cup = Thing("Cup", {0, 0});
  // The cup is two levels below the room, on a tray on the shelf, so the change of state has to
  // pass through the areas of things that are themselves held.
  EXPECT_TRUE(top->ForceTriggerAction(cup));
  EXPECT_TRUE(shelf->ForceTriggerAction(tray));
  room->ToggleObject(ObjectState::InActive, true);
  EXPECT_EQ(cup->CurrentState(), ObjectState::InActive);
  EXPECT_FALSE(shelf->AreaCollider()->Enabled());
  // A thing that arrives while the room is inactive must take over that state at once, and must
  // wake up with the rest later.
  auto* late = Thing("Late", {0, 0});
  EXPECT_TRUE(shelf->ForceTriggerAction(late));
  EXPECT_EQ(late->CurrentState(), ObjectState::InActive);
  room->ToggleObject(ObjectState::Active, true);
  EXPECT_EQ(cup->CurrentState(), ObjectState::Active);
  EXPECT_EQ(late->CurrentState(), ObjectState::Active);
}

TEST_F(AreaTest, StainsDontLandOnPlatesOrHangers) {
  auto* table = Area("Table", {0, 0}, {4, 1}, R"("maxItems": 0)");
  auto* hanger = Area<ActionAreaSwap>("Hanger", {0, 0}, {4, 1});
  Open();
  auto* plate = Thing("Plate", {0, 0});
  auto* onPlate = Area("OnPlate", {0, 0}, {1, 1}, "", plate);
  auto* slotOnPlate = Area<ActionAreaAttachSlot>("SlotOnPlate", {0, 0}, {1, 1}, "", plate);
  plate->Initialize();
  auto* stain = Thing<Stain>("Stain", {0, 0});
  // The table's limit is zero, yet it takes the stain, because stains don't count among its
  // possessed objects.
  EXPECT_TRUE(table->TriggerAction(stain, false));
  EXPECT_TRUE(table->PossessedObjects().empty());  // stains aren't saved
  // The casts give the list one element type, which can't be deduced from pointers to different
  // classes.
  for (ActionArea* area : {static_cast<ActionArea*>(hanger), static_cast<ActionArea*>(onPlate), static_cast<ActionArea*>(slotOnPlate)})
    EXPECT_FALSE(area->TriggerAction(stain, false)) << area->Name();
}

TEST_F(AreaTest, ThingsOutliveTheAreaThatHeldThem) {
  auto* hook = Area<ActionAreaAttachSlot>("Hook", {0, 0}, {1, 1}, R"("itemParent": "/Place")");
  Open();
  auto* coat = Thing("Coat", {0, 0});
  // The coat is still on its way when the hook is destroyed. Running the stage afterwards would
  // show if a leftover step of that move still used the hook.
  EXPECT_TRUE(hook->TriggerAction(coat, true));
  DestroyNow(&hook->Transform());
  EXPECT_EQ(coat->Parent(), nullptr);
  stage.Run(1);
  EXPECT_TRUE(coat->Exists());
}

}  // namespace
}  // namespace QX::Vesk::Core
