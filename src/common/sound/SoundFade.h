#pragma once
#include "common/Prelude.h"
#include "engine/objects/Event.h"
#include "engine/sound/Sound.h"

namespace QXCommon::SoundInternal {

/// Moves the volume of one source evenly to a goal, in game time. All it writes is multiplied by
/// SoundPlayer::RelativeVolume.
class SoundFade {
 public:
  enum class FadeState { None, FadeIn, FadeOut };
  using SoundFadeHandler = Event<FadeState>;

  SoundFadeHandler onFadeComplete;

  /// 0.001 seconds or less act at once.
  void FadeIn(SoundSource* audioSrc, float targetVol, float duration, float initialVolume);
  void FadeOut(float duration);
  void InitFade(float targetVol, float duration);
  void Update();
  void Stop() { doFade = false; }
  void CallOnComplete() { onFadeComplete.Raise(curState); }
  FadeState CurrentState() const { return curState; }  ///< of the last fade begun, even when it is over

 private:
  void Write(float volume);
  Ref<SoundSource> targetAudioSource;
  float fadeSpeed = 0;   // volume a second
  float targetVolume = 0;
  float volumeDiff = 0;  // what is left to go
  bool doFade = false;
  FadeState curState = FadeState::None;
};

}  // namespace QXCommon::SoundInternal
