#pragma once
#include "common/Prelude.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"

namespace QX::Vesk::Core {

/// Something that can be moved in depth as one, however many renderers it has.
struct ISortingProxy : IQXRaycastReceiverSortingProxy {
  virtual void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) = 0;
};

}  // namespace QX::Vesk::Core
