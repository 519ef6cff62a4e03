/*
 * Passes sorting layer and order straight through to the friend, in both directions, and keeps no
 * copy that could differ from his values.
 */
#include "game/core/world/AnimalDragInputCollider.h"

#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {

void AnimalDragInputCollider::Describe(Description& d) {
  Component::Describe(d);
  d("parentAnimal", parentAnimal);
}

void AnimalDragInputCollider::SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) {
  if (parentAnimal) parentAnimal->SetSortingLayerValueAndOrder(sortingLayerValue, sortingOrder);
}
// Without a friend, layer and order are both 0.
int AnimalDragInputCollider::GetSortingLayerValue() { return parentAnimal ? parentAnimal->GetSortingLayerValue() : 0; }
int AnimalDragInputCollider::GetOrderInLayer() { return parentAnimal ? parentAnimal->GetOrderInLayer() : 0; }

}  // namespace QX::Vesk::Core
