#include <algorithm>
#include <utility>

#include "engine/data/Log.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableFrontPlan.h"
#include "game/core/items/LooseItems.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/ids/SceneUidContainer.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {

void LocalSceneManager::PutAwayOrphans() {
  // What lay on one may drop into a bin meanwhile, and so be used up too.
  while (!orphanItems.empty()) {
    // All written down before the first goes to the pool, where things lose their state and let go of others.
    const auto gone = orphanItems;
    for (auto& orphan : gone) if (orphan) usedUp.push_back(orphan->GetSaveData());
    CleanOrphanItems();
    std::erase_if(orphanItems, [&](auto& item) {
      return !item || std::ranges::find(gone, item.Get(), &Ref<ItemDraggable>::Get) != gone.end();
    });
  }
}

/// Whoever leaves lets go first: all is written down where it would lie a moment later.
void LocalSceneManager::LetGo() {
  if (frontPlan) frontPlan->ReleaseAllDraggedItemDraggables();
  EndAllWays(*this);
  OnScenePreparingSave();
  EndAllWays(*this);
  for (auto* item : SettleLooseItems(*this)) usedUp.push_back(item->GetSaveData());
}

bool LocalSceneManager::SaveSceneData() {
  if (!CanSave()) return false;
  PutAwayOrphans();
  LetGo();
  PutAwayOrphans();  // what was just being eaten

  const auto database = SaveDataManager::LoadData(false);
  SaveScene(*database, false);
  if (animalDock) SaveDock(*database);
  if (!portalData.empty()) database->AddPortalData(portalData);
  for (auto& record : std::exchange(usedUp, {})) if (!database->FindRecord(record->UniqueId)) database->AddOrphinData(record);
  if (dayNightController) database->SaveTimeState(dayNightController->GetTimeState());
  return SaveDataManager::SaveData(database, !VeskLoader::IsLoading());
}

void LocalSceneManager::SaveScene(SaveDatabase& database, bool asDefault) {
  std::vector<std::shared_ptr<SaveData>> records;
  const auto tree = HierarchyHelper::SaveHierarchy(*this, records);  // may throw: the old state then stays
  if (cameraController && cameraController->MarkedForSaving()) records.push_back(cameraController->GetSaveData());  // lies on no area
  if (asDefault)
    for (auto& record : records) record->DefaultLocationId = record->LocationId;
  database.RemoveDataOfScene(LocationTypeHelper::GetCurrentLocationId());
  database.SaveScene(tree, records);
}

void LocalSceneManager::SaveDock(SaveDatabase& database) {
  std::vector<std::shared_ptr<SaveData>> records;
  const auto tree = HierarchyHelper::SaveHierarchy(*animalDock, records);
  database.SaveDock(tree, records);
}

void LocalSceneManager::SaveSceneDefaultDataToDatabase(SaveDatabase& database) { SaveScene(database, true); }

void LocalSceneManager::SaveDefaultDockData(SaveDatabase& database) {
  const auto areas = animalDock ? animalDock->GetSaveableAreas() : std::vector<ActionAreaAttach*>();
  // All places share one dock; only the one that fills it may say what is in it.
  if (std::ranges::any_of(areas, [](auto* area) { return !area->PossessedObjects().empty(); })) SaveDock(database);
}

void LocalSceneManager::CleanUpStaticUids() {
  const int place = LocationTypeHelper::GetCurrentLocationId();
  std::vector<std::string> inUse{UniqueDataID()};
  for (auto* object : Owner().GetAllBelow<SaveableObjectStatic>()) {
    if (object == this) continue;
    const std::string& id = object->UniqueDataID();
    auto* known = object->uidHelper ? object->uidHelper->GetUidContainer(place) : nullptr;
    const bool listed = !known || known->HasUid(id);
    if (!listed) Log::Error(object->Name() + " has invalid unique id.");
    else if (std::ranges::find(inUse, id) != inUse.end()) Log::Error("Id of " + object->Name() + " is not unique.");
    else inUse.push_back(id);
  }
  if (auto* known = uidHelper ? uidHelper->GetUidContainer(place) : nullptr) known->CleanUpUids(inUse);
}

std::shared_ptr<HierarchyData> LocalSceneManager::GetHierarchyData() {
  return std::make_shared<HierarchyData>(*this, std::to_string(LocationTypeHelper::GetCurrentLocationId()));
}

}  // namespace QX::Vesk::Core
