#pragma once
#include <AL/al.h>

#include <memory>
#include <vector>

#include "engine/sound/SoundDevice.h"
#include "engine/sound/SoundStream.h"

namespace engine {

/// One of OpenAL's sources. It plays a clip's buffer, or long music through buffers of its own.
struct SoundVoice {
  ALuint source = 0;
  SoundDevice::Tone tone;
  std::shared_ptr<SoundStream> stream;
  std::vector<ALuint> spare;  // buffers for the music that are empty at present

  void Make();
  void Remove();
  void Apply(const SoundDevice::Tone& to);
  void Play(ALuint buffer, const SoundClip& clip, float from);
  void PlayStreamed(const SoundClip& clip, float from);
  void Seek(const SoundClip& clip, float seconds);
  /// Passes decoded pieces of the music on to OpenAL. Also starts the music, and continues it after a gap. `wait`: decodes missing
  /// pieces now.
  void Feed(bool wait);
  void Stop();
};

}  // namespace engine
