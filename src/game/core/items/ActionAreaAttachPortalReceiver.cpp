#include "game/core/items/ActionAreaAttachPortalReceiver.h"

#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Core {

void ActionAreaAttachPortalReceiver::ToggleArea(ObjectState, bool) {
  ActionAreaAttach::ToggleArea(ObjectState::InActive, false);
}

bool ActionAreaAttachPortalReceiver::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2>) {
  return ActionAreaAttach::ForceTriggerAction(item, GetDesiredPositionToInsideRandom());
}

Vec2 ActionAreaAttachPortalReceiver::GetDesiredPositionToInsideRandom() const {
  return OstrelUtils::GetRandomPointInBounds(AreaCollider(), Position());
}

}  // namespace QX::Vesk::Core
