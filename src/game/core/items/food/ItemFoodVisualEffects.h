#pragma once
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Core {

/// The visual effects of food, which also sparkles when it becomes a dish or is fried.
class ItemFoodVisualEffects : public ItemDraggableVisualEffects {
  DESCRIBED(ItemFoodVisualEffects, ItemDraggableVisualEffects, "QX.Vesk.Core.ItemFoodVisualEffects")
 public:
  Ref<EffectController> combineEffect;  ///< may be null

  void ShowCombineEffect();
  void SetRenderController(SortedRendererController* controller) override;
  void UpdateEffectPositions() override;
  void Update() override;
};

}  // namespace QX::Vesk::Core
