#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

class QuorraArcadeTicketItem;

/// The monster's mouth at the prize counter. It takes a strip of tickets, and stays closed until all prizes are given out.
class ArcadeTicketAttachArea : public ActionAreaAttachSlot {
  DESCRIBED(ArcadeTicketAttachArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.ArcadeTicketAttachArea")
 public:
  Event<int> OnTicketInside;  ///< raised with the number of tickets

  void Initialize() override;
  void OnActionTriggered(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void RecycleTicket(QuorraArcadeTicketItem* itemTicket);
  void SetAreaEnable(bool isEnable);

 private:
  Ref<ActionAreaAttach> recycleArea;  ///< receives the used tickets, which machines print again
  Ref<SceneObject> moveEndPoint;      ///< where the strip slides to, out of sight
};

}  // namespace QX::Vesk::Quorra
