/*
 * Checks the life of a stain: it comes from a pool of ten, falls onto a floor, table or shelf, is
 * wiped away by certain things and goes back to the pool. Spill takes a blot from the pool and
 * lets it land, and Wipe drags a thing over it with simulated touches. The tests follow the blot's
 * alpha, its bounds and the number of free blots. Saving the place also returns the stains to the
 * pool, which some tests use to empty the scene.
 */
#include "ItemTest.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/kinds/ItemBlot.h"
#include "game/core/items/kinds/ItemBlotPoolManager.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* Sponge = R"("itemId": 10123)";

struct BlotTest : ItemTest {
  BlotTest() {
    floor = Area("Floor", {0, -4}, {16, 1});
    Open();
  }
  ItemBlotPoolManager& Pool() { return ItemBlotPoolManager::Instance(); }
  // The blot starts 2 units above its target and gets a second to fall. The result is null when
  // the pool has no free blot.
  ItemBlot* Spill(Vec2 at = {0, -4}) {
    auto* blot = Pool().CreateBlot(at + Vec2{0, 2}, at, {1, 0, 0, 1});
    stage.Run(1);
    return blot;
  }
  static float Alpha(ItemBlot* blot) { return blot->Get<PictureRenderer>()->color.a; }
  /// Holds a thing over the stain for this many seconds.
  void Wipe(ItemDraggable* with, ItemBlot* blot, float seconds) {
    // The press picks up whatever lies at this point, so the thing must not be covered by another
    // one.
    stage.Press(At(with->Position().XY()));
    stage.MoveTo(At(blot->Position().XY()));
    stage.Run(seconds);
    stage.Release();
    stage.Run(0.1f);
  }
  ActionAreaAttach* floor;
};

TEST_F(BlotTest, AStainOnTheFloorIsWipedAwayGradually) {
  // The hat area, the seat and the plate's top all cover the spot where the stain lands, yet it
  // must pass them and become a child of the floor.
  auto* hat = Area<ActionAreaHat>("Hat", {0, -3}, {4, 3});
  hat->Initialize();
  Area<ActionAreaAttachSlot>("Seat", {0, -3}, {4, 3})->Initialize();
  auto* plate = Thing("Plate", {0, -3});
  Area("Top", {0, -3}, {4, 3}, "", plate);
  plate->Initialize();
  auto* blot = Spill();
  EXPECT_EQ(&floor->Transform(), blot->Owner().Parent());
  EXPECT_TRUE(floor->PossessedObjects().empty());
  EXPECT_FLOAT_EQ(Alpha(blot), ItemBlot::FullAlpha);
  EXPECT_LE(blot->Position().y + blot->SvgHeight(), floor->AreaCollider()->WorldBounds().max.y) << "the stain reaches above the floor";
  DestroyNow(&plate->Owner());

  // The wrong thing and the wrapped sponge are each held for 1.5 seconds. That is longer than the
  // 0.5 and 0.6 seconds that together remove the stain below, so an effect couldn't go unnoticed.
  Wipe(Thing("Bear", {-5, 2}, R"("itemId": 10105)"), blot, 1.5f);
  EXPECT_FLOAT_EQ(Alpha(blot), ItemBlot::FullAlpha);
  auto* gift = Thing("Gift", {-5, 3}, Sponge);
  gift->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  Wipe(gift, blot, 1.5f);
  EXPECT_FLOAT_EQ(Alpha(blot), ItemBlot::FullAlpha);
  Wipe(Thing("Sponge", {5, 2}, Sponge), blot, 0.5f);
  EXPECT_GT(Alpha(blot), 0);
  EXPECT_LT(Alpha(blot), ItemBlot::FullAlpha);
  // A different tool finishes what the sponge began, so the progress belongs to the stain and not
  // to the tool.
  Wipe(Thing("Broom", {5, 3}, R"("itemId": 10126)"), blot, 0.6f);
  EXPECT_EQ(Alpha(blot), 0);
  EXPECT_EQ(Pool().FreeBlots().size(), 9u);  // the tenth blot still sparkles
  stage.Run(3);
  EXPECT_EQ(Pool().FreeBlots().size(), 10u);
  EXPECT_FALSE(blot->Owner().IsActive());
}

