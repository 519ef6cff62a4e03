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
  Ref<SimpleParticlePlayer> scanParticlePlayer, cloudParticlePlayer;  ///< at each scan; when money is taken
  std::vector<int> itemsByHoovering;                                  ///< item ids of what opens it
};

class CashRegisterLink : public CashDrawerLink {
  NAMED(CashRegisterLink, CashDrawerLink, "QX.Vesk.Ostrel.CashRegisterLink")
};

/// Passes on along the counter what it has priced.
class ActionAreaScanner : public PriceScanner {
  DESCRIBED(ActionAreaScanner, PriceScanner, "QX.Vesk.Ostrel.ActionAreaScanner")
 public:
  Ref<ActionArea> nextArea;  ///< none: the fallback area

  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void PassOnSoon();
  void PassOn();
};

}  // namespace QX::Vesk::Ostrel
