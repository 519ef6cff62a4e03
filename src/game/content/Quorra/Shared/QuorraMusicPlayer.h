#pragma once
#include "common/NamedEnum.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/BackgroundMusicPlayer.h"

namespace QX::Vesk::Quorra {

NAMED_ENUM(MusicType, General, ToyStoreStage, None = -1)

/// The music of this pack. Each place has a tune of its own, the same by day and by night: "BGM_" and its name. Some
/// props play another one meanwhile.
class QuorraMusicPlayer : public BackgroundMusicPlayer, public IInitializeable {
  DESCRIBED(QuorraMusicPlayer, BackgroundMusicPlayer, "QX.Vesk.Quorra.QuorraMusicPlayer")
 public:
  static QuorraMusicPlayer* Instance();  ///< null before the first place

  void ToggleDayNight(bool /*day*/) override {}
  void Initialize() override { BackgroundMusicPlayer::Initialize(); }
  void PlaySceneMusic() override;
  void TryPlayMusic(const std::string& sound) { ToggleToSound(sound); }

  // Nothing happens while there is no player.
  static void PlayLoadedSceneMusic();
  static void PlayMusic(const std::string& name);
  static void PlayMusic(MusicType type);
};

}  // namespace QX::Vesk::Quorra
