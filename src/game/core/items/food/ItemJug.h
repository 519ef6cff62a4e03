#pragma once
#include "game/core/items/food/ItemDrinkable.h"

namespace QX::Vesk::Core {

/// A jug, carton or kettle of the kitchen. Held to a mouth, it pours there too.
class ItemJug : public ItemDrinkable {
  NAMED(ItemJug, ItemDrinkable, "QX.Vesk.Core.ItemJug")
 public:
  void OnHoveringOverArea(ActionArea* area) override;
};

}  // namespace QX::Vesk::Core
