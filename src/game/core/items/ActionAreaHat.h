#pragma once
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Marks things that are worn on the head but aren't hats, such as pearls.
struct IAdornsHead {
  virtual ~IAdornsHead() = default;
};

/// The top of a friend's head, for a hat or for another thing that he balances.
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
  std::vector<int> blockedItems;  ///< ids of items that this head refuses
  Ref<SceneObject> crownPoint;    ///< soft hats slip down to this point at most; null: they don't slip
  Ref<SceneObject> topPoint;      ///< where things other than hats stand; null: where hats sit
};

}  // namespace QX::Vesk::Core
