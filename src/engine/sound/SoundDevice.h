#pragma once
#include <vector>

namespace engine {

class SoundClip;

/// The loudspeakers, through OpenAL. Without a device every call does nothing.
class SoundDevice {
 public:
  static bool Open(int voices);
  /// The same without a halt, as sound servers take their time: ask again until it is open.
  static bool OpenBeside(int voices);
  /// In place of loudspeakers: sounds only as far as `Render` asks for it, the same every time.
  static bool OpenForRecording(int voices);
  static bool IsRecording();
  static void Render(std::vector<float>& samples);  ///< fills it, left and right in turns
  static void Close();
  static bool IsOpen();
  static bool IsLost();  ///< unplugged, for example

  struct Tone {
    float volume = 1, pitch = 1;
    bool loop = false;
    bool operator==(const Tone&) const = default;
  };
  /// False when the clip isn't read yet; ask again then.
  static bool Play(int voice, SoundClip& clip, const Tone& tone, float from);
  static void Adjust(int voice, const Tone& tone);
  static void Seek(int voice, const SoundClip& clip, float seconds);
  static float Offset(int voice, const SoundClip& clip);  ///< seconds, while it sounds
  static void Stop(int voice);
  static void Update();  ///< once a step: long music needs it
  static bool IsSounding(int voice);
  static void SetVolume(float volume);
  static void SetPaused(bool paused);
  static void Forget(SoundClip& clip);
};

}  // namespace engine
