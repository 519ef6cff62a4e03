#include "game/core/items/food/ActionAreaDipFood.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/food/ActionAreaCombineFood.h"

namespace QX::Vesk::Core {

void ActionAreaDipFood::Describe(Description& d) {
  ActionArea::Describe(d);
  d("stock", stock);
}

void ActionAreaDipFood::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  auto* coat = FirstHeld(stock.Get());
  if (!coat || item->IsWrapped()) return;
  for (auto* area : item->GetSaveableAreas()) {
    auto* half = dynamic_cast<ActionAreaCombineFood*>(area);
    if (!half || !half->CanItemTriggerArea(coat, true)) continue;
    stock->InterruptAction(coat);
    coat->Owner().SetActive(true);
    half->TriggerAction(coat, false);
    return;
  }
}

}  // namespace QX::Vesk::Core
