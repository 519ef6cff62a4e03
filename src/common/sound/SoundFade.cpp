/*
 * Moves a source's volume towards a target, one step in each Update, and raises onFadeComplete on
 * arrival. FadeOut works on the source that the last FadeIn has set.
 */
#include "common/sound/SoundFade.h"

#include "common/sound/SoundPlayer.h"
#include "engine/time/Time.h"

namespace QXCommon::SoundInternal {

constexpr float AtOnce = 0.001f;

void SoundFade::Write(float volume) {
  if (targetAudioSource) targetAudioSource->SetVolume(volume * SoundPlayer::RelativeVolume());
}

void SoundFade::FadeIn(SoundSource* audioSrc, float targetVol, float duration, float initialVolume) {
  targetAudioSource = audioSrc;
  curState = FadeState::FadeIn;
  if (audioSrc) audioSrc->SetVolume(initialVolume);
  InitFade(targetVol, duration);
}

void SoundFade::FadeOut(float duration) {
  curState = FadeState::FadeOut;
  InitFade(0, duration);
}

void SoundFade::InitFade(float targetVol, float duration) {
  if (duration <= AtOnce) {
    doFade = false;
    Write(targetVol);
    return CallOnComplete();
  }
  targetVolume = targetVol;
  doFade = true;
  // The sign gives the direction. From 0.2 to 1 in 2 seconds, volumeDiff is 0.8 and fadeSpeed 0.4,
  // so after one second 0.4 is still to go.
  volumeDiff = targetVol - (targetAudioSource ? targetAudioSource->Volume() : 0);
  fadeSpeed = std::abs(volumeDiff / duration);
}

void SoundFade::Update() {
  if (!doFade) return;
  const float step = Time::Delta() * fadeSpeed;
  // The step is limited to the rest, so a long frame can't overshoot the target.
  volumeDiff -= Clamp(volumeDiff, -step, step);
  const bool over = std::abs(volumeDiff) <= 0.001f;
  if (over) volumeDiff = 0;
  Write(targetVolume - volumeDiff);
  if (!over) return;
  doFade = false;
  CallOnComplete();
}

}  // namespace QXCommon::SoundInternal
