#pragma once
#include "common/Prelude.h"
#include "engine/math/Color.h"
#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"

namespace QXCommon {

enum class QXRaycastMode {
  Raycast2D = 20,        ///< the first 2D collider that is hit
  Raycast2DSorted = 21,  ///< the topmost 2D collider, according to IQXRaycastReceiverSortingProxy
  Raycast3D = 30,
};
const EnumInfo& EnumOf(QXRaycastMode);

/// Lets fingers touch what the camera on the same object shows.
class QXRaycastCamera : public Component {
  DESCRIBED(QXRaycastCamera, Component, "QXCommon.QXRaycastCamera")
 public:
  float rayDistance = 1000;
  LayerMask mask;
  bool blockedByUI = true;  ///< ignores touches over a UI element
  bool debugRay = true;
  Color debugColor;
  QXRaycastMode raycastMode = QXRaycastMode::Raycast3D;

  void Start() override;
  void OnDestroy() override;
};

}  // namespace QXCommon
