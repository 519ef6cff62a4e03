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

// Components that play animations when events in scene files call them.
namespace QX::Vesk::Core {

class OstrelSVGAnimator;
class TweenAnimation;

/// Plays animation clips.
class AnimationHelper : public Component {
  DESCRIBED(AnimationHelper, Component, "QX.Vesk.Ostrel.AnimationHelper")
 public:
  Ref<ClipPlayer> targetAnimation;     ///< if null, the one on this object
  void Initialize();
  void Play();                         ///< plays the default clip
  void PlayByName(std::string animationName);
};

/// Stores an object's position and rotation in the world, and its local scale. CopyTo gives them to an object.
class TransformCopy {
 public:
  explicit TransformCopy(const SceneObject& of);
  void CopyTo(SceneObject& target) const;

 private:
  Vec3 position, scale;
  Quaternion rotation;
};

/// Starts several motions together. Before that, it turns `initTargetTransform` to the rotation of `initParamFromTransform`, if
/// both are set.
class TweenComponentHelper : public Component {
  DESCRIBED(TweenComponentHelper, Component, "QX.Vesk.Ostrel.TweenComponentHelper")
 public:
  std::vector<Ref<TweenAnimation>> tweenAnimations;
  /// Play stores this object's position, rotation and scale. If true, Stop gives them to `initTargetTransform`, usually the same
  /// object.
  bool resetAfterStop = true;
  Ref<SceneObject> initParamFromTransform, initTargetTransform;
  float initDuration = 0;              ///< seconds for turning `initTargetTransform`

  void Play();
  void Stop();
  void OnDestroy() override;

 private:
  void RestartAll();
  std::optional<TransformCopy> transformCopy;
  Tween tweener;
};

/// Plays a flip-book forwards to its end, or backwards to its beginning.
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

/// Shows single pictures of a flip-book.
class SVGFrameAnimatorHelper : public Component {
  DESCRIBED(SVGFrameAnimatorHelper, Component, "QX.Vesk.Ostrel.SVGFrameAnimatorHelper")
 public:
  int frameIndex = 0;
  Ref<FlipBook> svgFrameAnimator;      ///< if null, the one on this object
  void Play() { PlayIndex(frameIndex); }
  void PlayIndex(int frameIndex);
  void PlayNextFrame();                ///< after the last picture, shows the first

 private:
  FlipBook* Animator();
};

/// Lets a touchable object count as being as far in front as `svgRenderer`. A finger touches the frontmost object.
class SVGSortingProxy : public Component, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(SVGSortingProxy, Component, "QX.Vesk.Ostrel.SVGSortingProxy")
 public:
  Ref<PictureRenderer> svgRenderer;
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
};

}  // namespace QX::Vesk::Core
