#pragma once
#include <vector>

#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// The area over a stain that notices when the stain is wiped. It never takes things.
class ItemBlotSweepArea : public ActionAreaAttach {
  DESCRIBED(ItemBlotSweepArea, ActionAreaAttach, "QX.Vesk.Core.ItemBlotSweepArea")
 public:
  bool OnlyWatches() const override { return true; }
  /// True if the item is one of the `sweepers`, even if the area is inactive.
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;

 private:
  std::vector<int> sweepers;  ///< item ids of the tools that remove a stain: sponge and broom
};

}  // namespace QX::Vesk::Core
