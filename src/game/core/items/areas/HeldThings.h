#pragma once
#include <functional>
#include <vector>

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// What lies in the thing's own areas. What lies on those is theirs.
std::vector<ItemDraggable*> ThingsOn(const ItemDraggable& item);
/// Neither it nor anything on it is a friend, or else must not disappear.
bool CanBeUsedUp(const ItemDraggable& item);
/// Calls for each area in which a character wears or holds things, with its flag in the settings of those that make
/// it let go: 4 and 8 for the left and the right hand, 1 for the hat, 2 for the glasses. In this order.
void EachHoldingArea(Animal* animal, const std::function<void(ActionAreaAttach*, int flag)>& f);
/// The child has moved it, and with it all who sit or stand on it: from now on they stay where she leaves them.
void NoteMoved(ItemDraggable& item);
/// Takes it out and drops it at that height, straight below or above where it is.
void LetFall(ActionAreaAttach& area, ItemDraggable& item, float height, const AreaKinds& ignored);

}  // namespace QX::Vesk::Core
