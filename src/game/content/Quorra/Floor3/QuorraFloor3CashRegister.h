#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/props/CashDrawer.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// The checkout of the third floor. Its areas do the work.
class QuorraFloor3CashRegister : public SaveableObjectStatic {
  NAMED(QuorraFloor3CashRegister, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor3CashRegister")
};

class QuorraFloor3WeighingNumber : public PriceDisplay {
  NAMED(QuorraFloor3WeighingNumber, PriceDisplay, "QX.Vesk.Quorra.QuorraFloor3WeighingNumber")
};

/// The drawer also notices when something is taken off what was scanned: the sum gets smaller.
class QuorraFloor3CashRegisterArea : public CashDrawer {
  DESCRIBED(QuorraFloor3CashRegisterArea, CashDrawer, "QX.Vesk.Quorra.QuorraFloor3CashRegisterArea")
 public:
  std::vector<Ref<ItemDraggable>> itemsByHoovering; ///< one of each kind of money
  Ref<EffectController> cloudParticle;              ///< at each payment

  /// Counts a thing and all that lies on it. `useTween` makes no difference.
  void AddItemPrice(ItemDraggable* item, bool useTween);
  void RemoveItemPrice(ItemDraggable* /*item*/) {}
  void Initialize() override;

 protected:
  bool OpensFor(int itemID) const override;
  void PlayPaid() override;

 private:
  void AddPrice(ItemDraggable* item);
  void ReducePrice(ItemDraggable* item);
  void OnChildItemDetached(ActionAreaAttach* area, ItemDraggable* item);

  std::vector<Ref<ItemDraggable>> listItemDraggable;  // what is counted, some of it more than once
};

/// All of the till that isn't the drawer: money may be dropped anywhere on it.
class QuorraFloor3CashRegisterLink : public CashDrawerLink {
  NAMED(QuorraFloor3CashRegisterLink, CashDrawerLink, "QX.Vesk.Quorra.QuorraFloor3CashRegisterLink")
};

/// The counter: whatever is held over it or put on it is scanned, again each second.
class QuorraFloor3ScannerArea : public ActionAreaAttachRedirect {
  DESCRIBED(QuorraFloor3ScannerArea, ActionAreaAttachRedirect, "QX.Vesk.Quorra.QuorraFloor3ScannerArea")
 public:
  Ref<QuorraFloor3CashRegisterArea> cashRegisterArea;
  Ref<EffectController> scanLight;

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  void OnSceneInitialized() { isInit = true; }
  void Scan(ItemDraggable* item);

  double busyUntil = 0;
  bool isInit = false;  // what lay here from the start is not for sale yet
};

}  // namespace QX::Vesk::Quorra
