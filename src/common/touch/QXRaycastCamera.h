#pragma once
#include "common/Prelude.h"
#include "engine/math/Color.h"
#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"

namespace QXCommon {

enum class QXRaycastMode {
  Raycast2D = 20,        ///< the first flat collider
  Raycast2DSorted = 21,  ///< the topmost flat collider, by IQXRaycastReceiverSortingProxy
  Raycast3D = 30,
};
const EnumInfo& EnumOf(QXRaycastMode);

/// Lets touches reach what the camera on this object sees.
class QXRaycastCamera : public Component {
  DESCRIBED(QXRaycastCamera, Component, "QXCommon.QXRaycastCamera")
 public:
  float rayDistance = 1000;
  LayerMask mask;
  bool blockedByUI = true;  ///< touches over a UI element don't go through
  bool debugRay = true;
  Color debugColor;
  QXRaycastMode raycastMode = QXRaycastMode::Raycast3D;

  void Start() override;
  void OnDestroy() override;
};

}  // namespace QXCommon
