#include "common/touch/QXRaycastReceiver.h"

#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics3D.h"

namespace QXCommon {

void QXRaycastReceiver::Awake() {
  if (!Get<Collider3D>() && !Get<Collider2D>()) Log::Error("Raycast receiver: " + Name() + " needs a collider");
}

}  // namespace QXCommon
