#include "game/core/items/ActionAreaAttachRedirect.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

void ActionAreaAttachRedirect::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("allowWrappedItem", allowWrappedItem)("redirectArea", redirectArea);
}

bool ActionAreaAttachRedirect::CheckWrappedItem(const ItemDraggable* item) const {
  return allowWrappedItem || !item->IsWrapped();
}

bool ActionAreaAttachRedirect::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return CheckWrappedItem(item) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool ActionAreaAttachRedirect::CanItemTriggerHooverArea(ItemDraggable* item) {
  return CheckWrappedItem(item) && CanItemTriggerArea(item, false);
}

Vec2 ActionAreaAttachRedirect::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) {
  return GetClampPositionInArea(redirectArea, ActionAreaAttach::GetItemTargetPosition(itemPosition, desiredPosition));
}

}  // namespace QX::Vesk::Core
