#pragma once
#include "common/touch/QXRaycastHit.h"
#include "game/core/items/kinds/ItemGenerator.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core {

/// Hands out a thing at each touch, such as a tissue from a box. The same finger can carry it away. With a TapAnswer and a
/// StockLook on the same object, an empty dispenser still reacts to taps, and looks empty.
class ItemTapGenerator : public ItemGenerator, public ICameraBlocker {
  DESCRIBED(ItemTapGenerator, ItemGenerator, "QX.Vesk.Core.ItemTapGenerator")
 public:
  bool autoStartDrag = true;
  void HandleOnTouch(QXRaycastHit touch);

 protected:
  void DoInitialize() override;
};

}  // namespace QX::Vesk::Core
