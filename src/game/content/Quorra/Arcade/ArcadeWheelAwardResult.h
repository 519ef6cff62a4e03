#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// The hatch in which a prize of the wheel lies. Only the machine puts things there, and the save puts them back.
class ArcadeWheelAwardResult : public ActionAreaAttach {
  DESCRIBED(ArcadeWheelAwardResult, ActionAreaAttach, "QX.Vesk.Quorra.ArcadeWheelAwardResult")
 public:
  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// A gift, or else a ticket or a coin. False when there is nothing at all to give.
  bool GetAward();
  void FindAward(ActionAreaAttach* poolArea, int count);

 private:
  Ref<SceneObject> awardPoint;
  Ref<ActionAreaAttach> awardPoolArea, ticketPoolArea, coinPoolArea;
};

}  // namespace QX::Vesk::Quorra
