#pragma once
#include "common/touch/QXTouch.h"

namespace engine { class Camera; }

namespace QXCommon {

/// A touch on a receiver: the finger, the touched point in the world, and the camera that shows it.
struct QXRaycastHit {
  QXTouch* touch = nullptr;
  Vec3 worldPosition;  ///< `z` is 0 in the 2D modes
  Ref<Camera> camera;
  Ref<QXRaycastReceiver> raycastReceiver;
};

}  // namespace QXCommon
