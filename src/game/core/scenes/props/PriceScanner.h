#pragma once
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/scenes/props/CashDrawer.h"

namespace QX::Vesk::Core {

/// What the counters of the checkouts share: whatever is held over one or put on it is priced, again each second.
class PriceScanner : public ActionAreaAttachRedirect {
  DESCRIBED(PriceScanner, ActionAreaAttachRedirect, "QX.Vesk.Core.PriceScanner")
 public:
  Ref<CashDrawer> cashRegisterArea;

  void OnItemHovering(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;

 protected:
  virtual void PlayScan() {}

 private:
  void Price(ItemDraggable* item);
  double busyUntil = 0;
};

}  // namespace QX::Vesk::Core
