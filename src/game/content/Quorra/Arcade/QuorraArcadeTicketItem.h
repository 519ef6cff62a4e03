#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

class QuorraArcadeTicketOutputer;

/// Room for the next ticket of a strip. A taken one hands on to the next, so whatever ticket of a strip is hit, the new
/// one goes to its end.
class QuorraArcadeTicketItemTicketSlot : public ActionAreaAttachSlot {
  DESCRIBED(QuorraArcadeTicketItemTicketSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraArcadeTicketItemTicketSlot")
 public:
  void SetFallbackArea(ActionArea* area) { fallbackArea = area; }
};

/// What the machines pay with. Tickets hang together in strips: long ones in a printer or a hand, and folded into a pile
/// where they are dropped.
class QuorraArcadeTicketItem : public ItemDraggable {
  DESCRIBED(QuorraArcadeTicketItem, ItemDraggable, "QX.Vesk.Quorra.QuorraArcadeTicketItem")
 public:
  float Height() const { return svgRender->LocalBounds().max.y; }
  /// What it hangs in: a printer, the ticket before it, or nothing.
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
  // These go down the whole strip.
  void ToggleFoldState(bool isFold);
  void ToogleDragEnable(bool isEnable);
  int GetTicketAmount() const;
  /// Puts all that hang on this one into an area; not this one.
  void RecycleChild(ActionArea* recycleArea);

  bool GetChildItem(QuorraArcadeTicketItem*& item) const;
  void LinkTicket(ItemDraggable* item);  ///< to the strip's end
  void ToggleAreaEnable(bool isEnable);
  /// Leaves what it hangs in. Let go by a printer, it falls.
  void BreakLink();

 private:
  Ref<PictureRenderer> svgRender;
  Ref<SceneObject> foldPoint, unfoldPoint;  ///< where the next ticket hangs
  Ref<SceneObject> attachPoint;             ///< carries it, and moves to one of them
  Ref<QuorraArcadeTicketItemTicketSlot> ticketSlot;
  Ref<SceneObject> parentHolder;
  bool isFolded = false;
  Ref<QuorraArcadeTicketOutputer> parentHolderTicketOutputer;
  Ref<QuorraArcadeTicketItem> parentHolderTicketItem;
};

}  // namespace QX::Vesk::Quorra
