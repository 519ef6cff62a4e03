/*
 * Passes sorting requests on to a SortedRendererController and sets up that controller along with
 * a list of further components. Initialize() sets up the controller before the others.
 */
#include "game/core/scenes/ObjectBase.h"

#include "engine/data/Log.h"
#include "game/core/items/SortedRendererController.h"

namespace QX::Vesk::Core {

void ObjectBase::Describe(Description& d) {
  Component::Describe(d);
  d("sortedRendererController", sortedRendererController)("ownedAdditionalInitializeables", ownedAdditionalInitializeables);
}

void ObjectBase::Initialize() {
  Log::Error(Name() + " is using DEPRICATED script ObjectBase!");
  if (sortedRendererController) sortedRendererController->Initialize();
  else Log::Error("ObjectBase: no sortedRendererController assigned on " + Name());
  // Runs over a copy, so an Initialize() that changes the list can't break the loop. Null entries
  // and components that are no IInitializeable are skipped silently.
  for (Component* c : std::vector(ownedAdditionalInitializeables))
    if (auto* initializeable = dynamic_cast<IInitializeable*>(c)) initializeable->Initialize();
}

void ObjectBase::SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) {
  if (sortedRendererController) sortedRendererController->SetSortingLayerAndRelativeSortingOrder(sortingLayerValue, sortingOrder);
}
// Without a controller the result is 0, which callers can't tell from a real value of 0.
int ObjectBase::GetSortingLayerValue() {
  return sortedRendererController ? sortedRendererController->GetBottomSortingLayerValue() : 0;
}
int ObjectBase::GetOrderInLayer() {
  return sortedRendererController ? sortedRendererController->GetBottomOrderInLayer() : 0;
}

}  // namespace QX::Vesk::Core
