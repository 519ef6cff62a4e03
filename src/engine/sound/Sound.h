#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/objects/Component.h"

namespace engine {

class SoundFile;

/// A sound from assets/sounds (ogg, flac or wav). A background thread reads short sounds immediately, longer ones when they are
/// first played, and long music piece by piece while it plays.
class SoundClip : public Asset {
  NAMED(SoundClip, Asset, "SoundClip")
 public:
  ~SoundClip() override;
  /// Returns immediately; the file is read in the background. A file that can't be read becomes half a second of silence.
  static std::shared_ptr<Asset> Read(const std::string& file);
  static std::shared_ptr<Asset> Silence();                      ///< used in place of a missing sound
  float Length();   ///< in seconds; waits if the file hasn't been opened yet
  bool IsReady();   ///< true if all samples are in memory; if not, starts reading them
  bool IsStreamed();  ///< true for long music, which is decoded while it plays; `samples` stays empty
  const std::string& File() const;  ///< the file's path; not available once all samples are in memory
  std::vector<std::int16_t> samples;
  int channels = 1, rate = 48000;  ///< `rate` is in samples per second

 private:
  friend class SoundDevice;
  void Take();                      // takes over the file's length and rate, and its samples if they are decoded
  std::shared_ptr<SoundFile> file;  // null once all samples are in memory
  bool asked = false;               // true once the background thread was told to read the samples
  size_t frames = 0;                // length in samples per channel; 0: not known yet
  unsigned buffer = 0;              // OpenAL's buffer with a copy of the samples, or 0
};

/// Plays one clip at a time, equally loud wherever its object is. Up to 32 sources can be heard at once. Others run silently until
/// one of the 32 voices is free. Without a sound device, all run silently and still end on time. Time scale 0 doesn't stop sounds.
class SoundSource : public Component {
  DESCRIBED(SoundSource, Component, "SoundSource")
 public:
  std::shared_ptr<SoundClip> clip;  ///< assigning another clip stops the current one
  bool playOnStart = false;

  /// Plays from the start, or from where Pause() or SetTime() left it. Does nothing while the source or its object is inactive.
  void Play();
  void Pause();
  void Stop();
  bool IsPlaying() const { return playing && clip == current; }
  float Time() const { return static_cast<float>(time); }
  void SetTime(float seconds);
  /// Moves to the point that `other` has reached, so that two loops of equal length play in step. This is less exact for long
  /// music.
  void SetInStepWith(SoundSource& other);
  float Volume() const { return volume; }
  void SetVolume(float to);  ///< from 0 to 1
  float Pitch() const { return pitch; }
  void SetPitch(float to);   ///< 2 is an octave higher and twice as fast
  /// Factors for the volume and pitch that are heard, so that a repeated sound varies a little. Volume(), Pitch() and Time() ignore
  /// them.
  struct Shade { float volume = 1, pitch = 1; };
  Shade shade;
  bool Loop() const { return loop; }
  void SetLoop(bool to) { loop = to; }
  bool Mute() const { return mute; }
  void SetMute(bool to) { mute = to; }

  void Start() override;
  void OnDisable() override;

 private:
  friend class SoundEngine;
  int group = 0;                       // loops with the same number play in step; 0: none
  float volume = 1, pitch = 1;
  double time = 0;
  bool loop = false, mute = false, playing = false;
  std::shared_ptr<SoundClip> current;  // the clip to which `time` belongs
  int voice = -1;                      // index of the voice that plays the clip; -1: none, so nothing is heard
  bool awaitsClip = false;             // has a voice, but the clip is still being read
};

/// Advances all playing sources in each step and gives them voices. The number of steps decides when a sound is over, so that the
/// game behaves the same with and without a sound device.
class SoundEngine {
 public:
  static constexpr int MaxVoices = 32;
  static void Start();             ///< opens the sound device, unless SetSilent(true) was called
  static void Stop();
  static void Update();            ///< called once per step
  static void Reset();             ///< stops all sounds, but keeps the device open
  static void SetMasterVolume(float volume);
  static void SetPaused(bool paused);
  static int VoicesInUse();
  static void SetSilent(bool silent);
  /// Records everything that is heard from now on in a wav file, while the loudspeakers are silent. Leaves out sounds whose names
  /// begin with `without`. Ends an earlier recording. Throws an exception if it fails.
  static void Record(const std::string& file, const std::string& without = "");
  static void EndRecording();

 private:
  friend class SoundSource;
  static void OpenDevice();
  static void SetUpDevice();
  static void WatchDevice();
  static void Begin(SoundSource& source);
  static void End(SoundSource& source);
  static void GiveVoice(SoundSource& source);
  static void Sound(SoundSource& source);
  static void JoinGroup(SoundSource& source);
};

}  // namespace engine
