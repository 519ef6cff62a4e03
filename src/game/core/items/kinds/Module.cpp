#include "game/core/items/kinds/Module.h"

#include "engine/objects/Registry.h"
#include "game/core/items/kinds/ItemBlot.h"
#include "game/core/items/kinds/ItemBlotSweepArea.h"

namespace QX::Vesk::Core {

void RegisterItemKinds() {
  Registry::Add<ItemBlot, ItemBlotSweepArea>();
}

}  // namespace QX::Vesk::Core
