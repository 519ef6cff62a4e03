/*
 * Keeps the two ways of loading a pallet exclusive: while one area holds something, the other is
 * switched off. The attach and detach callbacks change this as things come and go. ToggleObject
 * applies it again whenever the pallet becomes active.
 */
#include "game/content/Quorra/Shared/ItemPallet.h"

#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/areas/ActionAreaLink.h"

namespace QX::Vesk::Quorra {
namespace {

void Toggle(ActionArea* area, bool on) {
  if (area) area->ToggleArea(on ? ObjectState::Active : ObjectState::InActive, true);
}

bool IsEmpty(const ActionAreaAttach* area) { return !area || area->PossessedObjects().empty(); }

}  // namespace

void ItemPallet::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("palletSlot", palletSlot)("itemArea", itemArea)("itemAreaLinker", itemAreaLinker);
}

void ItemPallet::ToggleItemArea(bool isEnable) {
  Toggle(itemArea, isEnable);
  Toggle(itemAreaLinker, isEnable);
}
void ItemPallet::TogglePalletSlot(bool isEnable) { Toggle(palletSlot, isEnable); }

void ItemPallet::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  if (area == palletSlot) ToggleItemArea(false);
  else if (area == itemArea) TogglePalletSlot(false);
}

void ItemPallet::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  // The slot returns only when the last of the goods is gone: after one of three is taken, it
  // stays off. This relies on the item having left PossessedObjects before the call.
  if (area == palletSlot) ToggleItemArea(true);
  else if (area == itemArea && IsEmpty(itemArea)) TogglePalletSlot(true);
}

void ItemPallet::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  if (state != ObjectState::Active) return;
  // Follows the base call so that the blocked area ends up off even if activating the pallet
  // switched it on.
  if (!IsEmpty(palletSlot)) ToggleItemArea(false);
  else if (!IsEmpty(itemArea)) TogglePalletSlot(false);
}

}  // namespace QX::Vesk::Quorra
