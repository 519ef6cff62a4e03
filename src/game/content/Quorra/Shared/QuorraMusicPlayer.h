#pragma once
#include "common/NamedEnum.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/BackgroundMusicPlayer.h"

namespace QX::Vesk::Quorra {

NAMED_ENUM(MusicType, General, ToyStoreStage, None = -1)

/// Plays the open place's music: the sound "BGM_" with the place's name. Some furniture can play other music for a while.
class QuorraMusicPlayer : public BackgroundMusicPlayer, public IInitializeable {
  DESCRIBED(QuorraMusicPlayer, BackgroundMusicPlayer, "QX.Vesk.Quorra.QuorraMusicPlayer")
 public:
  static QuorraMusicPlayer* Instance();  ///< null before the first place is opened

  void ToggleDayNight(bool /*day*/) override {}
  void Initialize() override { BackgroundMusicPlayer::Initialize(); }
  void PlaySceneMusic() override;
  void TryPlayMusic(const std::string& sound) { ToggleToSound(sound); }

  // These functions do nothing if Instance() returns null.
  static void PlayLoadedSceneMusic();
  static void PlayMusic(const std::string& name);
  static void PlayMusic(MusicType type);
};

}  // namespace QX::Vesk::Quorra
