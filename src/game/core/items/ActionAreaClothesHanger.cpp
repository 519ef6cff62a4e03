/*
 * Links the hangers of one piece of furniture, so that a garment pushed off one can move to
 * another, and hangs each garment by its own attach offset.
 */
#include "game/core/items/ActionAreaClothesHanger.h"

#include <algorithm>
#include <cmath>

#include "game/core/items/ItemWearable.h"

namespace QX::Vesk::Core {

void ActionAreaClothesHanger::Initialize() {
  ActionAreaSwap::Initialize();
  auto* piece = Transform().Parent();
  if (!piece) return;
  // With a falling point set, IsSlotTaken returns false, so a used hanger still takes a new
  // garment.
  backupFallingPoint = piece;
  swappingAreas.clear();
  for (auto* hanger : piece->GetAllBelow<ActionAreaClothesHanger>(Inactive::Include))
    if (hanger != this) swappingAreas.push_back({hanger});
  // RedirectCurrentItem takes the first free entry, so this order makes the nearest hanger win.
  // From x = 2, a hanger at 1 comes before one at 5.
  std::ranges::sort(swappingAreas, {}, [&](auto& next) { return std::abs(next.swapArea->Position().x - Position().x); });
}

Vec2 ActionAreaClothesHanger::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  const Vec2 hook = ActionAreaSwap::RestingPointOf(item, letGo);
  auto* garment = ThingAs<ItemWearable>(&item);
  return garment ? hook - garment->HangerAttachOffset().XY() : hook;
}

void ActionAreaClothesHanger::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2>) {
  auto& object = item->Owner();
  TakeUnder(item, &Transform());
  object.SetLocalRotation({});
  const Vec2 target = RestingPointOf(*item, {});
  if (useTween) {
    StartPositionItemSequence(item, target);
  } else {
    object.SetPosition(target);
    OnItemPositioned(item);
  }
  SortInArea(item, target);
}

}  // namespace QX::Vesk::Core
