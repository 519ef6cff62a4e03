/*
 * Keeps a thing's item id, links its drawing order to that of the objects on it, and converts its
 * state to and from a save record. A change reported by the sorting controller is passed on to the
 * thing's areas. Loading restores the id and then the pose, which detaches the thing from its
 * parent.
 */
#include "game/core/items/ItemBase.h"

#include <algorithm>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

void ItemBase::Describe(Description& d) {
  SaveableObjectDynamic::Describe(d);
  d("itemId", itemId);
}

void ItemBase::Initialize() {
  SaveableObjectDynamic::Initialize();
  if (sortedRendererController)
    sortedRendererController->OnControllerUpdated.AddOnce(this, &ItemBase::HandleOnSortedRendererControllerUpdated);
  // Comes last, and ItemDraggable::Initialize calls this function at its end, so the place is told
  // only after drag and effects are set up.
  if (auto* place = LocalSceneManager::Find()) place->NotifyItemActivated(this);
}

void ItemBase::HandleOnSortedRendererControllerUpdated() {
  for (auto* area : GetSaveableAreas()) area->UpdateAreaSorting();
}

void ItemBase::SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) {
  SaveableObjectDynamic::SetSortingLayerValueAndOrder(sortingLayerValue, sortingOrder);
  if (!sortedRendererController) return;
  for (auto* area : GetSaveableAreas()) {
    if (!area->RaisesOwnersOrder()) continue;
    // The maximum can only grow here: if it is 5, and two objects have 8 and 3, it ends at 8.
    for (auto* object : area->PossessedObjects()) maxSortingOrder = std::max(maxSortingOrder, object->MaxSortingOrder());
  }
}

bool ItemBase::IsOwnSlot(const ActionArea* itemSlot) const {
  return std::ranges::find(ownedAreas, itemSlot, &Ref<ActionArea>::Get) != ownedAreas.end();
}

void ItemBase::LeaveParent() {
  Owner().SetParent(nullptr);
  Owner().JoinActiveScene();
}

void ItemBase::ApplyPositionData(const PositionData& data) {
  LeaveParent();
  // Drops the saved depth: (3, 4, -2) becomes (3, 4, 0).
  Owner().SetPosition(Vec3(data.position.XY()));
  Owner().SetRotation(data.rotation.Normalized());  // the rotation from a damaged save could distort the object
}

void ItemBase::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ItemSaveData>("an item", *this, data);
  SaveableObjectDynamic::ApplySaveData(data);
  itemId = record->ItemId;
  ApplyPositionData(record->Position);
}

std::shared_ptr<SaveData> ItemBase::GetSaveData() {
  // ItemDraggable::GetSaveData casts the result to ItemSaveData unchecked, so the record must have
  // that type.
  auto record = std::make_shared<ItemSaveData>(*OwnSaveData());
  record->ItemId = itemId;
  record->LocationId = LocationTypeHelper::GetCurrentLocationId();
  record->Position = PositionData(Owner());
  return record;
}

}  // namespace QX::Vesk::Core
