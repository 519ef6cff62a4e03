/*
 * Catches wild animals with a net, both while it is dragged and while a friend holds it. Both
 * paths look for areas under the catch point and pass them to TryToCatchWildAnimal, which checks
 * the animal, the space left and the side it is on. The hand callbacks keep the flag that turns on
 * the check in FixedUpdate.
 */
#include "game/content/Belvane/WildAnimals/ItemBelvaneButterflyNet.h"

#include "game/content/Belvane/WildAnimals/ItemWildAnimal.h"
#include "game/content/Belvane/WildAnimals/WildAnimalAreas.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/kinds/HandHeldTools.h"
#include "game/core/scenes/helpers/SoundHelpers.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr size_t MostAnimals = 3;

}  // namespace

void ItemBelvaneButterflyNet::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("catchPoint", catchPoint)("catchArea", catchArea);
}

// A net without a catch area counts as full, so BeCatched is never called with a null area.
bool ItemBelvaneButterflyNet::IsFull() const { return !catchArea || catchArea->PossessedObjects().size() >= MostAnimals; }

void ItemBelvaneButterflyNet::TriggerHooverAreas() {
  ItemDraggable::TriggerHooverAreas();
  CheckWildAnimalArea();
}

void ItemBelvaneButterflyNet::FixedUpdate() {
  // In a hand, the net moves without being dragged itself, so it has to look for animals at each
  // fixed step.
  if (isInHand && !IsFull()) CheckWildAnimalArea();
}

void ItemBelvaneButterflyNet::CheckWildAnimalArea() {
  if (!catchPoint) return;
  std::vector<ActionArea*> areas;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(catchPoint->Position().XY(), raycastMask, areas);
  // Skips the net's own slots and everything below it in the scene tree, so that it doesn't try to
  // catch what it already carries.
  for (auto* area : areas)
    if (!IsOwnSlot(area) && !area->Transform().IsBelow(&Owner()) && area->CanItemTriggerHooverArea(this)) TryToCatchWildAnimal(area);
}

void ItemBelvaneButterflyNet::TryToCatchWildAnimal(ActionArea* area) {
  auto* checking = dynamic_cast<WildAnimalCatchCheckingArea*>(area);
  auto* animal = checking ? checking->GetWildAnimal() : nullptr;
  // The space is checked for each animal, because an earlier catch in the same loop may have
  // filled the net.
  if (!animal || animal->IsBeDragging() || IsFull()) return;
  // Only animals to the left of the catch point are caught: with the point at x = 3, one at 2.5
  // is, but one at 3 or 3.5 isn't.
  if (catchPoint->Position().x <= animal->Position().x) return;
  animal->BeCatched(catchArea);
  // BeCatched may leave the animal free, so the sound depends on the result.
  if (animal->IsCaught()) ThingSounds::Play("Net_Catch", Owner());
}

Vec3 ItemBelvaneButterflyNet::GetRotationByType(ItemRotationType type) {
  return FacesHolder::Turn(*this, ItemDraggable::GetRotationByType(type), type, ItemRotationType::LeftHand);
}

void ItemBelvaneButterflyNet::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  FacesHolder::TryMirrorInHand(*this, area, AnimalHandSide::Left);
}

void ItemBelvaneButterflyNet::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  isInHand = true;
}

void ItemBelvaneButterflyNet::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  isInHand = false;
}

void ItemBelvaneButterflyNet::Reset() {
  ItemDraggable::Reset();
  isInHand = false;
}

}  // namespace QX::Vesk::Belvane
