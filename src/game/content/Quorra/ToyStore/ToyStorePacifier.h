#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

/// A baby's dummy. Friends wear it like glasses, but in the mouth.
class ToyStorePacifier : public ItemDraggable {
  NAMED(ToyStorePacifier, ItemDraggable, "QX.Vesk.Quorra.ToyStorePacifier")
};

}  // namespace QX::Vesk::Quorra
