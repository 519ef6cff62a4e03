#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The look of a wrapped thing. Saves contain these names.
NAMED_ENUM(WrapEffectType, TakeAwayBox, ShoppingQuorraGiftBlue, ShoppingQuorraGiftGreen, ShoppingQuorraGiftOrange,
           ShoppingQuorraGiftYellow)

}  // namespace QX::Vesk::Core
