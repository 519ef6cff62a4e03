#pragma once
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A crown, a wreath or pearls: no hat, but held to somebody's head it is meant for that and not for a hand.
struct IAdornsHead {
  virtual ~IAdornsHead() = default;
};

/// The top of a character's head. Hats sit down on it; whatever else fits there is balanced on top.
class ActionAreaHat : public ActionAreaSwap {
  DESCRIBED(ActionAreaHat, ActionAreaSwap, "QX.Vesk.Core.ActionAreaHat")
 public:
  static bool IsAnimalContainerWithAnimal(const ItemDraggable* item) { return item && item->CarriesCharacter(); }

  bool WouldTake(ItemDraggable* item) override;
  bool IsMadeFor(const ItemDraggable& item) const override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void InitializeIgnoredAreaList() override;

 private:
  std::vector<int> blockedItems;  ///< item ids that this head refuses
  Ref<SceneObject> crownPoint;    ///< where ribbons sit, if hats sit higher for the eyes' sake
  Ref<SceneObject> topPoint;      ///< where things stand that are no hats; empty: where hats sit
};

}  // namespace QX::Vesk::Core
