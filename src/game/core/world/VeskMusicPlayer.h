#pragma once
#include "game/core/world/BackgroundMusicPlayer.h"

namespace QX::Vesk::Core {

/// Plays a game's background music: one tune for the day and one for the night in all its places.
class VeskMusicPlayer : public BackgroundMusicPlayer {
  DESCRIBED(VeskMusicPlayer, BackgroundMusicPlayer, "QX.Vesk.Core.VeskMusicPlayer")
 public:
  static constexpr const char* SOUND_BGM_DAY = "BGM_Day";
  static constexpr const char* SOUND_BGM_NIGHT = "BGM_Night";
  static constexpr const char* SOUND_SPLASHSCREEN = "BGM_SplashScreen";
  static constexpr const char* SOUND_SHARED_OSTREL = "BGM_SharedOstrel";

  static VeskMusicPlayer* IMusicPlayerInsance();  ///< the current music player; null if there is none of this class

  void ToggleDayNight(bool day) override;
  void PlaySceneMusic() override { PlayLoadedSceneMusic(); }
  virtual void PlayLoadedSceneMusic();
  /// Override this if each place of a pack has its own music.
  virtual void PlayBackgroundSound(const std::string& sceneName);
  void PlaySplashScreenSound() { ToggleToSound(SOUND_SPLASHSCREEN); }

 private:
  bool day = true;
};

}  // namespace QX::Vesk::Core
