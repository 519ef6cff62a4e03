/*
 * Starts the display's animation when the thermometer enters a pet's mouth, and rewards the pet
 * with sparkles, a chime and a smile when it completes. Taking the thermometer out stops the
 * animation.
 */
#include "game/content/Quorra/PetStore/ItemPetThermometer.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void ItemPetThermometer::Describe(Description& d) {
  ItemPetToy::Describe(d);
  d("animator", animator);
}

void ItemPetThermometer::OnAttachedToArea(ActionArea* area) {
  ItemPetToy::OnAttachedToArea(area);
  if (!dynamic_cast<ActionAreaPetMouth*>(area)) return;
  // A pet that already had the thermometer in its mouth at the last visit doesn't smile again.
  if (!IsPlaceOpening()) animator->OnComplete.AddOnce(this, &ItemPetThermometer::OnRisen);
  animator->Restart();
}

void ItemPetThermometer::OnRisen(OstrelSVGAnimator*) {
  // The thermometer hangs on the mouth area by now, so the search for the pet starts at its
  // parent. If it finds none, there is no reward.
  auto* pet = Component::Owner().Parent() ? Component::Owner().Parent()->GetAbove<ItemPet>() : nullptr;
  if (!pet) return;
  if (pet->EffectManager()) pet->EffectManager()->ShowSparkleEffect();
  PlaceSounds::Play("StarChime", Component::Owner());
  Smile(*pet);
}

void ItemPetThermometer::OnDetachedFromArea(ActionArea* area) {
  ItemPetToy::OnDetachedFromArea(area);
  animator->Stop();
}

void ItemPetThermometer::Reset() {
  ItemPetToy::Reset();
  // Drops a reward that is still waiting, so that it can't come after the reset.
  animator->OnComplete.RemoveAll(this);
}

}  // namespace QX::Vesk::Quorra
