/*
 * Makes dropped things vanish without deleting them: their objects are switched off, and the place
 * is told of them as orphans. The bin reports a thing as soon as it takes it, so
 * OnActionInterrupted has to withdraw the report if the thing is taken out in time;
 * OnItemPositioned then ends the visit. The toilet reports only after the thing has vanished, and
 * so has nothing to withdraw.
 */
#include "game/core/items/areas/ActionAreaDestroy.h"

#include <algorithm>

#include "game/core/items/IAreaColliderBlocker.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {
namespace {

// Switches the colliders of the thing's own areas, if it has such, so that nothing can be dropped
// on it while it falls into the bin.
void ToggleFurtherAreas(ItemDraggable* item, bool on) {
  if (auto* blocker = dynamic_cast<IAreaColliderBlocker*>(item)) blocker->ForceToSetAreaColliderState(on);
}

void MakeDisappear(ItemDraggable& item) {
  // The area has activated the item when it arrived. An active sparkler would go on hissing.
  item.ToggleObject(ObjectState::InActive, true);
  item.Owner().SetActive(false);
}

}  // namespace

bool ActionAreaDestroy::ContainsNonDestroyables(ItemDraggable* parent) {
  return !CanBeUsedUp(*parent);
}

// The thing's contents are checked before the slot's own conditions, so one part that can't be
// used up keeps the whole pile out.
bool ActionAreaDestroy::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return !ContainsNonDestroyables(item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaDestroy::FindAllDestroyedItems(ItemDraggable* item) {
  // The thing is added before those on it, which gives the order from bottom to top. The search
  // keeps a thing that is reached twice from being listed twice.
  if (std::ranges::find(destroyedItems, item, &Ref<ItemDraggable>::Get) == destroyedItems.end()) destroyedItems.push_back(item);
  for (auto* onTop : ThingsOn(*item)) FindAllDestroyedItems(onTop);
}

void ActionAreaDestroy::RecordDestroyingObject(ItemDraggable* item) {
  // Without this, the list would still contain the pile thrown in before.
  destroyedItems.clear();
  FindAllDestroyedItems(item);
  if (auto* place = LocalSceneManager::Find()) place->NotifyOrphanItem(item, false);
}

// Called only if the bin itself takes the thing, and not `fallbackArea`.
void ActionAreaDestroy::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionTriggered(item);
  ToggleFurtherAreas(item, false);
  item->ToggleObject(ObjectState::InActive, true);
  RecordDestroyingObject(item);
}

void ActionAreaDestroy::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  // Undoes the steps of OnActionTriggered for a thing that was rescued.
  ToggleFurtherAreas(item, true);
  if (auto* place = LocalSceneManager::Find()) place->NotifyCancelledOrphanItem(item);
}

void ActionAreaDestroy::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  MakeDisappear(*item);
  if (auto* effects = item->EffectManager(); effects && effects->IsDripping()) effects->StopDrippingEffect();
  // The OnActionInterrupted of this class would also cancel the thing's return to its home place.
  ActionAreaAttachSlot::OnActionInterrupted(item);
  // Comes last, when the food is already invisible and released from the slot.
  if (auto* food = dynamic_cast<ItemConsumable*>(item)) food->Consume();
}

bool ActionAreaToilet::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return CanBeUsedUp(*item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaToilet::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  MakeDisappear(*item);
  // Frees the toilet for the next thing, as it takes only one at a time.
  InterruptAction(item);
  if (auto* place = LocalSceneManager::Find()) place->NotifyOrphanItem(item, false);
}

}  // namespace QX::Vesk::Core
