#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Vesk::Core {

/// The papers and boxes in which a thing can be wrapped. Saves hold the names.
enum class WrapEffectType {
  TakeAwayBox = 0,
  ShoppingQuorraGiftBlue = 1,
  ShoppingQuorraGiftGreen = 2,
  ShoppingQuorraGiftOrange = 3,
  ShoppingQuorraGiftYellow = 4,
};
const EnumInfo& EnumOf(WrapEffectType);

}  // namespace QX::Vesk::Core
