/*
 * Flips a flag at each toggle, activates one list of objects and deactivates the other to match,
 * and plays the sound of the new state; initialization matches the objects to the flag without a
 * sound.
 */
#include "game/core/scenes/props/PropSwitch.h"

#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {

void PropSwitch::Describe(Description& d) {
  Component::Describe(d);
  d("isOn", isOn)("whenOn", whenOn)("whenOff", whenOff)("soundOn", soundOn)("soundOff", soundOff);
  d("Toggle", &PropSwitch::Toggle);
}

void PropSwitch::Toggle() {
  isOn = !isOn;
  Show();
  PlaceSounds::Play(isOn ? soundOn : soundOff, Owner());
}

void PropSwitch::Show() {
  for (SceneObject* object : whenOn)
    if (object) object->SetActive(isOn);
  for (SceneObject* object : whenOff)
    if (object) object->SetActive(!isOn);
}

}  // namespace QX::Vesk::Core
