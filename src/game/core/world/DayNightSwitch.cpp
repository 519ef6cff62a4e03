/*
 * Passes a tap on to the place's DayNightController, which is looked up at each tap instead of
 * being stored. Without a place or a controller, the tap does nothing.
 */
#include "game/core/world/DayNightSwitch.h"

#include "common/touch/QXRaycastReceiver.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {

void DayNightSwitch::Start() {
  if (auto* receiver = Get<QXRaycastReceiver>())
    receiver->OnTouchAndRelease.AddOnce(this, &DayNightSwitch::OnTouchAndRelease);
}

void DayNightSwitch::OnTouchAndRelease() {
  auto* place = LocalSceneManager::Find();
  if (auto* sky = place ? place->DayNightController() : nullptr) sky->OnTouch();
}

}  // namespace QX::Vesk::Core
