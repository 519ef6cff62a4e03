#include "game/content/Quorra/Shared/ToolSound.h"

#include "game/core/scenes/helpers/SoundHelpers.h"

namespace QX::Vesk::Quorra {

void ToolSound::Play(const std::string& name, SceneObject& at) {
  Stop();
  soundID = ThingOrPlaceSounds::Play(true, name, at);
}

void ToolSound::Stop() {
  ThingOrPlaceSounds::Stop(true, soundID);
  soundID = -1;
}

}  // namespace QX::Vesk::Quorra
