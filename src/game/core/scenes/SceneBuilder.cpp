#include "game/core/scenes/SceneBuilder.h"

#include <algorithm>
#include <exception>
#include <limits>

#include "engine/data/Log.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/FittingRecord.h"
#include "game/core/items/ITakesBack.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemFactory.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/props/GrowsWatered.h"
#include "game/core/scenes/save/DataMap.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/SavedAreas.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {
namespace {

template <class T = SaveData> std::shared_ptr<T> Find(const SaveRecords& records, const std::string& id) {
  const auto found = records.find(id);
  return found == records.end() ? nullptr : std::dynamic_pointer_cast<T>(found->second);
}

/// True for clothes. If they disappear, they return to their first place unchanged. Most other things return as new.
bool KeepsItsLook(const ItemDraggable& item) { return item.GetClass().IsKindOf(ItemWearable::Info()); }

/// Restores an object from its record. If the record is missing or doesn't fit, the object stays as it was designed.
void Apply(SaveableObject& object, const std::shared_ptr<SaveData>& record) {
  if (!record) return;
  try {
    object.ApplySaveData(record);
  } catch (const std::exception& e) {
    Log::Error("SceneBuilder: the saved state of " + object.Path() + " doesn't fit this object: " + e.what());
  }
}

/// Returns the item's initial record with the ids and position from `saved`. A friend also needs the AnimalType from there: throws
/// if `saved` has none.
std::shared_ptr<SaveData> PlainRecord(ItemDraggable& item, const ItemSaveData& saved) {
  const auto record = std::static_pointer_cast<ItemSaveData>(item.GetSaveData());
  if (auto* character = dynamic_cast<AnimalSaveData*>(record.get()))
    character->animalType = dynamic_cast<const AnimalSaveData&>(saved).animalType;
  record->UniqueId = saved.UniqueId;
  record->LocationId = saved.LocationId;
  record->DefaultLocationId = saved.DefaultLocationId;
  record->Position = saved.Position;
  record->LocalPosition = saved.LocalPosition;
  return record;
}

/// Takes an item from the pool and restores its saved state. If that fails, the item starts as its template has it. Returns null if
/// there is no such item.
ItemDraggable* MakeItem(const std::shared_ptr<ItemSaveData>& record) {
  auto& pool = ItemDraggablePoolManager::Instance();
  for (const bool asSaved : {true, false}) {
    ItemDraggable* item = pool.GetItem(record->ItemId);
    if (!item) return nullptr;
    try {
      item->Owner().SetActive(true);
      item->Initialize();
      item->ToggleObject(ObjectState::Active, true);
      item->ApplySaveData(asSaved ? FittingRecord(*item, record) : PlainRecord(*item, *record));
      return item;
    } catch (const std::exception& e) {
      Log::Error("SceneBuilder: item " + std::to_string(record->ItemId) + " can't be restored" + (asSaved ? ", so it appears without its saved state: " : ": ") + e.what());
    }
    pool.ReturnItem(item);
  }
  return nullptr;
}

/// Creates an item, and calls `put` to find an area for it. If that fails, the item returns to the pool, and the result is null.
template <class Put> ItemDraggable* MakeAndPut(const std::shared_ptr<ItemSaveData>& record, const Put& put) {
  ItemDraggable* item = MakeItem(record);
  if (!item || put(*item)) return item;
  ItemDraggablePoolManager::Instance().ReturnItem(item);
  return nullptr;
}

/// Returns the item's saved position. If `parent` held the item and was moved since then, the position moves along.
Vec2 TargetPoint(SaveableObject& parent, const ItemSaveData& record) {
  const auto& local = record.LocalPosition;
  const bool isKnown = local && local->parentId == parent.UniqueDataID();
  const Vec2 point = isKnown ? parent.Owner().ToWorld(local->localPosition).XY() : record.Position.position.XY();
  return PlaceEdges::IsInDock(parent.Owner()) ? point : PlaceEdges::Within(point);
}

/// Hides the contents of a wrapped gift, as some areas show everything that arrives.
void HideInside(SaveableObject& holder) {
  if (holder.InnerState() != ObjectState::InActiveAndHiding) return;
  for (auto* area : holder.GetSaveableAreas())
    for (auto* thing : area->PossessedObjects()) thing->ToggleObject(ObjectState::InActiveAndHiding, true);
}

/// Puts a saved item back on its area, even if a pile there is higher than the area allows. A child may have built the pile
/// elsewhere, and then moved it as a whole.
bool PutBack(ActionAreaAttach& area, ItemDraggable* item, Vec2 at) {
  const int limit = area.OverrideMaxStackingDepth();
  if (area.MaxStackingDepth() == 0) area.SetOverrideMaxStackingDepth(1);  // the pile has no room left: allows one more item
  auto* asLeft = dynamic_cast<ITakesBack*>(&area);
  const bool taken = asLeft ? asLeft->RestoreFromSave(item, at) : area.ForceTriggerAction(item, at);
  area.SetOverrideMaxStackingDepth(limit);
  return taken;
}

}  // namespace

