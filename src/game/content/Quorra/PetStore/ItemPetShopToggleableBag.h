#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"

namespace QX::Vesk::Quorra {

/// The inside of a shopping basket. It rustles when something is put in.
class ItemPetShopToggleableBag : public ActionAreaAttachRedirect {
  NAMED(ItemPetShopToggleableBag, ActionAreaAttachRedirect, "QX.Vesk.Quorra.ItemPetShopToggleableBag")
 public:
  void OnActionTriggered(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Quorra
