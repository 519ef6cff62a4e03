#include "game/core/items/kinds/ItemAutoGenerator.h"

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {

void ItemAutoGenerator::Describe(Description& d) {
  ItemGenerator::Describe(d);
  d("targetArea", targetArea)("generateOnInitialize", generateOnInitialize);
}

void ItemAutoGenerator::DoInitialize() {
  if (targetArea) targetArea->OnItemAttached.AddOnce(this, &ItemAutoGenerator::HandleOnItemAttached);
  if (auto* place = generateOnInitialize ? LocalSceneManager::Find() : nullptr)
    place->OnSceneInitialized.AddOnce(this, &ItemAutoGenerator::TryGenerateItem);
}

void ItemAutoGenerator::OnDestroy() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &ItemAutoGenerator::TryGenerateItem);
}

void ItemAutoGenerator::TryGenerateItem() {
  if (!targetArea) return;
  if (const auto there = targetArea->PossessedObjects(); !there.empty()) {
    currentItem = dynamic_cast<ItemDraggable*>(there.front());
  } else if (ItemDraggable* made = nullptr; !currentItem && DoGenerate(made)) {
    currentItem = made;
    if (targetArea->CanItemTriggerArea(made, false)) targetArea->TriggerAction(made, true);
  }
  if (currentItem) currentItem->OnItemDragStart.AddOnce(this, &ItemAutoGenerator::HandleOnItemDragStart);
}

/// Called when a thing was added to the area, also after it was wrapped or unwrapped there. Registers the listener again, so that it
/// is called after the area's own, which empties the area.
void ItemAutoGenerator::HandleOnItemAttached(ActionAreaAttach*, ItemDraggable* item) {
  if (item == currentItem) item->OnItemDragStart.AddOnce(this, &ItemAutoGenerator::HandleOnItemDragStart);
}

void ItemAutoGenerator::HandleOnItemDragStart(ItemDraggable*) {
  if (currentItem) currentItem->OnItemDragStart.Remove(this, &ItemAutoGenerator::HandleOnItemDragStart);
  currentItem = nullptr;
  TryGenerateItem();
}

}  // namespace QX::Vesk::Core
