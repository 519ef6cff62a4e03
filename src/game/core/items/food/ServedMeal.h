#pragma once
#include <vector>

namespace QX::Vesk::Core {

class ActionArea;
class ActionAreaAttach;
class ItemDraggable;

/// Whether food on or in a thing is held to that mouth. What is packed into a basket or a bag stays there, unless it is right at
/// the lips.
bool IsServed(const ItemDraggable& thing, const ActionArea& mouth);

/// What is eaten at once of what an area holds: all that lies on a plate, but one thing out of a basket or a box, the one at the
/// lips.
std::vector<ItemDraggable*> BiteOf(const ActionAreaAttach& area, const ActionArea& mouth);

/// In a shopping basket or a fridge, also on a plate in there, on a shop's shelf and at a checkout: it stays what it is. Dishes
/// and juice are made elsewhere, where one thing is laid on the other.
bool IsPacked(const ItemDraggable& thing);

}  // namespace QX::Vesk::Core
