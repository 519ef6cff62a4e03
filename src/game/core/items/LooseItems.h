#pragma once
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ItemDraggable;
class LocalSceneManager;

/// A save knows things only by the areas that hold them. This puts whatever lies in none of them, because
/// nobody wanted it where it was let go, onto the nearest floor that takes it. Gives those that no floor took.
std::vector<ItemDraggable*> SettleLooseItems(LocalSceneManager& place);

/// The same for one thing that belongs where it stands; false if no floor takes it. With a tween it makes way for
/// what would hide it, as all that is let go.
bool PutOnNearestFloor(LocalSceneManager& place, ItemDraggable& item, bool useTween);

}  // namespace QX::Vesk::Core
