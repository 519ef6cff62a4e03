/*
 * Plays animations, sounds and effects in answer to taps. The base class finds a touch receiver
 * and subscribes the virtual handler that its subclasses implement: one plays a flip-book or a
 * clip, one fades from a tap clip back to an idle clip, and one toggles whether a flip-book plays
 * or which way it runs. Only the toggling class keeps the id of its sound, because a later tap may
 * have to stop it.
 */
#include "game/core/scenes/props/TapAnimations.h"

#include "common/sound/SoundPlayer.h"
#include "common/sound/UnaskedSound.h"
#include "engine/data/Log.h"
#include "engine/drawing/Animation.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

constexpr float FadeTime = 0.5f;  // seconds in which one clip turns into the next, so that nothing jumps

void PlayWhenIdle(EffectController* effect) {
  if (effect && !effect->IsPlaying()) effect->Play(0);
}

}  // namespace

const EnumInfo& EnumOf(VeskTapPlayAnimation::AnimationMode) {
  static const EnumInfo info("AnimationMode", {{"PlayOnlyWhenIdle", 0}, {"AlwayReplay", 1}});
  return info;
}
const EnumInfo& EnumOf(VeskTapToggleAnimation::AnimationType) {
  static const EnumInfo info("AnimationType", {{"ToggleDirection", 0}, {"TogglePlaying", 1}});
  return info;
}

void TapAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("touchReceiver", touchReceiver);
}

void TapAnimation::Initialize() {
  // Inactive objects are searched too, so a receiver that is hidden at this moment is still found.
  if (!touchReceiver) touchReceiver = Owner().GetBelow<QXRaycastReceiver>(Inactive::Include);
  if (!touchReceiver) return Log::Error(Path() + " has no QXRaycastReceiver, so nobody can tap it.");
  touchReceiver->OnTouchAndRelease.AddOnce(this, &TapAnimation::HandleOnTouchAndRelease);
}

void VeskTapPlayAnimation::Describe(Description& d) {
  TapAnimation::Describe(d);
  d("animator", animator)("animation", animation)("animationMode", animationMode)("touchSoundName", touchSoundName)("effect", effect);
}

// The hit isn't used, which lets AnswerTool() pass an empty one.
void VeskTapPlayAnimation::HandleOnTouchAndRelease(QXRaycastHit) {
  const bool always = animationMode == AnimationMode::AlwayReplay;
  if (animator && (always || !animator->IsPlaying())) {
    animator->Restart();
    PlayTouchSound();
  }
  if (animation && (always || !animation->IsPlaying())) {
    animation->Stop();  // `Play` alone would continue the clip
    animation->Play();
    PlayTouchSound();
  }
  // With neither a flip-book nor a clip, the effect decides: a tap while it still plays is silent.
  // This has to come before PlayWhenIdle(), which could start the effect and so suppress the
  // sound.
  if (!animator && !animation && !(effect && effect->IsPlaying())) PlayTouchSound();
  PlayWhenIdle(effect);
}

void VeskTapPlayAnimation::PlayTouchSound() { PlaceSounds::Play(touchSoundName, Owner()); }

void VeskTapPlayEngineAnimation::Describe(Description& d) {
  TapAnimation::Describe(d);
  d("animation", animation)("touchSoundName", touchSoundName)("effect", effect)("idleName", idleName)("tapName", tapName);
  d("PlayTapAnimation", &VeskTapPlayEngineAnimation::PlayTapAnimation);
}

void VeskTapPlayEngineAnimation::OnHeldTapped(ItemDraggable& held) {
  if (IsPushedWith(held)) PlayTapAnimation();
}

bool VeskTapPlayEngineAnimation::IsPushedWith(const ItemDraggable& held) const {
  // The pose comes from the area that holds the animal, so a held animal needs one. For other
  // items the area isn't asked.
  return dynamic_cast<const Animal*>(&held) && held.HoldingArea()->AnimalPose() == AnimalPose::Sit;
}

