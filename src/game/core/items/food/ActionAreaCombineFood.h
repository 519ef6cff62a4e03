#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/IHasOpening.h"

namespace QX::Vesk::Core {

class ItemConsumable;

/// Lies on a food and takes another one that makes a dish with it. The newcomer is hidden, and the food changes
/// its look. A whole basket gives a piece for the dish. A cone of ice cream carries more balls, which lie on top and can be
/// taken off again.
class ActionAreaCombineFood : public ActionAreaAttachSlot, public IHasOpening {
  DESCRIBED(ActionAreaCombineFood, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaCombineFood")
 public:
  Ref<ItemConsumable> parentItem;
  Event<ItemConsumable*, bool> OnItemCombined;  ///< the newcomer, and whether a save put it there

  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  /// Right over the food: then it is meant for that, and not for the mouth of whoever stands behind.
  bool IsOpenAt(Vec2 foot) const override;

 private:
  ItemConsumable* PartnerFor(ItemDraggable* item) const;  // null when they don't go together
  bool IsBallForCone(const ItemConsumable& food) const;
  float HeightWith(size_t held) const;
  void Hide(ItemConsumable* item, bool forced);
};

}  // namespace QX::Vesk::Core
