/*
 * Cooks things on a shared surface while `canCook` is true. Placing a thing, taking it away and
 * throwing the switch all lead to ToggleCookingOnItem(), which hands the work to the thing itself.
 * One sound, remembered in `soundID`, serves everything on the area together.
 */
#include "game/core/items/food/ActionAreaCook.h"

#include <algorithm>

#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* GrillSound = "BBQ";

}  // namespace

void ActionAreaCook::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("canCook", canCook)("ToggleCanCook", &ActionAreaCook::ToggleCanCook);
}

bool ActionAreaCook::ContainsNonCookables(ItemDraggable* parent) {
  // Searches the pile to any depth. With food on a plate in a pan, one uncookable food makes the
  // whole pan unfit.
  return !parent->CanCook() || std::ranges::any_of(ThingsOn(*parent), &ActionAreaCook::ContainsNonCookables);
}

bool ActionAreaCook::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return !ContainsNonCookables(item) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaCook::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  ToggleCookingOnItem(item, canCook);
  TryPlayCookingSound();
}

void ActionAreaCook::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  // Not `canCook`: a thing that leaves must stop cooking even while the area stays on.
  ToggleCookingOnItem(item, false);
  TryStopCookingSound(false);
}

void ActionAreaCook::ToggleCanCook(bool on) {
  canCook = on;
  ToggleCookingAttachedItems(on);
  if (!on) TryStopCookingSound(true);
}

void ActionAreaCook::ToggleCookingAttachedItems(bool on) {
  for (auto* object : PossessedObjects()) ToggleCookingOnItem(dynamic_cast<ItemDraggable*>(object), on);
}

void ActionAreaCook::ToggleCookingOnItem(ItemDraggable* item, bool on) {
  if (item) item->ToggleCookingOnItem(item, on);
}

void ActionAreaCook::ToggleCookingAttachedItemChildren(ItemDraggable* item, bool on) {
  item->ToggleCookingAttachedItemChildren(item, on);
}

void ActionAreaCook::TryPlayCookingSound() {
  if (canCook && !soundID) soundID = PlaceSounds::Play(GrillSound, Transform());
}

void ActionAreaCook::TryStopCookingSound(bool force) {
  // If one of two things is taken, the other is still held and the sound goes on, unless `force`
  // is set.
  if (!soundID || (!force && !PossessedObjects().empty())) return;
  PlaceSounds::Stop(*soundID);
  soundID.reset();
}

}  // namespace QX::Vesk::Core
