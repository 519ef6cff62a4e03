#pragma once
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/food/ReachToMouth.h"

namespace QX::Vesk::Core {

/// A jug, carton or kettle of the kitchen, or a bottle of medicine. Held to a mouth, it pours there too.
class ItemJug : public ItemDrinkable {
  NAMED(ItemJug, ItemDrinkable, "QX.Vesk.Core.ItemJug")
 public:
  void OnHoveringOverArea(ActionArea* area) override;
  void Update() override;

 private:
  void PourInto(ActionAreaAnimalMouth& mouth);
  ReachToMouth reach;
  Vec3 reached;  // by the spout, from its own place
};

}  // namespace QX::Vesk::Core