TEST_F(BlotTest, StainsFallOnTablesOrStayWhereTheyAppear) {
  auto* table = Area<ActionAreaAttachRedirect>("Table", {0, 1}, {6, 4}, R"("redirectArea": ".")");
  table->Initialize();
  EXPECT_EQ(Spill({0, 1})->Owner().Parent(), &table->Transform());
  // The table reaches from x = -3 to 3. A stain centred on 2.9 would stick out, so it has to be
  // moved inwards.
  for (const float end : {-2.9f, 2.9f}) {
    auto* atEnd = Spill({0, 1});
    atEnd->TryToAttach({}, Vec2{end, 1});
    stage.Run(1);
    const Bounds stain = atEnd->Get<PictureRenderer>()->WorldBounds();
    EXPECT_TRUE(stain.min.x > -3.01f && stain.max.x < 3.01f) << "the stain reaches over the table's end: " << stain.min.x << " to " << stain.max.x;
  }
  DestroyNow(&table->Transform());
  // With the table gone and the floor inactive, nothing can catch the stain. It must stay visible
  // at its starting point (3, 4) instead of falling to (3, 2).
  floor->ToggleArea(ObjectState::InActive, false);
  auto* blot = Pool().CreateBlot({3, 4}, {3, 2}, {1, 0, 0, 1});
  ASSERT_TRUE(blot);
  stage.Run(1);
  EXPECT_FLOAT_EQ(Alpha(blot), ItemBlot::FullAlpha);
  EXPECT_EQ(blot->Position().XY(), Vec2(3, 4));
}

TEST_F(BlotTest, StainsAreSmallOnlyOnThinShelves) {
  auto* shelf = Area<ActionAreaAttachRedirect>("Shelf", {0, 1}, {6, 0.1f}, R"("redirectArea": ".")");
  shelf->Initialize();
  auto* blot = Spill({0, 1});
  ASSERT_EQ(blot->Owner().Parent(), &shelf->Transform());
  const Bounds small = blot->Get<PictureRenderer>()->WorldBounds();
  // The shelf is 0.1 high around y = 1, so its upper edge is at 1.05, and the stain may hang below
  // it but not rise above.
  EXPECT_TRUE(small.min.y > 0.7f && small.max.y < 1.05f) << small.min.y << " to " << small.max.y;
  place->OnScenePreparingSave();
  DestroyNow(&shelf->Transform());
  // Saving put the small stain back into the pool. Ten spills use every blot of the pool, so the
  // one that was small is surely among them and must have its full size again.
  for (int i = 0; i < 10; ++i) EXPECT_GT(Spill()->Get<PictureRenderer>()->WorldBounds().Size().x, small.Size().x * 1.5f);
}

TEST_F(BlotTest, AtMostTenStainsExistAndNoneIsSaved) {
  std::vector<ItemBlot*> blots;
  for (int i = 0; i < 10; ++i) blots.push_back(Spill());
  EXPECT_EQ(Spill(), nullptr);
  EXPECT_TRUE(place->ActiveItems().empty());
  // The wiped stain still has its sparkle to finish when saving returns it early. If the end of
  // the sparkle returned it once more, the pool would count eleven.
  blots[3]->Cleaning(1);
  place->OnScenePreparingSave();
  EXPECT_EQ(Pool().FreeBlots().size(), 10u);
  stage.Run(4);  // the wiped stain must not return to the pool again
  EXPECT_EQ(Pool().FreeBlots().size(), 10u);
  auto* again = Spill();
  EXPECT_FLOAT_EQ(Alpha(again), ItemBlot::FullAlpha);
  again->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(again->IsWrapped());

  DestroyNow(&again->Owner());  // as if the place closed without saving
  // The tenth blot was destroyed while in use, and the pool must still offer ten.
  EXPECT_EQ(Pool().FreeBlots().size(), 10u);
}

}  // namespace
}  // namespace QX::Vesk::Core
