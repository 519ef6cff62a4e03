/*
 * Plays the title screen's sounds by name through one shared instance.
 */
#include "game/core/scenes/title/StartSceneSoundHelper.h"

#include "common/sound/SoundPlayer.h"

namespace QX::Vesk::Core {

void StartSceneSoundHelper::Describe(Description& d) {
  Component::Describe(d);
  d("soundPlayer", soundPlayer);
}

void StartSceneSoundHelper::Initialize() {
  if (soundPlayer) soundPlayer->Initialize();
  // Until a helper has registered here, Play does nothing. A later helper takes the place of an
  // earlier one.
  instance = this;
}

QXCommon::SoundPlayer* StartSceneSoundHelper::SoundPlayer() { return instance ? instance->soundPlayer.Get() : nullptr; }

void StartSceneSoundHelper::Play(const char* name) {
  if (auto* player = SoundPlayer()) player->Play(name);
}

}  // namespace QX::Vesk::Core
