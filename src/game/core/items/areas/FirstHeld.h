#pragma once
#include "common/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Returns the first object of class T in the area, or null.
template <class T = ItemDraggable>
T* FirstHeld(const ActionAreaAttach* area) {
  if (area)
    for (auto* object : area->PossessedObjects())
      if (auto* item = dynamic_cast<T*>(object)) return item;
  return nullptr;
}

}  // namespace QX::Vesk::Core
