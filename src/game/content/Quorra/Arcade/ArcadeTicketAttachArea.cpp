/*
 * Swallows a strip of tickets. The area closes as soon as a strip is accepted, the strip slides to
 * `moveEndPoint`, and RecycleTicket then reports its amount and passes it on to `recycleArea`.
 * This class doesn't open the area again; that is left to the callers of SetAreaEnable.
 */
#include "game/content/Quorra/Arcade/ArcadeTicketAttachArea.h"

#include "game/content/Quorra/Arcade/QuorraArcadeTicketItem.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float SlideTime = 0.5f;

}  // namespace

void ArcadeTicketAttachArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("recycleArea", recycleArea)("moveEndPoint", moveEndPoint);
}

void ArcadeTicketAttachArea::Initialize() {
  ActionAreaAttachSlot::Initialize();
  isItemTransitionSmooth = true;
}

void ArcadeTicketAttachArea::SetAreaEnable(bool isEnable) {
  ToggleArea(isEnable ? ObjectState::Active : ObjectState::InActive, true);
}

void ArcadeTicketAttachArea::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionTriggered(item);
  SetAreaEnable(false);
}

void ArcadeTicketAttachArea::PositionItem(ItemDraggable* item, bool, std::optional<Vec2> desiredPosition) {
  ActionAreaAttachSlot::PositionItem(item, true, desiredPosition);
}

void ArcadeTicketAttachArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  item->ToggleObject(ObjectState::InActive, true);
  auto* ticket = ThingAs<QuorraArcadeTicketItem>(item);
  // The strip or the area may be gone before the half second is over, so the callback holds a Ref
  // to each and tests both.
  tween::Move(&item->Owner(), moveEndPoint->Position(), SlideTime)
      .OnComplete([area = Ref<ArcadeTicketAttachArea>(this), ticket = Ref<QuorraArcadeTicketItem>(ticket)] {
        if (area && ticket) area->RecycleTicket(ticket);
      });
}

void ArcadeTicketAttachArea::RecycleTicket(QuorraArcadeTicketItem* itemTicket) {
  OnTicketInside(itemTicket->GetTicketAmount());
  // The strip has to leave this area before `recycleArea` takes it.
  InterruptAction(itemTicket);
  recycleArea->ForceTriggerAction(itemTicket);
  itemTicket->RecycleChild(recycleArea);
}

}  // namespace QX::Vesk::Quorra
