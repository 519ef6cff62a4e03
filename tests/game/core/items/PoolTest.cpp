/*
 * Follows items through reuse, creation from templates, saving and settling. The pool hands out
 * inactive items by id; SetUpItem then does the place's part, and ReturnItem takes an item back,
 * after which nothing of its earlier use may remain. Tests with templates of their own write them
 * to the stage's data folder and point Resources there. That setting is global, so they have to
 * put the project folder back.
 */
#include <algorithm>

#include "ItemTest.h"
#include "common/drag/QXDrag2D.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemFactory.h"
#include "game/core/items/LooseItems.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {
namespace {

struct PoolTest : ItemTest {
  ItemDraggablePoolManager& pool = ItemDraggablePoolManager::Instance();
  /// Activates a thing from the pool, as a place does.
  void SetUpItem(ItemDraggable* item) {
    item->Owner().SetActive(true);
    item->Initialize();
  }
};

TEST_F(PoolTest, AReusedThingIsLikeNew) {
  auto* shelf = Area("Shelf", {0, 2}, {4, 1});
  auto* floor = Area("Floor", {0, -4}, {16, 1});
  Open();
  auto* plate = Thing("Plate", {0, 2}, R"("itemId": 10105)");
  auto* top = Area("Top", {0, 2}, {1, 1}, "", plate);
  plate->Initialize();
  auto* cake = Thing("Cake", {0, 2});
  EXPECT_TRUE(top->ForceTriggerAction(cake));
  EXPECT_TRUE(shelf->ForceTriggerAction(plate));
  // The id is kept for comparison, since a reused plate must get a new one and not be taken for
  // the earlier plate.
  const std::string id = plate->UniqueDataID();
  Hold({0, 2}, {4, 3});  // a finger still holds the plate

  pool.ReturnItem(plate);
  // The second return must change nothing. If the plate were in the pool twice, two later requests
  // could get the same object.
  pool.ReturnItem(plate);
  EXPECT_EQ(std::ranges::count(pool.ItemPool(), plate, &Ref<ItemDraggable>::Get), 1);
  EXPECT_TRUE(shelf->PossessedObjects().empty());
  EXPECT_FALSE(plate->Owner().IsActive());
  EXPECT_EQ(cake->HoldingArea(), floor);  // the plate's cake isn't lost
  EXPECT_EQ(place->frontPlan->DraggedCount(), 0);

  // The finger lifts after the plate has gone, so the release finds no dragged item.
  stage.Release();
  ASSERT_EQ(pool.GetItem(10105), plate);
  EXPECT_FALSE(plate->Owner().IsActive());  // things from the pool are inactive at first
  SetUpItem(plate);
  EXPECT_NE(plate->UniqueDataID(), id);
  EXPECT_TRUE(floor->ForceTriggerAction(plate, Vec2{-4, -4}));
  Hold({-4, -4}, {-4, 1});
  EXPECT_EQ(plate->GetSortingLayerValue(), SortingLayers::Find("FrontPlan"));  // a held plate is drawn in front again
  EXPECT_TRUE(plate->Owner().InScene() == place->Owner().InScene());
  // The plate must be listed as active again, and only once despite its two lives.
  EXPECT_EQ(std::ranges::count(place->ActiveItems(), plate, &Ref<ItemBase>::Get), 1);
}

/// A toy whose class doesn't reset `turns`. The pool must do that before the toy is used again.
class WindUpToy : public ItemDraggable {
  DESCRIBED(WindUpToy, ItemDraggable, "WindUpToy")
 public:
  int turns = 2;
};
// Naming turns here makes it a field that a template can set. The template below gives 5 in place
// of the default 2, so the test can tell a reset to the template from a reset to the class.
void WindUpToy::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("turns", turns);
}

TEST_F(PoolTest, AReusedThingIsResetToItsTemplate) {
  // The template refers to the class by its name, so the class must be known before the template
  // is loaded.
  ClassOf<WindUpToy>();
  const std::string assets = stage.DataFolder() + "/assets/", project = Resources::Folder();
  // The template is written to the path that belongs to id 10103, where the pool's request for
  // this id finds it.
  Files::Write(assets + "templates/" + ItemFactory::ItemPath(10103) + ".json", R"({"BoxCollider2D": {}, "QXDrag2D": {},
      "QXRaycastReceiver": {}, "WindUpToy": {"turns": 5, "ownedAreas": ["Lap"]}, "children": [
        {"name": "Key", "at": [1, 0], "PictureRenderer": {"color": "#ff0000"}},
        {"name": "Lap", "BoxCollider2D": {}, "ActionAreaAttach": {}}]})");
  Resources::SetFolder(assets);
  auto* toy = dynamic_cast<WindUpToy*>(pool.GetItem(10103));
  // The project folder is back before the toy is reused, so the later reset must work without this
  // template folder.
  Resources::SetFolder(project);
  ASSERT_TRUE(toy);
  SetUpItem(toy);
  auto* key = toy->Owner().Find("Key");
  auto* lap = toy->Owner().Find("Lap")->Get<ActionArea>();
  // From here the toy is changed in each way the reset must undo: a field of its own class, a drag
  // setting, a child's colour, position and activity, and the state of an area.
  toy->turns = 0;
  toy->Drag()->settings.autoStartStop = false;
  key->Get<PictureRenderer>()->color = White;
  key->SetLocalPosition({3, 3});
  key->SetActive(false);
  lap->ToggleArea(ObjectState::InActive, true);
  auto* effects = toy->EffectManager();

  pool.ReturnItem(toy);
  ASSERT_EQ(pool.GetItem(10103), toy);
  SetUpItem(toy);
  EXPECT_EQ(toy->turns, 5);
  EXPECT_TRUE(toy->Drag()->settings.autoStartStop);
  // The toy has been initialised twice by now, and its receiver must not have been added a second
  // time.
  EXPECT_EQ(toy->Drag()->settings.raycastReceivers.size(), 1u);
  EXPECT_EQ(key->Get<PictureRenderer>()->color, Color(1, 0, 0, 1));
  EXPECT_EQ(key->LocalPosition(), Vec3(1, 0));
  EXPECT_TRUE(key->IsActive());
  EXPECT_EQ(lap->CurrentState(), ObjectState::Active);
  EXPECT_EQ(toy->EffectManager(), effects);  // the toy keeps its effects object
}

