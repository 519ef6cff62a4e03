#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core { class ActionAreaAttachSlot; }

namespace QX::Vesk::Quorra {

/// Scoops up one of the things that pets leave, and tips it into the litter.
class ItemPetShopShovel : public ItemDraggable {
  DESCRIBED(ItemPetShopShovel, ItemDraggable, "QX.Vesk.Quorra.ItemPetShopShovel")
 public:
  void HandleOnDraggingSpecificActions() override;
  void OnHoveringOverArea(ActionArea* area) override;

 private:
  void Scoop();
  Ref<ActionAreaAttachSlot> poopSlot;
};

}  // namespace QX::Vesk::Quorra
