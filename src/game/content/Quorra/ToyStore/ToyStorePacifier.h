#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

/// A baby's dummy. It is put on like glasses, but stays in the friend's mouth.
class ToyStorePacifier : public ItemDraggable {
  NAMED(ToyStorePacifier, ItemDraggable, "QX.Vesk.Quorra.ToyStorePacifier")
};

}  // namespace QX::Vesk::Quorra
