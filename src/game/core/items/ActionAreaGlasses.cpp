#include "game/core/items/ActionAreaGlasses.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemGlasses.h"

namespace QX::Vesk::Core {
namespace {

constexpr Vec3 Eye{0.36f, 0};  // from the point between the eyes to the eye on the right, in units

void SetCanWrap(const ItemDraggable& item, bool can) {
  if (auto* effects = item.EffectManager()) effects->SetCanWrap(can);
}

}  // namespace

void ActionAreaGlasses::InitializeIgnoredAreaList() { ignoreList = {&ActionAreaSwap::Info(), &ActionAreaGlasses::Info()}; }

Vec2 ActionAreaGlasses::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  const auto* glasses = ThingAs<const ItemGlasses>(&item);
  if (const auto* eyepiece = glasses ? nullptr : item.Owner().Find("Eyepiece"))
    return Transform().ToWorld(Transform().ToLocal(GetSlotAttachPoint(&item)->Position()) + Eye - eyepiece->LocalPosition()).XY();
  if (!glasses) return ActionAreaSwap::RestingPointOf(item, letGo);
  // GetGlassCenterPoint includes the parent's scale. Removes it, as ToWorld applies this area's scale.
  const float scale = item.Owner().Parent() ? item.Owner().Parent()->WorldScale().y : 1;
  const Vec3 middle{0, scale != 0 ? glasses->GetGlassCenterPoint() / scale : 0, 0};
  return Transform().ToWorld(Transform().ToLocal(GetSlotAttachPoint(&item)->Position()) - middle).XY();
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
