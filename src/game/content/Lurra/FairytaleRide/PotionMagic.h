#pragma once
#include "engine/math/Color.h"
#include "game/content/Prelude.h"
#include "game/core/items/DrinkSpecialEffectType.h"

namespace QX::Vesk::Core { class ItemDraggable; }

namespace QX::Vesk::Lurra {

// The effect of a potion depends only on its colour.

DrinkSpecialEffectType EffectOfBrew(Color brew);
/// Gives a friend hair in the brew's colour, even if he was bald. Dyes a pet, if its species has pictures in that colour.
void ChangeByBrew(ItemDraggable& who, Color brew);

}  // namespace QX::Vesk::Lurra
