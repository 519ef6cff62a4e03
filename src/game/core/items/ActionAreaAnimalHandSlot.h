#pragma once
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class Glance;

/// A friend's hand. It holds a thing by the thing's own attach point for the left or the right hand.
class ActionAreaAnimalHandSlot : public ActionAreaSwap {
  DESCRIBED(ActionAreaAnimalHandSlot, ActionAreaSwap, "QX.Vesk.Core.ActionAreaAnimalHandSlot")
 public:
  bool CanBeForceAttachItem = true;  ///< if false, the hand takes nothing

  SceneObject* ItemParent() const { return itemParent; }
  AnimalHandSide HandSide() const { return handSide; }
  void ResetAcceptedItemSize() { acceptedItemSizes = originalSizeAccept.value_or(acceptedItemSizes); }
  void SetFallbackArea(ActionArea* area) { fallbackArea = area; }
  bool CanAttach();  ///< true if the hand is empty and active
  /// True if the hand holds clothes that the friend has just taken off. If no hand is free, he drops the clothes to take another
  /// thing.
  bool HoldsOldOutfit() const;
  /// Returns how far an empty hand has moved from where it hangs at rest, for example to reach for a thing.
  Vec2 Swing() const;
  /// True if more than three quarters of the item would be hidden in this hand, or more than half if the hand is behind furniture.
  bool WouldHide(ItemDraggable& item, const Glance& glance);
  /// True if a friend sits in the item.
  static bool IsAnimalContainerWithAnimal(const ItemDraggable* item) { return item && item->CarriesCharacter(); }

  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  bool IsAnimalHand() const override { return true; }
  bool ReachesOrOpens() const override { return true; }

 private:
  AnimalHandSide handSide = AnimalHandSide::Left;
  std::optional<ItemDraggableSize> originalSizeAccept;
};

}  // namespace QX::Vesk::Core
