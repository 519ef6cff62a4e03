#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// Where characters from other places arrive, each somewhere within. Nothing can be dropped here. Those who came before make room
/// on the floor.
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
