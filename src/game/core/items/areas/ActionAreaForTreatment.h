#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// A sore spot of a patient. Tools are put to it upright, with their working point on the spot: one syringe and one
/// plaster at most. A syringe injects at once, and is then put aside.
class ActionAreaForTreatment : public ActionAreaAttach {
  DESCRIBED(ActionAreaForTreatment, ActionAreaAttach, "QX.Vesk.Core.ActionAreaForTreatment")
 public:
  bool IsAcceptInjector() const { return isAcceptInjector; }
  bool IsSlot() const { return isSlot; }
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
  bool isAcceptInjector = false;  ///< for the content: whether syringes are of use here
  bool isSlot = false;            ///< tools go along with the attach point
  Ref<SceneObject> attachPoint;   ///< the spot; empty: the area's own place
  Ref<ItemDraggable> parent;      ///< the patient
};

}  // namespace QX::Vesk::Core
