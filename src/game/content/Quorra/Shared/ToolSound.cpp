#include "game/content/Quorra/Shared/ToolSound.h"

#include "game/content/Ostrel/Shared/SoundHelpers.h"

namespace QX::Vesk::Quorra {

void ToolSound::Play(const std::string& name, SceneObject& at) {
  Stop();
  soundID = Ostrel::ThingOrPlaceSounds::Play(true, name, at);
}

void ToolSound::Stop() {
  Ostrel::ThingOrPlaceSounds::Stop(true, soundID);
  soundID = -1;
}

}  // namespace QX::Vesk::Quorra