void SceneBuilder::Describe(Description& d) {
  Component::Describe(d);
  d("animalDock", animalDock)("dayNightController", dayNightController);
}

void SceneBuilder::Initialize() {
  localSceneManager = LocalSceneManager::Instance();
  defaultDataCache = SaveDataManager::LoadDefaultData(false);
  areaNumbers = AreaNumbers::Load();
  InitializeDataMap();
}

void SceneBuilder::InitializeDataMap() {
  sceneDefaultDataMap = DefaultDataMapper::GetDataMapFromHierarchy(
      defaultDataCache->GetSceneHierarchyData(LocationTypeHelper::GetCurrentLocationId()));
}

void SceneBuilder::SetUpSceneFromDataBase(SaveDatabase& database) {
  if (!localSceneManager) localSceneManager = LocalSceneManager::Instance();
  const int location = LocationTypeHelper::GetCurrentLocationId();
  if (!database.HasScene(location) && defaultDataCache) database.InsertScene(location, *defaultDataCache);
  if (defaultDataCache) friendsComingHome = database.BringFriendsHome(location, *defaultDataCache);
  RemoveItemsOutOfSeason(database, location);

  unplaced.clear();
  withoutArea.clear();
  pieces.clear();
  for (auto* piece : localSceneManager->Owner().GetAllBelow<SaveableObjectStatic>(Inactive::Include)) pieces[piece->UniqueDataID()] = piece;
  static const SaveRecords none;
  const SaveRecords* records = database.GetSceneItemData(location);
  if (auto* camera = localSceneManager->CameraController())
    Apply(*camera, Find(records ? *records : none, camera->UniqueDataID()));
  const auto tree = database.GetSceneHierarchyData(location);
  if (tree) SetUpHierarchy(*localSceneManager, *tree, records ? *records : none);
  LayDownWhatIsLoose(records ? *records : none);
  if (tree) PutFriendsHome(*tree, records ? *records : none);
  for (auto& record : std::exchange(unplaced, {})) database.AddOrphinData(record);

  if (animalDock) {
    if (auto* docked = database.GetDockItemData()) Apply(*animalDock, Find(*docked, animalDock->UniqueDataID()));
    SaveRecords dockRecords;
    SaveDatabase::Tree dockTree;
    database.GetDockData(dockRecords, dockTree, location);
    SetUpHierarchy(*animalDock, *dockTree, dockRecords);
    LayDownWhatIsLoose(dockRecords);
    OrphanWhatTheDockLacks(database, dockTree);
  }
  for (auto& record : SetUpOrphanItems(database)) database.RemoveOrphinData(record);
  pieces.clear();
  if (dayNightController) dayNightController->SetTimeState(database.GetCurrentTimeState());
}

