/*
 * Lets the base class handle the new item, then plays a packing sound, except while VeskLoader is
 * loading.
 */
#include "game/content/Quorra/PetStore/ItemPetShopToggleableBag.h"

#include "game/core/items/ItemSoundManager.h"
#include "game/core/scenes/VeskLoader.h"

namespace QX::Vesk::Quorra {

void ItemPetShopToggleableBag::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnActionTriggered(item);
  if (VeskLoader::IsLoading()) return;
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound("Item_Bag_Pack", &Transform(), true);
}

}  // namespace QX::Vesk::Quorra
