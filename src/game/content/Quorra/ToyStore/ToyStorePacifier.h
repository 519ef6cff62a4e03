#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

/// Held to a face, it stays in the mouth. It is worn like glasses.
class ToyStorePacifier : public ItemDraggable {
  NAMED(ToyStorePacifier, ItemDraggable, "QX.Vesk.Quorra.ToyStorePacifier")
};

}  // namespace QX::Vesk::Quorra
