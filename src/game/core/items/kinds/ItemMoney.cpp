/*
 * Remembers the area that money was attached to and, when the money gets wrapped there, makes that
 * area handle it afresh.
 */
#include "game/core/items/kinds/ItemMoney.h"

#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

void ItemMoney::Describe(Description& d) {
  ItemGeneralMoney::Describe(d);
  d("OnItemWrapped", &ItemMoney::OnItemWrapped);
}

void ItemMoney::OnAttachedToArea(ActionArea* area) {
  ItemGeneralMoney::OnAttachedToArea(area);
  actionArea = area;
}

void ItemMoney::OnItemWrapped(bool isWrapped) {
  if (!isWrapped || !actionArea || actionArea != HoldingArea()) return;  // `actionArea` may no longer hold the money
  // The area lets the money go and then takes it again. `actionArea` isn't cleared on detaching,
  // so it is still set for the second call.
  actionArea->InterruptAction(this);
  actionArea->TriggerAction(this, true);
}

void ItemMoney::Reset() {
  ItemGeneralMoney::Reset();
  actionArea = nullptr;
}

}  // namespace QX::Vesk::Core
