#pragma once
#include <vector>

namespace engine {

class SoundClip;

/// Plays sounds on the loudspeakers, through OpenAL. Without an open device, nothing is heard.
class SoundDevice {
 public:
  static bool Open(int voices);
  /// Like Open, but doesn't block, as sound servers can be slow. Returns false until the device is open: call it again later.
  static bool OpenInBackground(int voices);
  /// Opens a device without loudspeakers. Only Render produces sound, and the same calls always give the same samples.
  static bool OpenForRecording(int voices);
  static bool IsRecording();
  static void Render(std::vector<float>& samples);  ///< fills the vector with the next samples, left and right alternately
  static void Close();
  static bool IsOpen();
  static bool IsLost();  ///< true if the device was disconnected

  struct Tone {
    float volume = 1, pitch = 1;
    bool loop = false;
    bool operator==(const Tone&) const = default;
  };
  /// Starts a clip `from` seconds after its beginning. Returns false if the clip hasn't been read yet: call it again later.
  static bool Play(int voice, SoundClip& clip, const Tone& tone, float from);
  static void Adjust(int voice, const Tone& tone);
  static void Seek(int voice, const SoundClip& clip, float seconds);
  /// Returns the voice's position in the clip, in seconds. The voice must be playing.
  static float Offset(int voice, const SoundClip& clip);
  static void Stop(int voice);
  static void Update();  ///< must be called in each step to continue long music
  static bool IsSounding(int voice);
  static void SetVolume(float volume);
  static void SetPaused(bool paused);
  static void Forget(SoundClip& clip);
};

}  // namespace engine
