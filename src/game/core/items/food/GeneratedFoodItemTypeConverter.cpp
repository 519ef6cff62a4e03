/*
 * Hooks Convert to a generator's event, so that generated food takes on the kind and look set
 * here, while other items stay as they are.
 */
#include "game/core/items/food/GeneratedFoodItemTypeConverter.h"

#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/kinds/ItemGenerator.h"

namespace QX::Vesk::Core {

void GeneratedFoodItemTypeConverter::Describe(Description& d) {
  Component::Describe(d);
  d("generator", generator)("type", type)("svgIndex", svgIndex);
}

void GeneratedFoodItemTypeConverter::Initialize() {
  if (generator) generator->OnItemGenerated.AddOnce(this, &GeneratedFoodItemTypeConverter::Convert);
}

void GeneratedFoodItemTypeConverter::Convert(ItemDraggable* item) {
  auto* food = dynamic_cast<ItemConsumable*>(item);
  if (!food) return;
  food->SetFoodType(type);
  food->SetFoodSVGIndex(svgIndex);
  // The setters don't change the picture, so it is updated after both.
  food->UpdateVisual();
}

}  // namespace QX::Vesk::Core
