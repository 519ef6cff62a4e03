/*
 * Pairs each wrapping with its name and number in a table built on first use. Saves contain the
 * names, so a renamed entry wouldn't match them.
 */
#include "game/core/items/WrapEffectType.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(WrapEffectType) {
  static const EnumInfo info("WrapEffectType", {{"TakeAwayBox", 0},
                                                {"ShoppingQuorraGiftBlue", 1},
                                                {"ShoppingQuorraGiftGreen", 2},
                                                {"ShoppingQuorraGiftOrange", 3},
                                                {"ShoppingQuorraGiftYellow", 4}});
  return info;
}

}  // namespace QX::Vesk::Core
