#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Base class of everything that can be used to pay or put into a till: coins, gold bars, rings.
class ItemGeneralMoney : public ItemDraggable {
  NAMED(ItemGeneralMoney, ItemDraggable, "QX.Vesk.Core.ItemGeneralMoney")
};

/// Money that can be placed anew in its area when it is wrapped. Scene files can connect an event to `OnItemWrapped` for that.
class ItemMoney : public ItemGeneralMoney {
  DESCRIBED(ItemMoney, ItemGeneralMoney, "QX.Vesk.Core.ItemMoney")
 public:
  void OnItemWrapped(bool isWrapped);
  void OnAttachedToArea(ActionArea* area) override;
  void Reset() override;

 private:
  Ref<ActionArea> actionArea;
};

}  // namespace QX::Vesk::Core
