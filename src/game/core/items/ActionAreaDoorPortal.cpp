#include "game/core/items/ActionAreaDoorPortal.h"

#include "engine/physics/Collider2D.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Threshold = 0.3f;  // feet may hang so far below it

}  // namespace

bool ActionAreaDoorPortal::Invites(const Animal& animal) const {
  const Vec2 feet = animal.Position().XY();
  return areaCollider && (areaCollider->Contains(feet) || areaCollider->Contains(feet + Vec2{0, Threshold}));
}

}  // namespace QX::Vesk::Core
