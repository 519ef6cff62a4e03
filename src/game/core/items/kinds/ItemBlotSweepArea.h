#pragma once
#include <vector>

#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// Lies over a stain and notices what wipes it away. It never takes anything.
class ItemBlotSweepArea : public ActionAreaAttach {
  DESCRIBED(ItemBlotSweepArea, ActionAreaAttach, "QX.Vesk.Core.ItemBlotSweepArea")
 public:
  bool OnlyWatches() const override { return true; }
  /// Only what wipes, whatever the area's state.
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;

 private:
  std::vector<int> sweepers;  ///< the ids of what wipes it away: sponge and broom
};

}  // namespace QX::Vesk::Core
