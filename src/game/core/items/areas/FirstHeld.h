#pragma once
#include "common/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Returns the first thing or friend in the area, or null.
inline ItemDraggable* FirstHeld(const ActionAreaAttach* area) {
  if (area)
    for (auto* object : area->PossessedObjects())
      if (auto* item = dynamic_cast<ItemDraggable*>(object)) return item;
  return nullptr;
}

/// Returns the first thing of this kind in the area, or null. As in ThingAs, parcels don't count.
template <class Kind>
Kind* FirstHeld(const ActionAreaAttach* area) {
  if (area)
    for (auto* object : area->PossessedObjects())
      if (auto* item = ThingAs<Kind>(object)) return item;
  return nullptr;
}

}  // namespace QX::Vesk::Core
