#include "game/core/items/ActionAreaDoorPortal.h"

#include <algorithm>

#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/DropAim.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Threshold = 0.3f;   // feet may hang so far below it
constexpr float WhenPointed = 1.2f;  // and so far while the finger is on it: lower, she is held at the edge of the view, or to the next storey

/// Whose ears are held upstairs hangs before the door below, and isn't meant for it.
bool IsUpstairs(Vec2 finger, const Bounds& doorway) {
  const float above = finger.y - doorway.max.y;
  return above > 0 && ActionAreaDoorPortal::IsFloorIn({finger.x, finger.y - above / 2}, {Threshold, above});
}

}  // namespace

bool ActionAreaDoorPortal::IsFloorIn(Vec2 center, Vec2 size) {
  return std::ranges::any_of(Physics2D::BoxQueryAll(center, size), [](auto* collider) {
    auto* area = collider->template Get<ActionArea>();
    return area && area->IsFloorArea();
  });
}

bool ActionAreaDoorPortal::Invites(const Animal& animal) const {
  if (!areaCollider) return false;
  const Vec2 feet = animal.Position().XY();
  const auto finger = DropAim::PointerOn(animal);
  if (finger && IsUpstairs(*finger, areaCollider->WorldBounds())) return false;
  if (areaCollider->Contains(feet) || areaCollider->Contains(feet + Vec2{0, Threshold})) return true;
  return finger && areaCollider->Contains(*finger) && feet.y > areaCollider->WorldBounds().min.y - WhenPointed;
}

}  // namespace QX::Vesk::Core
