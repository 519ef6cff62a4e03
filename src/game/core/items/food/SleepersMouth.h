#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ActionAreaAnimalMouth;
class ItemDraggable;

/// The mouth of the friend who lies asleep below what a finger holds, if her lips are near. Her areas are off: nothing else
/// finds it.
ActionAreaAnimalMouth* SleepersMouthBelow(const ItemDraggable& held);
/// Who sleeps there is awake and happy for a moment.
void OpenEyes(ActionAreaAnimalMouth& sleepers);
/// To be called in each step in which a finger holds the thing. Who sleeps looks up when a meal is held to her lips.
void WakeForMeal(ItemDraggable& held);
/// The finger lets go of it. If that is a meal at a sleeper's lips, she eats it and sleeps on.
bool FeedSleeper(ItemDraggable& held);

}  // namespace QX::Vesk::Core
