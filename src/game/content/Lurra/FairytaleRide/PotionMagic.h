#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/DrinkSpecialEffectType.h"

namespace QX::Vesk::Lurra {

// What a brew does follows from its colour, whichever bottle it is in.

DrinkSpecialEffectType EffectOfBrew(Color brew);
/// Hair takes on its colour, and grows where there is none. Pets that have looks in other colours get one of these.
void ChangeByBrew(ItemDraggable& who, Color brew);

}  // namespace QX::Vesk::Lurra
