#include "game/content/Quorra/Shared/ToolSound.h"

#include "game/content/Prelude.h"
#include "game/core/items/ItemSoundManager.h"

namespace QX::Vesk::Quorra {

void ToolSound::Play(const std::string& name, SceneObject& at) {
  Stop();
  if (auto* sounds = ItemSoundManager::Instance()) soundID = sounds->PlayCustomItemSound(name, &at, true);
}

void ToolSound::Stop() {
  if (soundID == -1) return;
  if (auto* sounds = ItemSoundManager::Instance()) sounds->StopCustomItemSound(soundID);
  soundID = -1;
}

}  // namespace QX::Vesk::Quorra
