#pragma once
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/food/ReachToMouth.h"

namespace QX::Vesk::Core {

/// A jug, carton, kettle or bottle of medicine. It can also pour directly into a mouth.
class ItemJug : public ItemDrinkable {
  NAMED(ItemJug, ItemDrinkable, "QX.Vesk.Core.ItemJug")
 public:
  void OnHoveringOverArea(ActionArea* area) override;
  void Update() override;

 private:
  void PourInto(ActionAreaAnimalMouth& mouth);
  ReachToMouth reach;
  Vec3 reached;  // how far the spout was moved from its usual local position
};

}  // namespace QX::Vesk::Core
