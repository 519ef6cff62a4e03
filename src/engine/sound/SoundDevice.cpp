/*
 * Keeps one open OpenAL device with its context and voices in a session that the whole program
 * shares, and turns calls that name a voice by number into OpenAL calls. Each way of opening
 * builds a session in Begin and installs it through Accept, so a session that fails halfway never
 * becomes the current one. Clips are copied into OpenAL buffers when they are first played, while
 * streamed clips are fed piece by piece from Update. Close deletes the buffers before it drops the
 * session, because they need its context.
 */
#include "engine/sound/SoundDevice.h"

#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>

#include <algorithm>
#include <chrono>
#include <cstdlib>
#include <filesystem>
#include <future>
#include <memory>
#include <vector>

#include "engine/data/Log.h"
#include "engine/sound/LoopSeam.h"
#include "engine/sound/Sound.h"
#include "engine/sound/SoundRecording.h"
#include "engine/sound/SoundVoice.h"

namespace engine {
namespace {

/// An open sound device and its voices. The destructor closes the device.
struct Session {
  ALCdevice* device = nullptr;
  ALCcontext* context = nullptr;
  bool recording = false;
  std::vector<SoundVoice> voices;
  std::vector<SoundClip*> buffered;  // clips that OpenAL has a copy of
  std::string problem;

