#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/objects/Component.h"

namespace engine {

class SoundFile;

/// A sound from assets/sounds (ogg, flac or wav). It is read beside the game: short ones when they are loaded, loops
/// when they are first heard, and long music bit by bit.
class SoundClip : public Asset {
  NAMED(SoundClip, Asset, "SoundClip")
 public:
  ~SoundClip() override;
  static std::shared_ptr<Asset> Read(const std::string& file);  ///< null, with a log line, when it is broken
  static std::shared_ptr<Asset> Silence();                      ///< stands in for what is missing
  float Length();   ///< waits for the file when that isn't open yet
  bool IsReady();   ///< whether all samples are there; if not, they come soon
  bool IsStreamed();  ///< long music: decoded as it plays, `samples` stays empty
  const std::string& File() const;  ///< only as long as it isn't read, or is streamed
  std::vector<std::int16_t> samples;
  int channels = 1, rate = 48000;  ///< one or two channels

 private:
  friend class SoundDevice;
  void Take();                      // what has arrived
  std::shared_ptr<SoundFile> file;  // until everything has
  bool asked = false;               // for all of it
  size_t frames = 0;                // that its header promises
  unsigned buffer = 0;              // the device's copy
};

/// Plays one clip at a time. Where it stands doesn't change how loud it is. Up to 32 can be heard at once;
/// beyond that, new ones run silently until a voice is free. Without a sound device all of them do, in step
/// with the clock. Time at scale 0 doesn't stop sounds.
class SoundSource : public Component {
  DESCRIBED(SoundSource, Component, "SoundSource")
 public:
  std::shared_ptr<SoundClip> clip;  ///< another one ends what plays
  bool playOnStart = false;

  void Play();   ///< from the start, or on from where it was paused or set to; not on an inactive object
  void Pause();
  void Stop();
  bool IsPlaying() const { return playing && clip == current; }
  float Time() const { return static_cast<float>(time); }
  void SetTime(float seconds);
  /// To where a loop of the same length is now. Exactly: the device's clock isn't the game's. Long music can't do that.
  void SetInStepWith(const SoundSource& other);
  float Volume() const { return volume; }
  void SetVolume(float to);  ///< 0 to 1
  float Pitch() const { return pitch; }
  void SetPitch(float to);   ///< 2 is an octave higher and twice as fast
  /// How it sounds this time: factors that only the ear notices. Neither the volume above nor the clock knows of them.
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
  Ref<SoundSource> leader;             // with whom it keeps step when it begins late
  float volume = 1, pitch = 1;
  double time = 0;
  bool loop = false, mute = false, playing = false;
  std::shared_ptr<SoundClip> current;  // the one that `time` belongs to
  int voice = -1;                      // none: runs silently
  bool awaitsClip = false;             // has a voice, but nothing to say yet
};

/// Moves all playing sources on with the game's steps and shares out the voices. The clock alone decides
/// when a sound is over, so that play goes the same way with and without a device.
class SoundEngine {
 public:
  static constexpr int MaxVoices = 32;
  static void Start();             ///< silent when there is no device, or when told so
  static void Stop();
  static void Update();            ///< once a step: notices sounds that ended
  static void Reset();             ///< ends all sounds; the device stays
  static void SetMasterVolume(float volume);
  static void SetPaused(bool paused);
  static int VoicesInUse();
  static void SetSilent(bool silent);
  /// Writes all that is heard from now on into a wav file, in place of any loudspeaker; an earlier one ends. See
  /// SoundRecording. Throws when it can't.
  static void Record(const std::string& file, const std::string& without = "");
  static void EndRecording();

 private:
  friend class SoundSource;
  static void OpenDevice();
  static void GreetDevice();
  static void WatchDevice();
  static void Begin(SoundSource& source);
  static void End(SoundSource& source);
  static void GiveVoice(SoundSource& source);
  static void Sound(SoundSource& source);
};

}  // namespace engine
