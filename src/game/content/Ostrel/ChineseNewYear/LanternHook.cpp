/*
 * Finds a hung item's resting point from its left-hand attach offset. Blots use the base slot's
 * rule.
 */
#include "game/content/Ostrel/ChineseNewYear/LanternHook.h"

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Ostrel {

Vec2 LanternHook::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  if (item.IsBlot()) return ActionAreaAttachSlot::RestingPointOf(item, letGo);
  const SceneObject* now = item.Owner().Parent();
  const Vec3 held = item.GetAnimalAttachOffset(AnimalHandSide::Left);
  // Undoing the item's rotation expresses the offset in its own axes.
  const Vec3 way = item.Owner().LocalRotation().Inverse() * (now ? now->ToLocal(held) : held);
  return GetSlotAttachPoint(&item)->ToWorld(way).XY();
}

}  // namespace QX::Vesk::Ostrel
