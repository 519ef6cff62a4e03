#include "game/core/world/DayNightSwitch.h"

#include "common/touch/QXRaycastReceiver.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {

void DayNightSwitch::Start() {
  if (auto* receiver = Get<QXRaycastReceiver>())
    receiver->OnTouchAndRelease.AddOnce(this, &DayNightSwitch::OnTouchAndRelease);
}

void DayNightSwitch::OnTouchAndRelease() {
  auto* place = LocalSceneManager::Find();
  auto* sky = place ? place->DayNightController() : nullptr;
  if (!sky) return;
  const auto before = sky->GetTimeState();
  sky->OnTouch();
  if (sky->GetTimeState() != before) PlaceSounds::Play("StarChime", Owner());
}

}  // namespace QX::Vesk::Core
