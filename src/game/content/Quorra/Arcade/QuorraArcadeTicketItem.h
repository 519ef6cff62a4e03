#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

class QuorraArcadeTicketOutputer;

/// The area of a ticket that holds the next ticket of the strip. If it is full, a new ticket goes to the strip's end.
class QuorraArcadeTicketItemTicketSlot : public ActionAreaAttachSlot {
  DESCRIBED(QuorraArcadeTicketItemTicketSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraArcadeTicketItemTicketSlot")
 public:
  void SetFallbackArea(ActionArea* area) { fallbackArea = area; }
};

/// A ticket that an arcade machine gives as a reward. Tickets hang together in strips, which are folded into a pile when they are
/// dropped.
class QuorraArcadeTicketItem : public ItemDraggable {
  DESCRIBED(QuorraArcadeTicketItem, ItemDraggable, "QX.Vesk.Quorra.QuorraArcadeTicketItem")
 public:
  float Height() const { return svgRender->LocalBounds().max.y; }
  /// The printer or ticket that this ticket hangs on, or null.
  SceneObject* ParentHolder() const { return parentHolder; }
  void SetParentHolder(SceneObject* to);
  bool IsFolded() const { return isFolded; }
  QuorraArcadeTicketItemTicketSlot* TicketSlot() const { return ticketSlot; }

  void Initialize() override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnTaken() override;
  void HandleOnDragEndSpecificActions() override;

  void OnSceneInitialized() { ToggleFoldState(CheckFoldState()); }
  bool CheckFoldState() const;
  // The next three functions include all tickets that hang on this one.
  void ToggleFoldState(bool isFold);
  void ToogleDragEnable(bool isEnable);
  int GetTicketAmount() const;
  /// Moves all tickets that hang on this one into an area.
  void RecycleChild(ActionArea* recycleArea);

  bool GetChildItem(QuorraArcadeTicketItem*& item) const;
  void LinkTicket(ItemDraggable* item);  ///< adds a ticket to the end of the strip
  void ToggleAreaEnable(bool isEnable);
  /// Separates this ticket from the printer or ticket that it hangs on. A ticket that leaves the printer falls, unless a finger
  /// holds it.
  void BreakLink();

 private:
  Ref<PictureRenderer> svgRender;
  Ref<SceneObject> foldPoint, unfoldPoint;  ///< where the next ticket hangs in a folded strip, and in a long one
  Ref<SceneObject> attachPoint;             ///< parent of the next ticket, placed at `foldPoint` or `unfoldPoint`
  Ref<QuorraArcadeTicketItemTicketSlot> ticketSlot;
  Ref<SceneObject> parentHolder;
  bool isFolded = false;
  Ref<QuorraArcadeTicketOutputer> parentHolderTicketOutputer;
  Ref<QuorraArcadeTicketItem> parentHolderTicketItem;
};

}  // namespace QX::Vesk::Quorra
