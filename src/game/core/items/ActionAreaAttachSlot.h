#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// An area for one thing at a fixed point, such as a seat or a hook.
class ActionAreaAttachSlot : public ActionAreaAttach {
  DESCRIBED(ActionAreaAttachSlot, ActionAreaAttach, "QX.Vesk.Core.ActionAreaAttachSlot")
 public:
  void Initialize() override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool OnlyHolds() const override { return true; }
  bool IsSlot() const override { return true; }

  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  /// Returns the object that marks where the item is placed.
  virtual SceneObject* GetSlotAttachPoint(ItemDraggable* item);
  SceneObject* ItemHolder() const override { return itemParent ? itemParent.Get() : &Transform(); }

  virtual bool IsSlotTaken();
  void StartLocalPositionItemSequence(ItemDraggable* item, Vec2 targetLocalPosition);

 protected:
  void PlaySlotSound(const std::string& name);

  Ref<SceneObject> slotAttachPoint;  ///< marks where things are placed; null: the slot's own position
  Ref<SceneObject> itemParent;       ///< parent of the things in the slot; null: the slot itself
  std::string attachSound, dettachSound;
  bool forceTrigger = false;         ///< true if the last thing was put here by ForceTriggerAction
};

}  // namespace QX::Vesk::Core