/// Things that couldn't be shown in the dock become orphans, which reappear at home. Otherwise, saving the dock would delete them.
/// Friends who can't be created stay in their places, with what they hold. If such a friend was saved in the dock itself, the next
/// save deletes these records. When a game that contains him or his things starts next, it creates them anew.
void SceneBuilder::OrphanWhatTheDockLacks(SaveDatabase& database, const std::shared_ptr<HierarchyData>& dock) {
  const auto lacking = std::exchange(unplaced, {});
  SaveRecords all, stays;  // `stays`: friends and what they hold, which stay where the save has them
  for (auto& record : lacking) all[record->UniqueId] = record;
  for (auto& record : lacking)
    if (dynamic_cast<AnimalSaveData*>(record.get()))
      HierarchyHelper::GetSaveDataFromHierarchy(HierarchyHelper::GetHierarchyFromId(dock, record->UniqueId), all, stays);
  for (auto& record : lacking) {
    if (stays.contains(record->UniqueId)) continue;
    if (auto* there = database.GetSceneItemData(record->LocationId))
      HierarchyHelper::RemoveItemFromHierarchy(database.GetSceneHierarchyData(record->LocationId), record->UniqueId, *there, false);
    database.AddOrphinData(record);
  }
}

void SceneBuilder::RemoveItemsOutOfSeason(SaveDatabase& database, int location) {
  SaveRecords* records = database.GetSceneItemData(location);
  if (!records) return;
  for (auto& [id, record] : SaveRecords(*records)) {
    const auto item = std::dynamic_pointer_cast<ItemSaveData>(record);
    const VeskSeason season = item ? ItemFactory::GetItemSeason(item->ItemId) : VeskSeason::Normal;
    if (season != VeskSeason::Normal && season != LinkerGameGlobalManager::CurrentSeason)
      HierarchyHelper::RemoveItemFromHierarchy(database.GetSceneHierarchyData(location), id, *records, false);
  }
}

void SceneBuilder::SetUpHierarchy(SaveableObject& parent, const HierarchyData& node, const SaveRecords& records) {
  if (!node.children) return Log::Info("This hierarchy is empty, ID : " + node.dataId);
  const SavedAreas areas(parent);
  for (auto& [child, saved] : *node.children) {
    if (SaveDataHelper::IsStaticID(child->dataId)) {
      SetUpPiece(*child, records);
      continue;
    }
    if (friendsComingHome.contains(child->dataId)) continue;  // PutFriendsHome() does these last
    auto* area = areas.Find(saved);
    if (!area) Log::Info("SceneBuilder: " + parent.Path() + " has no area " + std::to_string(saved.number) + saved.name + " any more");
    auto* item = area ? SetUpItem(parent, *area, child->dataId, records) : nullptr;
    if (item) SetUpWhatIsIn(*item, *child, records);
    else PostponeItem(parent, *child, records);
  }
}

void SceneBuilder::SetUpWhatIsIn(SaveableObject& holder, const HierarchyData& node, const SaveRecords& records) {
  SetUpHierarchy(holder, node, records);
  HideInside(holder);
}

/// Sets up a piece of furniture and its contents. The piece is found by its id, wherever it is in the place now.
void SceneBuilder::SetUpPiece(const HierarchyData& node, const SaveRecords& records) {
  const auto known = pieces.find(node.dataId);
  if (known == pieces.end()) {
    Log::Info("SceneBuilder: the furniture " + node.dataId + " no longer exists");
    for (auto& child : node.ChildNodes()) {
      if (SaveDataHelper::IsStaticID(child.node->dataId)) SetUpPiece(*child.node, records);
      else PostponeItem(*localSceneManager, *child.node, records);
    }
    return;
  }
  if (known->second->MarkedForSaving()) Apply(*known->second, Find(records, node.dataId));
  SetUpWhatIsIn(*known->second, node, records);
}

SaveableObject* SceneBuilder::SetUpItem(SaveableObject& parent, ActionAreaAttach& area, const std::string& id,
                                        const SaveRecords& records) {
  const auto record = Find<ItemSaveData>(records, id);
  if (!record) return nullptr;
  bool isMade = false;
  auto* item = MakeAndPut(record, [&](auto& made) { return isMade = true, PutBack(area, &made, TargetPoint(parent, *record)); });
  if (!item) Log::Error("SceneBuilder: " + ItemFactory::ItemPath(record->ItemId) + (isMade ? " isn't accepted by " + area.Path() + " any more" : " can't be found"));
  return item;
}

