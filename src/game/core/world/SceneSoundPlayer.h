#pragma once
#include <string>

#include "common/sound/SoundPlayer.h"

namespace QX::Vesk::Core {

/// The sounds of a place. Nothing is heard before it is seen, however much falls into its place; then its background
/// begins: birds, a fire, the sea. What runs on is heard from then on, too.
class SceneSoundPlayer : public SoundPlayer {
  DESCRIBED(SceneSoundPlayer, SoundPlayer, "QX.Vesk.Core.SceneSoundPlayer")
 public:
  std::string ambientSoundName;
  bool playAmbientOnInitialized = false;

  void Initialize() override;
  void OnSceneInitialized();
  void EnableSound();  ///< as far as the grown-ups allow it
  void PlaySceneAmbient();
  void StopSceneAmbient();

 private:
  int ambientSoundId = -1;
};

}  // namespace QX::Vesk::Core
