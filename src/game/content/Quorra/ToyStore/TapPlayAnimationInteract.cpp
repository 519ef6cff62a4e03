/*
 * Plays an animation with sound and effect when an object is tapped. The base class takes the tap,
 * asks CanPlayAnimation, then calls DoPlayAnimation and starts the sound and effect. The derived
 * classes supply those two steps for their kind of animation and arrange for the end to be
 * noticed.
 */
#include "game/content/Quorra/ToyStore/TapPlayAnimationInteract.h"

#include "engine/drawing/Animation.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void TapPlayAnimationInteract::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("touchReceiver", touchReceiver)("effect", effect)("soundName", soundName);
}

void TapPlayAnimationInteract::Initialize() {
  SaveableObjectStatic::Initialize();
  // Without a receiver, taps do nothing, but TryPlayAnimation can still be called directly.
  if (touchReceiver) touchReceiver->OnTouchAndRelease.AddOnce(this, &TapPlayAnimationInteract::HandleOnTouch);
}

void TapPlayAnimationInteract::HandleOnTouch(QXRaycastHit) { TryPlayAnimation(); }

void TapPlayAnimationInteract::TryPlayAnimation() {
  if (!CanPlayAnimation()) return;
  DoPlayAnimation();
  PlaySoundAndEffect();
}

void TapPlayAnimationInteract::PlaySoundAndEffect() {
  // A set soundId means a sound was started and not yet stopped, so a second one isn't laid over
  // it.
  if (!soundName.empty() && !soundId) soundId = PlaceSounds::Play(soundName, Owner());
  if (effect) effect->Play(0);
}

void TapPlayAnimationInteract::StopSoundAndEffect() {
  if (soundId) PlaceSounds::Stop(*soundId);
  // Cleared so that the next tap can start the sound again.
  soundId.reset();
  if (effect) effect->Stop();
}

void ToyStoreTapPlaySVGAnimation::Describe(Description& d) {
  TapPlayAnimationInteract::Describe(d);
  d("animator", animator);
}

// Taps during playback are ignored. The null check here is what lets DoPlayAnimation use the
// animator unchecked.
bool ToyStoreTapPlaySVGAnimation::CanPlayAnimation() { return animator && !animator->IsPlaying(); }

void ToyStoreTapPlaySVGAnimation::DoPlayAnimation() {
  // Added before Restart, so the listener is in place when playback begins.
  animator->OnComplete.AddOnce(this, &ToyStoreTapPlaySVGAnimation::OnAnimationFinish);
  animator->Restart();
}

void ToyStoreTapPlaySVGAnimation::OnAnimationFinish(OstrelSVGAnimator* finished) {
  finished->OnComplete.Remove(this, &ToyStoreTapPlaySVGAnimation::OnAnimationFinish);
  StopSoundAndEffect();
}

void ToyStoreTapPlayEngineAnimation::Describe(Description& d) {
  TapPlayAnimationInteract::Describe(d);
  d("animation", animation);
}

bool ToyStoreTapPlayEngineAnimation::CanPlayAnimation() { return animation && !animation->IsPlaying(); }

void ToyStoreTapPlayEngineAnimation::DoPlayAnimation() {
  if (!animation->Play()) return;
  // The end is timed from the clip's length: a 1.5 second clip calls OnAnimationFinish after 1.5
  // seconds.
  InvokeExtensions::Invoke(this, [this] { OnAnimationFinish(); }, animation->Find()->Length());
}

}  // namespace QX::Vesk::Quorra
