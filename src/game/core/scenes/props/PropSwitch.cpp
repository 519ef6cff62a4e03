#include "game/core/scenes/props/PropSwitch.h"

#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {

void PropSwitch::Describe(Description& d) {
  Component::Describe(d);
  d("isOn", isOn)("whenOn", whenOn)("whenOff", whenOff)("soundOn", soundOn)("soundOff", soundOff);
  d("Toggle", &PropSwitch::Toggle);
}

void PropSwitch::Toggle() {
  isOn = !isOn;
  Show();
  const std::string& sound = isOn ? soundOn : soundOff;
  auto* place = sound.empty() ? nullptr : LocalSceneManager::Find();
  if (place && place->soundPlayer) place->soundPlayer->Play(sound, &Owner());
}

void PropSwitch::Show() {
  for (SceneObject* object : whenOn)
    if (object) object->SetActive(isOn);
  for (SceneObject* object : whenOff)
    if (object) object->SetActive(!isOn);
}

}  // namespace QX::Vesk::Core
