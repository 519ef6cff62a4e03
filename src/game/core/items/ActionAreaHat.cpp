/*
 * Decides what may stand on a friend's head and how high it sits. Refusals come first, in
 * WouldTake and CanItemTriggerArea; RestingPointOf then gives hats and other things different
 * spots.
 */
#include "game/core/items/ActionAreaHat.h"

#include <algorithm>

#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/tools/ITool.h"

namespace QX::Vesk::Core {

void ActionAreaHat::Describe(Description& d) {
  ActionAreaSwap::Describe(d);
  d("blockedItems", blockedItems)("topPoint", topPoint)("crownPoint", crownPoint);
}

void ActionAreaHat::InitializeIgnoredAreaList() {
  // Replaces the base list, so things pushed off a head may land in an ActionAreaRejectSwapItem.
  ignoreList = {&ActionAreaSwap::Info(), &ActionAreaGlasses::Info(), &ActionAreaHat::Info()};
}

bool ActionAreaHat::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus) && !IsAnimalContainerWithAnimal(item);
}

bool ActionAreaHat::WouldTake(ItemDraggable* item) {
  return !std::ranges::count(blockedItems, item->ItemId()) && !IsTool(*item) && ActionAreaSwap::WouldTake(item);
}

bool ActionAreaHat::IsMadeFor(const ItemDraggable& item) const { return ThingAs<const ItemHat>(&item) || ThingAs<const IAdornsHead>(&item); }

/// Drops never put a tool on a head, but an old save may. The tool is then put aside.
void ActionAreaHat::OnItemPositioned(ItemDraggable* item) {
  ActionAreaSwap::OnItemPositioned(item);
  if (IsTool(*item)) PutAsideWhenDone(*this, *item);
}

Vec2 ActionAreaHat::RestingPointOf(ItemDraggable& item, Vec2 /*letGo*/) {
  const auto* hat = ThingAs<ItemHat>(&item);
  Vec2 spot = (topPoint && !hat ? topPoint.Get() : GetSlotAttachPoint(&item))->Position().XY();
  // Lowers a hat by its scaled sink depth, but not past crownPoint. From y = 10, sinking 0.5 at
  // scale 2 gives 9; a crown at 9.4 stops it there. A crown at 11 is cut to 10, so it can't lift
  // the hat.
  if (hat && crownPoint) spot.y = std::max(spot.y - hat->SinksBy() * Transform().WorldScale().y, std::min(spot.y, crownPoint->Position().y));
  return spot;
}

}  // namespace QX::Vesk::Core
