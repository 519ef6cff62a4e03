#pragma once
#include <string>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// A statue that takes any number of tickets, celebrates each, and passes it on to `pool`.
class CinemaStatue : public ActionAreaAttachSlot {
  DESCRIBED(CinemaStatue, ActionAreaAttachSlot, "QX.Vesk.Quorra.CinemaStatue")
 public:
  static constexpr float moveDuration = 0.1f;
  Ref<EffectController> particle;
  Ref<OstrelSVGAnimator> animator;
  Ref<SceneObject> positionFinal;
  Ref<ActionAreaAttach> pool;
  std::string TicketPrintSound = "Theater_TicketPrint", TriunphantSound = "Theater_Triumphant";

  void OnActionTriggered(ItemDraggable* item) override;
  bool IsSlotTaken() override { return false; }
  bool AcceptsStains() const override { return false; }

 private:
  void OnTweenFinish(ItemDraggable* ticket);
};

}  // namespace QX::Vesk::Quorra
