/*
 * The tests build areas and things, move them with simulated fingers or direct calls, and check
 * which area holds a thing, where it comes to rest and what its owner was told. A drop has two
 * stages: the area holds the thing at once, but the thing arrives only after the stage has run for
 * a while. Two recording classes write their callbacks into a string, so a comparison covers order
 * and repetition together. Wrapped gifts get their own tests, as wrapping changes what a touch
 * does and what the class of the thing hears.
 */
#include "ItemTest.h"
#include "common/drag/QXDrag2D.h"
#include "game/core/items/ActionAreaRedirect.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/props/TouchedWhereSeen.h"

namespace QX::Vesk::Core {
namespace {

using DragAndDropTest = ItemTest;

/// Furniture that notes what its areas report: + for an added thing, . when it is in place, - when it was taken away.
struct Diary : SaveableObjectStatic {
  NAMED(Diary, SaveableObjectStatic, "Diary")
 public:
  std::string text;
  void OnItemAttachedToOwnedArea(ActionAreaAttach*, ItemDraggable* i) override { text += "+" + i->Name() + " "; }
  void OnItemInPositionInOwnedArea(ActionAreaAttach*, ItemDraggable* i) override { text += "." + i->Name() + " "; }
  void OnItemDetachedFromOwnedArea(ActionAreaAttach*, ItemDraggable* i) override { text += "-" + i->Name() + " "; }
  // Hovering is counted and kept out of the text, as the number of calls may depend on how long
  // the finger stays.
  void OnItemHoveringInOwnedArea(ActionAreaAttach*, ItemDraggable*) override { ++hovers; }
  int hovers = 0;
};

TEST_F(DragAndDropTest, AThingIsCarriedFromTheShelfToTheFloor) {
  auto* owner = stage.Add("Furniture")->Add<Diary>();
  auto* shelf = Area("Shelf", {-4, 2}, {3, 1}, R"("sortAbsoluteInside": false)", owner);
  auto* floor = Area("Floor", {0, -4}, {16, 1}, R"("itemRotationType": "Ground")", owner);
  // The areas belong to this furniture, so the test initializes it directly and doesn't open the
  // place.
  owner->Initialize();
  owner->Initialize();  // a second call mustn't register its listeners twice
  // The angle is listed under the same name as the floor's rotation type, so the cup must lie at
  // 90 degrees on the floor.
  auto* cup = Thing("Cup", {-4, 2}, R"("rotationConfig": [["Ground", 90]])");
  ASSERT_TRUE(shelf->ForceTriggerAction(cup));
  EXPECT_EQ(cup->Parent(), owner);
  // A listener registered twice would show up here as a doubled entry, such as "+Cup +Cup".
  EXPECT_EQ(owner->text, "+Cup .Cup ");

  Hold({-4, 2}, {3, 1});
  ExpectAt(cup, {3, 1});
  // The area reports the loss when the cup is picked up, not when it is dropped elsewhere.
  EXPECT_EQ(owner->text, "+Cup .Cup -Cup ");
  EXPECT_EQ(cup->Parent(), nullptr);
  EXPECT_GT(cup->Owner().LocalScale().x, 1.1f);  // held things are larger
  EXPECT_EQ(cup->GetSortingLayerValue(), SortingLayers::Find("FrontPlan"));
  stage.MoveTo(At({3, -4}));
  stage.Run(0.5f);
  EXPECT_GT(owner->hovers, 0);
  // The finger leaves the floor again, so that the cup is dropped from a height and its fall can
  // be observed.
  stage.MoveTo(At({3, 1}));
  stage.Run(1);

  stage.Release();
  // The floor holds the cup from the moment of release, while the position still has to catch up.
  EXPECT_EQ(cup->HoldingArea(), floor);
  EXPECT_NE(cup->GetSortingLayerValue(), SortingLayers::Find("FrontPlan"));
  EXPECT_GT(cup->Position().y, 0);  // still falling
  stage.Run(2);
  // The cup keeps the x of the drop. Its y is half the floor's height above the floor's own y: -4
  // + 0.5 = -3.5.
  ExpectAt(cup, {3, -3.5f});
  EXPECT_NEAR(cup->Owner().LocalAngle(), 90, 0.01f);
  EXPECT_NEAR(cup->Owner().LocalScale().x, 1, 0.001f);
  EXPECT_EQ(owner->text, "+Cup .Cup -Cup +Cup .Cup ");
  EXPECT_TRUE(shelf->PossessedObjects().empty());
}

TEST_F(DragAndDropTest, DropsPreferAreasAtTheirPointThenBelow) {
  // Only things of size "Animal" pass this filter, so the area that uses it refuses the plain
  // thing below.
  const std::string never = R"("acceptedItemFilterType": ["Size"], "acceptedItemSizes": ["Animal"])";
  Area("Back", {0, 0}, {2, 2}, R"("ownAbsoluteSortingSettings": {"sortingLayerName": "Range_01", "sortingOrder": 300})");
  Area("Front", {0, 0}, {2, 2}, R"("ownAbsoluteSortingSettings": {"sortingLayerName": "Range_01", "sortingOrder": 500})");
  Area("Glass", {0, 0}, {2, 2}, R"("ownAbsoluteSortingSettings": {"sortingLayerName": "Range_02"}, )" + never);
  Area("Table", {4, -2}, {2, 1});
  Area("Board", {4, 2}, {2, 1});
  Area("Ceiling", {-4, 3}, {2, 1});
  Open();
  auto* thing = Thing("Thing", {0, 0});
  // At (0, 0) three areas overlap: Glass refuses, and Front beats Back with order 500 against 300.
  // (4, 0) lies between Board at y 2 and Table at y -2, and the lower one wins. Below (-4, 0)
  // there is nothing, so Ceiling above takes the thing. At x -9 there is no area at all. Ignoring
  // the plain attach areas leaves no taker, while ignoring the slots changes nothing for Table.
  struct { Vec2 at; AreaKinds ignored; const char* taker; } cases[]{
      {{0, 0}, {}, "Front"},
      {{4, 0}, {}, "Table"},
      {{-4, 0}, {}, "Ceiling"},
      {{4, 0}, {&ActionAreaAttach::Info()}, ""},
      {{4, 0}, {&ActionAreaAttachSlot::Info()}, "Table"},
      {{-9, 0}, {}, ""},
  };
  for (auto& c : cases) {
    // Without this, the area from the previous case would still hold the thing, and the cases that
    // expect no taker would fail.
    if (auto* held = thing->HoldingArea()) held->InterruptAction(thing);
    // The question is asked before the thing is attached, and its answer must match what attaching
    // really does, including null when nothing takes the thing.
    auto* expected = thing->GetTargetAreaAtPosition(c.at, c.ignored);
    thing->TryToAttach(c.ignored, c.at, false);
    auto* taker = thing->HoldingArea();
    EXPECT_EQ(taker ? taker->Name() : "", c.taker);
    EXPECT_EQ(expected, taker);
  }
}

TEST_F(DragAndDropTest, AThingNeverEntersItselfOrItsContents) {
  auto* tray = Thing("Tray", {0, 0});
  auto* top = Area("TrayTop", {0, 0}, {2, 2}, "", tray);
  tray->Initialize();
  auto* bowl = Thing("Bowl", {0, 0});
  Area("BowlInside", {0, 0}, {1, 1}, "", bowl);
  bowl->Initialize();
  ASSERT_TRUE(top->ForceTriggerAction(bowl));
  // The areas at this point are the tray's own top and the inside of the bowl that stands on it.
  // Entering either would make the tray its own ancestor.
  tray->TryToAttach();
  EXPECT_EQ(tray->Parent(), nullptr);
  EXPECT_EQ(bowl->Parent(), tray);
  // The tray and the bowl on it count as one level each.
  EXPECT_EQ(tray->GetStackingDepth(), 2);
}

TEST_F(DragAndDropTest, TwoFingersCarryTwoThings) {
  auto* floor = Area("Floor", {0, -4}, {16, 1});
  Open();
  auto* a = Thing("A", {-3, 0});
  auto* b = Thing("B", {3, 0});
  Hold({-3, 0}, {-3, 1}, 0);
  Hold({3, 0}, {3, 1}, 1);
  EXPECT_EQ(a->GetOrderInLayer(), 0);
  // The second carried thing is sorted 140 above the first. When the first is dropped, the
  // remaining one moves down to 0.
  EXPECT_EQ(b->GetOrderInLayer(), 140);
  stage.Release(0);
  EXPECT_EQ(b->GetOrderInLayer(), 0);
  EXPECT_EQ(a->HoldingArea(), floor);
  // This drops B without any finger being lifted.
  place->frontPlan->ReleaseAllDraggedItemDraggables();
  EXPECT_EQ(place->frontPlan->DraggedCount(), 0);
  EXPECT_EQ(b->HoldingArea(), floor);
  stage.MoveTo(At({0, 3}), 1);  // the finger is still down, but no longer holds B
  stage.Run(2);
  ExpectAt(b, {3, -3.5f});
}

TEST_F(DragAndDropTest, ATouchedThingGrowsWithoutBlockingItsNeighbour) {
  Camera::Main()->Owner().Add<TouchedWhereSeen>();
  auto* floor = Area("Floor", {0, -4}, {16, 1});
  Open();
  auto* beside = Thing("Beside", {1.02f, -3.8f});
  auto* held = Thing("Held", {0, -4.2f});  // lower, so it is in front
  for (auto* thing : {beside, held}) ASSERT_TRUE(floor->ForceTriggerAction(thing));
  // The height is read after the floor has taken both things, so the presses hit them where they
  // really are.
  const float height = held->Position().y;
  stage.Press(At({0, height}), 0);
  stage.Run(0.5f);
  ASSERT_GT(held->Owner().LocalScale().x, 1.1f);
  // The second finger lands 0.47 from the centre of Beside and 0.55 from that of Held. The growth
  // of Held mustn't take this touch away.
  stage.Press(At({0.55f, height}), 1);
  EXPECT_TRUE(beside->Drag()->IsTouched());
  stage.Release(1);
  // Now the finger is 0.4 from the centre of Held and 0.62 from that of Beside, so the neighbour
  // mustn't react. Finger 1 had to be lifted first to press anew.
  stage.Press(At({0.4f, height}), 1);
  EXPECT_FALSE(beside->Drag()->IsTouched());
}

TEST_F(DragAndDropTest, AShortTouchUnwrapsAGift) {
  Area("Floor", {0, -4}, {16, 1});
  Open();
  auto* gift = Thing("Gift", {0, 0});
  ASSERT_TRUE(gift->EffectManager());
  gift->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  auto& renderer = *gift->sortedRendererController->renderers[0];
  EXPECT_TRUE(gift->IsWrapped());
  EXPECT_TRUE(renderer.IsHidden());
  EXPECT_FALSE(gift->EffectManager()->Owner().IsHidden());  // the package, and a wand's stars on it
  // Changing the state of a wrapped thing must not reveal it, but the new state has to be there
  // once the gift is open.
  gift->ToggleObject(ObjectState::Active, true);
  EXPECT_TRUE(renderer.IsHidden());  // still hidden by the wrapping
  stage.Press(At({0, 0.2f}));
  stage.Run(0.05f);
  stage.Release();
  EXPECT_FALSE(gift->IsWrapped());
  EXPECT_FALSE(renderer.IsHidden());
  EXPECT_EQ(gift->CurrentState(), ObjectState::Active);

  // Two fingers touch the gift, and their touches overlap. Each touch is short enough for a tap.
  gift->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  stage.Press(At({0, 0.2f}), 0);
  stage.Run(0.07f);
  stage.Press(At({0.1f, 0.2f}), 1);
  // Finger 0 is down for 0.07 + 0.1 = 0.17 seconds and finger 1 for 0.1 + 0.05 = 0.15, but
  // together they cover 0.22.
  stage.Run(0.1f);
  stage.Release(0);
  stage.Run(0.05f);
  stage.Release(1);
  EXPECT_FALSE(gift->IsWrapped());
}

TEST_F(DragAndDropTest, LongHoldsAndCarryingDontUnwrapAGift) {
  auto* floor = Area("Floor", {0, -4}, {16, 1});
  Open();
  auto* gift = Thing("Gift", {0, -4});
  ASSERT_TRUE(floor->ForceTriggerAction(gift));
  // Small movements are tolerated for up to 0.9 seconds at least. Holding still for 1.2 seconds is
  // too long, and moving by 2 is too far even within half a second.
  const struct { float seconds, way; bool opens; } cases[] = {{0.3f, 0.1f, true}, {0.9f, 0.1f, true}, {1.2f, 0, false}, {0.5f, 2, false}};
  for (auto& c : cases) {
    // Some cases open the gift, so each one starts by wrapping it again.
    gift->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
    const Vec2 from = gift->Position().XY() + Vec2{0, 0.2f};
    stage.Press(At(from));
    stage.Run(c.seconds / 2);
    stage.MoveTo(At(from + Vec2{c.way, 0}));
    stage.Run(c.seconds / 2);
    // The finger returns to its start before it lifts, so the last case fails to open the gift
    // because of the way travelled, not because of where the touch ends.
    stage.MoveTo(At(from));
    stage.Release();
    // The gift needs time to settle on the floor again before the next case reads its position.
    stage.Run(2);
    EXPECT_EQ(gift->IsWrapped(), !c.opens) << c.seconds << " seconds, moved by " << c.way;
    EXPECT_EQ(gift->HoldingArea(), floor);
  }
}

/// A thing that notes what its class is told.
struct Listener : ItemDraggable {
  NAMED(Listener, ItemDraggable, "Listener")
 public:
  std::string text;
  void HandleOnDragStartSpecificActions() override { ItemDraggable::HandleOnDragStartSpecificActions(); text += "touched "; }
  void OnTaken() override { ItemDraggable::OnTaken(); text += "taken "; }
  // The note comes before the base call, so anything that the base call reports in turn is written
  // after it.
  void HandleOnDragEndSpecificActions() override { text += "released "; ItemDraggable::HandleOnDragEndSpecificActions(); }
  void OnItemTriggeredArea(ActionArea* area) override { text += ">" + area->Name() + " "; }
  void OnAttachedToArea(ActionArea* area) override { ItemDraggable::OnAttachedToArea(area); text += "+" + area->Name() + " "; }
  void OnOnItemPositioned(ActionArea* area) override { text += "=" + area->Name() + " "; }
  void OnDetachedFromArea(ActionArea* area) override { ItemDraggable::OnDetachedFromArea(area); text += "-" + area->Name() + " "; }
};

TEST_F(DragAndDropTest, TheClassOfAWrappedThingIsToldNothing) {
  auto* shelf = Area("Shelf", {0, 0}, {2, 1});
  Area("Floor", {0, -4}, {16, 1});
  Open();
  auto* gift = Thing<Listener>("Gift", {0, 0});
  const auto wrap = [&] { gift->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true); };
  // The gift moves between the steps, so the point to touch is worked out anew on each call.
  const auto grip = [&] { return gift->Position().XY() + Vec2{0, 0.2f}; };
  ASSERT_TRUE(shelf->TriggerAction(gift, false));
  wrap();
  stage.Run(1);
  // The wrapping ends the stay on the shelf with a "-Shelf", so the class has no attachment left
  // open. Taking the text out also clears it, which lets each step be compared alone.
  EXPECT_EQ(std::exchange(gift->text, ""), ">Shelf +Shelf =Shelf -Shelf ");
  Drag(grip(), {4, -3});
  EXPECT_EQ(gift->text, "");
  stage.Tap(At(grip()));
  stage.Run(1);
  // The gift reached the floor while wrapped. Its class hears of that only now, after the tap has
  // opened it, and hears nothing of the journey.
  EXPECT_EQ(std::exchange(gift->text, ""), ">Floor +Floor =Floor ");
  Hold(grip(), {4, 2});
  wrap();  // while a finger carries the thing
  // The class is told "released" although the finger is still down, so that its "touched" has an
  // end before the silence begins.
  EXPECT_EQ(std::exchange(gift->text, ""), "touched -Floor taken released ");
  EXPECT_TRUE(gift->Drag()->IsDragging()) << "the finger keeps the parcel";
  stage.Release();
  stage.Run(1);
  EXPECT_EQ(gift->text, "");
  // The area holds the gift as usual. Only the class of the thing wasn't told.
  EXPECT_TRUE(gift->HoldingArea());
}

struct NoPresents : ActionAreaAttach {
  NAMED(NoPresents, ActionAreaAttach, "NoPresents")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool force) override {
    // The check for wrapping comes first, so even a forced attempt with a wrapped thing is
    // refused.
    return !item->IsWrapped() && ActionAreaAttach::CanItemTriggerArea(item, force);
  }
};

