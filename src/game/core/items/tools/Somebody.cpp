#include "game/core/items/tools/Somebody.h"

#include "game/core/items/SortedRaycaster.h"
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

ItemDraggable* SomebodyAt(Vec2 point) {
  std::vector<ItemDraggable*> things;
  std::vector<Hit2D> hits;
  SortedRaycaster<ItemDraggable>::RaycastAllTargets(point, {}, LayerMask{}, false, things, hits);
  std::erase_if(hits, [](auto& hit) { return !dynamic_cast<IMudVisual*>(hit.collider->template Get<ItemDraggable>()); });
  SortedRaycasts::Sort(hits);
  auto* who = hits.empty() ? nullptr : hits.front().collider->Get<ItemDraggable>();
  return who && !who->IsWrapped() ? who : nullptr;
}

}  // namespace QX::Vesk::Core
