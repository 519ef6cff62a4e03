#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// All that can be paid with or put into a till: coins, gold bars, rings.
class ItemGeneralMoney : public ItemDraggable {
  NAMED(ItemGeneralMoney, ItemDraggable, "QX.Vesk.Core.ItemGeneralMoney")
};

/// Money that knows where it lies, so that a scene can have it put in place anew when it is wrapped.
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
