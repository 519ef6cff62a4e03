#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ItemDraggable;
class ItemGenerator;

/// Sets the kind and the look of all food that a generator hands out.
class GeneratedFoodItemTypeConverter : public Component, public IInitializeable {
  DESCRIBED(GeneratedFoodItemTypeConverter, Component, "QX.Vesk.Core.GeneratedFoodItemTypeConverter")
 public:
  Ref<ItemGenerator> generator;
  FoodItemTypes type{};
  int svgIndex = 0;

  void Initialize() override;
  void Convert(ItemDraggable* item);
};

}  // namespace QX::Vesk::Core
