#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// The hatch of the wheel of fortune, where a prize lies until a child takes it. A child can't put anything there.
class ArcadeWheelAwardResult : public ActionAreaAttach {
  DESCRIBED(ArcadeWheelAwardResult, ActionAreaAttach, "QX.Vesk.Quorra.ArcadeWheelAwardResult")
 public:
  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// Puts a gift into the hatch, or else a ticket or a coin. Returns false if nothing is left.
  bool GetAward();
  void FindAward(ActionAreaAttach* poolArea, int count);

 private:
  Ref<SceneObject> awardPoint;
  Ref<ActionAreaAttach> awardPoolArea, ticketPoolArea, coinPoolArea;
};

}  // namespace QX::Vesk::Quorra
