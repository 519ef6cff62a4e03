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
  Ref<SimpleParticlePlayer> scanParticlePlayer, cloudParticlePlayer;  ///< played when a thing is charged, and when money was taken
  std::vector<int> itemsByHoovering;  ///< ids of items that open the drawer when held over it
};

class CashRegisterLink : public CashDrawerLink {
  NAMED(CashRegisterLink, CashDrawerLink, "QX.Vesk.Ostrel.CashRegisterLink")
};

/// A checkout's scanner. It charges each thing and then passes it on to the next area.
class ActionAreaScanner : public PriceScanner {
  DESCRIBED(ActionAreaScanner, PriceScanner, "QX.Vesk.Ostrel.ActionAreaScanner")
 public:
  Ref<ActionArea> nextArea;  ///< where charged things go; null: the fallback area

  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void PassOnSoon();
  void PassOn();
};

}  // namespace QX::Vesk::Ostrel
