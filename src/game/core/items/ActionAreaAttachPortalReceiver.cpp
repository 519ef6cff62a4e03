#include "game/core/items/ActionAreaAttachPortalReceiver.h"

#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"

namespace QX::Vesk::Core {

void ActionAreaAttachPortalReceiver::ToggleArea(ObjectState, bool) {
  ActionAreaAttach::ToggleArea(ObjectState::InActive, false);
}

bool ActionAreaAttachPortalReceiver::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2>) {
  return ActionAreaAttach::ForceTriggerAction(item, GetDesiredPositionToInsideRandom());
}

Vec2 ActionAreaAttachPortalReceiver::GetDesiredPositionToInsideRandom() const {
  const Bounds within = AreaCollider() ? AreaCollider()->WorldBounds() : Bounds{Position(), Position()};
  const float x = Random::Range(within.min.x, within.max.x);
  return {x, Random::Range(within.min.y, within.max.y)};
}

}  // namespace QX::Vesk::Core
