#pragma once
#include <vector>

namespace QX::Vesk::Core {

class ActionArea;
class ActionAreaAttach;
class ItemDraggable;

/// True if the mouth may eat the food on or in the thing. In a basket, the food must be right at the lips.
bool IsFoodReachable(const ItemDraggable& thing, const ActionArea& mouth);

/// Returns the area's things that are eaten together: all from a plate, but only the one nearest to the mouth from a basket.
std::vector<ItemDraggable*> ThingsToEatFrom(const ActionAreaAttach& area, const ActionArea& mouth);

/// True if the thing is stored where foods don't combine, such as in a basket, in a fridge or on a shop's shelf, or on a plate
/// there.
bool IsStoredApart(const ItemDraggable& thing);

}  // namespace QX::Vesk::Core
