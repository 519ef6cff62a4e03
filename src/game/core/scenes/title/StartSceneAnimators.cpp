/*
 * Carries out the visible steps of the opening: the falling logo, the play button and the flash.
 * Each component keeps its running tween and kills it before it starts the next, so that two don't
 * pull at the same value. What must follow a tween hangs on its OnComplete.
 */
#include "engine/objects/Description.h"
#include "game/core/scenes/title/StartSceneAnimatorLogo.h"
#include "game/core/scenes/title/StartSceneAnimatorPlayButton.h"
#include "game/core/scenes/title/StartSceneFlash.h"
#include "game/core/scenes/title/StartSceneSoundHelper.h"

namespace QX::Vesk::Core {

// --- Logo

void StartSceneAnimatorLogo::Describe(Description& d) {
  Component::Describe(d);
  d("logo", logo)("logoStarPoint", logoStarPoint)("logoFinalPoint", logoFinalPoint);
}

void StartSceneAnimatorLogo::Place(bool active, const Ref<SceneObject>& at) {
  // Kills by target, because the PunchTurn from AnimateIn isn't kept in logoTween. The angle is
  // reset below, as a punch stopped halfway leaves the logo tilted.
  tween::Kill(logo.Get());
  logo->SetActive(active);
  logo->SetPosition(at->Position());
  logo->SetLocalAngle(0);
}
void StartSceneAnimatorLogo::HideImmediately() { Place(false, logoStarPoint); }
void StartSceneAnimatorLogo::ShowImmediately() { Place(true, logoFinalPoint); }

void StartSceneAnimatorLogo::AnimateIn() {
  TryKillLogoTween();
  logo->SetActive(true);
  logoTween = tween::Move(logo, logoFinalPoint->Position(), 1.2f).SetEase(Ease::OutBounce);
  tween::PunchTurn(logo, {0, 0, 15}, 1.2f, 8, 1);
  StartSceneSoundHelper::Play(StartSceneGlobalValues::SoundLogo);
}

// --- Play button

void StartSceneAnimatorPlayButton::Describe(Description& d) {
  Component::Describe(d);
  d("playButton", playButton);
}

void StartSceneAnimatorPlayButton::HideImmediately() {
  TryKillLogoTween();
  playButton->SetLocalScale({0, 0, 0});
}

void StartSceneAnimatorPlayButton::AnimateIn() {
  HideImmediately();
  // Grows from 0 to 1.3 in 0.3 seconds, then settles at 0.9 in 0.45. AnimateIdle starts at the
  // same 0.9, so the change to the pulse doesn't show.
  logoTween = Sequence::Create()
                  .Append(tween::Scale(playButton, 1.3f, 0.3f).SetEase(Ease::OutQuad))
                  .Append(tween::Scale(playButton, 0.9f, 0.45f).SetEase(Ease::OutQuad))
                  .OnComplete([this] { AnimateIdle(); });
}

void StartSceneAnimatorPlayButton::AnimateIdle() {
  TryKillLogoTween();
  playButton->SetLocalScale({0.9f, 0.9f, 0.9f});
  // Goes from 0.9 to 1 in 0.8 seconds and back in another 0.8, without end. Only a kill stops it,
  // which is why the other phases begin with one.
  logoTween = tween::Scale(playButton, 1, 0.8f).SetEase(Ease::InOutSine).SetLoops(-1, LoopKind::Yoyo);
}

void StartSceneAnimatorPlayButton::AnimateOut(std::function<void()> onAnimatedOut, float duration) {
  TryKillLogoTween();
  logoTween = tween::Scale(playButton, 0, duration).SetEase(Ease::InBack).OnComplete(std::move(onAnimatedOut));
}

// --- Flash

void StartSceneFlash::Describe(Description& d) {
  Component::Describe(d);
  d("flash", flash);
}

void StartSceneFlash::Awake() {
  // A renderer set beforehand is kept. The search includes inactive objects, so a flash that is
  // switched off is found too.
  if (!flash) flash = Owner().GetBelow<Renderer>(Inactive::Include);
}

void StartSceneFlash::Flash(std::function<void()> onFaded) {
  flash->SetEnabled(true);
  // Otherwise an earlier fade would go on, and its end would disable the renderer in the middle of
  // this flash.
  flashTweener.Kill();
  // Starts at 1 whatever the alpha is now, so a repeated flash is as bright as the first. InCubic
  // holds it bright at first: after half the time, alpha is still 1 - 0.125 = 0.875.
  flashTweener = tween::Value([] { return 1.0f; }, [this](float alpha) { SetAlpha(alpha); }, 0, 1)
                     .SetEase(Ease::InCubic)
                     .SetTarget(this)
                     .OnComplete([this, onFaded = std::move(onFaded)] {
                       // Comes before the callback, which may start another flash; the other order
                       // would switch that one off.
                       flash->SetEnabled(false);
                       if (onFaded) onFaded();
                     });
}

}  // namespace QX::Vesk::Core
