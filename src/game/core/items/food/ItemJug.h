#pragma once
#include "game/core/items/food/ItemDrinkable.h"

namespace QX::Vesk::Core {

/// A jug, carton or kettle of the kitchen, or a bottle of medicine. Held to a mouth, it pours there too; who sleeps drinks on.
class ItemJug : public ItemDrinkable {
  NAMED(ItemJug, ItemDrinkable, "QX.Vesk.Core.ItemJug")
 public:
  void OnHoveringOverArea(ActionArea* area) override;

 protected:
  void HoldToSleeper(ActionAreaAnimalMouth& mouth) override;

 private:
  void PourInto(ActionAreaAnimalMouth& mouth);
};

}  // namespace QX::Vesk::Core
