#pragma once
#include "common/Prelude.h"
#include "engine/objects/Event.h"
#include "engine/sound/Sound.h"

namespace QXCommon::SoundInternal {

/// Changes the volume of a sound source evenly, in game time. The volumes of a fade are multiplied by SoundPlayer::RelativeVolume.
class SoundFade {
 public:
  enum class FadeState { None, FadeIn, FadeOut };
  using SoundFadeHandler = Event<FadeState>;

  SoundFadeHandler onFadeComplete;

  /// If `duration` is 0.001 seconds or less, the volume changes immediately.
  void FadeIn(SoundSource* audioSrc, float targetVol, float duration, float initialVolume);
  void FadeOut(float duration);
  void InitFade(float targetVol, float duration);
  void Update();
  void Stop() { doFade = false; }
  void CallOnComplete() { onFadeComplete.Raise(curState); }
  FadeState CurrentState() const { return curState; }  ///< state of the last fade, even if it is over

 private:
  void Write(float volume);
  Ref<SoundSource> targetAudioSource;
  float fadeSpeed = 0;   // change of volume in a second
  float targetVolume = 0;
  float volumeDiff = 0;  // volume that is still to go
  bool doFade = false;
  FadeState curState = FadeState::None;
};

}  // namespace QXCommon::SoundInternal
