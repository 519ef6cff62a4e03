#pragma once

namespace QXCommon {

/// Tells which of several overlapping objects lies on top. Higher is in front.
struct IQXRaycastReceiverSortingProxy {
  virtual ~IQXRaycastReceiverSortingProxy() = default;
  virtual int GetSortingLayerValue() = 0;
  virtual int GetOrderInLayer() = 0;
};

}  // namespace QXCommon
