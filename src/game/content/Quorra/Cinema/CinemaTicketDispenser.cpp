/*
 * Brings tickets out of poolArea one at a time. TryToDrawTicket begins a draw only in Standby;
 * CashOut then slides the first ticket from the start point to the end point, and
 * OnTicketOutComplete lets it be taken. The ticket belongs to the pool all the while, so
 * isDrawingTicket stays set until an item detaches from an owned area.
 */
#include "game/content/Quorra/Cinema/CinemaTicketDispenser.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void CinemaTicketDispenser::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("moneyMoveStartPoint", moneyMoveStartPoint)("moneyMoveEndPoint", moneyMoveEndPoint)("moneyMoveDuration", moneyMoveDuration);
  d("poolArea", poolArea)("buttonAnimation", buttonAnimation)("TryToDrawTicket", &CinemaTicketDispenser::TryToDrawTicket);
}

ItemDraggable* CinemaTicketDispenser::FirstTicket() const { return FirstHeld(poolArea); }

CinemaTicketDispenser::DispenserState CinemaTicketDispenser::GetTicketBootState() const {
  // The flag is checked before the stock, because the drawn ticket is still in the pool and would
  // otherwise count as the next one.
  if (isDrawingTicket) return DispenserState::DrawingTicket;
  return FirstTicket() ? DispenserState::Standby : DispenserState::Empty;
}

void CinemaTicketDispenser::TryToDrawTicket() {
  const DispenserState state = GetTicketBootState();
  if (state == DispenserState::Standby) DrawingTicket();
  else PlaceSounds::Play("AnswerButton", Owner());  // the last ticket hasn't been taken, or none is left
}

void CinemaTicketDispenser::DrawingTicket() {
  isDrawingTicket = true;
  PlaceSounds::Play("Theater_TicketPrint", Owner());
  CashOut();
}

void CinemaTicketDispenser::CashOut() {
  auto* ticket = FirstTicket();
  if (!ticket || !moneyMoveStartPoint || !moneyMoveEndPoint) return;
  auto& object = ticket->Component::Owner();
  ticket->ToggleObject(ObjectState::InActive, true);  // the ticket can be seen, but not taken yet
  object.SetRotation(moneyMoveStartPoint->Rotation());
  object.SetPosition(moneyMoveStartPoint->Position());
  tweenerMoney = tween::Move(&object, moneyMoveEndPoint->Position(), moneyMoveDuration);
  tweenerMoney.OnComplete([this] { OnTicketOutComplete(); });
  if (buttonAnimation) buttonAnimation->direction = !buttonAnimation->direction;
}

void CinemaTicketDispenser::OnTicketOutComplete() {
  // The ticket that slid out is still the pool's first, so it is found again here. If the pool is
  // empty by now, nothing happens.
  if (auto* ticket = FirstTicket()) ticket->ToggleObject(ObjectState::Active, true);
}

void CinemaTicketDispenser::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  // Items that settle in the pool are hidden until CashOut shows them.
  if (area == poolArea) item->ToggleObject(ObjectState::InActiveAndHiding, true);
}

void CinemaTicketDispenser::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemDetachedFromOwnedArea(area, item);
  isDrawingTicket = false;
}

void CinemaTicketDispenser::OnDestroy() {
  // The tween's callback holds a bare `this`, so the tween must end before the dispenser does.
  tweenerMoney.Kill();
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
