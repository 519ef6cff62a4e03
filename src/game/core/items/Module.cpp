#include "game/core/items/Module.h"

#include "engine/objects/Registry.h"
#include "game/core/items/ItemDraggableStatic.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/items/SortedRendererData.h"

namespace QX::Vesk::Core {

void RegisterItems() {
  Registry::Add<SortedRendererData, SortedRendererController, ItemDraggableVisualEffects, ItemSoundManager>();
  Registry::Add<ItemDraggableStatic>();
}

}  // namespace QX::Vesk::Core
