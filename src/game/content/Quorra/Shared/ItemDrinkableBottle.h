#pragma once
#include "engine/math/Color.h"
#include "game/content/Prelude.h"
#include "game/core/items/kinds/OstrelHouse1DumpItem.h"

namespace QX::Vesk::Quorra {

/// Held over a mouth, it gives to drink. It never runs dry.
class ItemDrinkableBottle : public OstrelHouse1DumpItem {
  DESCRIBED(ItemDrinkableBottle, OstrelHouse1DumpItem, "QX.Vesk.Quorra.ItemDrinkableBottle")
 public:
  void TriggerHooverAreas() override;
  void OnHoveringOverArea(ActionArea* area) override;

 private:
  void GiveToDrink(ActionArea& area) const;
  Color color = White;
};

}  // namespace QX::Vesk::Quorra
