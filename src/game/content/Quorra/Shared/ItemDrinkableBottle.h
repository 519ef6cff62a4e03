#pragma once
#include "engine/math/Color.h"
#include "game/content/Prelude.h"
#include "game/core/items/kinds/OstrelHouse1DumpItem.h"

namespace QX::Vesk::Quorra {

/// Friends and pets drink from this bottle while it is held over their mouths. It never gets empty.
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
