#include <algorithm>
#include <utility>

#include "engine/data/Log.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableFrontPlan.h"
#include "game/core/items/LooseItems.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/OpenPlace.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/ids/SceneUidContainer.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

void LocalSceneManager::PutAwayOrphans() {
  // Repeated, as a removal can add others to the list: what lay on a thing may fall into a bin.
  while (!orphanItems.empty()) {
    // Gets all records first: a thing that returns to the pool loses its state and drops what it holds.
    const auto gone = orphanItems;
    for (auto& orphan : gone) if (orphan) usedUp.push_back(orphan->GetSaveData());
    CleanOrphanItems();
    std::erase_if(orphanItems, [&](auto& item) {
      return !item || std::ranges::find(gone, item.Get(), &Ref<ItemDraggable>::Get) != gone.end();
    });
  }
}

/// Ends all drags and movements, so that each thing is saved where it would come to rest.
void LocalSceneManager::LetGo() {
  if (frontPlan) frontPlan->ReleaseAllDraggedItemDraggables();
  FinishAllMovements(*this);
  OnScenePreparingSave();
  FinishAllMovements(*this);
  for (auto* item : SettleLooseItems(*this)) usedUp.push_back(item->GetSaveData());
}

bool LocalSceneManager::SaveSceneData() {
  if (!CanSave()) return false;
  PutAwayOrphans();
  LetGo();
  PutAwayOrphans();  // again, for food that was just being eaten

  const auto database = SaveDataManager::LoadData(false);
  OpenPlace::State state(*this);  // if this throws, the save keeps the old state of the place
  state.usedUp = std::exchange(usedUp, {});
  state.SaveTo(*database, portalData);
  return SaveDataManager::SaveData(database, !VeskLoader::IsLoading());
}

void LocalSceneManager::SaveSceneDefaultDataToDatabase(SaveDatabase& database) {
  const OpenPlace::State state(*this);
  for (auto& record : state.place.records) record->DefaultLocationId = record->LocationId;
  database.RemoveDataOfScene(state.location);
  database.SaveScene(state.place.tree, state.place.records);
}

void LocalSceneManager::SaveDefaultDockData(SaveDatabase& database) {
  const auto dock = OpenPlace::State(*this).dock;
  // All places share one saved dock. An empty dock must not overwrite what another place has saved there.
  if (dock.tree && !dock.tree->ChildNodes().empty()) database.SaveDock(dock.tree, dock.records);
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
