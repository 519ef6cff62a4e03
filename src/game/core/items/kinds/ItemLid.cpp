/*
 * Lets a lid hop off its chest and keeps the chest's contents hidden while the lid is on. A tap on
 * the chest is passed on to the lid in `coverSlot`, so both taps take the same path. The chest
 * learns of the lid through the attach and detach calls of that slot, which set `hasLid`, and
 * KeepHidden() acts on this flag.
 */
#include "game/core/items/kinds/ItemLid.h"

#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {

void ItemLid::AnswerTap() {
  auto* chest = dynamic_cast<ActionAreaAttachSlot*>(HoldingArea());
  auto* place = LocalSceneManager::Find();
  if (!chest || !place || chest->Transform().GetAbove<Animal>()) return;
  const Vec2 at = chest->Position().XY();
  const float width = EffectManager() ? EffectManager()->ItemBounds().Size().x : 0;
  // The lid hops away from the middle of the view, where the button for the friends' dock is.
  const bool isLeft = at.x < PlaceEdges::View().Center().x;
  // The lid lands one lid width further out. With the view's center at 0 and a lid 1 wide, a chest
  // at -2 sends it to -3, and a chest at 2 to 3.
  const Vec2 beside = at + Vec2{isLeft ? -width : width, 0};
  chest->InterruptAction(this);
  PutOnNearestFloor(*place, *this, true, beside);
}

void ItemLid::HopOff(const ActionAreaAttach* chest) {
  if (auto* lid = FirstHeld<ItemLid>(chest)) lid->AnswerTap();
}

void ItemChest::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("coverSlot", coverSlot)("itemArea", itemArea);
}

void ItemChest::KeepHidden() {
  if (hasLid && itemArea) itemArea->ToggleArea(ObjectState::InActiveAndHiding, true);
}

void ItemChest::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  if (area != coverSlot) return;
  hasLid = true;
  KeepHidden();
}

void ItemChest::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  if (area != coverSlot) return;
  hasLid = false;
  // The contents follow the chest's own inner state again, rather than simply becoming active.
  if (itemArea) itemArea->ToggleArea(InnerState(), true);
}

void ItemChest::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleOwnedAreas(state, withChildren);
  // The base class has just given the owned areas the new state, so a covered content area must be
  // hidden again afterwards.
  KeepHidden();
}

void ItemChest::Reset() {
  ItemDraggable::Reset();
  hasLid = false;
}

void ItemChest::AnswerTap() { ItemLid::HopOff(coverSlot); }

}  // namespace QX::Vesk::Core
