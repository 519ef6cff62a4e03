#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A slot that places a thing at one of several points, according to the thing's size.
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
  std::vector<ActionAreaAttachSlotMultiPointSettings> attachPointSettings;  ///< the first entry for the thing's size is used
};

}  // namespace QX::Vesk::Core
