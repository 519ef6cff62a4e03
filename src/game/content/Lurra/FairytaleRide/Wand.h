#pragma once
#include "game/content/Lurra/FairytaleRide/Cauldron.h"
#include "game/core/items/tools/ITool.h"

namespace QX::Vesk::Lurra {

/// A magic wand. It turns a frog into a prince, by giving him a crown.
class FairytaleRideWandItem : public FairytaleRideMagicItem, public ITool {
  NAMED(FairytaleRideWandItem, FairytaleRideMagicItem, "QX.Vesk.Lurra.FairytaleRideWandItem")
 public:
  void Treat(ItemDraggable& who) override;
};

}  // namespace QX::Vesk::Lurra
