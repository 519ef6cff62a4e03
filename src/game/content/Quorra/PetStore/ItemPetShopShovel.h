#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core { class ActionAreaAttachSlot; }

namespace QX::Vesk::Quorra {

/// A shovel. It picks up a pet's poop, and tips it out over the litter box.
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
