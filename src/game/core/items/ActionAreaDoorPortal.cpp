#include "game/core/items/ActionAreaDoorPortal.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/DropAim.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Threshold = 0.3f;  // feet may hang so far below it

}  // namespace

bool ActionAreaDoorPortal::Invites(const Animal& animal) const {
  if (!areaCollider) return false;
  const Vec2 feet = animal.Position().XY();
  const auto finger = DropAim::PointerOn(animal);
  return areaCollider->Contains(feet) || areaCollider->Contains(feet + Vec2{0, Threshold}) || (finger && areaCollider->Contains(*finger));
}

}  // namespace QX::Vesk::Core
