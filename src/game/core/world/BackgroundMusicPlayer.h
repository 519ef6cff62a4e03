#pragma once
#include <optional>
#include <string>

#include "engine/objects/Component.h"
#include "game/core/world/IMusicPlayer.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// Plays background music in a loop. The music stops while a place is loaded, and while instruments or other things play their own.
/// Each pack has a subclass that chooses the music for its places.
///
/// The first place creates the player from a template. It stays when the scene changes.
class BackgroundMusicPlayer : public Component, public IMusicPlayer {
  DESCRIBED(BackgroundMusicPlayer, Component, "QX.Vesk.Core.BackgroundMusicPlayer")
 public:
  static BackgroundMusicPlayer* Current();  ///< null until the first place is opened

  void Instantiate() const override;
  void Initialize();
  virtual void PlaySceneMusic() = 0;              ///< starts the music of the scene that was just opened
  void ToggleToSound(const std::string& sound);   ///< replaces the music, unless it is the same
  void StopCurrentMusic(bool cleanSoundName);
  /// Sets the volume as a share of the music's usual volume. This share is kept until the next place is loaded.
  void SetCurrentMusicVolume(float share);

  // Called when an instrument or another thing begins and ends its own music.
  void OnInstrumentMusicStart();
  void OnInstrumentMusicStop();                   ///< starts the background music again if no other instrument plays
  void OnTuneAlone(bool begins) { begins ? OnInstrumentMusicStart() : OnInstrumentMusicStop(); }

 private:
  void OnLoadingAnimationInStart() { StopCurrentMusic(true), volumeShare = 1; }
  Ref<SoundPlayer> soundPlayer;
  std::optional<int> currentSoundID;
  std::string currentSoundName;                   // kept while instruments play instead
  float volumeShare = 1;
  int playingInstrument = 0;                      // how many instruments and other things play music now
};

}  // namespace QX::Vesk::Core
