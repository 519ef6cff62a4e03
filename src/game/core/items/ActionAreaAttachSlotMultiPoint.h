#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A slot that holds its thing higher or lower according to its size.
class ActionAreaAttachSlotMultiPoint : public ActionAreaAttachSlot {
  DESCRIBED(ActionAreaAttachSlotMultiPoint, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaAttachSlotMultiPoint")
 public:
  struct ActionAreaAttachSlotMultiPointSettings {
    ItemDraggableSize acceptedItemSizes = ItemDraggableSize::None;
    Ref<SceneObject> slotAttachPoint;
    SceneObject* SlotAttachPoint() const { return slotAttachPoint; }
    bool IsItemSizeAccepted(ItemDraggableSize size) const { return HasFlags(acceptedItemSizes, size); }
    void Describe(Description& d);
  };

  SceneObject* GetSlotAttachPoint(ItemDraggable* item) override;

 protected:
  std::vector<ActionAreaAttachSlotMultiPointSettings> attachPointSettings;  ///< the first that fits counts
};

}  // namespace QX::Vesk::Core
