#pragma once
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/scenes/props/CashDrawer.h"

namespace QX::Vesk::Core {

/// The counter of a checkout. Charges things that a finger holds over it or puts on it, at most once per second.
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
