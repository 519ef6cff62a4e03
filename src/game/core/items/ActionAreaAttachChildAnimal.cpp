/*
 * Admits an item only if it is a young animal and the area still has room.
 */
#include "game/core/items/ActionAreaAttachChildAnimal.h"

#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {

bool ActionAreaAttachChildAnimal::CanItemTriggerArea(ItemDraggable* item, bool /*ignoreActiveStatus*/) {
  // The class must be exactly Animal, so a derived class is refused.
  return !IsAreaFull() && &item->GetClass() == &Animal::Info() && item->IsChildAnimal();
}

}  // namespace QX::Vesk::Core
