#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// Things may be dropped anywhere on it, but are put into a second, smaller region.
class ActionAreaAttachRedirect : public ActionAreaAttach {
  DESCRIBED(ActionAreaAttachRedirect, ActionAreaAttach, "QX.Vesk.Core.ActionAreaAttachRedirect")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool CanItemTriggerHooverArea(ItemDraggable* item) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  bool CheckWrappedItem(const ItemDraggable* item) const;

 protected:
  bool allowWrappedItem = true;
  Ref<Collider2D> redirectArea;
};

}  // namespace QX::Vesk::Core
