/*
 * Feeds tickets from `poolArea` into a hanging strip, one at a time. Each ticket slides for half a
 * second, and the end of that tween starts the next one. `amount` holds what is left of the order,
 * and an active `moveTween` marks a run in progress, so an order that arrives meanwhile only
 * raises the count. Dragging is locked during a run and unlocked when the count or the pool runs
 * out.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketItem.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float PrintTime = 0.5f;

}  // namespace

void QuorraArcadeTicketOutputer::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("ticketMoveStartPoint", ticketMoveStartPoint)("ticketMoveEndPoint", ticketMoveEndPoint)("poolArea", poolArea);
  d("maxLinkedTickets", maxLinkedTickets);
}

void QuorraArcadeTicketOutputer::Initialize() {
  ActionAreaAttachSlot::Initialize();
  if (areaCollider) areaCollider->SetEnabled(false);
  sortAbsoluteInside = true;
  if (auto* place = LocalSceneManager::Find()) {
    place->OnSceneInitialized.AddOnce(this, &QuorraArcadeTicketOutputer::OnInited);
    // FinishPrinting completes one tween after another, as each completion prints the next ticket
    // and starts a new tween.
    place->OnScenePreparingSave.AddOnce(this, &QuorraArcadeTicketOutputer::FinishPrinting);
  }
}

/// Puts a strip from the save at its usual height.
void QuorraArcadeTicketOutputer::OnInited() {
  isInited = true;
  auto* strip = Strip();
  if (!strip) return;
  const Vec3 at = strip->Owner().LocalPosition();
  // Only y is computed; x and z keep the values from the save.
  strip->Owner().SetLocalPosition({at.x, HangingHeight(*strip), at.z});
  ToggleTickets(true);
}

void QuorraArcadeTicketOutputer::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  auto* ticket = dynamic_cast<QuorraArcadeTicketItem*>(item);
  if (!ticket) return;
  ticket->SetParentHolder(&Transform());
  ticket->ToggleAreaEnable(false);
}

QuorraArcadeTicketItem* QuorraArcadeTicketOutputer::Strip() const { return FirstHeld<QuorraArcadeTicketItem>(this); }

float QuorraArcadeTicketOutputer::HangingHeight(const QuorraArcadeTicketItem& strip) const {
  const auto* holder = strip.Owner().Parent();
  // The strip's first ticket sits one ticket height lower for each further ticket, which keeps the
  // newest at the end point. With the end point at local y 5 and a height of 2, three tickets put
  // the first at 5 - 2 * 2 = 1.
  return holder->ToLocal(ticketMoveEndPoint->Position()).y - strip.Height() * float(strip.GetTicketAmount() - 1);
}

void QuorraArcadeTicketOutputer::HangOut() {
  if (auto* strip = Strip()) tween::MoveLocalY(&strip->Owner(), HangingHeight(*strip), PrintTime);
}

void QuorraArcadeTicketOutputer::ToggleTickets(bool isEnable) {
  if (auto* strip = Strip()) strip->ToogleDragEnable(isEnable);
}

void QuorraArcadeTicketOutputer::PrintTicket(int _amount) {
  ToggleTickets(false);
  // With 1 ticket left and an order for 2, the count becomes 3 and the running tween's completion
  // carries on.
  if (moveTween.IsActive()) {
    amount += _amount;
    return;
  }
  amount = _amount;
  PrintTicket();
}

void QuorraArcadeTicketOutputer::PrintTicket() {
  auto* ticket = FirstHeld<QuorraArcadeTicketItem>(poolArea);
  if (amount < 1 || !ticket) return ToggleTickets(true);
  // The full strip is unlocked before it is separated, because ToggleTickets can't reach it once
  // it has left the slot.
  if (auto* full = Strip(); full && full->GetTicketAmount() >= maxLinkedTickets) {
    full->ToogleDragEnable(true);
    full->BreakLink();
  }
  --amount;
  auto& object = ticket->Owner();
  const auto putAtStart = [&] {
    object.SetPosition(ticketMoveStartPoint->Position());
    object.SetRotation(ticketMoveStartPoint->Rotation());
  };
  putAtStart();
  object.SetActive(true);
  poolArea->InterruptAction(ticket);
  ticket->ToggleFoldState(false);
  ticket->ToggleAreaEnable(false);
  if (auto* strip = Strip()) {
    strip->LinkTicket(ticket);
    moveTween = tween::MoveLocalY(&strip->Owner(), HangingHeight(*strip), PrintTime);
  } else {
    // Attaching may move the ticket, so the start pose is applied again before the slide.
    ForceTriggerAction(ticket);
    putAtStart();
    moveTween = tween::Move(&object, ticketMoveEndPoint->Position(), PrintTime);
  }
  // Locks again because the new ticket wasn't part of the strip at the first lock.
  ToggleTickets(false);
  moveTween.OnComplete([printer = Ref<QuorraArcadeTicketOutputer>(this)] { if (printer) printer->PrintTicket(); });
  PlaceSounds::Play("Arcade_GameTicket_Give", Transform());
}

/// Prints all remaining tickets immediately, before the place is saved.
void QuorraArcadeTicketOutputer::FinishPrinting() {
  while (moveTween.IsActive()) moveTween.Complete();
}

}  // namespace QX::Vesk::Quorra
