#include "game/content/Quorra/PetStore/ItemPetStoreTools.h"

#include "game/core/pets/ItemPet.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void ItemPetStoreTools::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("itemUseSound", itemUseSound)("effect", effect);
}

void ItemPetStoreTools::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  std::vector<ItemPet*> pets;
  if (!IsWrapped()) SortedRaycaster<ItemPet>::RaycastForwardUnsorted(Position().XY(), LayerMask{}, pets);
  if (pets.empty()) return TryStop();
  if (IsDraggingOverPet || pets.front()->IsWrapped()) return;
  pets.front()->Brush();
  IsDraggingOverPet = true;
  if (!soundID.IsHeld()) soundID.Play(itemUseSound, Component::Owner());
  if (effect) effect->Play();
}

void ItemPetStoreTools::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  TryStop();
}

void ItemPetStoreTools::OnDisable() {
  TryStop();
  ItemDraggable::OnDisable();
}

void ItemPetStoreTools::TryStop() {
  if (!IsDraggingOverPet) return;
  IsDraggingOverPet = false;
  soundID.Stop();
  if (effect) effect->Stop();
}

}  // namespace QX::Vesk::Quorra
