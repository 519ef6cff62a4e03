#pragma once
#include <string>

#include "common/sound/Sound.h"
#include "common/sound/SoundFade.h"

namespace QXCommon::SoundInternal {

/// One sound being played: waits out its delay, fades, follows an object and notices its end. Used again for
/// other sounds; see SoundPlayer for what a caller may do with it.
class SoundEvent {
 public:
  using SoundEventHandler = Event<SoundEvent*>;

  SoundEventHandler onComplete;

  ~SoundEvent() { WantMusic(true); }
  void Start(int id, QXCommon::Sound aSound, SceneObject* parent, Vec3 where, bool mute);
  void Update();
  void Stop(float fadeout);  ///< completes once faded out; -1: in the sound's own time
  void Mute(float fadeout);  ///< plays on unheard
  void UnMute(float fadein);
  void SetVolume(float volume, bool stopFade);
  float GetVolume() const;
  void SetPitch(float pitch);
  void ToggleMute(bool mute);
  void SetPosition(Vec3 to);
  void SetNormalizedTime(float normalizedTime);  ///< 0 to 1
  float GetNormalizedTime() const;
  bool IsFadingIn() const { return fade.CurrentState() == SoundFade::FadeState::FadeIn; }
  bool IsFadingOut() const { return fade.CurrentState() == SoundFade::FadeState::FadeOut; }
  bool HasJustBegun() const;
  void Soften(float share);
  void JoinTune(const SoundEvent& other);  ///< both come to the front together, and step back together
  void CallOnComplete() { onComplete.Raise(this); }
  /// One of the sounds `among` it whose time has come, or null.
  std::shared_ptr<SoundInfo> NextAmong();
  /// Nothing of this playing may reach into the next.
  void Forget();

  const std::string& Name() const { return name; }
  int EventID() const { return eventID; }
  const SceneObject* Thing() const { return attachPoint; }  ///< that it follows
  void Follow(SceneObject& thing) { attachPoint = &thing; }
  const QXCommon::Sound& Sound() const { return sound; }
  float TargetVolume() const { return targetVolume; }  ///< the sound's own; SetVolume leaves it

 private:
  void ComeToFront();
  void Settle();
  void WantMusic(bool wanted);
  void OnFadeComplete(SoundFade::FadeState state);

  std::string name;
  int eventID = -1;
  Ref<SceneObject> attachPoint;
  Vec3 position;
  QXCommon::Sound sound;
  SoundFade fade;
  bool isDelaying = false;
  std::shared_ptr<double> inFrontSince;  // for all sounds of a tune the same; long ago where nobody heard it begin
  bool wantsMusic = true;  // else the place's music makes room for it
  double startTime = 0;
  std::vector<double> amongAt;  // when each of them is heard next
  float targetVolume = 1;
};

}  // namespace QXCommon::SoundInternal