/// Notes an item that can't return to its saved area. Usually, it is put on the ground later. Friends who are hidden or in the
/// dock, and items that this edition can't create, go to `unplaced` instead.
void SceneBuilder::PostponeItem(SaveableObject& holder, const HierarchyData& node, const SaveRecords& records) {
  const auto record = Find<ItemSaveData>(records, node.dataId);
  const auto* animal = dynamic_cast<AnimalSaveData*>(record.get());
  const bool isInDock = PlaceEdges::IsInDock(holder.Owner());
  const bool canBeMade = record && ItemFactory::LoadItemResource(record->ItemId);
  if ((animal && (animal->IsHidden || isInDock)) || (isInDock && !canBeMade)) return NoteUnplaced(node, records);
  if (canBeMade) return withoutArea.push_back({&node, TargetPoint(holder, *record)});
  if (record) unplaced.push_back(record);
  for (auto& child : node.ChildNodes()) PostponeItem(*localSceneManager, *child.node, records);
}

/// Ends the item's movement to its area immediately. Returns false if no area has taken it.
bool SceneBuilder::FinishMovement(const ItemDraggable& item) {
  auto* holder = item.HoldingArea();
  if (holder) holder->EndPlacement(&item);
  return holder;
}

/// Puts the item on the nearest floor, where it can be seen. If no floor takes it, as with a balloon, it is dropped at the point
/// `at`.
bool SceneBuilder::LayDown(ItemDraggable& item, Vec2 at) {
  item.Owner().SetPosition(at);
  if (!PutOnNearestFloor(*localSceneManager, item, true) && !PutOnNearestFloor(*localSceneManager, item, false)) item.TryToAttach({}, at, false);
  return FinishMovement(item);
}

/// Puts items whose areas are gone on the ground. Called after the others are placed, but before PutFriendsHome().
void SceneBuilder::LayDownWhatIsLoose(const SaveRecords& records) {
  if (withoutArea.empty()) return;
  for (size_t i = 0; i < withoutArea.size(); ++i) {  // the list may grow, as the contents of these items may be loose, too
    const auto [node, at] = withoutArea[i];
    auto* item = MakeAndPut(Find<ItemSaveData>(records, node->dataId), [&](auto& made) { return LayDown(made, at); });
    if (item) SetUpWhatIsIn(*item, *node, records);
    else NoteUnplaced(*node, records);
  }
  withoutArea.clear();
  FinishAllMovements(*localSceneManager);
}

/// Puts friends who come from other places into their homes here, with all that they hold.
void SceneBuilder::PutFriendsHome(const HierarchyData& place, const SaveRecords& records) {
  const auto called = std::exchange(friendsComingHome, {});
  for (auto& [node, _] : place.ChildNodes()) {
    if (!called.contains(node->dataId)) continue;
    auto* one = MakeAndPut(Find<ItemSaveData>(records, node->dataId), [&](auto& made) { return ReturnOrphanToParent(made, false); });
    if (one) SetUpWhatIsIn(*one, *node, records);
    else NoteUnplaced(*node, records);
  }
}

/// Notes that an item, with everything on it, has found no room.
void SceneBuilder::NoteUnplaced(const HierarchyData& node, const SaveRecords& records) {
  if (auto record = Find<ItemSaveData>(records, node.dataId)) unplaced.push_back(record);
  for (auto& child : node.ChildNodes()) NoteUnplaced(*child.node, records);
}

