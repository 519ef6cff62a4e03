/*
 * Links tickets into strips: each ticket holds the next one in its ticketSlot and remembers its
 * own holder, a printer or another ticket. Changes of fold, drag and slot state run down the strip
 * by recursion, from a ticket to the one it holds. Attaching a ticket makes the link back to the
 * holder, and BreakLink removes it when the ticket is taken or recycled. The slot and the link
 * back describe the same connection, so they have to change together.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeTicketItem.h"

#include "common/drag/QXDrag2D.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Quorra {

void QuorraArcadeTicketItemTicketSlot::Describe(Description& d) { ActionAreaAttachSlot::Describe(d); }

void QuorraArcadeTicketItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgRender", svgRender)("foldPoint", foldPoint)("unfoldPoint", unfoldPoint)("attachPoint", attachPoint);
  d("ticketSlot", ticketSlot);
}

void QuorraArcadeTicketItem::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &QuorraArcadeTicketItem::OnSceneInitialized);
}

void QuorraArcadeTicketItem::Reset() {
  ItemDraggable::Reset();
  if (drag) drag->SetEnabled(true);
  ticketSlot->SetFallbackArea(nullptr);
  SetParentHolder(nullptr);
}

void QuorraArcadeTicketItem::SetParentHolder(SceneObject* to) {
  parentHolder = to;
  // Both typed links are derived from the holder here, so the three fields should change only
  // through this method. Null clears them all.
  parentHolderTicketOutputer = to ? to->Get<QuorraArcadeTicketOutputer>() : nullptr;
  parentHolderTicketItem = to ? to->Get<QuorraArcadeTicketItem>() : nullptr;
}

// Strips of tickets

bool QuorraArcadeTicketItem::GetChildItem(QuorraArcadeTicketItem*& item) const {
  item = FirstHeld<QuorraArcadeTicketItem>(ticketSlot);
  return item;
}

int QuorraArcadeTicketItem::GetTicketAmount() const {
  QuorraArcadeTicketItem* next;
  // Counts from this ticket downwards: in a strip of three, the first returns 3 and the second 2.
  return 1 + (GetChildItem(next) ? next->GetTicketAmount() : 0);
}

bool QuorraArcadeTicketItem::CheckFoldState() const {
  // True if no printer holds the ticket and the ticket that holds it, if there is one, is folded.
  return !parentHolderTicketOutputer && !(parentHolderTicketItem && !parentHolderTicketItem->isFolded);
}

void QuorraArcadeTicketItem::ToggleFoldState(bool isFold) {
  attachPoint->SetPosition((isFold ? foldPoint : unfoldPoint)->Position());
  isFolded = isFold;
  if (QuorraArcadeTicketItem* next; GetChildItem(next)) next->ToggleFoldState(isFold);
}

void QuorraArcadeTicketItem::ToogleDragEnable(bool isEnable) {
  if (drag) drag->SetEnabled(isEnable);
  // The printer has also disabled the collider that notices touches.
  if (isEnable) ToggleInputCollider(true);
  if (QuorraArcadeTicketItem* next; GetChildItem(next)) next->ToogleDragEnable(isEnable);
}

void QuorraArcadeTicketItem::ToggleAreaEnable(bool isEnable) {
  ticketSlot->ToggleArea(isEnable ? ObjectState::Active : ObjectState::InActive, true);
  // ToggleArea doesn't open the next ticket's slot, which the printer has closed individually.
  if (QuorraArcadeTicketItem* next; GetChildItem(next)) next->ToggleAreaEnable(isEnable);
}

void QuorraArcadeTicketItem::LinkTicket(ItemDraggable* item) {
  // Goes to the last ticket of the strip, as a ticket that already holds another passes the item
  // on.
  if (QuorraArcadeTicketItem* next; GetChildItem(next)) next->LinkTicket(item);
  else ticketSlot->ForceTriggerAction(item);
}

void QuorraArcadeTicketItem::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // Anything that isn't a ticket gets no link back and leaves the fallback area as it was.
  auto* ticket = ThingAs<QuorraArcadeTicketItem>(item);
  if (!ticket) return;
  ticket->SetParentHolder(&Owner());
  ticketSlot->SetFallbackArea(ticket->ticketSlot);
}

void QuorraArcadeTicketItem::BreakLink() {
  if (!parentHolder) return;
  // Only for a ticket held directly by a printer and not in a drag. A dragged one skips both
  // branches and just loses its link at the end.
  if (parentHolderTicketOutputer && !drag->IsDragging()) {
    parentHolderTicketOutputer->InterruptAction(this);
    SetParentHolder(nullptr);
    ToggleAreaEnable(true);
    ToggleFoldState(true);
    TryToAttach();
  } else if (auto* before = parentHolderTicketItem.Get()) {
    // Must come before the walk, while `before` is still the direct holder. In a strip A, B, C at
    // a printer, breaking off C clears the fallback of B's slot, then climbs to A and calls
    // HangOut on A's printer.
    before->ticketSlot->SetFallbackArea(nullptr);
    while (before->parentHolderTicketItem) before = before->parentHolderTicketItem;
    if (auto* printer = before->parentHolderTicketOutputer.Get()) printer->HangOut();
  }
  SetParentHolder(nullptr);
}

void QuorraArcadeTicketItem::RecycleChild(ActionArea* recycleArea) {
  QuorraArcadeTicketItem* next;
  if (!GetChildItem(next)) return;
  // The next ticket leaves the slot and loses its link back before it goes to the recycle area;
  // then its own child follows. Called on A in a strip A, B, C, this recycles B and then C, but
  // not A.
  ticketSlot->InterruptAction(next);
  next->BreakLink();
  recycleArea->ForceTriggerAction(next);
  next->RecycleChild(recycleArea);
}

/// Removes an old link to a printer or ticket, as it could make BreakLink run forever. Such a link remains, for example,
/// after the ticket was wrapped.
void QuorraArcadeTicketItem::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  // The link stays if it names the area's own object or that of the area's owner, as for a ticket
  // in its holder's slot.
  if (parentHolder != &area->Transform() && !(area->Owner() && parentHolder == &area->Owner()->Component::Owner())) SetParentHolder(nullptr);
}

// Start and end of a drag

void QuorraArcadeTicketItem::OnTaken() {
  ItemDraggable::OnTaken();
  // Comes before the unfolding, because it can fold the strip. A strip is thus open while it is
  // dragged, and the end of the drag folds it again.
  BreakLink();
  ToggleAreaEnable(true);
  ToggleFoldState(false);
}

void QuorraArcadeTicketItem::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  ToggleFoldState(true);
}

}  // namespace QX::Vesk::Quorra
