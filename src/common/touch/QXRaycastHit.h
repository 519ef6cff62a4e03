#pragma once
#include "common/touch/QXTouch.h"

namespace engine { class Camera; }

namespace QXCommon {

/// What a receiver hears: which finger, where in the world, seen through which camera.
struct QXRaycastHit {
  QXTouch* touch = nullptr;
  Vec3 worldPosition;  ///< z is 0 in the flat modes
  Ref<Camera> camera;
  Ref<QXRaycastReceiver> raycastReceiver;
};

}  // namespace QXCommon
