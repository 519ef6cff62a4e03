#include "game/content/Quorra/Shared/ShopBackgroundNoise.h"

#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {

void ShopBackgroundNoise::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("soundName", soundName);
}

void ShopBackgroundNoise::Initialize() {
  ObjectInitializer::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ShopBackgroundNoise::OnSceneInitialized);
}

void ShopBackgroundNoise::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &ShopBackgroundNoise::OnSceneInitialized);
  PlaceSounds::Play(soundName, Owner());
}

}  // namespace QX::Vesk::Quorra