std::vector<std::shared_ptr<SaveData>> SceneBuilder::SetUpOrphanItems(SaveDatabase& database) {
  std::vector<std::shared_ptr<SaveData>> home;
  const auto list = database.OrphanItems.find(NameOf(LinkerGameGlobalManager::GameName()));
  if (list == database.OrphanItems.end()) return home;
  const int location = LocationTypeHelper::GetCurrentLocationId();
  // Containers come before their contents, which would otherwise lie beside them.
  auto orphans = list->second;
  std::ranges::stable_sort(orphans, {}, [this](auto& record) {
    const auto* way = sceneDefaultDataMap ? sceneDefaultDataMap->Get(record->UniqueId) : nullptr;
    return way ? way->size() : 0;
  });
  for (auto& record : orphans) {
    const auto itemRecord = std::dynamic_pointer_cast<ItemSaveData>(record);
    if (!itemRecord || record->DefaultLocationId != location) continue;
    const bool isHome = MakeAndPut(itemRecord, [&](auto& item) { return ReturnOrphanToParent(item, !KeepsItsLook(item)); });
    if (isHome) home.push_back(record);  // the others are tried again at the next visit
  }
  return home;
}

std::shared_ptr<ItemSaveData> SceneBuilder::HomeRecord(const std::string& id) const {
  const SaveRecords* defaults =
      defaultDataCache ? defaultDataCache->GetSceneItemData(LocationTypeHelper::GetCurrentLocationId()) : nullptr;
  return defaults ? Find<ItemSaveData>(*defaults, id) : nullptr;
}

/// Finds an object in the open place by the id that it has in a new game. A friend may have another id by now, so he is recognised
/// by his AnimalType.
SaveableObject* SceneBuilder::HolderWithId(const std::string& id) const {
  if (const auto piece = pieces.find(id); piece != pieces.end()) return piece->second;
  const auto who = std::dynamic_pointer_cast<AnimalSaveData>(HomeRecord(id));
  for (auto* object : localSceneManager->Owner().GetAllBelow<SaveableObject>(Inactive::Include)) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    const auto* animal = item ? item->AsAnimal() : nullptr;
    const bool isIt = who ? animal && animal->AnimalVisual() && animal->AnimalVisual()->GetAnimalType() == who->animalType : object->UniqueDataID() == id;
    if (!isIt || PlaceEdges::IsInDock(object->Owner())) continue;
    if (!item || item->HoldingArea()) return object;  // ignores items that no area holds, such as eaten food
  }
  return nullptr;
}

std::vector<ActionAreaAttach*> SceneBuilder::HomeAreas(const std::string& id) const {
  std::vector<ActionAreaAttach*> found;
  const DataMap::Path* path = sceneDefaultDataMap ? sceneDefaultDataMap->Get(id) : nullptr;
  for (size_t i = path ? path->size() : 0; i-- > 0;) {
    SaveableObject* holder = i ? HolderWithId((*path)[i].objectId) : localSceneManager;
    auto* area = holder ? SavedAreas(*holder).Find((*path)[i].area) : nullptr;
    if (area || found.empty()) found.push_back(area);
    if (!area || !area->IsSlot()) continue;
    for (auto* other : holder->GetSaveableAreas())  // adds similar areas of the same owner, such as the next hook or seat
      if (other != area && other->IsSlot() && &other->GetClass() == &area->GetClass() && other->AnimalPose() == area->AnimalPose()) found.push_back(other);
  }
  return found;
}

/// Returns the id that the thing has in a new game of this edition. A friend's present id may come from another edition, if he
/// appeared there first.
std::string SceneBuilder::HomeId(ItemDraggable& thing) const {
  const auto* animal = thing.AsAnimal();
  if (!animal || !animal->AnimalVisual() || !defaultDataCache) return thing.UniqueDataID();
  const auto home = defaultDataCache->AnimalData.find(animal->AnimalVisual()->GetAnimalType());
  return home == defaultDataCache->AnimalData.end() ? "" : home->second.UniqueDataID;
}

/// True if a thing is in the way at the spot. Things at their original spots don't count: a new game has room for all of them.
bool SceneBuilder::IsSomethingElseAt(Vec2 spot, const ActionAreaAttach& area) const {
  constexpr float Room = 0.6f, Slip = 0.1f;
  return std::ranges::any_of(area.PossessedObjects(), [&](auto* object) {
    auto* thing = dynamic_cast<ItemDraggable*>(object);
    if (!thing || Distance(thing->Position().XY(), spot) > Room) return false;
    const auto home = HomeRecord(HomeId(*thing));
    return !home || Distance(TargetPoint(*area.Owner(), *home), thing->Position().XY()) > Slip;
  });
}

