#include "engine/sound/SoundDevice.h"

#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>

#include <algorithm>
#include <vector>

#include "engine/data/Log.h"
#include "engine/sound/Sound.h"
#include "engine/sound/SoundRecording.h"

namespace engine {
namespace {
struct Voice {
  ALuint source = 0;
  SoundDevice::Tone tone;
};
struct State {
  bool recording = false;
  ALCdevice* device = nullptr;
  ALCcontext* context = nullptr;
  std::vector<Voice> voices;
  std::vector<SoundClip*> buffered;  // clips of which the device has a copy
};
/// Never destroyed: clips in other static places may outlive anything here.
State& S() {
  static State& state = *new State;
  return state;
}

void Apply(ALuint source, const SoundDevice::Tone& tone) {
  alSourcef(source, AL_GAIN, tone.volume);
  alSourcef(source, AL_PITCH, tone.pitch);
  alSourcei(source, AL_LOOPING, tone.loop);
}

/// Always with two channels: OpenAL plays a single one at half its strength.
void Upload(ALuint buffer, const SoundClip& clip) {
  std::vector<std::int16_t> doubled(clip.channels == 1 ? clip.samples.size() * 2 : 0);
  for (size_t i = 0; i < doubled.size(); ++i) doubled[i] = clip.samples[i / 2];
  const auto& samples = clip.channels == 1 ? doubled : clip.samples;
  alBufferData(buffer, AL_FORMAT_STEREO16, samples.data(), static_cast<ALsizei>(samples.size() * sizeof samples[0]), clip.rate);
}

/// Past the last sample OpenAL would refuse and begin anew.
void SetOffset(ALuint source, const SoundClip& clip, float seconds) {
  const auto last = static_cast<int>(clip.samples.size()) / clip.channels - 1;
  alSourcei(source, AL_SAMPLE_OFFSET, std::clamp(static_cast<int>(seconds * clip.rate), 0, last));
}

template <class F> F DeviceFunction(const char* name) {
  return reinterpret_cast<F>(alcGetProcAddress(S().device, name));
}

bool Begin(int count) {
  auto& s = S();
  // The limiter keeps many sounds at once from crackling.
  std::vector<ALCint> wishes{ALC_FREQUENCY, SoundRecording::Rate, ALC_HRTF_SOFT, ALC_FALSE, ALC_OUTPUT_LIMITER_SOFT, ALC_TRUE};
  if (s.recording) wishes.insert(wishes.end(), {ALC_FORMAT_CHANNELS_SOFT, ALC_STEREO_SOFT, ALC_FORMAT_TYPE_SOFT, ALC_FLOAT_SOFT});
  wishes.push_back(0);
  s.context = alcCreateContext(s.device, wishes.data());
  if (!s.context || !alcMakeContextCurrent(s.context)) {
    Log::Warning("The sound device can't be used: " + std::string(alcGetString(s.device, alcGetError(s.device))));
    SoundDevice::Close();
    return false;
  }
  s.voices.resize(count);
  for (auto& v : s.voices) {
    alGenSources(1, &v.source);
    // Everything is as loud as it is, wherever it stands in the world.
    alSourcei(v.source, AL_SOURCE_RELATIVE, AL_TRUE);
    alSourcef(v.source, AL_ROLLOFF_FACTOR, 0);
  }
  return true;
}
}  // namespace

bool SoundDevice::Open(int voices) {
  auto& s = S();
  if (s.device) return true;
  s.device = alcOpenDevice(nullptr);
  return s.device && Begin(voices);
}

bool SoundDevice::OpenForRecording(int voices) {
  Close();
  if (!alcIsExtensionPresent(nullptr, "ALC_SOFT_loopback")) return false;
  auto& s = S();
  s.device = reinterpret_cast<LPALCLOOPBACKOPENDEVICESOFT>(alcGetProcAddress(nullptr, "alcLoopbackOpenDeviceSOFT"))(nullptr);
  s.recording = true;
  return s.device && Begin(voices);
}

bool SoundDevice::IsRecording() { return S().recording; }

void SoundDevice::Render(std::vector<float>& samples) {
  if (IsOpen() && IsRecording())
    DeviceFunction<LPALCRENDERSAMPLESSOFT>("alcRenderSamplesSOFT")(S().device, samples.data(), static_cast<ALCsizei>(samples.size() / 2));
}

void SoundDevice::Close() {
  auto& s = S();
  if (!s.device) return;
  if (s.context) {
    for (auto& v : s.voices) alDeleteSources(1, &v.source);
    while (!s.buffered.empty()) Forget(*s.buffered.back());
    alcMakeContextCurrent(nullptr);
    alcDestroyContext(s.context);
  }
  alcCloseDevice(s.device);
  s = {};
}

bool SoundDevice::IsOpen() { return S().context; }

bool SoundDevice::IsLost() {
  auto& s = S();
  if (!s.context || !alcIsExtensionPresent(s.device, "ALC_EXT_disconnect")) return false;
  ALCint connected = 1;
  alcGetIntegerv(s.device, ALC_CONNECTED, 1, &connected);
  return !connected;
}

bool SoundDevice::Play(int voice, SoundClip& clip, const Tone& tone, float from) {
  if (!IsOpen()) return true;
  if (!clip.IsReady()) return false;
  if (clip.samples.empty()) return true;
  auto& v = S().voices[voice];
  if (!clip.buffer) {
    alGenBuffers(1, &clip.buffer);
    Upload(clip.buffer, clip);
    S().buffered.push_back(&clip);
  }
  alSourceStop(v.source);
  alSourcei(v.source, AL_BUFFER, static_cast<ALint>(clip.buffer));
  Apply(v.source, v.tone = tone);
  SetOffset(v.source, clip, from);
  alSourcePlay(v.source);
  return true;
}

void SoundDevice::Adjust(int voice, const Tone& tone) {
  if (!IsOpen() || S().voices[voice].tone == tone) return;
  Apply(S().voices[voice].source, S().voices[voice].tone = tone);
}

void SoundDevice::Seek(int voice, const SoundClip& clip, float seconds) {
  if (IsOpen() && !clip.samples.empty()) SetOffset(S().voices[voice].source, clip, seconds);
}

float SoundDevice::Offset(int voice, const SoundClip& clip) {
  ALint sample = 0;
  alGetSourcei(S().voices[voice].source, AL_SAMPLE_OFFSET, &sample);
  return static_cast<float>(sample) / clip.rate;
}

void SoundDevice::Stop(int voice) {
  if (!IsOpen()) return;
  alSourceStop(S().voices[voice].source);
  alSourcei(S().voices[voice].source, AL_BUFFER, 0);
}

bool SoundDevice::IsSounding(int voice) {
  if (!IsOpen()) return false;
  ALint now = AL_STOPPED;
  alGetSourcei(S().voices[voice].source, AL_SOURCE_STATE, &now);
  return now == AL_PLAYING;
}

void SoundDevice::SetVolume(float volume) {
  if (IsOpen()) alListenerf(AL_GAIN, volume);
}

void SoundDevice::SetPaused(bool paused) {
  if (!IsOpen() || !alcIsExtensionPresent(S().device, "ALC_SOFT_pause_device")) return;
  DeviceFunction<void (*)(ALCdevice*)>(paused ? "alcDevicePauseSOFT" : "alcDeviceResumeSOFT")(S().device);
}

void SoundDevice::Forget(SoundClip& clip) {
  if (!clip.buffer) return;
  for (auto& v : S().voices) {  // a buffer can't go while a source still holds it
    ALint held = 0;
    if (alIsSource(v.source)) alGetSourcei(v.source, AL_BUFFER, &held);
    if (static_cast<ALuint>(held) != clip.buffer) continue;
    alSourceStop(v.source);
    alSourcei(v.source, AL_BUFFER, 0);
  }
  alDeleteBuffers(1, &clip.buffer);
  clip.buffer = 0;
  std::erase(S().buffered, &clip);
}

}  // namespace engine
