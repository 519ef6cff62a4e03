/*
 * Adds to the slot's arrival step. Mud is washed off on each arrival, but the splash is left out
 * while the place opens, when nobody has dropped anything.
 */
#include "game/core/items/areas/ActionAreaBathSeat.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/IMudVisual.h"

namespace QX::Vesk::Core {

void ActionAreaBathSeat::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (auto* muddy = ThingAs<IMudVisual>(item)) muddy->CleanItemMud();
  if (!IsPlaceOpening()) PlaceSounds::Play("DeepSea_WaterSurface_Splash", Component::Owner());
}

}  // namespace QX::Vesk::Core
