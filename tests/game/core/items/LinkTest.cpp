/*
 * Checks areas that hand an item on to another area, and a filler that shares out its stock. A
 * test adds its areas, opens the place and gives an item to the link, which chooses a target by
 * size, room or fallback; HoldingArea then tells where the item went. An ordinary link hands over
 * within TriggerAction, while the deep-sea link lets the item sink first, so its tests run the
 * stage or prepare a save before they look. The fixture counts the link's events in passed.
 */
#include "ItemTest.h"
#include "game/core/items/areas/ActionAreaLink.h"
#include "game/core/items/areas/ActionAreaRandomFiller.h"

namespace QX::Vesk::Core {
namespace {

struct LinkTest : ItemTest {
  void SetUp() override {
    // The shelf has room for one item. Several tests fill it to see where the next item goes.
    shelf = Area("Shelf", {-5, 2}, {4, 1}, R"("maxItems": 1)");
    table = Area("Table", {5, 2}, {4, 1});
    floor = Area("Floor", {0, -4}, {16, 1});
  }
  // Opens the place after the link is added, and does so again at each call. A test that calls
  // this in a loop opens the same place several times.
  template <class T = ActionAreaLink> T* Link(const std::string& fields) {
    auto* link = Area<T>("Link", {0, 0}, {6, 2}, fields);
    Open();
    link->OnLinkTriggered.Add(this, &LinkTest::Count);
    return link;
  }
  void Count() { ++passed; }
  ActionAreaAttach *shelf, *table, *floor;
  int passed = 0;
};

TEST_F(LinkTest, ALinkSortsThingsBySize) {
  auto* link = Link(R"("isMultiLinking": true, "fallbackArea": "/Place/Floor", "linkedAreaCategories": [
      {"itemCategory": "ItemSmall", "linkedArea": "/Place/Shelf"},
      {"itemCategory": ["ItemSmall", "ItemBig", "ItemHuge"], "linkedArea": "/Place/Table"}])");
  // The order of the cases matters. The first small item fills the shelf, so the second goes on to
  // the next entry that lists ItemSmall, the table. Animal is in no entry and ends on the fallback
  // floor.
  const struct { const char* size; ActionAreaAttach* goal; } cases[] = {
      {"ItemSmall", shelf}, {"ItemSmall", table}, {"ItemBig", table}, {"Animal", floor}};
  for (auto& c : cases) {
    auto* thing = Thing("Thing", {0, 0}, std::string(R"("size": ")") + c.size + "\"");
    EXPECT_TRUE(link->TriggerAction(thing, false));
    EXPECT_EQ(thing->HoldingArea(), c.goal) << c.size;
  }
  EXPECT_EQ(passed, 4);
}

TEST_F(LinkTest, ALinkChoosesTheDropPosition) {
  Area("Space", {0, 0}, {20, 20});
  // The link covers x from -3 to 3 and y from -1 to 1, and the item starts at {1, 3}, above it. An
  // edge mode replaces one coordinate: Bottom gives {1, -1} and Left gives {-3, 3}. ToInside moves
  // the item only as far as needed, from y 3 to y 1. The random mode may give any point of the
  // link, so its bounds are the whole area.
  const struct { const char* fields; Vec2 least, most; } cases[] = {
      {R"("repositionMode": "None")", {1, 3}, {1, 3}},
      {R"("repositionMode": "ToEdge", "repositionAlignment": "Bottom")", {1, -1}, {1, -1}},
      {R"("repositionMode": "ToEdge", "repositionAlignment": "Left")", {-3, 3}, {-3, 3}},
      {R"("repositionMode": "ToInside")", {1, 1}, {1, 1}},
      {R"("repositionMode": "ToInsideRandom")", {-3, -1}, {3, 1}}};
  for (auto& c : cases) {
    SCOPED_TRACE(c.fields);
    auto* link = Link(std::string(R"("linkedArea": "/Place/Space", )") + c.fields);
    auto* thing = Thing("Thing", {1, 3});
    ASSERT_TRUE(link->TriggerAction(thing, false, Vec2{8, 8}));  // the link ignores this point and uses the thing's position
    const Vec2 at = thing->Position().XY();
    // The margin is needed where least and most are equal, since no number lies strictly between
    // them.
    EXPECT_TRUE(at.x > c.least.x - 0.01f && at.x < c.most.x + 0.01f) << at.x;
    EXPECT_TRUE(at.y > c.least.y - 0.01f && at.y < c.most.y + 0.01f) << at.y;
    // The next round adds a link with the same name at the same spot, so the old one has to go
    // first.
    DestroyNow(&link->Transform());
  }
}

TEST_F(LinkTest, LinksInACircleTakeNothing) {
  // Both targets lead back to the link. It must refuse the item and raise no event, not pass it
  // round without end.
  auto* link = Link(R"("linkedArea": ".", "fallbackArea": ".")");
  EXPECT_FALSE(link->TriggerAction(Thing("Thing", {0, 0}), true));
  EXPECT_EQ(passed, 0);
}

TEST_F(LinkTest, ThingsSinkBeforeDeepWaterTakesThem) {
  auto* link = Link<ActionAreaLinkDeepSea>(R"("repositionMode": "ToEdge", "linkedArea": "/Place/Floor")");
  auto* thing = Thing("Thing", {0, 0});
  ASSERT_TRUE(link->TriggerAction(thing, true));
  stage.Run(0.1f);
  // TriggerAction has already returned true, but no area holds the item while it sinks.
  EXPECT_EQ(thing->HoldingArea(), nullptr);
  stage.Run(2);
  EXPECT_EQ(thing->HoldingArea(), floor);
  // Before a save, sinking things reach the floor immediately.
  auto* second = Thing("Second", {1, 0});
  ASSERT_TRUE(link->TriggerAction(second, true));
  place->OnScenePreparingSave();
  EXPECT_EQ(second->HoldingArea(), floor);
}

TEST_F(LinkTest, ThingsRefusedByDeepWaterAreNotLost) {
  auto* link = Link<ActionAreaLinkDeepSea>(R"("linkedArea": "/Place/Shelf")");  // the shelf has room for one thing
  auto *first = Thing("First", {0, 0}), *late = Thing("Late", {1, 0});
  ASSERT_TRUE(link->TriggerAction(first, true));
  // Both items are accepted because the shelf is still empty while they sink. The first to land
  // fills it, and the late one must then end on the floor.
  ASSERT_TRUE(link->TriggerAction(late, true));
  stage.Run(3);
  EXPECT_EQ(first->HoldingArea(), shelf);
  EXPECT_EQ(late->HoldingArea(), floor);
  // The shelf is full now and the link names no fallback, so the item is refused at once instead
  // of sinking.
  EXPECT_FALSE(link->TriggerAction(Thing("Last", {0, 0}), true));
}

TEST_F(LinkTest, AStockIsDistributedAndNothingIsLost) {
  stage.Add("First", {4, 2}, &place->Owner());
  stage.Add("Second", {6, 2}, &place->Owner());
  // Picky takes only ItemHuge, so it refuses the eggs and its share stays with the filler.
  Area("Picky", {0, 4}, {1, 1}, R"("acceptedItemFilterType": "Size", "acceptedItemSizes": "ItemHuge")");
  auto* filler = Area<ActionAreaRandomFiller>("Filler", {0, 0}, {1, 1}, R"("areasToFill": [
      {"area": "/Place/Table", "amount": 2, "targetPositions": ["/Place/First", "/Place/Second"]},
      {"area": "/Place/Picky", "amount": 2}, {"area": "/Place/Shelf", "amount": 1}])");
  // The filler mustn't move this fixed picture.
  stage.AddJson(R"({"name": "Picture", "SaveableObjectStatic": {}})")->SetParent(&filler->Transform());
  Open();
  // Of the five eggs the table takes two, Picky none and the shelf one, which leaves two in the
  // filler.
  for (int i = 0; i < 5; ++i) ASSERT_TRUE(filler->ForceTriggerAction(Thing("Egg", {0, 0})));
  // The stock is shared out here, so the filler must have its eggs before this call.
  place->OnSceneInitialized();
  ASSERT_EQ(table->PossessedObjects().size(), 2u);
  // The second egg lies at x 6, the place of Second, so target positions are used in the order of
  // the list.
  EXPECT_NEAR(table->PossessedObjects()[1]->Position().x, 6, 0.01f);
  EXPECT_TRUE(table->PossessedObjects()[0]->Owner().IsActive());
  EXPECT_EQ(shelf->PossessedObjects().size(), 1u);
  EXPECT_EQ(filler->PossessedObjects().size(), 3u);  // the picture, and two eggs that no other area took
}

}  // namespace
}  // namespace QX::Vesk::Core
