#pragma once
#include <functional>
#include <vector>

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Returns what lies in the item's own areas, but not what lies on those things.
std::vector<ItemDraggable*> ThingsOn(const ItemDraggable& item);
/// True if the item and everything on it may disappear.
bool CanBeUsedUp(const ItemDraggable& item);
/// Calls `f` for the areas in which a friend holds or wears things, with their flags: left hand 4, right hand 8, hat 1, glasses 2.
/// The settings of DropItemsOnAnimal contain the same flags.
void EachHoldingArea(Animal* animal, const std::function<void(ActionAreaAttach*, int flag)>& f);
/// Marks the item and everything on it as moved by the child. The game itself only moves friends whom she has never moved.
void NoteMoved(ItemDraggable& item);
/// Takes the item out of the area and drops it at `height`, without moving it sideways.
void LetFall(ActionAreaAttach& area, ItemDraggable& item, float height, const AreaKinds& ignored);

}  // namespace QX::Vesk::Core
