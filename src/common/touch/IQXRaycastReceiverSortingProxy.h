#pragma once

namespace QXCommon {

/// Tells which of several overlapping objects is on top: the one with the higher values.
struct IQXRaycastReceiverSortingProxy {
  virtual ~IQXRaycastReceiverSortingProxy() = default;
  virtual int GetSortingLayerValue() = 0;
  virtual int GetOrderInLayer() = 0;
};

}  // namespace QXCommon
