#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemPackable.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

/// Where the next ring of a stack goes: on the stick, and on each ring.
class ToyStoreTubeAttachPoint : public ActionAreaAttachSlot {
  DESCRIBED(ToyStoreTubeAttachPoint, ActionAreaAttachSlot, "QX.Vesk.Quorra.ToyStoreTubeAttachPoint")
};

/// A ring to be stacked. There its halves are sorted one by one; anywhere else it is sorted as one thing.
class ToyStoreTubeItem : public ItemDraggable {
  DESCRIBED(ToyStoreTubeItem, ItemDraggable, "QX.Vesk.Quorra.ToyStoreTubeItem")
 public:
  void Initialize() override;
  void OnAttachedToArea(ActionArea* area) override;
  void ToggleSortingGroup(bool enable);

 private:
  Ref<SortingGroup> group;
};

/// It comes in a carton, as other goods do.
class StackingTubeStick : public ItemPackable {
  DESCRIBED(StackingTubeStick, ItemPackable, "QX.Vesk.Quorra.StackingTubeStick")
};

class ToyStoreMiniToy : public ItemDraggable {
  DESCRIBED(ToyStoreMiniToy, ItemDraggable, "QX.Vesk.Quorra.ToyStoreMiniToy")
};

}  // namespace QX::Vesk::Quorra
