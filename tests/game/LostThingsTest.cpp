#include "HomeTest.h"
#include "common/drag/QXDrag2D.h"
#include "engine/drawing/Renderer.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDockable.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/CameraFloorLevelContainer.h"

namespace QX::Vesk::Core {
namespace {

struct LostThingsTest : HomeTest {
  static SaveDatabase& Database() { return *SaveDataManager::LoadData(false); }
};

TEST_F(LostThingsTest, WhoComesOutOfTheDockOfTheLastPlaceCanBeDragged) {
  Go(10700);
  Go(10100);
  int friends = 0;
  for (auto* animal : Scenes::FindAll<Animal>()) {
    if (!animal->HoldingArea() || animal->HoldingArea()->IsAnimalDock()) continue;
    ++friends;
    EXPECT_FALSE(animal->Get<AnimalDockable>()) << animal->Path();
    EXPECT_TRUE(animal->Drag()->settings.autoStartStop) << animal->Path();
  }
  EXPECT_GE(friends, 5);
}

TEST_F(LostThingsTest, WhatAFriendInTheDockHoldsIsKeptThoughThisGameHasNoSuchThing) {
  // Somebody at home holds a toy of a newer edition, with a ball in it.
  auto& records = *Database().GetSceneItemData(10100);
  const auto holder = std::ranges::find_if(records, [](auto& r) { return bool(dynamic_cast<AnimalSaveData*>(r.second.get())); });
  ASSERT_NE(holder, records.end());
  const auto node = HierarchyHelper::GetHierarchyFromId(Database().GetSceneHierarchyData(10100), holder->first);
  auto toy = std::make_shared<HierarchyData>("10000NEWTOY");
  toy->children->push_back({std::make_shared<HierarchyData>("10000INSIDE"), 0});
  node->children->push_back({toy, 0});
  for (auto [id, item] : {std::pair{"10000NEWTOY", 10199}, {"10000INSIDE", 10140}}) {
    auto record = std::make_shared<ItemSaveData>();
    record->UniqueId = id;
    record->ItemId = item;
    record->LocationId = record->DefaultLocationId = 10100;
    records[id] = record;
  }
  Go(10700);  // shows them in its dock
  Go(10200);
  for (auto* id : {"10000NEWTOY", "10000INSIDE"}) {
    EXPECT_FALSE(Database().FindRecord(id)) << id;
    EXPECT_EQ(std::ranges::count(Database().OrphanItems["Ostrel"], id, [](auto& o) { return o->UniqueId; }), 1) << id;
  }
}

TEST_F(LostThingsTest, WhatComesHomeComesIntoWhatItLaysIn) {
  Go(10100);
  const std::string before = Holder("ToothBrush");
  ASSERT_TRUE(before.ends_with("ToothBrushCup/Inside")) << before;
  for (auto* name : {"ToothBrush", "ToothBrushCup"}) {
    auto* thing = Thing(name);
    thing->HoldingArea()->InterruptAction(thing);
    LocalSceneManager::Instance()->NotifyOrphanItem(thing, false);
  }
  Go(10200);
  Go(10100);
  EXPECT_EQ(Holder("ToothBrush"), before);
}

TEST_F(LostThingsTest, WhatIsLetGoAtTheEdgeEndsInFullView) {
  for (int number : {10100, 10200, 10700, 20100, 20200, 20300}) {
    if (number == 20100) Restart("Quorra");
    Go(number);
    auto& place = *LocalSceneManager::Instance();
    Bounds view;
    for (auto& floor : place.CameraController()->FloorLevelContainer()->floorLevels) view.Add(floor->FloorCollider()->WorldBounds());
    std::vector<ItemDraggable*> things;  // a small one, a large one and a friend
    for (auto size : {ItemDraggableSize::ItemSmall, ItemDraggableSize::ItemBig, ItemDraggableSize::Animal})
      for (auto& item : place.ActiveItems())
        if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get()); thing->Size() == size && !thing->HoldingArea()->IsAnimalDock()) {
          things.push_back(thing);
          break;
        }
    for (auto* thing : things)
      for (const float x : {view.min.x - 3, view.min.x, view.max.x, view.max.x + 3}) {
        Drop(thing, {x, view.Center().y});
        const std::string what = place.Name() + ": " + thing->Name() + " let go at " + std::to_string(x);
        ASSERT_TRUE(thing->HoldingArea()) << what;
        Bounds box;
        for (auto& part : thing->sortedRendererController->Renderers())
          if (part->WorldBounds().Size().x > 0) box.Add(part->WorldBounds());
        EXPECT_GE(box.min.x, view.min.x - 0.05f) << what;
        EXPECT_LE(box.max.x, view.max.x + 0.05f) << what;
      }
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
