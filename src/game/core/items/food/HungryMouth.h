#pragma once
#include "game/core/items/food/ActionAreaAnimalMouth.h"

namespace QX::Vesk::Core {

class OstrelSVGAnimator;
class VeskTapToggleAnimation;

/// The mouth of an animal that belongs to the place: a mouse in its hole, a dog in his basket, a giant. It looks out for what a
/// child holds to it, eats that or drinks it up, and chews. Who doesn't hide answers a meal as a tap. A toy animal may snap at
/// toys, too: it chews on them, and lets them fall unharmed.
class HungryMouth : public ActionAreaAnimalMouth {
  DESCRIBED(HungryMouth, ActionAreaAnimalMouth, "QX.Vesk.Core.HungryMouth")
 public:
  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  bool Likes(ItemDraggable* item) const override;
  bool Nibbles(ItemDraggable* item) const;
  void LookOut();
  void Chew();
  Routine Nod(OstrelSVGAnimator& face);
  Ref<VeskTapToggleAnimation> hiding;  ///< as a tap lets it out: the one above it, if there is one
  Ref<OstrelSVGAnimator> chewing;      ///< how it chews, if it has pictures for that; who hides nods by the last two of its way out
  bool nibbles = false;                ///< at small things that are no meal
  std::string voice;                   ///< its own, beside what everybody's meals sound like; may be missing
  RoutineHandle nodding;
};

}  // namespace QX::Vesk::Core
