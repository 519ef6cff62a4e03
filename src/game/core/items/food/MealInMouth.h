#pragma once
#include <functional>
#include <map>

#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class ItemConsumable;

/// The meal that a mouth is eating: food that shrinks, and the plate or cup, which falls down.
class MealInMouth {
 public:
  explicit MealInMouth(ActionArea& mouth) : mouth(&mouth) {}
  void Swallow(ItemConsumable* food);
  /// Takes a plate, cup or basket out of the mouth, moves it along `way` and drops it there. Mouths and areas of the `ignored`
  /// kinds don't take it.
  void LetFall(ItemDraggable* holder, const std::function<Sequence()>& way, AreaKinds ignored = {});
  void Finish();  ///< completes all movements immediately, so that nothing is saved in mid-air

 private:
  Ref<ActionArea> mouth;
  Sequence fallDownSequence;
  std::map<ItemConsumable*, Tween> eatingScaleDownTweens;
};

}  // namespace QX::Vesk::Core
