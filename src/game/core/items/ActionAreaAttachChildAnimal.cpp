#include "game/core/items/ActionAreaAttachChildAnimal.h"

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

bool ActionAreaAttachChildAnimal::CanItemTriggerArea(ItemDraggable* item, bool /*ignoreActiveStatus*/) {
  return !IsAreaFull() && item->IsChildAnimal();
}

}  // namespace QX::Vesk::Core
