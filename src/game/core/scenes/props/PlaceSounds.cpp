#include "game/core/scenes/props/PlaceSounds.h"

#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {

SoundPlayer* PlaceSounds::Player() {
  auto* place = LocalSceneManager::Find();
  return place ? place->SoundPlayer() : nullptr;
}

int PlaceSounds::Play(const std::string& name, SceneObject& at) {
  auto* player = name.empty() ? nullptr : Player();
  return player ? player->Play(name, &at) : -1;
}

void PlaceSounds::Stop(int id, float fadeOut) {
  if (auto* player = id == -1 ? nullptr : Player()) player->Stop(id, fadeOut);
}

}  // namespace QX::Vesk::Core
