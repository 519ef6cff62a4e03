#pragma once
#include "common/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// The first thing of a kind that an area holds. Null when there is none, or no area.
template <class T = ItemDraggable>
T* FirstHeld(const ActionAreaAttach* area) {
  if (area)
    for (auto* object : area->PossessedObjects())
      if (auto* item = dynamic_cast<T*>(object)) return item;
  return nullptr;
}

}  // namespace QX::Vesk::Core
