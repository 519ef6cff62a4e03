#pragma once
#include <AL/al.h>

#include <memory>
#include <vector>

#include "engine/sound/SoundDevice.h"
#include "engine/sound/SoundStream.h"

namespace engine {

/// One of the sources of OpenAL. It plays a buffer that others made, or a stream in buffers of its own.
struct SoundVoice {
  ALuint source = 0;
  SoundDevice::Tone tone;
  std::shared_ptr<SoundStream> stream;
  std::vector<ALuint> spare;  // buffers of the stream that hold nothing yet

  void Make();
  void Remove();
  void Apply(const SoundDevice::Tone& to);
  void Play(ALuint buffer, const SoundClip& clip, float from);
  void PlayStreamed(const SoundClip& clip, float from);
  void Seek(const SoundClip& clip, float seconds);
  /// Hands on what has been decoded. A stream begins here, too, and goes on after a break. `wait`: nothing may be missing.
  void Feed(bool wait);
  void Stop();
};

}  // namespace engine
