#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The effect that a friend shows after a drink. Saves contain these names.
NAMED_ENUM(DrinkSpecialEffectType, None = -1, Bubble, Fireworks, Heart, Snow)

}  // namespace QX::Vesk::Core
