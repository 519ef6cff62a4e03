#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The look of a wrapped item. Saves hold the names.
NAMED_ENUM(WrapEffectType, TakeAwayBox, ShoppingQuorraGiftBlue, ShoppingQuorraGiftGreen, ShoppingQuorraGiftOrange,
           ShoppingQuorraGiftYellow)

}  // namespace QX::Vesk::Core
