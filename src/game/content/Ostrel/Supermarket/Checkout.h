#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/scenes/props/CashDrawer.h"

namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Ostrel {

class WeighingNumber : public PriceDisplay {
  NAMED(WeighingNumber, PriceDisplay, "QX.Vesk.Ostrel.WeighingNumber")
};

class CashRegisterArea : public CashDrawer {
  DESCRIBED(CashRegisterArea, CashDrawer, "QX.Vesk.Ostrel.CashRegisterArea")
 public:
  /// What the thing and all that lies on it cost.
  void AddItemPrice(ItemDraggable* item, bool useTween);

 protected:
  bool OpensFor(int itemID) const override;
  void PlayPaid() override;

 private:
  void AddPrice(ItemDraggable* item);

  Ref<SimpleParticlePlayer> scanParticlePlayer, cloudParticlePlayer;  ///< at each scan; when money is taken
  std::vector<int> itemsByHoovering;                                  ///< item ids of what opens it
};

class CashRegisterLink : public CashDrawerLink {
  NAMED(CashRegisterLink, CashDrawerLink, "QX.Vesk.Ostrel.CashRegisterLink")
};

/// Prices whatever is held over it or put on it, again each second, and passes it on along the counter.
class ActionAreaScanner : public ActionAreaAttachRedirect {
  DESCRIBED(ActionAreaScanner, ActionAreaAttachRedirect, "QX.Vesk.Ostrel.ActionAreaScanner")
 public:
  Ref<CashRegisterArea> cashRegisterArea;
  Ref<ActionArea> nextArea;  ///< none: the fallback area

  void OnItemHovering(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void Price(ItemDraggable* item);
  void PassOnSoon();
  void PassOn();
  double busyUntil = 0;
};

}  // namespace QX::Vesk::Ostrel
