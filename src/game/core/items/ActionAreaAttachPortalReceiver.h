#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// An area where friends arrive from other places. Nothing can be dropped here. When the place opens, the last friend to arrive
/// stands in the middle, and the others are moved to the nearest floor.
class ActionAreaAttachPortalReceiver : public ActionAreaAttach {
  NAMED(ActionAreaAttachPortalReceiver, ActionAreaAttach, "QX.Vesk.Core.ActionAreaAttachPortalReceiver")
 public:
  void Initialize() override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  Vec2 GetDesiredPositionToInsideRandom() const;
  bool AcceptsStains() const override { return false; }

 private:
  void MakeRoom();
};

}  // namespace QX::Vesk::Core