TEST_F(DragAndDropTest, AGiftFallsFromAShelfThatRefusesGifts) {
  auto* floor = Area("Floor", {0, -4}, {16, 1});
  auto* shelf = Area<NoPresents>("Shelf", {0, 0}, {4, 1});
  Open();
  auto* gift = Thing("Gift", {0, 0});
  ASSERT_TRUE(shelf->TriggerAction(gift, false));
  // The shelf accepted the thing unwrapped, so its answer changes while the thing is already
  // there. The gift has to leave without being touched.
  gift->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  stage.Run(2);
  EXPECT_EQ(gift->HoldingArea(), floor);
}

TEST_F(DragAndDropTest, ARedirectedThingFallsPastTheRedirectingArea) {
  // The roof is placed below the place's object, because the redirecting area looks it up by the
  // path "/Place/Roof".
  stage.Add("Roof", {2, 3}, &place->Owner());
  Area<ActionAreaRedirect>("Gutter", {0, 0}, {4, 1}, R"("redirectPoint": "/Place/Roof")");
  auto* floor = Area("Floor", {0, -4}, {16, 1});
  Open();
  auto* leaf = Thing("Leaf", {-1, 0});
  leaf->TryToAttach();
  EXPECT_EQ(leaf->HoldingArea(), floor);
  stage.Run(2);
  // The leaf started at x -1 but lands at x 2, which is the roof's. From y 3 it has to pass the
  // gutter's height without being caught again.
  ExpectAt(leaf, {2, -3.5f});
}

}  // namespace
}  // namespace QX::Vesk::Core
