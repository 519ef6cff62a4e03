#include "game/core/items/ActionAreaRedirect.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/DropAim.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(ActionAreaRedirect::Mode) {
  static const EnumInfo info("Mode", {{"ToPoint", 0}, {"ChangeX", 1}, {"ChangeY", 2}});
  return info;
}

void ActionAreaRedirect::Describe(Description& d) {
  ActionArea::Describe(d);
  d("redirectPoint", redirectPoint)("mode", mode);
}

bool ActionAreaRedirect::WouldTake(ItemDraggable* item) {
  return !redirecting && (!IsFilteredByItemId() || IsListed(*item)) && (item->IsWrapped() || item->CanAttachArea(this));
}

bool ActionAreaRedirect::Invites(const Animal& animal) const {
  if (!AreaCollider() || !AreaCollider()->Contains(animal.FacePosition())) return false;
  // A friend whose feet are this far below the ladder's foot, in units, only stands in front of the ladder.
  constexpr float inFront = 0.5f;
  const bool standsInFront = Owner() && animal.Position().y < Owner()->Position().y - inFront;
  return !standsInFront || DropAim::FingerOnHead(animal);
}

Vec3 ActionAreaRedirect::GetRederectPosition(Vec3 currentPosition) const {
  Vec3 to = redirectPoint ? redirectPoint->Position() : currentPosition;
  if (mode == Mode::ChangeX) to.y = currentPosition.y;
  if (mode == Mode::ChangeY) to.x = currentPosition.x;
  return to;
}

bool ActionAreaRedirect::TriggerAction(ItemDraggable* item, bool /*useTween*/, std::optional<Vec2> /*desiredPosition*/) {
  if (!item || !WouldTake(item)) return false;
  Busy busy(redirecting);
  // Leaves out areas in which the thing would push out another one. The two could push each other out endlessly.
  item->TryToAttach({&ActionAreaSwap::Info(), &ActionAreaWear::Info()}, GetRederectPosition(item->Position()).XY());
  return true;
}

}  // namespace QX::Vesk::Core
