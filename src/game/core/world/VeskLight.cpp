/*
 * Switches a lamp's two pictures and its effect together, and reports each change to the callback
 * given to Initialize. Sounds begin only after the scene has reported that it is initialized.
 */
#include "game/core/world/VeskLight.h"

#include "common/touch/QXRaycastReceiver.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void VeskLight::Describe(Description& d) {
  Component::Describe(d);
  d("receiver", receiver)("onSVG", onSVG)("offSVG", offSVG)("effect", effect)("on", on)("weight", weight);
  d("followsNight", followsNight);
}

VeskLightInfo VeskLight::Initialize(ToggleCallback toggleCallBack) {
  // The callback stays empty during this first ToggleLight. The caller gets the state from the
  // returned info, and a report as well could count the lamp twice.
  ToggleDelegate = {};
  ToggleLight(on);
  ToggleDelegate = std::move(toggleCallBack);
  if (receiver) receiver->OnTouchAndRelease.AddOnce(this, &VeskLight::HandleOnTouch);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &VeskLight::OnSceneInitialized);
  return {on, weight};
}

void VeskLight::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &VeskLight::OnSceneInitialized);
  isInit = true;
}

void VeskLight::ToggleLight(bool toOn) {
  on = toOn;
  if (onSVG) onSVG->SetEnabled(on);
  if (offSVG) offSVG->SetEnabled(!on);
  // The effect's object is still active for Stop, and active again before Play.
  if (effect) {
    if (!on) effect->Stop();
    effect->Owner().SetActive(on);
    if (on) effect->Play();
  }
  if (ToggleDelegate) ToggleDelegate({on, weight});
  if (isInit) PlaceSounds::Play(on ? "General_Light_On" : "General_Light_Off", Owner());
}

}  // namespace QX::Vesk::Core
