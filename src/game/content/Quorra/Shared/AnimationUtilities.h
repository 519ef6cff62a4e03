#pragma once
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/world/OstrelSVGAnimator.h"

// Small parts for scenes to wire to their props.
namespace QX::Vesk::Quorra {

/// Wired to the end of a flip-book, it plays that there and back for ever, with pauses.
class DelayedAnimation : public Component {
  DESCRIBED(DelayedAnimation, Component, "QX.Vesk.Quorra.DelayedAnimation")
 public:
  void CallNext();  ///< after a while
  void Next();

 private:
  Ref<OstrelSVGAnimator> anim;
};

/// Raises one of two events in turns.
class ObjectListToggle : public Component {
  DESCRIBED(ObjectListToggle, Component, "QX.Vesk.Quorra.ObjectListToggle")
 public:
  WiredEvent<> OnToggleEventOn, OnToggleEventOff;
  bool State = true;
  void ToggleList();
};

/// A flip-book with several sets of pictures.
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
  void Play(const std::string& name);  ///< from its beginning; nothing when there is no such set, or it is empty
};

/// Marks the box with the coins of the arcade.
class QuorraArcadeCoinBox : public Component {
  NAMED(QuorraArcadeCoinBox, Component, "QuorraArcadeCoinBox")
};

}  // namespace QX::Vesk::Quorra
