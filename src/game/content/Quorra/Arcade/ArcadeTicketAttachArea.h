#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

class QuorraArcadeTicketItem;

/// The mouth of the prize counter. It swallows a strip of tickets, and stays shut until the counter has paid.
class ArcadeTicketAttachArea : public ActionAreaAttachSlot {
  DESCRIBED(ArcadeTicketAttachArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.ArcadeTicketAttachArea")
 public:
  Event<int> OnTicketInside;  ///< how many

  void Initialize() override;
  void OnActionTriggered(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void RecycleTicket(QuorraArcadeTicketItem* itemTicket);
  void SetAreaEnable(bool isEnable);

 private:
  Ref<ActionAreaAttach> recycleArea;  ///< the printers' stock
  Ref<SceneObject> moveEndPoint;      ///< where the strip slides to, out of sight
};

}  // namespace QX::Vesk::Quorra
