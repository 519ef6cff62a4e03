#include "common/Module.h"

#include "common/touch/QXDoubleTouchSimulator.h"
#include "common/touch/QXKeyboardTouchSimulator.h"
#include "common/touch/QXRaycastCamera.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/objects/Registry.h"

namespace QXCommon {

void RegisterCommon() {
  Registry::Add<QXRaycastCamera, QXRaycastReceiver, QXKeyboardTouchSimulator, QXDoubleTouchSimulator>();
}

}  // namespace QXCommon
