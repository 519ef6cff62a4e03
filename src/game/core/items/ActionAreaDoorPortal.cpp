#include "game/core/items/ActionAreaDoorPortal.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/DropAim.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

// How far a friend's feet may be below the door, in units. `WhenPointed` applies while the finger is on the door.
constexpr float Threshold = 0.3f;
constexpr float WhenPointed = 1.2f;

}  // namespace

bool ActionAreaDoorPortal::Invites(const Animal& animal) const {
  if (!areaCollider) return false;
  const Vec2 feet = animal.Position().XY();
  if (areaCollider->Contains(feet) || areaCollider->Contains(feet + Vec2{0, Threshold})) return true;
  const auto finger = DropAim::FingerOnHead(animal);
  return finger && areaCollider->Contains(*finger) && feet.y > areaCollider->WorldBounds().min.y - WhenPointed;
}

}  // namespace QX::Vesk::Core
