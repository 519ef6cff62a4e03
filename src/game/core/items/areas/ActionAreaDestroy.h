#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// The opening of a bin. Whatever it takes disappears together with all that stands on it, and comes back in its
/// home place one day. There is always room for more.
class ActionAreaDestroy : public ActionAreaAttachSlot {
  NAMED(ActionAreaDestroy, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaDestroy")
 public:
  /// The thing, or anything on it, can't be thrown away.
  virtual bool ContainsNonDestroyables(ItemDraggable* parent);
  void RecordDestroyingObject(ItemDraggable* item);
  /// The thing and all on it, each once, the lower ones first.
  void FindAllDestroyedItems(ItemDraggable* item);

  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnActionTriggered(ItemDraggable* item) override;
  /// Taken back before it was gone.
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool IsSlotTaken() override { return false; }
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return false; }

 protected:
  std::vector<Ref<ItemDraggable>> destroyedItems;  ///< the last stack
};

/// A simpler opening: one thing at a time, which is gone when it arrives, with all that stands on it.
class ActionAreaToilet : public ActionAreaAttachSlot {
  NAMED(ActionAreaToilet, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaToilet")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return false; }
};

}  // namespace QX::Vesk::Core
