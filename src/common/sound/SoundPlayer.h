#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/sound/SoundEventPool.h"
#include "common/sound/SoundList.h"

namespace QXCommon {

/// Plays sounds by name. Every playing has an id by which it can be stopped, faded and asked:
///
///     int id = player->Play("Drag", &Owner());
///     player->Stop(id);
///
/// An id is known until late in the step in which its sound ended; calls with an unknown one do nothing.
/// Fades take seconds. -1 is the usual: the sound's own fade-out when it is stopped, otherwise at once.
/// One thing is heard with the same sound twice at most: a third cuts the oldest off softly.
class SoundPlayer : public Component {
  DESCRIBED(SoundPlayer, Component, "QXCommon.SoundPlayer")
 public:
  using SoundPlayerHandler = Event<bool>;
  using SoundEvent = SoundInternal::SoundEvent;

  bool playMusic = false;                  ///< which of the two channels it belongs to
  std::vector<Ref<SoundList>> soundLists;  ///< the first that knows a name plays it
  int soundEventPoolSize = 10;
  bool autoInitialize = true;              ///< else its owner calls Initialize
  Event<int> OnSoundComplete;              ///< the id, once it is no longer known

  /// Makes the pools; a list that isn't its child is replaced by a copy that is. Later calls do nothing.
  virtual void Initialize();
  bool Initialized() const { return initialized; }

  /// The id, or -1 when no list knows the name. The sound follows `parent`.
  int Play(const std::string& name) { return Play(name, nullptr, {}); }
  int Play(const std::string& name, SceneObject* parent) { return Play(name, parent, {}); }
  int Play(const std::string& name, Vec3 position) { return Play(name, nullptr, position); }
  int Play(const std::string& name, SceneObject* parent, Vec3 position);

  void Stop(int soundEventID, float fadeout = -1);
  void Mute(int soundEventID, float fadeout = -1);  ///< plays on unheard
  void UnMute(int soundEventID, float fadein = -1);
  void SetPitch(int soundEventID, float pitch);
  void SetVolume(int soundEventID, float volume, bool stopFade);
  void SetNormalizedTime(int soundEventID, float normalizedTime);  ///< 0 to 1
  void SetInStep(int soundEventID, int withID);  ///< two loops of the same length, heard as one tune
  void Follow(int soundEventID, SceneObject& thing);  ///< it sounds from there now
  bool IsSoundPlaying(int soundEventID) const { return CurrentlyPlayingSoundEvent(soundEventID); }
  float GetVolume(int soundEventID) const;          ///< this and the next two: -1 when unknown
  float GetTargetVolume(int soundEventID) const;
  float GetNormalizedTime(int soundEventID) const;
  bool IsFadingIn(int soundEventID) const;          ///< the last fade begun was one, even when it is over
  bool IsFadingOut(int soundEventID) const;

  // All that play under a name, or all at once.
  void Stop(const std::string& name, float fadeout = -1);
  void Mute(const std::string& name, float fadeout = -1);
  void UnMute(const std::string& name, float fadein = -1);
  bool IsSoundPlaying(const std::string& name) const;
  void StopAll();
  void StopAllButLoops();
  void SetVolumeForSoundPlayer(float volume, bool stopFade);

  // For all players of a channel, those to come included.
  static void ToggleMusicMute(bool mute);
  static void ToggleSoundsMute(bool mute);
  static bool AreSoundsMute() { return sSoundMute; }
  static inline SoundPlayerHandler onSoundsMute, onMusicMute;
  /// True: a tune begins for which the place's music makes room. False: it is over, or has become a background.
  static inline Event<bool> onTuneAlone;
  /// Every volume is multiplied by this when it is written; what stands stays as it is.
  static float RelativeVolume() { return relativeVolume; }
  static void SetRelativeVolume(float to) { relativeVolume = Clamp01(to); }
  static void ResetChannels();

  void Awake() override;
  void Update() override;
  void LateUpdate() override;
  void OnDestroy() override;

 protected:
  bool CurrentlyPlayingSoundEvent(int id) const { return GetSoundEventFromID(id) != nullptr; }
  SoundEvent* GetSoundEventFromID(int id) const;  ///< null when it isn't known

 private:
  void CutOffOldest(const std::string& name, const SceneObject* thing);
  int StartSoundEvent(Sound sound, SceneObject* parent, Vec3 position);
  void OnSoundEventComplete(SoundEvent* event);
  void OnMuteStateChange(bool mute);
  void UpdateSoundEvents();
  void CleanCompletedSoundEvents();
  bool HasEnded(int id) const;
  SoundEvent* Running(int id) const;  // null when it has ended
  std::vector<SoundEvent*> Running(const std::string* name) const;

  std::unique_ptr<SoundInternal::SoundEventPool> soundEventPool;
  std::vector<std::unique_ptr<SoundEvent>> curPlayingTraceableSounds;  // in the order of their starts
  std::vector<int> soundEventsToStop;                                  // ended; removed late in the step
  SoundInternal::SoundEventIDGenerator eventIDGenerator;
  bool mute = false, initialized = false;

  static inline bool sSoundMute = false, sMusicdMute = false;
  static inline float relativeVolume = 1;
};

}  // namespace QXCommon
