#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// The hatch in which a prize of the wheel lies. Only the machine puts things there.
class ArcadeWheelAwardResult : public ActionAreaAttach {
  DESCRIBED(ArcadeWheelAwardResult, ActionAreaAttach, "QX.Vesk.Quorra.ArcadeWheelAwardResult")
 public:
  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// What still lay here when the place was saved goes back to where it came from.
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  /// A gift, or else a ticket or a coin. False when there is nothing at all to give.
  bool GetAward();
  void FindAward(ActionAreaAttach* poolArea, int count);

 private:
  Ref<SceneObject> awardPoint;
  Ref<ActionAreaAttach> awardPoolArea, ticketPoolArea, coinPoolArea;
  bool canTriggerItem = false;
};

}  // namespace QX::Vesk::Quorra
