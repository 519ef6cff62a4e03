/*
 * Switches things between two states, or raises a random event, when a scene event calls Toggle.
 * ToggleActiveHelper changes objects through SetObjectsActive, which also keeps `isActive` in
 * step, and its delayed subclass reaches the same method through InvokeHelper. ToggleActiveHelper
 * and ToggleHelper stop their previous sound before they start the next, since they remember a
 * single id. Initialize must run before Reset, because it records the state that Reset restores.
 */
#include "game/core/scenes/helpers/ToggleHelpers.h"

#include "engine/math/Random.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void ToggleActiveHelper::Describe(Description& d) {
  Component::Describe(d);
  d("isActive", isActive)("useObjectList", useObjectList)("objectList", objectList)("isStaticItem", isStaticItem);
  d("isLoopSound", isLoopSound)("ActiveSoundName", ActiveSoundName)("InactiveSoundName", InactiveSoundName);
  d("fadeout", fadeout)("effectController", effectController);
  d("Toggle", &ToggleActiveHelper::Toggle)("Reset", &ToggleActiveHelper::Reset);
}

void ToggleActiveHelper::SetObjectsActive(bool active) {
  isActive = active;
  if (!useObjectList) return Owner().SetActive(active);
  for (SceneObject* object : objectList)
    if (object) object->SetActive(active);
}

void ToggleActiveHelper::Initialize() {
  if (initialized) return;
  // A second call must not get past this, or a state changed by Toggle would become the one that
  // Reset restores.
  initialized = true;
  isActiveInDefaultState = isActive;
  SetObjectsActive(isActive);
}

void ToggleActiveHelper::Toggle() {
  SetObjectsActive(!isActive);
  const bool isItem = !isStaticItem;
  // Must come before the next line, which overwrites the old id. The fade-out time has no effect
  // on things, as ThingOrPlaceSounds::Stop passes it on only for places.
  ThingOrPlaceSounds::Stop(isItem, soundID, isLoopSound ? fadeout : -1);
  // `isActive` already holds the new state here, so showing the objects plays `ActiveSoundName`.
  soundID = ThingOrPlaceSounds::Play(isItem, isActive ? ActiveSoundName : InactiveSoundName, Owner());
  if (effectController) isActive ? effectController->Play(0) : effectController->Stop();
}

void ToggleActiveHelper::Reset() { SetObjectsActive(isActiveInDefaultState); }

void ToggleDelayActiveHelper::Describe(Description& d) {
  ToggleActiveHelper::Describe(d);
  d("delayActiveTime", delayActiveTime)("delayDisactiveTime", delayDisactiveTime)("Toggle", &ToggleDelayActiveHelper::Toggle);
}

void ToggleDelayActiveHelper::Toggle() {
  // `isActive` changes only when the delay ends, so a Toggle during the wait picks the same
  // direction again instead of reversing it.
  const float delay = isActive ? delayDisactiveTime : delayActiveTime;
  if (delay <= 0) return isActive ? DeactivateObjects() : ActivateObjects();
  (isActive ? isSettingDisactive : isSettingActive) = true;
  auto& pending = isActive ? pendingDisactive : pendingActive;
  // Without this the earlier call would still come. With a delay of 2 seconds and toggles at 0 and
  // 1, the objects change at 3, not at 2.
  InvokeHelper::CancelInvoke(pending);
  // InvokeHelper works even if this component has deactivated its own object.
  pending = InvokeHelper::Invoke(this, isActive ? &ToggleDelayActiveHelper::DeactivateObjects : &ToggleDelayActiveHelper::ActivateObjects, delay);
}

void ToggleDelayActiveHelper::ActivateObjects() {
  SetObjectsActive(true);
  isSettingActive = false;
}

void ToggleDelayActiveHelper::DeactivateObjects() {
  SetObjectsActive(false);
  isSettingDisactive = false;
}

void ToggleHelper::Describe(Description& d) {
  Component::Describe(d);
  d("toggleOn", toggleOn)("toggleOff", toggleOff)("onSound", onSound)("offSound", offSound)("isToggleOn", isToggleOn)("IsItem", IsItem);
  d("Toggle", &ToggleHelper::Toggle);
}

void ToggleHelper::Toggle() {
  // Flipped before the events, so their handlers see the new state.
  isToggleOn = !isToggleOn;
  isToggleOn ? toggleOn() : toggleOff();
  ThingOrPlaceSounds::Stop(IsItem, soundID);
  soundID = ThingOrPlaceSounds::Play(IsItem, isToggleOn ? onSound : offSound, Owner());
}

void ToggleRandomHelper::Describe(Description& d) {
  Component::Describe(d);
  d("toggle", toggle)("Toggle", &ToggleRandomHelper::Toggle);
}

void ToggleRandomHelper::Toggle() {
  // The index must stay below size(): 0, 1 or 2 for three events. An empty list has no valid
  // index, hence the check.
  if (!toggle.empty()) toggle[Random::Range(0, static_cast<int>(toggle.size()))]();
}

}  // namespace QX::Vesk::Core
