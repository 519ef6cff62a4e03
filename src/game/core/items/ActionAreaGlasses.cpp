#include "game/core/items/ActionAreaGlasses.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemGlasses.h"

namespace QX::Vesk::Core {
namespace {

void SetCanWrap(const ItemDraggable& item, bool can) {
  if (auto* effects = item.EffectManager()) effects->SetCanWrap(can);
}

}  // namespace

void ActionAreaGlasses::InitializeIgnoredAreaList() { ignoreList = {&ActionAreaSwap::Info(), &ActionAreaGlasses::Info()}; }

bool ActionAreaGlasses::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus) && !item->IsWrapped();
}

void ActionAreaGlasses::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (item->GetClass().IsKindOf(ItemGlasses::Info())) PositionItemGlasses(static_cast<ItemGlasses*>(item), useTween);
  else ActionAreaSwap::PositionItem(item, useTween, desiredPosition);
}

void ActionAreaGlasses::PositionItemGlasses(ItemGlasses* glasses, bool useTween) {
  auto& object = glasses->Owner();
  TakeUnder(glasses, &Transform());
  Vec2 target = slotAttachPoint ? Transform().ToLocal(slotAttachPoint->Position()).XY() : Vec2{};
  // Both are measured in here, where a child's glasses are as large as anybody's.
  if (const float scale = Transform().WorldScale().y; scale != 0) target.y -= glasses->GetGlassCenterPoint() / scale;
  if (useTween) {
    StartLocalPositionItemSequence(glasses, target);
  } else {
    object.SetLocalPosition(Vec3(target));
    object.SetLocalScale({1, 1, 1});
    object.SetLocalRotation({});
    OnItemPositioned(glasses);
  }
  SortInArea(glasses, target);
}

void ActionAreaGlasses::OnItemPositioned(ItemDraggable* item) {
  ActionAreaSwap::OnItemPositioned(item);
  SetCanWrap(*item, false);
}

void ActionAreaGlasses::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaSwap::OnActionInterrupted(item);
  SetCanWrap(*item, true);
}

}  // namespace QX::Vesk::Core
