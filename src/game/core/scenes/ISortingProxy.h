#pragma once
#include "common/Prelude.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"

namespace QX::Vesk::Core {

/// An object that can be moved in front of or behind others as a whole, however many renderers it has.
struct ISortingProxy : IQXRaycastReceiverSortingProxy {
  virtual void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) = 0;
};

}  // namespace QX::Vesk::Core
