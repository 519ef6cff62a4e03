#pragma once
#include <optional>
#include <string>

#include "engine/objects/Component.h"
#include "game/core/world/IMusicPlayer.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// The music of a pack: one loop at a time, chosen by the place and the time of day. It stops while a place is
/// loaded, and while instruments play. The first place of a run makes it from its template, and it stays.
class VeskMusicPlayer : public Component, public IMusicPlayer {
  DESCRIBED(VeskMusicPlayer, Component, "QX.Vesk.Core.VeskMusicPlayer")
 public:
  static constexpr const char* SOUND_BGM_DAY = "BGM_Day";
  static constexpr const char* SOUND_BGM_NIGHT = "BGM_Night";
  static constexpr const char* SOUND_SPLASHSCREEN = "BGM_SplashScreen";
  static constexpr const char* SOUND_SHARED_OSTREL = "BGM_SharedOstrel";

  static VeskMusicPlayer* IMusicPlayerInsance();  ///< the live one; null before the first place

  void Instantiate() const override;
  void ToggleDayNight(bool day) override;
  void Initialize();
  virtual void PlayLoadedSceneMusic();
  /// A pack may have a tune for each place.
  virtual void PlayBackgroundSound(const std::string& sceneName);
  void PlaySplashScreenSound() { ToggleToSound(SOUND_SPLASHSCREEN); }
  void ToggleToSound(const std::string& sound);   ///< the same one plays on
  void StopCurrentMusic(bool cleanSoundName);

  void OnInstrumentMusicStart();
  void OnInstrumentMusicStop();                   ///< the music begins anew

 private:
  void OnLoadingAnimationInStart() { StopCurrentMusic(true); }
  Ref<SoundPlayer> soundPlayer;
  std::optional<int> currentSoundID;
  std::string currentSoundName;                   // kept while instruments silence it
  bool playingInstrument = false, day = true;
};

}  // namespace QX::Vesk::Core
