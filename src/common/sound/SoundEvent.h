#pragma once
#include <string>

#include "common/sound/Sound.h"
#include "common/sound/SoundFade.h"

namespace QXCommon::SoundInternal {

/// Plays one sound: waits for its delay, fades it, follows an object and notices the end. Afterwards it is used again for other
/// sounds.
class SoundEvent {
 public:
  using SoundEventHandler = Event<SoundEvent*>;

  SoundEventHandler onComplete;

  ~SoundEvent() { WantMusic(true); }
  void Start(int id, QXCommon::Sound aSound, SceneObject* parent, Vec3 where, bool mute);
  void Update();
  void Stop(float fadeout);  ///< raises onComplete after the fade; -1: uses the sound's own fade-out time
  void Mute(float fadeout);
  void UnMute(float fadein);
  void SetVolume(float volume, bool stopFade);
  float GetVolume() const;
  void SetPitch(float pitch);
  void ToggleMute(bool mute);
  void SetPosition(Vec3 to);
  void SetNormalizedTime(float normalizedTime);  ///< position in the sound, 0 to 1
  float GetNormalizedTime() const;
  bool IsFadingIn() const { return fade.CurrentState() == SoundFade::FadeState::FadeIn; }
  bool IsFadingOut() const { return fade.CurrentState() == SoundFade::FadeState::FadeOut; }
  bool HasJustBegun() const;
  void Soften(float share);
  void JoinTune(const SoundEvent& other);  ///< both sounds then become soft at the same time
  void CallOnComplete() { onComplete.Raise(this); }
  /// Returns a single sound that must be mixed into this one now, or null.
  std::shared_ptr<SoundInfo> TakeDueSound();
  /// Clears everything that could affect the next sound.
  void Forget();

  const std::string& Name() const { return name; }
  int EventID() const { return eventID; }
  const SceneObject* Thing() const { return attachPoint; }  ///< the object that the sound follows, or null
  void Follow(SceneObject& thing) { attachPoint = &thing; }
  const QXCommon::Sound& Sound() const { return sound; }
  float TargetVolume() const { return targetVolume; }  ///< the volume from SoundInfo, which SetVolume doesn't change

 private:
  void ComeToFront();
  void NoticeHiding();
  void UpdateBackgroundVolume();
  void WantMusic(bool wanted);
  void OnFadeComplete(SoundFade::FadeState state);

  std::string name;
  int eventID = -1;
  Ref<SceneObject> attachPoint;
  Vec3 position;
  QXCommon::Sound sound;
  SoundFade fade;
  bool isDelaying = false;
  bool isSwitchedOff = false;  // true while ToggleMute has muted the sound
  bool isHidden = false;       // true for a loop or tune whose thing is hidden or inactive
  // Real time when the sound last got its full volume. A loop becomes soft some seconds later. The lowest number: soft from the
  // start. All sounds of a tune share this value.
  std::shared_ptr<double> inFrontSince;
  bool wantsMusic = true;  // true: the place's music may play during this sound
  double startTime = 0;
  std::vector<double> amongAt;  // real time when each mixed-in sound, such as a bird, plays next
  float targetVolume = 1;
};

}  // namespace QXCommon::SoundInternal
