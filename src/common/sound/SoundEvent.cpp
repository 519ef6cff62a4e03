#include "common/sound/SoundEvent.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <utility>

#include "common/sound/MusicKey.h"
#include "common/sound/SoundBackground.h"
#include "common/sound/SoundChance.h"
#include "common/sound/SoundPlayer.h"
#include "common/sound/UnaskedSound.h"
#include "engine/time/Time.h"

namespace QXCommon::SoundInternal {
namespace {

constexpr double OneMoment = 0.05;  // seconds within which sounds count as simultaneous
// Seconds until a mixed-in sound, such as a bird, first plays (FirstFrom to RarelyTo) and is repeated (RarelyFrom to RarelyTo).
constexpr float RarelyFrom = 34, RarelyTo = 90, FirstFrom = 4;
constexpr float Unheard = 0.03f;    // a distant sound counts as unheard below this share of its volume
constexpr float Farthest = 0.55f;   // a mixed-in sound gets a random share of its volume, at least this one, as if far away

constexpr double LongAgo = std::numeric_limits<double>::lowest();
std::weak_ptr<double> newestTune;

float PitchInKey() { return std::exp2(static_cast<float>(MusicKey::Semitones()) / 12); }

}  // namespace

void SoundEvent::Start(int id, QXCommon::Sound aSound, SceneObject* parent, Vec3 where, bool mute) {
  sound = std::move(aSound);
  SoundInfo& info = *sound.soundInfo;
  name = info.Name();
  eventID = id;
  attachPoint = parent;
  position = where;
  targetVolume = info.GetVolume();
  isDelaying = info.delayAtStart > 0;
  isHidden = false;
  startTime = Time::Real();
  const bool isNews = !mute && !(info.looping && UnaskedSound::IsInScope());
  inFrontSince = std::make_shared<double>(isNews ? startTime : LongAgo);
  SoundSource* source = sound.audioSource;
  if (!source) return;
  SetPosition(position);
  source->clip = sound.isUnasked ? info.GetAudioClipUnasked() : info.GetAudioClip();
  source->SetVolume(targetVolume);
  source->SetLoop(info.looping);
  source->SetPitch(info.inKey ? PitchInKey() : info.randomPitch ? info.GetRandomPitch() : 1);
  source->shade = info.NextShade();
  if (sound.isUnasked) source->shade.volume *= SoundChance::Range(Farthest, 1);
  ToggleMute(mute);
  if (!info.keys.empty()) MusicKey::Follow(sound.soundInfo, *source);
  amongAt.clear();
  for (size_t i = 0; i < info.among.size(); ++i) amongAt.push_back(startTime + SoundChance::Range(FirstFrom, RarelyTo));
  if (info.alone && isNews) ComeToFront();
  WantMusic(!info.alone || !isNews);
  if (parent && UnaskedSound::IsInScope()) {
    const float share = SoundBackground::UnaskedVolume(parent->Position().XY());
    Soften(share < Unheard || info.TryTakeTurn() ? share : 0);
  } else {
    info.NoteAskedFor();
  }
  if (!info.entries.empty()) source->SetTime(info.NextEntry());
  UpdateBackgroundVolume();
  // The fade begins first, or the sound's first moment would have full volume.
  fade.FadeIn(source, source->Volume(), info.fading ? info.fadeInTime : 0, 0);
  if (!isDelaying) source->Play();
}

bool SoundEvent::HasJustBegun() const { return Time::Real() - startTime < OneMoment; }

void SoundEvent::Soften(float share) {
  if (sound.audioSource) sound.audioSource->shade.volume *= share;
}

void SoundEvent::Update() {
  SoundSource* source = sound.audioSource;
  if (isDelaying) {
    if (Time::Real() - startTime < sound.soundInfo->delayAtStart) return;
    isDelaying = false;
    if (source) source->Play();
    return;
  }
  if (!source || (!source->Loop() && !source->IsPlaying())) {
    fade.Stop();
    attachPoint = nullptr;
    WantMusic(true);
    CallOnComplete();
  }
  fade.Update();
  if (attachPoint) SetPosition(attachPoint->Position());
  UpdateBackgroundVolume();
}

/// Gives this tune its full volume, and lets the previous one become soft. A looping tune becomes soft by itself after some time.
void SoundEvent::ComeToFront() {
  const auto before = newestTune.lock();
  if (before && before != inFrontSince) *before = std::min(*before, Time::Real() - SoundBackground::AloneInFront);
  newestTune = inFrontSince;
  *inFrontSince = sound.soundInfo->looping ? Time::Real() : std::numeric_limits<double>::max();
}

void SoundEvent::JoinTune(const SoundEvent& other) {
  const bool isNews = *inFrontSince != LongAgo;
  inFrontSince = other.inFrontSince;
  if (isNews) ComeToFront();
}

/// Silences the loops and tunes of things that are hidden or inactive. Once the thing is seen again, they are as loud as new ones.
void SoundEvent::NoticeHiding() {
  const bool hides = attachPoint->IsHidden() || !attachPoint->IsActive();
  if (hides == isHidden || IsFadingOut()) return;
  isHidden = hides;
  ToggleMute(isSwitchedOff);
  if (hides) return;
  if (sound.soundInfo->alone) ComeToFront();
  else *inFrontSince = Time::Real();
}

/// Makes loops and tunes softer after some time, and when they are out of view. A loop keeps its volume while a finger touches the
/// thing that plays it.
void SoundEvent::UpdateBackgroundVolume() {
  SoundSource* source = sound.audioSource;
  const bool isAlone = sound.soundInfo->alone;
  if (!source || !attachPoint || !(source->Loop() || isAlone)) return;
  NoticeHiding();
  if (!isAlone && (sound.soundInfo->played || SoundBackground::IsInUse(*attachPoint))) *inFrontSince = Time::Real();
  const auto secondsOn = static_cast<float>(std::clamp(Time::Real() - *inFrontSince, -1.0, 1e6));
  const bool isInFront = isAlone && SoundBackground::IsInFront(secondsOn);
  if (source->Loop() || !isInFront) source->shade.volume = SoundBackground::LoopVolume(secondsOn, attachPoint->Position().XY(), isAlone);
  if (isAlone && !IsFadingOut()) WantMusic(!isInFront || source->Mute());
}

void SoundEvent::WantMusic(bool wanted) {
  if (wanted != std::exchange(wantsMusic, wanted)) SoundPlayer::onTuneAlone.Raise(!wanted);
}

std::shared_ptr<SoundInfo> SoundEvent::TakeDueSound() {
  for (size_t i = 0; i < amongAt.size(); ++i) {
    if (Time::Real() < amongAt[i] || IsFadingOut()) continue;
    amongAt[i] = Time::Real() + SoundChance::Range(RarelyFrom, RarelyTo);
    return sound.soundInfo->among[i];
  }
  return nullptr;
}

void SoundEvent::Stop(float fadeout) {
  fade.onFadeComplete.AddOnce(this, &SoundEvent::OnFadeComplete);
  if (sound.audioSource) sound.soundInfo->StoppedAt(sound.audioSource->Time());
  WantMusic(true);
  if (fadeout == -1) fadeout = sound.soundInfo->fading ? sound.soundInfo->fadeOutTime : 0;
  fade.FadeOut(fadeout);
}

void SoundEvent::OnFadeComplete(SoundFade::FadeState state) {
  fade.onFadeComplete.Remove(this, &SoundEvent::OnFadeComplete);
  if (state != SoundFade::FadeState::FadeOut) return;
  attachPoint = nullptr;
  CallOnComplete();
}

void SoundEvent::Mute(float fadeout) { fade.FadeOut(fadeout == -1 ? 0 : fadeout); }
void SoundEvent::UnMute(float fadein) {
  *inFrontSince = Time::Real();
  fade.FadeIn(sound.audioSource, targetVolume, fadein == -1 ? 0 : fadein, GetVolume());
}

void SoundEvent::SetVolume(float volume, bool stopFade) {
  if (stopFade) fade.Stop();
  if (sound.audioSource) sound.audioSource->SetVolume(SoundPlayer::RelativeVolume() * volume);
}
float SoundEvent::GetVolume() const { return sound.audioSource ? sound.audioSource->Volume() : 0; }
void SoundEvent::SetPitch(float pitch) {
  if (sound.audioSource) sound.audioSource->SetPitch(pitch);
}
void SoundEvent::ToggleMute(bool mute) {
  isSwitchedOff = mute;
  if (sound.audioSource) sound.audioSource->SetMute(isSwitchedOff || isHidden);
}
void SoundEvent::SetPosition(Vec3 to) {
  if (sound.audioSource) sound.audioSource->Owner().SetPosition(to);
}

void SoundEvent::SetNormalizedTime(float normalizedTime) {
  SoundSource* source = sound.audioSource;
  if (source && source->clip) source->SetTime(source->clip->Length() * normalizedTime);
}
float SoundEvent::GetNormalizedTime() const {
  const SoundSource* source = sound.audioSource;
  const float length = source && source->clip ? source->clip->Length() : 0;
  return length > 0 ? source->Time() / length : 0;
}

void SoundEvent::Forget() {
  onComplete.Clear();
  fade.onFadeComplete.Clear();
  fade = {};  // forgets the source, which other sounds will use
  attachPoint = nullptr;
  inFrontSince = nullptr;
  sound = {};
}

}  // namespace QXCommon::SoundInternal
