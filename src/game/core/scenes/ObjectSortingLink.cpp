/*
 * Reports the sorting layer and order of another object as its own, read anew at each call.
 * Depending on the link type, the values come from a renderer or from a proxy component on the
 * linked object. OnValidate() clears the link of the type that is not in use.
 */
#include "game/core/scenes/ObjectSortingLink.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(ObjectSortingLink::ObjectSortingLinkType) {
  static const EnumInfo info("ObjectSortingLinkType", {{"SortingProxy", 0}, {"SortingRenderer", 1}});
  return info;
}

void ObjectSortingLink::Describe(Description& d) {
  Component::Describe(d);
  d("sortingLinkType", sortingLinkType)("sortingProxyObject", sortingProxyObject)("linkedSortingRenderer", linkedSortingRenderer);
}

// Searches at first use and keeps the result. While nothing is found, each call searches again.
IQXRaycastReceiverSortingProxy* ObjectSortingLink::SortingProxy() {
  if (!sortingProxy && sortingProxyObject) sortingProxy = sortingProxyObject->Get<IQXRaycastReceiverSortingProxy>();
  return sortingProxy;
}

QXRaycastReceiver* ObjectSortingLink::RaycastReceiver() {
  if (!raycastReceiver) raycastReceiver = Get<QXRaycastReceiver>();
  return raycastReceiver;
}

void ObjectSortingLink::OnValidate() {
  if (IsLinkToSortingRenderer()) {
    sortingProxyObject = nullptr;
    sortingProxy = nullptr;
  } else {
    ValidateLinkedSortingProxy();
    linkedSortingRenderer = nullptr;
  }
}

void ObjectSortingLink::ValidateLinkedSortingProxy() {
  if (!sortingProxyObject) return;
  // Replaces the kept proxy, which may still belong to an object linked earlier.
  sortingProxy = sortingProxyObject->Get<IQXRaycastReceiverSortingProxy>();
  if (sortingProxy) return;
  // An object without a proxy is unlinked, so both getters then return 0.
  sortingProxyObject = nullptr;
  Log::Error("Linked object has to implement IQXRaycastReceiverSortingProxy.");
}

int ObjectSortingLink::GetSortingLayerValue() {
  if (IsLinkToSortingRenderer()) return linkedSortingRenderer ? linkedSortingRenderer->sortingLayer.value : 0;
  return SortingProxy() ? SortingProxy()->GetSortingLayerValue() : 0;
}

int ObjectSortingLink::GetOrderInLayer() {
  if (IsLinkToSortingRenderer()) return linkedSortingRenderer ? linkedSortingRenderer->sortingOrder : 0;
  return SortingProxy() ? SortingProxy()->GetOrderInLayer() : 0;
}

}  // namespace QX::Vesk::Core
