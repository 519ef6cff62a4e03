#pragma once
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;
class LocalSceneManager;

/// Used up, and the place knows of it in another way; or a stain or what a pet leaves behind, which are never saved.
bool IsGone(const LocalSceneManager& place, const ItemDraggable& item);

/// All others that lie in no area: held, falling, or where nobody wanted them.
std::vector<ItemDraggable*> LooseItems(const LocalSceneManager& place);

/// A save knows things only by the areas that hold them. This puts whatever lies in none of them, because
/// nobody wanted it where it was let go, onto the nearest floor that takes it. Gives those that no floor took.
std::vector<ItemDraggable*> SettleLooseItems(LocalSceneManager& place);

/// All that falls, glides or rides is there at once.
void EndAllWays(const LocalSceneManager& place);

/// The same for one thing that belongs where it stands; false if no floor takes it. With a tween it makes way for
/// what would hide it, as all that is let go.
bool PutOnNearestFloor(LocalSceneManager& place, ItemDraggable& item, bool useTween, std::optional<Vec2> at = {});

/// Where that would put it. Null if no floor takes it.
ActionAreaAttach* FindNearestFloor(LocalSceneManager& place, ItemDraggable& item);

/// For machines: what they give lies in their tray, or before them when that is full, which is false. There it can be seen and taken.
bool HandOut(ItemDraggable& item, ActionAreaAttach* tray, std::optional<Vec2> at = {});

}  // namespace QX::Vesk::Core
