/*
 * Keeps the running movements of a meal, so that they can be completed early. Food shrinks in its
 * own tween, while the holder falls in a single sequence and looks for a new place at its end.
 */
#include "game/core/items/food/MealInMouth.h"

#include <utility>

#include "game/core/items/ItemTweener.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/pets/ActionAreaPetMouth.h"

namespace QX::Vesk::Core {

void MealInMouth::Swallow(ItemConsumable* food) {
  // The callback touches `this` only while the mouth exists, so this object must live as long as
  // its mouth.
  eatingScaleDownTweens[food] = food->ShrinkAway([this, stillThere = mouth, food] { if (stillThere) eatingScaleDownTweens.erase(food); });
}

void MealInMouth::LetFall(ItemDraggable* holder, const std::function<Sequence()>& way, AreaKinds ignored) {
  // Without these two kinds, the holder could go straight back into a mouth when it lands.
  ignored.insert(ignored.end(), {&ActionAreaAnimalMouth::Info(), &ActionAreaPetMouth::Info()});
  fallDownSequence.Kill(true);  // completes an earlier fall, as only one thing falls at a time
  mouth->InterruptAction(holder);
  holder->ToggleObject(ObjectState::InActive, true);
  holder->TryKillScaleSequence();
  holder->LeaveParent();
  fallDownSequence = Sequence::Create().Append(ItemTweener::ScaleDownItemDraggable(holder)).Join(way());
  fallDownSequence.OnComplete([holder = Ref<ItemDraggable>(holder), ignored] {
    if (!holder) return;
    holder->ToggleObject(ObjectState::Active, true);
    holder->TryToAttach(ignored);
    holder->Owner().SetLocalScale({1, 1, 1});
  });
}

void MealInMouth::Finish() {
  fallDownSequence.Kill(true);
  // Completing a tween runs its callback, which erases from the map. The map is therefore emptied
  // first, so that the loop goes over a separate copy.
  for (auto& [food, tween] : std::exchange(eatingScaleDownTweens, {})) Tween(tween).Kill(true);
}

}  // namespace QX::Vesk::Core
