#pragma once
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;
class LocalSceneManager;

/// True for items that needn't lie in an area: used-up ones, which are saved separately, and stains and pet poop, which are never
/// saved.
bool NeedsNoArea(const LocalSceneManager& place, const ItemDraggable& item);

/// Returns all items that no area holds, without those for which NeedsNoArea is true.
std::vector<ItemDraggable*> LooseItems(const LocalSceneManager& place);

/// Puts all loose items onto the nearest floor that takes them, as a save only contains items in areas. Returns those that no floor
/// took.
std::vector<ItemDraggable*> SettleLooseItems(LocalSceneManager& place);

/// Immediately puts all moving things at their goals.
void FinishAllMovements(const LocalSceneManager& place);

/// Puts the item onto the floor nearest to `at`, by default nearest to the item. Returns false if no floor takes it. With
/// `useTween`, the item moves there, and avoids spots where it would be hidden.
bool PutOnNearestFloor(LocalSceneManager& place, ItemDraggable& item, bool useTween, std::optional<Vec2> at = {});

/// Returns the floor that PutOnNearestFloor would choose, or null.
ActionAreaAttach* FindNearestFloor(LocalSceneManager& place, ItemDraggable& item);

/// Puts an item from a machine on a free spot of the machine's tray. If the tray is full or null, puts it on the nearest floor and
/// returns false.
bool HandOut(ItemDraggable& item, ActionAreaAttach* tray, std::optional<Vec2> at = {});

}  // namespace QX::Vesk::Core
