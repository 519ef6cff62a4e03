#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"

namespace QX::Vesk::Quorra {

/// The inside of the shop's basket, which rustles when something is put in.
class ItemPetShopToggleableBag : public ActionAreaAttachRedirect {
  NAMED(ItemPetShopToggleableBag, ActionAreaAttachRedirect, "QX.Vesk.Quorra.ItemPetShopToggleableBag")
 public:
  void OnActionTriggered(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Quorra
