#include "game/core/items/ActionAreaDoorPortal.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/DropAim.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Threshold = 0.3f;   // feet may hang so far below it
constexpr float WhenPointed = 1.2f;  // and so far while the finger is on it: lower, she is held at the edge of the view, or to the next storey

}  // namespace

bool ActionAreaDoorPortal::Invites(const Animal& animal) const {
  if (!areaCollider) return false;
  const Vec2 feet = animal.Position().XY();
  if (areaCollider->Contains(feet) || areaCollider->Contains(feet + Vec2{0, Threshold})) return true;
  const auto finger = DropAim::PointerOn(animal);
  return finger && areaCollider->Contains(*finger) && feet.y > areaCollider->WorldBounds().min.y - WhenPointed;
}

}  // namespace QX::Vesk::Core
