#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// The opening of a bin. Things disappear here with everything on them, and later return to their home places.
class ActionAreaDestroy : public ActionAreaAttachSlot {
  NAMED(ActionAreaDestroy, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaDestroy")
 public:
  /// True if the thing or anything on it can't be thrown away.
  virtual bool ContainsNonDestroyables(ItemDraggable* parent);
  void RecordDestroyingObject(ItemDraggable* item);
  /// Adds the thing and everything on it to `destroyedItems`, from bottom to top and without duplicates.
  void FindAllDestroyedItems(ItemDraggable* item);

  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnActionTriggered(ItemDraggable* item) override;
  /// Called if the thing is taken out before it has disappeared.
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool IsSlotTaken() override { return false; }
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return false; }

 protected:
  std::vector<Ref<ItemDraggable>> destroyedItems;  ///< the thing that was thrown in last, with everything on it
};

/// The opening of a toilet. It takes one thing at a time, which disappears with everything on it.
class ActionAreaToilet : public ActionAreaAttachSlot {
  NAMED(ActionAreaToilet, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaToilet")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return false; }
};

}  // namespace QX::Vesk::Core
