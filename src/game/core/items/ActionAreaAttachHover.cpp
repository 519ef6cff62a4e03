#include "game/core/items/ActionAreaAttachHover.h"

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

bool ActionAreaAttachHover::CanItemTriggerHooverArea(ItemDraggable* item) {
  return IsListed(*item) || (PassesTypeTest(*item) && PassesSizeTest(*item));
}

}  // namespace QX::Vesk::Core
