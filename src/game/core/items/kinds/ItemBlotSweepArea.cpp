#include "game/core/items/kinds/ItemBlotSweepArea.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemNames.h"
#include "game/core/scenes/ids/SceneNames.h"

namespace QX::Vesk::Core {
namespace {

constexpr int InHouse1(House1Items item) {
  return static_cast<int>(Games::Ostrel) + static_cast<int>(OstrelScenes::House1) + static_cast<int>(item);
}

}  // namespace

bool ItemBlotSweepArea::CanItemTriggerArea(ItemDraggable* item, bool) {
  const int id = item->ItemId();
  return id == InHouse1(House1Items::WashingSponge) || id == InHouse1(House1Items::Broom);
}

}  // namespace QX::Vesk::Core
