#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// A sore spot on a patient. Tools are placed upright, with their working point on it: at most one syringe and one plaster. A
/// syringe injects immediately and is then put aside.
class ActionAreaForTreatment : public ActionAreaAttach {
  DESCRIBED(ActionAreaForTreatment, ActionAreaAttach, "QX.Vesk.Core.ActionAreaForTreatment")
 public:
  bool IsAcceptInjector() const { return isAcceptInjector; }
  bool IsSlot() const override { return isSlot; }
  SceneObject* AttachPoint() const { return attachPoint; }
  ItemDraggable* Parent() const { return parent; }

  void Initialize() override;
  void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  bool isAcceptInjector = false;  ///< true if syringes help here; no code reads this yet
  bool isSlot = false;            ///< true: tools become children of `attachPoint`
  Ref<SceneObject> attachPoint;   ///< the sore spot; null: this area's position
  Ref<ItemDraggable> parent;
};

}  // namespace QX::Vesk::Core
