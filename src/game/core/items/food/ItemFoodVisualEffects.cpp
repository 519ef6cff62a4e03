/*
 * Adds frying and an optional combine effect to the usual effects of a thing. Each override runs
 * the base version first and then does its own part. The combine effect gets the same render
 * controller as the others and is placed between two of them.
 */
#include "game/core/items/food/ItemFoodVisualEffects.h"

#include "game/core/items/SortedRendererController.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void ItemFoodVisualEffects::Update() {
  constexpr float FryTime = 3;
  ItemDraggableVisualEffects::Update();
  // Fry is called again in each update while the food is cooking and the timer is above 3, not
  // just once.
  if (auto* food = isCooking && bakeTimer > FryTime ? Owner().GetAbove<ItemConsumable>() : nullptr) food->Fry();
}

void ItemFoodVisualEffects::Describe(Description& d) {
  ItemDraggableVisualEffects::Describe(d);
  d("combineEffect", combineEffect);
}

void ItemFoodVisualEffects::ShowCombineEffect() {
  if (combineEffect) combineEffect->Play(0);
}

void ItemFoodVisualEffects::SetRenderController(SortedRendererController* controller) {
  ItemDraggableVisualEffects::SetRenderController(controller);
  if (combineEffect) combineEffect->SetSortingRendererController(controller);
}

void ItemFoodVisualEffects::UpdateEffectPositions() {
  ItemDraggableVisualEffects::UpdateEffectPositions();
  if (!combineEffect || !drippingEffect || !steamEffect) return;
  const Vec3 bottom = drippingEffect->Owner().LocalPosition();
  const float top = steamEffect->Owner().LocalPosition().y;
  // A bottom at y = 0.2 and a top at 0.6 give 0.4. Mixing these local positions only fits if the
  // three objects have the same parent.
  combineEffect->Owner().SetLocalPosition({bottom.x, (bottom.y + top) / 2, bottom.z});
}

}  // namespace QX::Vesk::Core
