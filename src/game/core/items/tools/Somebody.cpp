#include "game/core/items/tools/Somebody.h"

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {

void Smile(ItemDraggable& who) {
  constexpr float SmileTime = 1.5f;
  if (auto* pet = dynamic_cast<ItemPet*>(&who)) return pet->Brush();
  auto* look = who.AsAnimal() ? who.AsAnimal()->AnimalVisual() : nullptr;
  if (look && look->GetAnimalFaceType() == AnimalFaceType::Normal) look->SetFace(AnimalFaceType::Happy, SmileTime);
}

void WashOff(ItemDraggable& who) {
  if (auto* muddy = dynamic_cast<IMudVisual*>(&who)) muddy->CleanItemMud();
  auto* animal = who.AsAnimal();
  if (animal && animal->AnimalVisual()) animal->AnimalVisual()->TrySetFaceMaskColor(Clear);
}

void Splash(ItemDraggable& who) {
  constexpr float DripTime = 3;
  WashOff(who);
  if (who.EffectManager()) who.EffectManager()->StartDrippingEffect(DripTime);
  Smile(who);
}

ItemDraggable* SomebodySeenIn(const PictureRenderer& picture) {
  auto* who = dynamic_cast<ItemDraggable*>(picture.Owner().GetAbove<IMudVisual>());
  return who && !who->IsWrapped() ? who : nullptr;
}

ItemDraggable* SomebodyAt(Vec2 point) {
  for (auto* picture : Seen::At(point))
    if (auto* who = SomebodySeenIn(*picture)) return who;
  return nullptr;
}

}  // namespace QX::Vesk::Core
