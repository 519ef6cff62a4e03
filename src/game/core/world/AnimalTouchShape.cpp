/*
 * Decides whether a point in the world touches a friend. Contains tries the touch box, then the
 * pictures that are active now, then the gap between the ears. A hit still fails if furniture
 * covers the point, unless the friend sleeps. Without a friend, the box alone decides.
 */
#include "game/core/world/AnimalTouchShape.h"

#include <algorithm>

#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/Seen.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"

namespace QX::Vesk::Core {
namespace {

constexpr float EarLength = 0.8f;

}  // namespace

void AnimalTouchShape::Describe(Description& d) {
  BoxCollider2D::Describe(d);
  d("parentAnimal", parentAnimal);
}

bool AnimalTouchShape::IsDrawnAt(Vec2 world) const {
  const auto* look = parentAnimal->Get<SortedRendererController>();
  return look && std::ranges::any_of(look->Renderers(), [&](auto& renderer) {
    const auto* picture = dynamic_cast<const PictureRenderer*>(renderer.Get());
    return picture && picture->IsActive() && PictureMask::Hides(*picture, world);
  });
}

bool AnimalTouchShape::IsBetweenEars(Vec2 world) const {
  // Lowering the point by 0.8 amounts to raising the box: if its top is at 2, points up to 2.8
  // pass.
  if (!BoxCollider2D::Contains(world - Vec2{0, EarLength})) return false;
  // Something must be drawn on both sides, at 0.2, 0.4 or 0.6 units, so a point beside a single
  // ear doesn't count.
  return std::ranges::all_of(std::initializer_list<float>{-1, 1}, [&](float side) {
    return std::ranges::any_of(std::initializer_list<float>{0.2f, 0.4f, 0.6f}, [&](float way) { return IsDrawnAt(world + Vec2{side * way, 0}); });
  });
}

bool AnimalTouchShape::Contains(Vec2 world) const {
  if (!parentAnimal) return BoxCollider2D::Contains(world);
  if (!BoxCollider2D::Contains(world) && !IsDrawnAt(world) && !IsBetweenEars(world)) return false;
  // A sleeping friend can also be touched through the blanket that hides him.
  const auto* limbs = parentAnimal->AnimalLimpManager();
  return (limbs && limbs->CurrentPose() == AnimalPose::Sleep) || !Core::Seen::IsBehindFurniture(*parentAnimal, world);
}

}  // namespace QX::Vesk::Core
