#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// What a character shows when it drinks. Saves hold the names.
NAMED_ENUM(DrinkSpecialEffectType, None = -1, Bubble, Fireworks, Heart, Snow)

}  // namespace QX::Vesk::Core
