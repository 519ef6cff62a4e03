/*
 * Small, independent variations on attach areas and slots. One reports the steps of a slot through
 * events, one hands out random items when the scene is initialized, one narrows what its slot
 * accepts, and one only logs an error at the start. Apart from these changes they rely on their
 * base classes.
 */
#include "game/core/items/areas/AreaVariants.h"

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {

void ActionAreaAttachEventSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("PositionItemPlay", PositionItemPlay)("OnItemPositionedPlay", OnItemPositionedPlay);
  d("OnActionInterruptedPlay", OnActionInterruptedPlay)("invokeWhenUseTween", invokeWhenUseTween);
}

void ActionAreaAttachEventSlot::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // The base class goes first, here and in the two overrides below, so listeners run after it has
  // dealt with the item.
  ActionAreaAttachSlot::PositionItem(item, useTween, desiredPosition);
  if (useTween || !invokeWhenUseTween) PositionItemPlay(item);
}

void ActionAreaAttachEventSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  OnItemPositionedPlay(item);
}

void ActionAreaAttachEventSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  OnActionInterruptedPlay(item);
}

void ActionAreaFoundBox::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("spawnCount", spawnCount)("targetActionArea", targetActionArea);
}

void ActionAreaFoundBox::Initialize() {
  ActionAreaAttach::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ActionAreaFoundBox::OnSceneInitialized);
}

void ActionAreaFoundBox::OnSceneInitialized() {
  // The check is made once, before the loop. With a spawnCount of 3 and two items in the target,
  // up to three more are moved, which makes five.
  if (!targetActionArea || static_cast<int>(targetActionArea->PossessedObjects().size()) >= spawnCount) return;
  for (int i = 0; i < spawnCount; ++i) {
    // Read again in each round, because the item moved in the round before is no longer in the
    // box.
    const auto held = PossessedObjects();
    if (held.empty()) return;
    auto* item = dynamic_cast<ItemDraggable*>(held[Random::Range(0, static_cast<int>(held.size()))]);
    // A refused draw still uses up a round, so fewer than spawnCount items may be moved.
    if (!item || !targetActionArea->CanItemTriggerArea(item, false)) continue;
    InterruptAction(item);
    // The item has already left the box here, so if the target refuses it after all, it is put
    // back.
    if (!targetActionArea->TriggerAction(item, false)) ForceTriggerAction(item);
  }
}

void ActionAreaFoundBox::PositionItem(ItemDraggable* item, bool, std::optional<Vec2> desiredPosition) {
  // Bypasses the version in ActionAreaAttach and ignores useTween, so things are put into the box
  // without a tween.
  ActionArea::PositionItem(item, false, desiredPosition);
}

bool BabyCarAreaSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return item->AsAnimal() && item->IsChildAnimal() && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void LastAddInFrontArea::Initialize() {
  ActionAreaAttach::Initialize();
  Log::Error("WARNING : DEPRICATED SCRIPT 'LastAddInFrontArea'");
}

}  // namespace QX::Vesk::Core
