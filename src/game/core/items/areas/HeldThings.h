#pragma once
#include <functional>
#include <vector>

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Returns the things and friends in the item's own areas, but not what these hold themselves.
std::vector<ItemDraggable*> ThingsOn(const ItemDraggable& item);
/// True if the item and everything on it may disappear.
bool CanBeUsedUp(const ItemDraggable& item);
/// Calls `f` for the areas in which a friend holds or wears things, with their flags in DropItemsOnAnimal: left hand 4, right hand
/// 8, hat 1, glasses 2.
void EachHoldingArea(Animal* animal, const std::function<void(ActionAreaAttach*, int flag)>& f);
/// Marks the item, if it is a friend, and all friends on it as moved by a finger. When a place opens, only friends without this mark
/// may be moved into the view.
void NoteMoved(ItemDraggable& item);
/// Takes the item out of the area and lets it fall straight to an area at `height`.
void LetFall(ActionAreaAttach& area, ItemDraggable& item, float height, const AreaKinds& ignored);

}  // namespace QX::Vesk::Core
