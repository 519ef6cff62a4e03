#pragma once
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/world/OstrelSVGAnimator.h"

// Scene files use these small components to react to events of furniture.
namespace QX::Vesk::Quorra {

/// Plays an animation back and forth forever, with pauses. The animation's OnComplete event must call CallNext.
class DelayedAnimation : public Component {
  DESCRIBED(DelayedAnimation, Component, "QX.Vesk.Quorra.DelayedAnimation")
 public:
  void CallNext();  ///< calls Next after a pause of 1 to 6 seconds
  void Next();

 private:
  Ref<OstrelSVGAnimator> anim;
};

/// Raises one of its two events at each call of ToggleList, alternately.
class ObjectListToggle : public Component {
  DESCRIBED(ObjectListToggle, Component, "QX.Vesk.Quorra.ObjectListToggle")
 public:
  WiredEvent<> OnToggleEventOn, OnToggleEventOff;
  bool State = true;
  void ToggleList();
};

/// An animation with several named series of pictures.
class SVGAnimatorExtension : public OstrelSVGAnimator {
  DESCRIBED(SVGAnimatorExtension, OstrelSVGAnimator, "QX.Vesk.Quorra.SVGAnimatorExtension")
 public:
  struct SVGAniamtion {
    std::string name;
    std::vector<std::shared_ptr<Picture>> frames;
    void Describe(Description& d);
  };
  std::vector<SVGAniamtion> Animations;

  using OstrelSVGAnimator::Play;
  void Play(const std::string& name);  ///< plays the pictures that `Animations` lists under this name, if any
};

/// Marks the arcade's coin box.
class QuorraArcadeCoinBox : public Component {
  NAMED(QuorraArcadeCoinBox, Component, "QuorraArcadeCoinBox")
};

}  // namespace QX::Vesk::Quorra
