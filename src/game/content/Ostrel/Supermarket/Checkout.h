#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/scenes/props/PriceScanner.h"

namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Ostrel {

class WeighingNumber : public PriceDisplay {
  NAMED(WeighingNumber, PriceDisplay, "QX.Vesk.Ostrel.WeighingNumber")
};

class CashRegisterArea : public CashDrawer {
  DESCRIBED(CashRegisterArea, CashDrawer, "QX.Vesk.Ostrel.CashRegisterArea")
 protected:
  bool OpensFor(int itemID) const override;
  void PlayPaid() override;
  void PlayPriced() override;

 private:
  /// Played when a thing is scanned, and when the child has paid.
  Ref<SimpleParticlePlayer> scanParticlePlayer, cloudParticlePlayer;
  std::vector<int> itemsByHoovering;  ///< ids of items that open the drawer when held over it
};

class CashRegisterLink : public CashDrawerLink {
  NAMED(CashRegisterLink, CashDrawerLink, "QX.Vesk.Ostrel.CashRegisterLink")
};

/// A checkout's scanner. It adds the price of each thing to the bill, and then passes the thing on to the next area.
class ActionAreaScanner : public PriceScanner {
  DESCRIBED(ActionAreaScanner, PriceScanner, "QX.Vesk.Ostrel.ActionAreaScanner")
 public:
  Ref<ActionArea> nextArea;  ///< where scanned things go; null: the base class's `fallbackArea`

  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void PassOnSoon();
  void PassOn();
};

}  // namespace QX::Vesk::Ostrel
