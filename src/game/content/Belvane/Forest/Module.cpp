#include "engine/objects/Registry.h"
#include "game/content/Belvane/Forest/ForestThings.h"

namespace QX::Vesk::Belvane {

void RegisterForest() {
  Registry::Add<ItemBelvaneForestPot, ItemBelvaneForestExtinguisher, BelvaneForestSwimRingTweenFloating>();
}

}  // namespace QX::Vesk::Belvane
