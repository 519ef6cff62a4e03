/*
 * Hands depth requests over to a SortedRendererController, so that code which knows only
 * ISortingProxy can move the object forward or back. Initialize() sets up the controller.
 */
#include "game/core/scenes/ObjectSortable.h"

#include "engine/data/Log.h"
#include "game/core/items/SortedRendererController.h"

namespace QX::Vesk::Core {

void ObjectSortable::Describe(Description& d) {
  Component::Describe(d);
  d("sortedRendererController", sortedRendererController);
}

void ObjectSortable::Initialize() {
  if (sortedRendererController) sortedRendererController->Initialize();
  else Log::Error("ObjectSortable: no sortedRendererController assigned on " + Name());
}

// Does nothing without a controller; only Initialize() logs that it is missing.
void ObjectSortable::SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) {
  if (sortedRendererController) sortedRendererController->SetSortingLayerAndRelativeSortingOrder(sortingLayerValue, sortingOrder);
}
int ObjectSortable::GetSortingLayerValue() {
  return sortedRendererController ? sortedRendererController->GetBottomSortingLayerValue() : 0;
}
// The order counts within the layer from GetSortingLayerValue(), so the two values belong
// together.
int ObjectSortable::GetOrderInLayer() {
  return sortedRendererController ? sortedRendererController->GetBottomOrderInLayer() : 0;
}

}  // namespace QX::Vesk::Core
