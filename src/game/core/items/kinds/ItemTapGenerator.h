#pragma once
#include "common/touch/QXRaycastHit.h"
#include "game/core/items/kinds/ItemGenerator.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core {

/// Every touch gives a thing, which the same finger drags away: a bunch of flowers, a box of tissues. A
/// TapAnswer and a StockLook beside it let an empty one answer, too, and look it.
class ItemTapGenerator : public ItemGenerator, public ICameraBlocker {
  DESCRIBED(ItemTapGenerator, ItemGenerator, "QX.Vesk.Core.ItemTapGenerator")
 public:
  bool autoStartDrag = true;
  void HandleOnTouch(QXRaycastHit touch);

 protected:
  void DoInitialize() override;
};

}  // namespace QX::Vesk::Core