/// True if the area is behind a closed door, as in an oven. Things that are put there must stay behind the door.
static bool IsShutIn(const ActionAreaAttach& area) {
  const auto* door = area.Transform().GetAbove<DoorMechanism>();
  return door && !door->IsOpen() && std::ranges::any_of(door->disabledAreasWhenClosed, [&](auto& shut) { return shut == &area; });
}

/// Returns a point to the left or right of `at`, whichever is further from the things in the area.
static Vec2 RoomierSide(const ActionAreaAttach& area, Vec2 at) {
  constexpr Vec2 Aside{0.3f, 0};  // in units; small enough for the inside of an oven
  const auto room = [&](Vec2 spot) {
    float nearest = std::numeric_limits<float>::max();
    for (auto* object : area.PossessedObjects()) nearest = std::min(nearest, Distance(object->Position().XY(), spot));
    return nearest;
  };
  return room(at + Aside) > room(at - Aside) ? at + Aside : at - Aside;
}

/// Moves the returned thing behind smaller ones that it would hide. A narrow table may have no room for them beside a large cake.
static void UncoverOthers(ItemDraggable& item) {
  constexpr float Behind = 0.002f;  // in units; the higher of two things on a table is drawn behind the other
  auto* area = item.HoldingArea();
  if (!area || item.AsAnimal() || !item.EffectManager()) return;
  const Bounds own = item.EffectManager()->ItemBounds();
  const auto isHidden = [&](SaveableObject* object) {
    const auto* other = dynamic_cast<ItemDraggable*>(object);
    return other && other != &item && other->EffectManager() && other->EffectManager()->ItemBounds().Size().x < own.Size().x &&
           own.Contains(Seen::MiddleOf(*other) - item.Position().XY());
  };
  if (std::ranges::none_of(area->PossessedObjects(), isHidden)) return;
  item.Owner().SetPosition(item.Position() + Vec3{0, Behind, 0});
  area->UpdateAreaSorting();
}

/// Puts the item into the area, beside the things that are there. With `exactly`, it goes to `at` if nothing is in the way.
bool SceneBuilder::PutHome(ItemDraggable& item, ActionAreaAttach& area, Vec2 at, bool exactly) const {
  if (area.IsSlot()) return !FirstHeld(&area) && area.ForceTriggerAction(&item, at);
  if (exactly && !IsSomethingElseAt(at, area)) return area.ForceTriggerAction(&item, at);
  if (IsShutIn(area)) return area.ForceTriggerAction(&item, RoomierSide(area, at));
  // ForceTriggerAction() works even if the area is switched off.
  if (!area.TriggerAction(&item, true, at)) return area.ForceTriggerAction(&item, at);
  const bool isPut = FinishMovement(item);
  UncoverOthers(item);
  return isPut;
}

bool SceneBuilder::ReturnOrphanToParent(ItemDraggable& orphan, bool toDefaultState) {
  const std::string id = HomeId(orphan);
  const auto home = HomeRecord(id);
  if (!home && !orphan.AsAnimal()) return false;  // a thing that was created during play has no home
  orphan.Owner().SetActive(true);
  orphan.ToggleObject(ObjectState::Active, true);
  if (toDefaultState && !orphan.AsAnimal()) {
    auto* plant = orphan.Get<GrowsWatered>();
    const float grown = plant ? plant->Grown() : 0;
    orphan.ResetData();
    orphan.ApplySaveData(home);
    if (plant) plant->SetGrown(grown);
  }
  const Vec2 at = home ? home->Position.position.XY() : PlaceEdges::Within(orphan.Position().XY());
  const auto areas = HomeAreas(id);
  const auto isPut = [&](auto* area) { return area && PutHome(orphan, *area, home ? TargetPoint(*area->Owner(), *home) : at, area == areas.front()); };
  return std::ranges::any_of(areas, isPut) || LayDown(orphan, at);
}

}  // namespace QX::Vesk::Core
