#include "game/content/Quorra/Shared/ShopBackgroundNoise.h"

#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {

void ShopBackgroundNoise::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("soundName", soundName);
}

void ShopBackgroundNoise::Initialize() {
  ObjectInitializer::Initialize();
  auto* place = LocalSceneManager::Find();
  if (place && place->Initialized()) Play();  // it can be the first of all to start, or the last
  else if (place) place->OnSceneInitialized.AddOnce(this, &ShopBackgroundNoise::OnSceneInitialized);
}

void ShopBackgroundNoise::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &ShopBackgroundNoise::OnSceneInitialized);
  Play();
}

void ShopBackgroundNoise::Play() {
  if (auto* sounds = PlaceSounds::Player()) sounds->Play(soundName);  // on all floors alike
}

}  // namespace QX::Vesk::Quorra
