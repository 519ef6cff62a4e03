#include "game/core/items/ActionAreaHat.h"

#include <algorithm>

#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ItemHat.h"

namespace QX::Vesk::Core {

void ActionAreaHat::Describe(Description& d) {
  ActionAreaSwap::Describe(d);
  d("blockedItems", blockedItems)("topPoint", topPoint)("crownPoint", crownPoint);
}

void ActionAreaHat::InitializeIgnoredAreaList() {
  ignoreList = {&ActionAreaSwap::Info(), &ActionAreaGlasses::Info(), &ActionAreaHat::Info()};
}

bool ActionAreaHat::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus) && !IsAnimalContainerWithAnimal(item);
}

bool ActionAreaHat::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (!item || std::ranges::count(blockedItems, item->ItemId())) return false;
  return ActionAreaSwap::TriggerAction(item, useTween, desiredPosition);
}

void ActionAreaHat::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2>) {
  TakeUnder(item, ItemHolder());
  const bool isHat = item->GetClass().IsKindOf(ItemHat::Info()) && !item->IsWrapped();
  const SceneObject* point = topPoint && !isHat ? topPoint : slotAttachPoint;
  Vec2 target = (point ? *point : Transform()).Position().XY();
  if (isHat && crownPoint) {
    const float sinksBy = static_cast<ItemHat*>(item)->SinksBy() * Transform().WorldScale().y;
    target.y = std::max(target.y - sinksBy, std::min(target.y, crownPoint->Position().y));
  }
  SettleAt(item, target, useTween);
}

}  // namespace QX::Vesk::Core
