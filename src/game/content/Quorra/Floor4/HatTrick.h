#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemGenerator.h"

namespace QX::Vesk::Core { class ActionAreaAttachSlot; }

namespace QX::Vesk::Quorra {

/// Lets things come out of a magician's hat, one at a time. If one is still in the hat when the next comes out, the old
/// one returns to the end of the hidden stock. While a friend sits in the hat, nothing comes out.
class HatTrick : public ItemGenerator {
  DESCRIBED(HatTrick, ItemGenerator, "QX.Vesk.Quorra.HatTrick")
 public:
  void Perform();
  void Swallow(ItemDraggable& item);  ///< moves the thing from the hat to the end of the hidden stock

 private:
  Ref<ActionAreaAttachSlot> opening;
};

}  // namespace QX::Vesk::Quorra