TEST_F(PoolTest, ThingsAreMadeFromTheTemplateOfTheirId) {
  EXPECT_EQ(ItemFactory::ItemPath(10105), "GameItems/Ostrel/House1/FoodPlate");
  EXPECT_EQ(ItemFactory::ItemPath(90105), "GameItems/90000");
  const std::string assets = stage.DataFolder() + "/assets/", project = Resources::Folder();
  Files::Write(assets + "templates/" + ItemFactory::ItemPath(10103) + ".json",
               R"({"BoxCollider2D": {}, "QXDrag2D": {}, "ItemDraggable": {"season": "Halloween"}})");
  Resources::SetFolder(assets);
  auto* chair = pool.GetItem(10103);
  // The first chair is still in use, so the pool has to make another one.
  auto* second = pool.GetItem(10103);
  ASSERT_TRUE(chair && second);
  EXPECT_NE(chair, second);
  EXPECT_EQ(chair->ItemId(), 10103);
  EXPECT_EQ(ItemFactory::GetItemSeason(10103), VeskSeason::Halloween);
  // The temporary folder has no template for 10104. The request gives null, the season falls back
  // to Normal, and the failed request doesn't count among the items in the scene.
  EXPECT_EQ(pool.GetItem(10104), nullptr);
  EXPECT_EQ(ItemFactory::GetItemSeason(10104), VeskSeason::Normal);
  EXPECT_EQ(pool.ItemsInScene().size(), 2u);
  Resources::SetFolder(project);
}

TEST_F(PoolTest, ARecordRestoresAThing) {
  auto* table = Area("Table", {3, 0}, {4, 4});
  Open();
  auto* present = Thing("Present", {0, 0}, R"("itemId": 10103)");
  EXPECT_TRUE(table->ForceTriggerAction(present, Vec2{2, 1}));
  present->EffectManager()->WrapItem(WrapEffectType::ShoppingQuorraGiftBlue, true, 1, true);
  stage.Run(1);
  const auto record = std::dynamic_pointer_cast<ItemSaveData>(present->GetSaveData());
  ASSERT_TRUE(record && record->LocalPosition);
  // The position is stored relative to the place, even though the table holds the item.
  EXPECT_EQ(record->LocalPosition->parentId, place->UniqueDataID());

  auto* other = Thing("Other", {-3, -3});
  EXPECT_TRUE(table->ForceTriggerAction(other));
  // A plain SaveData isn't an item's record. The call must throw before it changes anything, so
  // the item still lies on the table afterwards.
  EXPECT_THROW(other->ApplySaveData(std::make_shared<SaveData>()), std::exception);
  EXPECT_EQ(other->HoldingArea(), table);  // the wrong kind of record has changed nothing
  table->InterruptAction(other);
  other->ApplySaveData(record);
  EXPECT_EQ(other->ItemId(), 10103);
  // The record also carries the identity, so two items now share one unique id.
  EXPECT_EQ(other->UniqueDataID(), present->UniqueDataID());
  EXPECT_TRUE(other->IsWrapped());
  ExpectAt(other, {2, 1});
  EXPECT_EQ(other->Owner().Parent(), nullptr);
}

TEST_F(PoolTest, LooseThingsArePutOnTheFloor) {
  auto* floor = Area("Floor", {0, -4}, {16, 1}, R"("isFloorArea": true, "acceptedItemFilterType": ["Size"], "acceptedItemSizes": ["ItemSmall"])");
  Area("Shelf", {0, 4}, {2, 1});
  Open();
  auto* held = Thing("Held", {0, 4});
  held->TryToAttach({}, {}, false);
  auto* loose = Thing("Loose", {5, 2});
  auto* hidden = Thing("Eaten", {5, 2});
  hidden->Owner().SetActive(false);
  auto* tooBig = Thing("TooBig", {5, 2}, R"("size": "ItemHuge")");
  // Only the item that found no area is reported. The huge one is refused by the floor, which
  // takes small items, while the inactive one is passed over and the held one stays on its shelf.
  EXPECT_EQ(SettleLooseItems(*place), std::vector<ItemDraggable*>{tooBig});
  EXPECT_EQ(floor->PossessedObjects(), std::vector<SaveableObject*>{loose});
  // The item keeps its x and comes down to the floor's upper edge: -4 + 0.5 = -3.5.
  ExpectAt(loose, {5, -3.5f});
  ExpectAt(held, {0, 4});
}

}  // namespace
}  // namespace QX::Vesk::Core
