#pragma once
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class Glance;

/// A character's hand. It takes a thing by the point made for that hand.
class ActionAreaAnimalHandSlot : public ActionAreaSwap {
  DESCRIBED(ActionAreaAnimalHandSlot, ActionAreaSwap, "QX.Vesk.Core.ActionAreaAnimalHandSlot")
 public:
  bool CanBeForceAttachItem = true;  ///< while false it takes nothing

  SceneObject* ItemParent() const { return itemParent; }
  AnimalHandSide HandSide() const { return handSide; }
  void ResetAcceptedItemSize() { acceptedItemSizes = originalSizeAccept.value_or(acceptedItemSizes); }
  void SetFallbackArea(ActionArea* area) { fallbackArea = area; }
  bool CanAttach();  ///< free and active
  /// What she has just taken off for another outfit: it makes room for whatever she is given.
  bool HoldsOldOutfit() const;
  /// How far it has moved by reaching out. What it reaches for may be where it hung.
  Vec2 Swing() const;
  /// Whether most of the thing would be hidden in it; half is too much where the hand is behind a rim, a counter or a tablecloth.
  bool WouldHide(ItemDraggable& item, const Glance& glance);
  /// Somebody sits in it.
  static bool IsAnimalContainerWithAnimal(const ItemDraggable* item) { return item && item->CarriesCharacter(); }

  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  bool IsAnimalHand() const override { return true; }
  bool Beckons() const override { return true; }

 private:
  AnimalHandSide handSide = AnimalHandSide::Left;
  std::optional<ItemDraggableSize> originalSizeAccept;
};

}  // namespace QX::Vesk::Core
