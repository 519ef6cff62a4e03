/*
 * Remembers the id of one sound, so that starting another stops the previous one first.
 */
#include "game/content/Quorra/Shared/ToolSound.h"

#include "game/core/scenes/helpers/SoundHelpers.h"

namespace QX::Vesk::Quorra {

void ToolSound::Play(const std::string& name, SceneObject& at) {
  Stop();
  soundID = ThingSounds::Play(name, at);
}

void ToolSound::Stop() {
  ThingSounds::Stop(soundID);
  soundID = -1;
}

}  // namespace QX::Vesk::Quorra
