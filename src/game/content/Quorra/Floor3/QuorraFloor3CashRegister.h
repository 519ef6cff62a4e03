#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/props/PriceScanner.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// The checkout on the third floor. Its areas do all the work.
class QuorraFloor3CashRegister : public SaveableObjectStatic {
  NAMED(QuorraFloor3CashRegister, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor3CashRegister")
};

class QuorraFloor3WeighingNumber : public PriceDisplay {
  NAMED(QuorraFloor3WeighingNumber, PriceDisplay, "QX.Vesk.Quorra.QuorraFloor3WeighingNumber")
};

/// A cash drawer. When a scanned thing is taken off another one, such as food off a plate, its price is subtracted.
class QuorraFloor3CashRegisterArea : public CashDrawer {
  DESCRIBED(QuorraFloor3CashRegisterArea, CashDrawer, "QX.Vesk.Quorra.QuorraFloor3CashRegisterArea")
 public:
  std::vector<Ref<ItemDraggable>> itemsByHoovering;  ///< samples of the money that opens the drawer when held over it
  Ref<EffectController> cloudParticle;              ///< plays after each payment

  void RemoveItemPrice(ItemDraggable* /*item*/) {}
  void Initialize() override;

 protected:
  bool OpensFor(int itemID) const override;
  void PlayPaid() override;
  void PlayPriced() override;
  void AddPrice(ItemDraggable& item) override;

 private:
  void ReducePrice(ItemDraggable* item);
  void OnChildItemDetached(ActionAreaAttach* area, ItemDraggable* item);

  std::vector<Ref<ItemDraggable>> listItemDraggable;  // the scanned things that aren't paid yet, once for each scan
};

/// The till above the cash drawer. Money that is dropped here goes into the drawer.
class QuorraFloor3CashRegisterLink : public CashDrawerLink {
  NAMED(QuorraFloor3CashRegisterLink, CashDrawerLink, "QX.Vesk.Quorra.QuorraFloor3CashRegisterLink")
};

class QuorraFloor3ScannerArea : public PriceScanner {
  DESCRIBED(QuorraFloor3ScannerArea, PriceScanner, "QX.Vesk.Quorra.QuorraFloor3ScannerArea")
 protected:
  void PlayScan() override;

 private:
  Ref<EffectController> scanLight;
};

}  // namespace QX::Vesk::Quorra
