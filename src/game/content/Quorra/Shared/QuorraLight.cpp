/*
 * Switches a light by showing one list of objects, hiding another, and running effects and the
 * veil to match. Initialize applies the starting state silently. Sounds begin once the place is
 * ready, either at once or through its OnSceneInitialized event.
 */
#include "game/content/Quorra/Shared/QuorraLight.h"

#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/LightController.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void QuorraLight::Describe(Description& d) {
  Component::Describe(d);
  d("on", on)("lightValue", lightValue)("onList", onList)("offList", offList)("light", light)("effectList", effectList);
  d("Toggle", &QuorraLight::Switch);
}

void QuorraLight::Initialize() {
  // Runs before isInit can become true, so that applying the starting state makes no sound.
  Toggle(on);
  // If there is no place, isInit stays false and the light stays silent.
  auto* place = LocalSceneManager::Find();
  if (place && place->Initialized()) isInit = true;  // the light may be initialised later than its place
  else if (place) place->OnSceneInitialized.AddOnce(this, &QuorraLight::OnSceneInitialized);
}

void QuorraLight::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &QuorraLight::OnSceneInitialized);
  isInit = true;
}

void QuorraLight::Toggle(bool isOn) {
  // An unchanged state isn't filtered out: a second Toggle(true) calls Light and plays the sound
  // again.
  on = isOn;
  for (SceneObject* object : onList) if (object) object->SetActive(on);
  for (SceneObject* object : offList) if (object) object->SetActive(!on);
  for (EffectController* effect : effectList)
    if (effect) on ? effect->Play(0) : effect->Stop();
  if (light) on ? light->Light(lightValue) : light->Dark(lightValue);
  if (isInit) PlaceSounds::Play(on ? "General_Light_On" : "General_Light_Off", Owner());
}

}  // namespace QX::Vesk::Quorra
