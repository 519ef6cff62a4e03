#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core { class ItemGenerator; }

namespace QX::Vesk::Ostrel {

/// The coin slot of a machine with surprise balls. It gives out a ball, and then returns the coin.
class ToyBallCoinSlot : public ActionAreaAttachSlot {
  DESCRIBED(ToyBallCoinSlot, ActionAreaAttachSlot, "QX.Vesk.Ostrel.ToyBallCoinSlot")
 public:
  void OnItemPositioned(ItemDraggable* coin) override;
  bool AcceptsStains() const override { return false; }

 private:
  void GiveBall();
  Ref<ItemGenerator> balls;
};

}  // namespace QX::Vesk::Ostrel
