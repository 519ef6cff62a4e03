/*
 * Runs a sound and an effect for as long as the tool is over somebody. Touch() starts them, and
 * TryStop() ends them when the tool leaves, the drag ends or the object is disabled.
 */
#include "game/content/Quorra/PetStore/ItemPetStoreTools.h"

#include "game/core/items/tools/Somebody.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void ItemPetStoreTools::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("itemUseSound", itemUseSound)("effect", effect);
}

void ItemPetStoreTools::Touch(ItemDraggable& who) {
  Smile(who);
  // Repeated touches renew the smile, but must not start the effect again.
  if (IsDraggingOverPet) return;
  IsDraggingOverPet = true;
  if (!soundID.IsStarted()) soundID.Play(itemUseSound, Component::Owner());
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
  // Several events can end the same touch; only the first has something to stop.
  if (!IsDraggingOverPet) return;
  IsDraggingOverPet = false;
  soundID.Stop();
  if (effect) effect->Stop();
}

}  // namespace QX::Vesk::Quorra
