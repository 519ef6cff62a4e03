#pragma once
#include "game/core/items/food/ActionAreaAnimalMouth.h"

namespace QX::Vesk::Core {

class OstrelSVGAnimator;
class VeskTapToggleAnimation;

/// The mouth of an animal or giant that belongs to the place, such as a duck. If it hides, it comes out when a meal is held to it.
class HungryMouth : public ActionAreaAnimalMouth {
  DESCRIBED(HungryMouth, ActionAreaAnimalMouth, "QX.Vesk.Core.HungryMouth")
 public:
  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  bool Likes(ItemDraggable* item) const override;
  bool Nibbles(ItemDraggable* item) const;
  void ComeOutOfHiding();
  void Chew();
  Routine Nod(OstrelSVGAnimator& face);
  Ref<VeskTapToggleAnimation> hiding;  ///< the animation in which the animal comes out of hiding; null if it doesn't hide
  /// The animation for chewing. If it is null, the animal nods with the last two pictures of `hiding`. If both are null, it reacts
  /// as to a tap.
  Ref<OstrelSVGAnimator> chewing;
  bool nibbles = false;  ///< true if the animal also chews on small things that can't be eaten, and lets them fall
  std::string voice;  ///< the animal's own sound while it eats; may be empty
  RoutineHandle nodding;
};

}  // namespace QX::Vesk::Core
