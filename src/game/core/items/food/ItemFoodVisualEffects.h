#pragma once
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Core {

/// The passing looks of food, which also sparkles when it becomes a dish.
class ItemFoodVisualEffects : public ItemDraggableVisualEffects {
  DESCRIBED(ItemFoodVisualEffects, ItemDraggableVisualEffects, "QX.Vesk.Core.ItemFoodVisualEffects")
 public:
  Ref<EffectController> combineEffect;  ///< may be left out

  void ShowCombineEffect();
  void SetRenderController(SortedRendererController* controller) override;
  void UpdateEffectPositions() override;
};

}  // namespace QX::Vesk::Core