void VeskTapPlayEngineAnimation::PlayTapAnimation() {
  // Taps while the tap clip runs neither restart it nor schedule another return to idle, but they
  // can still start the effect.
  if (animation && animation->Find(tapName) && !animation->IsPlaying(tapName)) {
    animation->CrossFade(tapName, FadeTime);
    PlayTouchSound();
    // Counted from the start of the fade: with a tap clip of 2 seconds, the idle clip begins to
    // fade in after 2 seconds and has taken over after 2.5.
    InvokeHelper::Invoke(this, &VeskTapPlayEngineAnimation::PlayIdleAnimation, animation->Find(tapName)->Length());
  }
  PlayWhenIdle(effect);
}

void VeskTapPlayEngineAnimation::PlayIdleAnimation() {
  if (!animation) return;
  animation->CrossFade(idleName, FadeTime);
  // Works through its lifetime, so it has to be created before the sound is played.
  const UnaskedSound softly;  // mostly silent, as the tap has played the same sound shortly before
  PlayTouchSound();
}

void VeskTapPlayEngineAnimation::PlayTouchSound() { PlaceSounds::Play(touchSoundName, Owner()); }

void VeskTapToggleAnimation::Describe(Description& d) {
  TapAnimation::Describe(d);
  d("animator", animator)("normalRender", normalRender)("animationType", animationType)("soundName", soundName);
  d("inverseSoundName", inverseSoundName)("direction", direction);
}

void VeskTapToggleAnimation::Initialize() {
  TapAnimation::Initialize();
  if (!animator) return Log::Error(Path() + " has no animation to toggle.");
  playRender = animator->SvgRender();
  // Begins with the still picture. playRender has to be set first, or the flip-book's renderer
  // would stay as it is.
  TogglePlayRender(false);
}

void VeskTapToggleAnimation::HandleOnTouchAndRelease(QXRaycastHit) {
  if (!animator) return;
  // TogglePlaying reacts at any time. In the other mode a tap during a run is ignored, so the
  // flip-book reaches one end before it turns back.
  if (animationType == AnimationType::TogglePlaying) TogglePlaying();
  else if (!animator->IsPlaying()) ToggleDirection();
}

void VeskTapToggleAnimation::ToggleDirection() {
  direction = !direction;
  PlaySound(direction);
  animator->direction = direction;
  // Starts from the end that the flip-book is leaving: 0 when it runs forward, Duration() when it
  // runs backward.
  animator->progress = direction ? 0 : animator->Duration();
  animator->Play();
}

void VeskTapToggleAnimation::TogglePlaying() {
  const bool on = !animator->IsPlaying();
  on ? animator->Restart() : animator->Stop();
  TogglePlayRender(on);
  PlaySound(on);
}

/// Stops the animation when its sound is over, such as a music box's tune.
void VeskTapToggleAnimation::Update() {
  // An id is only kept when there is no inverseSoundName. If it is -1, there is no sound to wait
  // for, and the animation runs until the next tap.
  if (!soundId || *soundId == -1 || animationType != AnimationType::TogglePlaying) return;
  auto* player = PlaceSounds::Player();
  if (!player || player->IsSoundPlaying(*soundId)) return;
  // Without this, PlaySound(true) would take the finished sound for a running one and stay silent
  // at the next tap.
  soundId = {};
  animator->Stop();
  TogglePlayRender(false);
}

// Shows either the flip-book or the still picture. Without a still picture nothing is switched, so
// the flip-book stays visible when it stops.
void VeskTapToggleAnimation::TogglePlayRender(bool on) {
  if (!normalRender) return;
  if (playRender) playRender->SetEnabled(on);
  normalRender->SetEnabled(!on);
}

// With an inverseSoundName, each direction has its own sound and no id is kept. Otherwise true
// starts soundName unless an id is still held, and false stops it.
void VeskTapToggleAnimation::PlaySound(bool direction) {
  if (!inverseSoundName.empty()) {
    PlaceSounds::Play(direction ? soundName : inverseSoundName, Owner());
  } else if (direction) {
    if (!soundId) soundId = PlaceSounds::Play(soundName, Owner());
  } else if (soundId) {
    PlaceSounds::Stop(*soundId);
    soundId = {};
  }
}

}  // namespace QX::Vesk::Core
