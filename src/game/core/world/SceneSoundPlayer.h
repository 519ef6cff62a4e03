#pragma once
#include <string>

#include "common/sound/SoundPlayer.h"

namespace QX::Vesk::Core {

/// Plays the sounds of a place. They are muted while the place is built, as putting things into areas causes sounds. Then the
/// ambient sound begins, such as birds or the sea.
class SceneSoundPlayer : public SoundPlayer {
  DESCRIBED(SceneSoundPlayer, SoundPlayer, "QX.Vesk.Core.SceneSoundPlayer")
 public:
  std::string ambientSoundName;
  bool playAmbientOnInitialized = false;

  void Initialize() override;
  void OnSceneInitialized();
  void EnableSound();  ///< unmutes the sounds, unless they are switched off in the settings
  void PlaySceneAmbient();
  void StopSceneAmbient();

 private:
  int ambientSoundId = -1;
};

}  // namespace QX::Vesk::Core
