/*
 * Lets scene files drive clips, tweens and flip-books through the methods named in Describe. The
 * components mostly pass calls on to an animator they refer to, and without one the call has no
 * visible effect. AnimationHelper and SVGFrameAnimatorHelper search their own object for it when
 * it is first needed. TweenComponentHelper also carries state from one call to the next, as Stop
 * gives back the pose that Play stored.
 */
#include "game/core/scenes/helpers/AnimationHelpers.h"

#include "engine/drawing/Animation.h"
#include "engine/drawing/FlipBook.h"
#include "game/core/scenes/props/TweenAnimation.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {

void AnimationHelper::Describe(Description& d) {
  Component::Describe(d);
  d("targetAnimation", targetAnimation)("Play", &AnimationHelper::Play)("PlayByName", &AnimationHelper::PlayByName);
}

void AnimationHelper::Initialize() {
  if (!targetAnimation) targetAnimation = Get<ClipPlayer>();
}

void AnimationHelper::Play() { PlayByName({}); }

void AnimationHelper::PlayByName(std::string animationName) {
  // Repeated here so that playing works before anything else has called Initialize(). While no
  // player is found, each call searches again.
  Initialize();
  if (targetAnimation) targetAnimation->Play(animationName);
}

TransformCopy::TransformCopy(const SceneObject& of) : position(of.Position()), scale(of.LocalScale()), rotation(of.Rotation()) {}

void TransformCopy::CopyTo(SceneObject& target) const {
  target.SetPosition(position);
  target.SetRotation(rotation);
  target.SetLocalScale(scale);
}

void TweenComponentHelper::Describe(Description& d) {
  Component::Describe(d);
  d("tweenAnimations", tweenAnimations)("resetAfterStop", resetAfterStop)("initParamFromTransform", initParamFromTransform);
  d("initTargetTransform", initTargetTransform)("initDuration", initDuration);
  d("Play", &TweenComponentHelper::Play)("Stop", &TweenComponentHelper::Stop);
}

void TweenComponentHelper::Play() {
  // Taken before anything moves, and anew on each Play, so Stop returns to the pose at the latest
  // Play.
  transformCopy.emplace(Owner());
  // An earlier turn that is still running would otherwise end later and restart the motions once
  // more.
  tweener.Kill();
  if (!initParamFromTransform || !initTargetTransform) return RestartAll();
  tweener = tween::Rotate(initTargetTransform, initParamFromTransform->Rotation().ToEuler(), initDuration).OnComplete([this] { RestartAll(); });
}

void TweenComponentHelper::RestartAll() {
  for (TweenAnimation* motion : tweenAnimations)
    if (motion) motion->Restart();
}

void TweenComponentHelper::Stop() {
  // Comes first, so that a turn still under way can't start the motions after the stop. The
  // motions are only paused, as a later Play restarts them.
  tweener.Kill();
  for (TweenAnimation* motion : tweenAnimations)
    if (motion) motion->Pause();
  // The copy is empty until the first Play, so a Stop before that leaves the target where it is.
  if (resetAfterStop && transformCopy && initTargetTransform) transformCopy->CopyTo(*initTargetTransform);
}

void TweenComponentHelper::OnDestroy() {
  for (TweenAnimation* motion : tweenAnimations)
    if (motion) motion->Kill();
  tween::Kill(&Owner());
  // Its completion callback captures this component and must not outlive it. The turn may move
  // another object than the owner, so it is ended separately.
  tweener.Kill();
}

void SVGAnimatorHelper::Describe(Description& d) {
  Component::Describe(d);
  d("svgLegacyAnimator", svgLegacyAnimator);
  d("Play", &SVGAnimatorHelper::Play)("PlayReverse", &SVGAnimatorHelper::PlayReverse)("Toggle", &SVGAnimatorHelper::Toggle);
}

bool SVGAnimatorHelper::IsPlaying() const { return svgLegacyAnimator && svgLegacyAnimator->IsPlaying(); }

void SVGAnimatorHelper::Play() {
  // Records the requested direction even without an animator. Toggle() relies on it and not on the
  // picture shown, so it can also reverse a movement half way.
  played = true;
  if (!svgLegacyAnimator) return;
  svgLegacyAnimator->direction = true;
  svgLegacyAnimator->Play();
}

void SVGAnimatorHelper::PlayReverse() {
  played = false;
  if (!svgLegacyAnimator) return;
  svgLegacyAnimator->direction = false;
  svgLegacyAnimator->Play();
}

void SVGFrameAnimatorHelper::Describe(Description& d) {
  Component::Describe(d);
  d("frameIndex", frameIndex)("svgFrameAnimator", svgFrameAnimator)("Play", &SVGFrameAnimatorHelper::Play);
  d("PlayIndex", &SVGFrameAnimatorHelper::PlayIndex)("PlayNextFrame", &SVGFrameAnimatorHelper::PlayNextFrame);
}

FlipBook* SVGFrameAnimatorHelper::Animator() {
  if (!svgFrameAnimator) svgFrameAnimator = Get<FlipBook>();
  return svgFrameAnimator;
}

void SVGFrameAnimatorHelper::PlayIndex(int index) {
  if (auto* book = Animator()) book->Show(index);
}

void SVGFrameAnimatorHelper::PlayNextFrame() {
  auto* book = Animator();
  // The remainder leads from the last picture to the first: with 4 pictures, frame 3 gives (3 + 1)
  // % 4 = 0. An empty book must be excluded, or this would divide by zero.
  if (book && !book->frames.empty()) book->Show((book->Frame() + 1) % static_cast<int>(book->frames.size()));
}

void SVGSortingProxy::Describe(Description& d) {
  Component::Describe(d);
  d("svgRenderer", svgRenderer);
}
int SVGSortingProxy::GetSortingLayerValue() { return svgRenderer ? svgRenderer->sortingLayer.value : 0; }
int SVGSortingProxy::GetOrderInLayer() { return svgRenderer ? svgRenderer->sortingOrder : 0; }

}  // namespace QX::Vesk::Core
