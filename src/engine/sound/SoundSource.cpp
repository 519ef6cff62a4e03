/*
 * Holds the state of one sound in the game and passes its starts and ends to SoundEngine, which
 * assigns the voices. The source keeps its own time, so it can play on without a voice and resume
 * after a pause.
 */
#include "engine/sound/Sound.h"
#include "engine/sound/SoundDevice.h"

namespace engine {

void SoundSource::Describe(Description& d) {
  Component::Describe(d);
  d("clip", clip)("playOnStart", playOnStart)("volume", volume)("pitch", pitch)("loop", loop)("mute", mute);
  d("Play", &SoundSource::Play)("Pause", &SoundSource::Pause)("Stop", &SoundSource::Stop);
}

void SoundSource::Play() {
  if (!clip || !Enabled() || !Owner().IsActive()) return;
  // Only a paused source with the same clip keeps its time. Playing it while it already plays
  // starts it from the beginning.
  if (playing || current != clip) time = 0;
  if (!playing) group = 0;
  current = clip;
  SetVolume(volume);  // limits both values, as data files may contain anything
  SetPitch(pitch);
  SoundEngine::Begin(*this);
}

void SoundSource::Pause() {
  if (playing) SoundEngine::End(*this);
}

void SoundSource::Stop() {
  if (playing) SoundEngine::End(*this);
  time = 0;
  current = nullptr;
}

void SoundSource::SetTime(float seconds) {
  if (!clip) return;
  // The voice still plays the old clip, so it must be given up before `current` changes.
  if (playing && current != clip) Stop();
  current = clip;
  time = Clamp(seconds, 0, clip->Length());
  if (voice >= 0) SoundDevice::Seek(voice, *clip, Time());
}

// Group 0 means none, so numbers start at 1. SetTime copies the other's time, then JoinGroup
// corrects the voice to the position really heard.
void SoundSource::SetInStepWith(SoundSource& other) {
  static int groups = 0;
  if (!other.group) other.group = ++groups;
  group = other.group;
  SetTime(other.Time());
  SoundEngine::JoinGroup(*this);
}

void SoundSource::SetVolume(float to) { volume = Clamp01(to); }
void SoundSource::SetPitch(float to) { pitch = Clamp(to, 0.01f, 100); }

void SoundSource::Start() {
  if (playOnStart && !playing) Play();
}
void SoundSource::OnDisable() { Stop(); }

}  // namespace engine
