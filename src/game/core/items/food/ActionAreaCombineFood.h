#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/IHasOpening.h"

namespace QX::Vesk::Core {

class ItemConsumable;

/// The area of a food. It takes a second food that makes a dish with the first. The second is hidden, and the first shows the
/// dish's picture. A cone takes two more balls of ice cream, which lie visibly on top.
class ActionAreaCombineFood : public ActionAreaAttachSlot, public IHasOpening {
  DESCRIBED(ActionAreaCombineFood, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaCombineFood")
 public:
  Ref<ItemConsumable> parentItem;
  Event<ItemConsumable*, bool> OnItemCombined;  ///< Raised when a food was added. The flag is true if a save has put it there.

  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  /// True if a thing that is dropped at `foot` is meant for this food, and not for the mouth of a friend behind it.
  bool IsOpenAt(Vec2 foot) const override;

 private:
  ItemConsumable* PartnerFor(ItemDraggable* item) const;  // returns the item if it makes a dish with this food, else null
  bool IsBallForCone(const ItemConsumable& food) const;
  float HeightWith(size_t held) const;
  void Hide(ItemConsumable* item, bool forced);
};

}  // namespace QX::Vesk::Core