  // The order matters: voices are removed while the context still exists, a context must not be
  // current when it is destroyed, and a device can't be closed while it still has a context.
  ~Session() {
    if (context) {
      for (auto& v : voices) v.Remove();
      alcMakeContextCurrent(nullptr);
      alcDestroyContext(context);
    }
    if (device) alcCloseDevice(device);
  }
};

// Never returns null: failure shows as an empty `voices`, with `problem` set if the context was at
// fault. It doesn't touch the shared state, so it can run in a background thread. The current
// context belongs to the whole process, so other threads can use it afterwards.
std::unique_ptr<Session> Begin(ALCdevice* device, int voices, bool recording) {
  auto s = std::make_unique<Session>();
  s->device = device;
  s->recording = recording;
  if (!device) return s;
  // The limiter prevents distortion when many sounds play at once.
  std::vector<ALCint> wishes{ALC_FREQUENCY, SoundRecording::Rate, ALC_HRTF_SOFT, ALC_FALSE, ALC_OUTPUT_LIMITER_SOFT, ALC_TRUE};
  // A loopback device has no output format of its own. Stereo floats match the vector that Render
  // fills.
  if (recording) wishes.insert(wishes.end(), {ALC_FORMAT_CHANNELS_SOFT, ALC_STEREO_SOFT, ALC_FORMAT_TYPE_SOFT, ALC_FLOAT_SOFT});
  // OpenAL reads the list of attributes up to this zero.
  wishes.push_back(0);
  s->context = alcCreateContext(device, wishes.data());
  if (!s->context || !alcMakeContextCurrent(s->context)) {
    s->problem = "The sound device can't be used: " + std::string(alcGetString(device, alcGetError(device)));
    return s;
  }
  s->voices.resize(voices);
  for (auto& v : s->voices) v.Make();
  return s;
}

/// Never destroyed, as static clips in other files may be destroyed later and still need it.
struct State {
  std::unique_ptr<Session> session;
  std::future<std::unique_ptr<Session>> opening;
};
State& S() {
  static State& state = *new State;
  return state;
}
// Dereferences the session without a check, so callers must know that a device is open.
Session& Now() { return *S().session; }

// A session without voices isn't installed. It is destroyed with the parameter, which closes its
// device.
bool Accept(std::unique_ptr<Session> opened) {
  if (!opened->problem.empty()) Log::Warning(opened->problem);
  if (!opened->voices.empty()) {
    Log::Info("Sound device: " + std::string(alcGetString(opened->device, ALC_ALL_DEVICES_SPECIFIER)));
    S().session = std::move(opened);
  }
  return SoundDevice::IsOpen();
}

/// True if there seems to be a sound server or a sound card. OpenAL looks for them only once in a run, so check this first.
bool MayHaveSoundDevice() {
  std::error_code ignored;
  const auto exists = [&](const std::string& path) { return std::filesystem::exists(path, ignored); };
  for (const char* name : {"ALSOFT_DRIVERS", "PULSE_SERVER", "PULSE_RUNTIME_PATH"}) if (std::getenv(name)) return true;
  const char* run = std::getenv("XDG_RUNTIME_DIR");
  // Without a runtime directory nothing can be ruled out, so the answer is yes and OpenAL gets to
  // try.
  return !run || exists("/dev/snd") || exists(std::string(run) + "/pulse/native");
}

// The cast isn't checked: F must have the exact signature of the named function.
template <class F> F DeviceFunction(const char* name) { return reinterpret_cast<F>(alcGetProcAddress(Now().device, name)); }

/// Copies the samples into a buffer of OpenAL, always in stereo: OpenAL would play mono sounds at half the volume.
void Upload(ALuint buffer, const SoundClip& clip, bool loops) {
  std::vector<std::int16_t> samples = clip.samples;
  if (clip.channels == 1) {
    samples.resize(clip.samples.size() * 2);
    // Doubles each mono sample: {5, 9} becomes {5, 5, 9, 9}, as i / 2 runs through 0, 0, 1, 1.
    for (size_t i = 0; i < samples.size(); ++i) samples[i] = clip.samples[i / 2];
  }
  // The same calls as in a stream that starts its file again: one round, BeginRound, then the next
  // round. Both rounds change the same samples in place.
  if (const auto frames = static_cast<std::int64_t>(samples.size() / 2); loops) {
    LoopSeam seam;
    seam.Smooth(samples.data(), frames, 2);
    seam.BeginRound();
    seam.Smooth(samples.data(), frames, 2);
  }
  alBufferData(buffer, AL_FORMAT_STEREO16, samples.data(), static_cast<ALsizei>(samples.size() * sizeof samples[0]), clip.rate);
}
}  // namespace

// A device that is already open is kept, with the number of voices it was opened with.
bool SoundDevice::Open(int voices) { return IsOpen() || (MayHaveSoundDevice() && Accept(Begin(alcOpenDevice(nullptr), voices, false))); }

// The first call starts the opening, and later calls poll it with a wait of zero seconds. get()
// empties the future, so after a failed attempt the next call starts a new one.
bool SoundDevice::OpenInBackground(int voices) {
  auto& opening = S().opening;
  if (IsOpen()) return true;
  if (!opening.valid()) {
    if (MayHaveSoundDevice()) opening = std::async(std::launch::async, [=] { return Begin(alcOpenDevice(nullptr), voices, false); });
    return false;
  }
  return opening.wait_for(std::chrono::seconds(0)) == std::future_status::ready && Accept(opening.get());
}

// The functions are looked up with a null device because no device exists yet.
bool SoundDevice::OpenForRecording(int voices) {
  Close();
  if (!alcIsExtensionPresent(nullptr, "ALC_SOFT_loopback")) return false;
  const auto open = reinterpret_cast<LPALCLOOPBACKOPENDEVICESOFT>(alcGetProcAddress(nullptr, "alcLoopbackOpenDeviceSOFT"));
  return Accept(Begin(open(nullptr), voices, true));
}

// Waits for an opening that is still under way and discards its result, so no device turns up
// after closing. Forget takes each clip out of `buffered`, which ends the loop, and zeroes its
// buffer number, so the next Play uploads it again to the new context.
void SoundDevice::Close() {
  auto& s = S();
  if (s.opening.valid()) s.opening.get();
  if (!s.session) return;
  while (!s.session->buffered.empty()) Forget(*s.session->buffered.back());
  s.session = nullptr;
}

bool SoundDevice::IsOpen() { return S().session != nullptr; }
bool SoundDevice::IsRecording() { return IsOpen() && Now().recording; }

// The vector's size decides how much is rendered: 1600 floats are 800 stereo frames. If no
// recording device is open, the vector stays as it is.
void SoundDevice::Render(std::vector<float>& samples) {
  if (IsRecording()) DeviceFunction<LPALCRENDERSAMPLESSOFT>("alcRenderSamplesSOFT")(Now().device, samples.data(), static_cast<ALCsizei>(samples.size() / 2));
}

bool SoundDevice::IsLost() {
  if (!IsOpen() || !alcIsExtensionPresent(Now().device, "ALC_EXT_disconnect")) return false;
  // Starts as connected, so a failed query doesn't count as a loss.
  ALCint connected = 1;
  alcGetIntegerv(Now().device, ALC_CONNECTED, 1, &connected);
  return !connected;
}

// Returns true without a device, so that callers don't keep retrying. A clip that isn't ready
// returns before Stop, so the voice keeps its present sound until the new one can start.
bool SoundDevice::Play(int voice, SoundClip& clip, const Tone& tone, float from) {
  if (!IsOpen()) return true;
  auto& v = Now().voices[voice];
  const bool isStreamed = clip.IsStreamed();
  if (!isStreamed && !clip.IsReady()) return false;
  v.Stop();
  v.tone = tone;
  if (isStreamed) return v.PlayStreamed(clip, from), true;
  // An empty clip has nothing to upload. The voice is already stopped and stays so.
  if (clip.samples.empty()) return true;
  if (!clip.buffer) {
    alGenBuffers(1, &clip.buffer);
    Upload(clip.buffer, clip, tone.loop);
    Now().buffered.push_back(&clip);
  }
  v.Play(clip.buffer, clip, from);
  return true;
}

// SoundEngine calls this in each step for its playing voices, so an unchanged tone is skipped.
void SoundDevice::Adjust(int voice, const Tone& tone) {
  if (IsOpen() && !(Now().voices[voice].tone == tone)) Now().voices[voice].Apply(tone);
}

void SoundDevice::Seek(int voice, const SoundClip& clip, float seconds) {
  if (IsOpen()) Now().voices[voice].Seek(clip, seconds);
}

// Needs an open device, unlike its neighbours. OpenAL counts the offset in frames, so 24000 at a
// rate of 48000 gives 0.5 s.
float SoundDevice::Offset(int voice, const SoundClip& clip) {
  ALint sample = 0;
  alGetSourcei(Now().voices[voice].source, AL_SAMPLE_OFFSET, &sample);
  return static_cast<float>(sample) / clip.rate;
}

void SoundDevice::Stop(int voice) {
  if (IsOpen()) Now().voices[voice].Stop();
}

void SoundDevice::Update() {
  if (!IsOpen()) return;
  // Voices without a stream have their whole clip in a buffer and need no feeding.
  for (auto& v : Now().voices) if (v.stream) v.Feed(IsRecording());
}

bool SoundDevice::IsSounding(int voice) {
  if (!IsOpen()) return false;
  // A failed query leaves this value, so the voice counts as silent.
  ALint now = AL_STOPPED;
  alGetSourcei(Now().voices[voice].source, AL_SOURCE_STATE, &now);
  return now == AL_PLAYING;
}

void SoundDevice::SetVolume(float volume) {
  // The listener's gain scales all voices at once. It belongs to the context, so it must be set
  // again after a device is opened.
  if (IsOpen()) alListenerf(AL_GAIN, volume);
}

void SoundDevice::SetPaused(bool paused) {
  if (IsOpen() && alcIsExtensionPresent(Now().device, "ALC_SOFT_pause_device"))
    DeviceFunction<void (*)(ALCdevice*)>(paused ? "alcDevicePauseSOFT" : "alcDeviceResumeSOFT")(Now().device);
}

void SoundDevice::Forget(SoundClip& clip) {
  if (!clip.buffer) return;
  for (auto& v : Now().voices) {  // OpenAL can't delete a buffer that a source still uses
    // Stays 0 for streaming voices, which can't match, as the clip's buffer isn't 0 here.
    ALint held = 0;
    if (!v.stream) alGetSourcei(v.source, AL_BUFFER, &held);
    if (static_cast<ALuint>(held) == clip.buffer) v.Stop();
  }
  alDeleteBuffers(1, &clip.buffer);
  clip.buffer = 0;
  std::erase(Now().buffered, &clip);
}

}  // namespace engine
