#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Base class of everything that a child can pay with or put into a till: coins, gold bars, rings.
class ItemGeneralMoney : public ItemDraggable {
  NAMED(ItemGeneralMoney, ItemDraggable, "QX.Vesk.Core.ItemGeneralMoney")
};

/// Coins and banknotes. Events in scene files can call `OnItemWrapped`.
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
