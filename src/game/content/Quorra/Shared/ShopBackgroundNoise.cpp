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
  if (place && place->Initialized()) Play();  // this component may be initialised later than its place
  else if (place) place->OnSceneInitialized.AddOnce(this, &ShopBackgroundNoise::OnSceneInitialized);
}

void ShopBackgroundNoise::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &ShopBackgroundNoise::OnSceneInitialized);
  Play();
}

void ShopBackgroundNoise::Play() {
  // Without a position, the noise is equally loud on all floors.
  if (auto* sounds = PlaceSounds::Player()) sounds->Play(soundName);
}

}  // namespace QX::Vesk::Quorra
