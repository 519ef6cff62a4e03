#pragma once
#include <functional>
#include <map>

#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class ItemConsumable;

/// What is on its way through a mouth: food that shrinks away, and the plate or cup that it came on, which falls.
class MealInMouth {
 public:
  explicit MealInMouth(ActionArea& mouth) : mouth(&mouth) {}
  void Swallow(ItemConsumable* food);
  /// The mouth lets go of it. It drops where its way ends, into none of the ignored kinds of areas, and into no other mouth:
  /// what is left in a basket isn't for the mouse behind.
  void LetFall(ItemDraggable* holder, const std::function<Sequence()>& way, AreaKinds ignored = {});
  void Finish();  ///< all of it at once: a save sees nothing in mid-air

 private:
  Ref<ActionArea> mouth;
  Sequence fallDownSequence;
  std::map<ItemConsumable*, Tween> eatingScaleDownTweens;
};

}  // namespace QX::Vesk::Core
