#pragma once
#include "common/Prelude.h"
#include "game/core/items/instruments/ItemInstrument.h"

namespace QX::Vesk::Core {

/// An instrument that fits into a violin case, and can be put at the microphone of a stage.
class OstrelRestaurantViolin : public ItemInstrument {
  NAMED(OstrelRestaurantViolin, ItemInstrument, "QX.Vesk.Ostrel.OstrelRestaurantViolin")
};

}  // namespace QX::Vesk::Core
