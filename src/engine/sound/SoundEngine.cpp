#include <algorithm>
#include <memory>
#include <stdexcept>
#include <utility>

#include "engine/data/Log.h"
#include "engine/sound/Sound.h"
#include "engine/sound/SoundDevice.h"
#include "engine/sound/SoundFile.h"
#include "engine/sound/SoundRecording.h"
#include "engine/time/Time.h"

namespace engine {
namespace {
/// In seconds. A sound this close to its end counts as over, as the sum of the step lengths isn't exact.
constexpr double Near = 1e-4;
constexpr int StepsBetweenLooks = 60;

struct State {
  bool started = false, silent = false, paused = false;
  float volume = 1;
  int steps = 0;
  std::vector<Ref<SoundSource>> playing;                // in the order in which they were started
  Ref<SoundSource> voices[SoundEngine::MaxVoices];
  std::unique_ptr<SoundRecording> recording;
} state;

SoundDevice::Tone ToneOf(const SoundSource& s) {
  return {s.Mute() || (state.recording && state.recording->Leaves(s)) ? 0 : s.Volume() * s.shade.volume, s.Pitch() * s.shade.pitch,
          s.Loop()};
}
}  // namespace

void SoundEngine::OpenDevice() {
  if (SoundDevice::IsOpen() || (!state.recording && (!state.started || state.silent))) return;
  if (state.recording ? SoundDevice::OpenForRecording(MaxVoices) : SoundDevice::Open(MaxVoices)) SetUpDevice();
  else Log::Info("No sound device: the game runs silently.");
}

void SoundEngine::SetUpDevice() {
  SoundDevice::SetVolume(state.volume);
  SoundDevice::SetPaused(state.paused);
  for (int v = 0; v < MaxVoices; ++v)
    if (SoundSource* s = state.voices[v]) Sound(*s);
}

/// Opens the sound device again after it was lost, for example with unplugged headphones, or when a sound server starts late.
void SoundEngine::WatchDevice() {
  if (SoundDevice::IsLost()) {
    Log::Info("The sound device is gone.");
    SoundDevice::Close();
  }
  if (!SoundDevice::IsOpen() && state.started && !state.silent && SoundDevice::OpenInBackground(MaxVoices)) SetUpDevice();
}

void SoundEngine::Start() {
  state.started = true;
  OpenDevice();
}

void SoundEngine::Stop() {
  Reset();
  EndRecording();
  SoundDevice::Close();
  state.started = false;
}

void SoundEngine::Reset() {
  for (auto& s : std::vector(state.playing)) if (s) s->Stop();
  state.playing.clear();
  for (int v = 0; v < MaxVoices; ++v) SoundDevice::Stop(v);  // some voices may still play the end of a sound
  SetPaused(false);
  SetMasterVolume(1);
}

void SoundEngine::SetSilent(bool silent) {
  state.silent = silent;
  SoundFile::isHeard = !silent;
  if (silent) SoundDevice::Close();
  else OpenDevice();
}

void SoundEngine::Record(const std::string& file, const std::string& without) {
  EndRecording();
  state.recording = std::make_unique<SoundRecording>(file, without);
  SoundDevice::Close();
  OpenDevice();
  if (!SoundDevice::IsOpen()) {
    state.recording = nullptr;
    throw std::runtime_error("the installed version of OpenAL can't record the game's sound");
  }
  for (auto& s : state.playing) if (s) state.recording->Began(*s);
}

void SoundEngine::EndRecording() {
  if (!state.recording) return;
  state.recording = nullptr;
  SoundDevice::Close();
  OpenDevice();
}

void SoundEngine::SetMasterVolume(float volume) {
  state.volume = Clamp01(volume);
  SoundDevice::SetVolume(state.volume);
}

void SoundEngine::SetPaused(bool paused) {
  state.paused = paused;
  SoundDevice::SetPaused(paused);
}

int SoundEngine::VoicesInUse() {
  return static_cast<int>(std::ranges::count_if(state.voices, [](auto& v) { return v.Get() != nullptr; }));
}

void SoundEngine::Begin(SoundSource& s) {
  s.playing = true;
  if (state.recording) state.recording->Began(s);
  if (std::ranges::find(state.playing, &s, &Ref<SoundSource>::Get) == state.playing.end()) state.playing.push_back(&s);
  if (s.voice < 0) GiveVoice(s);
  else Sound(s);
}

/// Lets the source's voice play from the source's current time. If the clip is still being read, Update tries again later, and the
/// sound's beginning is skipped.
void SoundEngine::Sound(SoundSource& s) {
  const bool isLate = s.awaitsClip;
  s.awaitsClip = !SoundDevice::Play(s.voice, *s.current, ToneOf(s), s.Time());
  if (isLate) JoinGroup(s);
}

/// Moves the source's voice to the exact point that the others of its group have reached.
void SoundEngine::JoinGroup(SoundSource& s) {
  if (!s.group || s.voice < 0 || s.awaitsClip || s.current->IsStreamed()) return;
  for (auto& other : state.playing)
    if (other && other != &s && other->group == s.group && other->voice >= 0 && !other->awaitsClip && SoundDevice::IsSounding(other->voice))
      return SoundDevice::Seek(s.voice, *s.current, SoundDevice::Offset(other->voice, *other->current));
}

void SoundEngine::End(SoundSource& s) {
  s.playing = false;
  if (s.voice >= 0) {
    // A destroyed source's entry in `voices` is null, so another source may have taken the voice.
    SoundSource* user = state.voices[s.voice];
    if (!user || user == &s) {
      SoundDevice::Stop(s.voice);
      state.voices[s.voice] = nullptr;
    }
    s.voice = -1;
  }
  s.awaitsClip = false;
  std::erase_if(state.playing, [&](auto& p) { return p.Get() == &s || !p; });
}

void SoundEngine::GiveVoice(SoundSource& s) {
  int best = -1;
  for (int v = 0; v < MaxVoices; ++v) {
    if (state.voices[v]) continue;
    best = v;
    if (!SoundDevice::IsSounding(v)) break;  // a voice that still plays the end of a sound is only taken if no other is free
  }
  if (best < 0) return;
  state.voices[best] = &s;
  s.voice = best;
  Sound(s);
}

void SoundEngine::Update() {
  if (state.paused) return;
  if (++state.steps % StepsBetweenLooks == 0) WatchDevice();
  for (size_t i = 0; i < state.playing.size();) {
    SoundSource* s = state.playing[i];
    if (!s || s->clip != s->current || !s->Owner().IsActive() || !s->Enabled()) {
      if (s) s->Stop();
      else state.playing.erase(state.playing.begin() + i);
      continue;
    }
    const double length = s->current->Length();
    s->time += static_cast<double>(Time::RealDelta()) * s->pitch;
    if (s->time >= length - Near) {
      if (!s->loop || length <= 0) {
        // Frees the voice without stopping it: the sound device lags slightly behind and still plays the end of the sound.
        if (s->voice >= 0) state.voices[s->voice] = nullptr;
        s->voice = -1;
        s->awaitsClip = false;
        s->time = 0;
        s->playing = false;
        s->current = nullptr;
        state.playing.erase(state.playing.begin() + i);
        continue;
      }
      s->time = std::max(0.0, std::fmod(s->time, length));
    }
    if (s->awaitsClip) Sound(*s);
    else if (s->voice >= 0) SoundDevice::Adjust(s->voice, ToneOf(*s));
    if (state.recording) state.recording->Heard(*s);
    ++i;
  }
  for (auto& s : state.playing) if (s->voice < 0) GiveVoice(*s);
  SoundDevice::Update();
  if (state.recording) state.recording->Step();
}

}  // namespace engine
