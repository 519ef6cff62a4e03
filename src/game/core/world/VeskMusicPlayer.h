#pragma once
#include "game/core/world/BackgroundMusicPlayer.h"

namespace QX::Vesk::Core {

/// The music of a pack whose places share it: chosen by the time of day.
class VeskMusicPlayer : public BackgroundMusicPlayer {
  DESCRIBED(VeskMusicPlayer, BackgroundMusicPlayer, "QX.Vesk.Core.VeskMusicPlayer")
 public:
  static constexpr const char* SOUND_BGM_DAY = "BGM_Day";
  static constexpr const char* SOUND_BGM_NIGHT = "BGM_Night";
  static constexpr const char* SOUND_SPLASHSCREEN = "BGM_SplashScreen";
  static constexpr const char* SOUND_SHARED_OSTREL = "BGM_SharedOstrel";

  static VeskMusicPlayer* IMusicPlayerInsance();  ///< the live one; null before the first place

  void ToggleDayNight(bool day) override;
  void PlaySceneMusic() override { PlayLoadedSceneMusic(); }
  virtual void PlayLoadedSceneMusic();
  /// A pack may have a tune for each place.
  virtual void PlayBackgroundSound(const std::string& sceneName);
  void PlaySplashScreenSound() { ToggleToSound(SOUND_SPLASHSCREEN); }

 private:
  bool day = true;
};

}  // namespace QX::Vesk::Core
