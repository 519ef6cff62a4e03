#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemPackable.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

/// Holds the next ring of a stack. The stick and each ring have such an area.
class ToyStoreTubeAttachPoint : public ActionAreaAttachSlot {
  DESCRIBED(ToyStoreTubeAttachPoint, ActionAreaAttachSlot, "QX.Vesk.Quorra.ToyStoreTubeAttachPoint")
};

/// A ring for stacking. On a stack, its front and back are sorted individually, as the stick is between them.
class ToyStoreTubeItem : public ItemDraggable {
  DESCRIBED(ToyStoreTubeItem, ItemDraggable, "QX.Vesk.Quorra.ToyStoreTubeItem")
 public:
  void Initialize() override;
  void OnAttachedToArea(ActionArea* area) override;
  void ToggleSortingGroup(bool enable);

 private:
  Ref<SortingGroup> group;
};

/// The stick on which toy rings are stacked. It comes in a carton.
class StackingTubeStick : public ItemPackable {
  DESCRIBED(StackingTubeStick, ItemPackable, "QX.Vesk.Quorra.StackingTubeStick")
};

class ToyStoreMiniToy : public ItemDraggable {
  DESCRIBED(ToyStoreMiniToy, ItemDraggable, "QX.Vesk.Quorra.ToyStoreMiniToy")
};

}  // namespace QX::Vesk::Quorra
