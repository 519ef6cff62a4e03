#pragma once
#include <optional>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/math/Quaternion.h"
#include "engine/objects/Component.h"
#include "engine/time/Tween.h"

namespace engine {
class ClipPlayer;
class FlipBook;
class PictureRenderer;
}  // namespace engine

// Players of all kinds of animation, for scenes to wire.
namespace QX::Vesk::Core {

class OstrelSVGAnimator;
class TweenAnimation;

/// Clips.
class AnimationHelper : public Component {
  DESCRIBED(AnimationHelper, Component, "QX.Vesk.Ostrel.AnimationHelper")
 public:
  Ref<ClipPlayer> targetAnimation;     ///< empty: the one on its object
  void Initialize();
  void Play();                         ///< the default clip
  void PlayByName(std::string animationName);
};

/// A transform as it was: place and turn in the world, and its own scale.
class TransformCopy {
 public:
  explicit TransformCopy(const SceneObject& of);
  void CopyTo(SceneObject& target) const;

 private:
  Vec3 position, scale;
  Quaternion rotation;
};

/// Motions from the scene, all at once; before them the target may turn as another object is turned.
class TweenComponentHelper : public Component {
  DESCRIBED(TweenComponentHelper, Component, "QX.Vesk.Ostrel.TweenComponentHelper")
 public:
  std::vector<Ref<TweenAnimation>> tweenAnimations;
  bool resetAfterStop = true;          ///< puts the target where this object was at the last Play
  Ref<SceneObject> initParamFromTransform, initTargetTransform;
  float initDuration = 0;              ///< seconds

  void Play();
  void Stop();
  void OnDestroy() override;

 private:
  void RestartAll();
  std::optional<TransformCopy> transformCopy;
  Tween tweener;
};

/// A flip-book that runs, to one end and back.
class SVGAnimatorHelper : public Component {
  DESCRIBED(SVGAnimatorHelper, Component, "QX.Vesk.Ostrel.SVGAnimatorHelper")
 public:
  Ref<OstrelSVGAnimator> svgLegacyAnimator;
  bool Played() const { return played; }
  bool IsPlaying() const;
  void Play();
  void PlayReverse();
  void Toggle() { played ? PlayReverse() : Play(); }

 private:
  bool played = false;
};

/// A flip-book of which one picture at a time is chosen.
class SVGFrameAnimatorHelper : public Component {
  DESCRIBED(SVGFrameAnimatorHelper, Component, "QX.Vesk.Ostrel.SVGFrameAnimatorHelper")
 public:
  int frameIndex = 0;                  ///< which Play shows
  Ref<FlipBook> svgFrameAnimator;      ///< empty: the one on its object
  void Play() { PlayIndex(frameIndex); }
  void PlayIndex(int frameIndex);
  void PlayNextFrame();                ///< after the last one the first

 private:
  FlipBook* Animator();
};

/// Lets a touchable part lie as far in front as a picture.
class SVGSortingProxy : public Component, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(SVGSortingProxy, Component, "QX.Vesk.Ostrel.SVGSortingProxy")
 public:
  Ref<PictureRenderer> svgRenderer;
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
};

}  // namespace QX::Vesk::Core
