#pragma once
#include <cstdint>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/objects/Component.h"

namespace engine {

/// A sound from assets/sounds (ogg, flac or wav), decoded when loaded.
class SoundClip : public Asset {
  NAMED(SoundClip, Asset, "SoundClip")
 public:
  ~SoundClip() override;
  float Length() const { return rate ? float(samples.size() / channels) / rate : 0; }
  std::vector<std::int16_t> samples;
  int channels = 1, rate = 48000;

 private:
  friend class SoundEngine;
  unsigned buffer = 0;
};

/// Plays one clip at a time. Where it stands doesn't change how loud it is. Up to 32 can be heard at once;
/// beyond that, new ones run silently. Without a sound device all of them do, in step with the clock.
class SoundSource : public Component {
  DESCRIBED(SoundSource, Component, "SoundSource")
 public:
  std::shared_ptr<SoundClip> clip;
  bool playOnStart = false;

  void Play();   ///< from the start, or on from where it was paused
  void Pause();
  void Stop();
  bool IsPlaying() const { return playing; }
  float Time() const;
  void SetTime(float seconds);
  float Volume() const { return volume; }
  void SetVolume(float to);
  float Pitch() const { return pitch; }
  void SetPitch(float to);
  bool Loop() const { return loop; }
  void SetLoop(bool to);
  bool Mute() const { return mute; }
  void SetMute(bool to);

  void Start() override;
  void OnDisable() override;
  void OnDestroy() override;

 private:
  friend class SoundEngine;
  float volume = 1, pitch = 1, startTime = 0;
  bool loop = false, mute = false, playing = false;
  int voice = -1;
};

class SoundEngine {
 public:
  static constexpr int MaxVoices = 32;
  static void Start();             ///< silent when there is no device, or when told so
  static void Stop();
  static void Update();            ///< once a step: notices sounds that ended
  static void SetMasterVolume(float volume);
  static float MasterVolume();
  static void SetPaused(bool paused);
  static int VoicesInUse();
  static void SetSilent(bool silent);
};

}  // namespace engine
