#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemGenerator.h"

namespace QX::Vesk::Core { class ActionAreaAttachSlot; }

namespace QX::Vesk::Quorra {

/// What a magician's hat promises: something comes out. What lay in it goes behind all that waits in there, so it is
/// back after a few more tricks. Friends stay where they are.
class HatTrick : public ItemGenerator {
  DESCRIBED(HatTrick, ItemGenerator, "QX.Vesk.Quorra.HatTrick")
 public:
  void Perform();
  void Swallow(ItemDraggable& item);  ///< out of the opening

 private:
  Ref<ActionAreaAttachSlot> opening;
};

}  // namespace QX::Vesk::Quorra
