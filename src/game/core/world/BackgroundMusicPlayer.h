#pragma once
#include <optional>
#include <string>

#include "engine/objects/Component.h"
#include "game/core/world/IMusicPlayer.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// What the music of all packs does: one loop at a time. It stops while a place is loaded, and while instruments or
/// anything else make their own.
/// The first place of a run makes it from its template, and it stays. Each pack says what is played where.
class BackgroundMusicPlayer : public Component, public IMusicPlayer {
  DESCRIBED(BackgroundMusicPlayer, Component, "QX.Vesk.Core.BackgroundMusicPlayer")
 public:
  static BackgroundMusicPlayer* Current();  ///< null before the first place

  void Instantiate() const override;
  void Initialize();
  virtual void PlaySceneMusic() = 0;              ///< of the scene that has just been opened
  void ToggleToSound(const std::string& sound);   ///< the same one plays on
  void StopCurrentMusic(bool cleanSoundName);
  void SetCurrentMusicVolume(float share);        ///< of its own, for what plays now, at once

  // Whoever makes music of its own calls them in turns.
  void OnInstrumentMusicStart();
  void OnInstrumentMusicStop();                   ///< after the last of them the music begins anew
  void OnTuneAlone(bool begins) { begins ? OnInstrumentMusicStart() : OnInstrumentMusicStop(); }

 private:
  void OnLoadingAnimationInStart() { StopCurrentMusic(true); }
  Ref<SoundPlayer> soundPlayer;
  std::optional<int> currentSoundID;
  std::string currentSoundName;                   // kept while instruments silence it
  int playingInstrument = 0;                      // how many
};

}  // namespace QX::Vesk::Core
