#include "game/core/world/DayNightSwitch.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float TapDistance = 0.03f;  // of the screen's width

}  // namespace

void DayNightSwitch::Start() {
  auto* receiver = Get<QXRaycastReceiver>();
  if (!receiver) return;
  receiver->OnTouch.AddOnce(this, &DayNightSwitch::OnTouch);
  receiver->OnTouchAndRelease.AddOnce(this, &DayNightSwitch::OnTouchAndRelease);
}

void DayNightSwitch::OnTouch(QXRaycastHit hit) { startPosition = hit.touch->touchPosition; }

void DayNightSwitch::OnTouchAndRelease(QXRaycastHit hit) {
  if (Distance(hit.touch->touchPosition, startPosition) > TapDistance * static_cast<float>(Screen::Width())) return;
  auto* place = LocalSceneManager::Find();
  if (auto* sky = place ? place->DayNightController() : nullptr) sky->OnTouch();
}

}  // namespace QX::Vesk::Core
