#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/sound/SoundEventPool.h"
#include "common/sound/SoundList.h"

namespace QXCommon {

/// Plays sounds by name. Play returns an id, by which the sound can be stopped, faded and queried:
///
///     int id = player->Play("Drag", &Owner());
///     player->Stop(id);
///
/// An id is valid until late in the step in which its sound ends. Calls with an unknown id do nothing. Fade times are in seconds.
/// By default, Stop uses the sound's own fade-out time, and all others act immediately. A thing can make the same short sound twice
/// at the same time; a third one cuts off the oldest.
class SoundPlayer : public Component {
  DESCRIBED(SoundPlayer, Component, "QXCommon.SoundPlayer")
 public:
  using SoundPlayerHandler = Event<bool>;
  using SoundEvent = SoundInternal::SoundEvent;

  bool playMusic = false;                  ///< true: silent while music is switched off; false: silent while sounds are switched off
  std::vector<Ref<SoundList>> soundLists;  ///< searched in this order
  int soundEventPoolSize = 10;
  bool autoInitialize = true;              ///< if false, call Initialize yourself
  Event<int> OnSoundComplete;              ///< passes the id, which is no longer valid

  /// Prepares `soundLists`. Lists that aren't on this object, a child or a parent are copied into new children. Later calls do nothing.
  virtual void Initialize();
  bool Initialized() const { return initialized; }

  /// Returns the sound's id, or -1 if no list contains the name. The sound follows `parent`.
  int Play(const std::string& name) { return Play(name, nullptr, {}); }
  int Play(const std::string& name, SceneObject* parent) { return Play(name, parent, {}); }
  int Play(const std::string& name, Vec3 position) { return Play(name, nullptr, position); }
  int Play(const std::string& name, SceneObject* parent, Vec3 position);

  void Stop(int soundEventID, float fadeout = -1);
  void Mute(int soundEventID, float fadeout = -1);  ///< the sound continues, but silently
  void UnMute(int soundEventID, float fadein = -1);
  void SetPitch(int soundEventID, float pitch);
  void SetVolume(int soundEventID, float volume, bool stopFade);
  void SetNormalizedTime(int soundEventID, float normalizedTime);  ///< position in the sound, 0 to 1
  void SetInStep(int soundEventID, int withID);  ///< lets two looping sounds of equal length play in time, as one tune
  void Follow(int soundEventID, SceneObject& thing);  ///< the sound comes from this thing now
  bool IsSoundPlaying(int soundEventID) const { return CurrentlyPlayingSoundEvent(soundEventID); }
  /// GetVolume, GetTargetVolume and GetNormalizedTime return -1 if the id is unknown.
  float GetVolume(int soundEventID) const;
  float GetTargetVolume(int soundEventID) const;
  float GetNormalizedTime(int soundEventID) const;
  bool IsFadingIn(int soundEventID) const;          ///< true if the last fade was a fade-in, even if it is over
  bool IsFadingOut(int soundEventID) const;

  // These affect all sounds with the given name, or, without a name, all sounds of this player.
  void Stop(const std::string& name, float fadeout = -1);
  void Mute(const std::string& name, float fadeout = -1);
  void UnMute(const std::string& name, float fadein = -1);
  bool IsSoundPlaying(const std::string& name) const;
  void StopAll();
  void StopAllButLoops();
  void SetVolumeForSoundPlayer(float volume, bool stopFade);

  // ToggleMusicMute mutes players with `playMusic`, ToggleSoundsMute all others. Players that are created later are muted, too.
  static void ToggleMusicMute(bool mute);
  static void ToggleSoundsMute(bool mute);
  static bool AreSoundsMute() { return sSoundMute; }
  static inline SoundPlayerHandler onSoundsMute, onMusicMute;
  /// Raised with true when a tune begins and the place's music must stop, and with false when the music can return.
  static inline Event<bool> onTuneAlone;
  /// A factor for all volumes. A change only affects volumes that are set afterwards.
  static float RelativeVolume() { return relativeVolume; }
  static void SetRelativeVolume(float to) { relativeVolume = Clamp01(to); }
  static void ResetStatics();

  void Awake() override;
  void Update() override;
  void LateUpdate() override;
  void OnDestroy() override;

 protected:
  bool CurrentlyPlayingSoundEvent(int id) const { return GetSoundEventFromID(id) != nullptr; }
  SoundEvent* GetSoundEventFromID(int id) const;

 private:
  void CutOffOldest(const std::string& name, const SceneObject* thing);
  int StartSoundEvent(Sound sound, SceneObject* parent, Vec3 position);
  void OnSoundEventComplete(SoundEvent* event);
  void OnMuteStateChange(bool mute);
  void UpdateSoundEvents();
  void CleanCompletedSoundEvents();
  bool HasEnded(int id) const;
  SoundEvent* Running(int id) const;  // null if the sound has ended
  std::vector<SoundEvent*> Running(const std::string* name) const;

  std::unique_ptr<SoundInternal::SoundEventPool> soundEventPool;
  std::vector<std::unique_ptr<SoundEvent>> curPlayingTraceableSounds;  // in the order of their starts
  std::vector<int> soundEventsToStop;                                  // ids of ended sounds, which are removed late in the step
  SoundInternal::SoundEventIDGenerator eventIDGenerator;
  bool mute = false, initialized = false;

  static inline bool sSoundMute = false, sMusicdMute = false;
  static inline float relativeVolume = 1;
};

}  // namespace QXCommon
