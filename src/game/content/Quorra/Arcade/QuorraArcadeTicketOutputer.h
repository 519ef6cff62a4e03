#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

class QuorraArcadeTicketItem;

/// Returns how many tickets the motorcycle and the dancing machine give for a score.
constexpr int TicketsForScore(int score) { return score <= 9 ? 1 : score <= 15 ? 2 : 3; }

/// The ticket printer of an arcade machine. Its tickets hang together in a strip. A full strip falls before the next ticket is
/// printed.
class QuorraArcadeTicketOutputer : public ActionAreaAttachSlot {
  DESCRIBED(QuorraArcadeTicketOutputer, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraArcadeTicketOutputer")
 public:
  /// Prints up to `_amount` tickets, after any that are still to be printed.
  void PrintTicket(int _amount);
  /// Prints the next ticket, and calls itself again until all are printed.
  void PrintTicket();
  void PrintOver() { ToggleTickets(true); }
  void ToggleTickets(bool isEnable);  ///< sets whether a child can take the strip
  /// Slides the rest of the strip up to the printer after other tickets were taken off.
  void HangOut();

  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnInited();

 private:
  QuorraArcadeTicketItem* Strip() const;  ///< the first ticket of the strip, or null
  float HangingHeight(const QuorraArcadeTicketItem& strip) const;
  void FinishPrinting();
  Ref<SceneObject> ticketMoveStartPoint, ticketMoveEndPoint;
  Ref<ActionAreaAttach> poolArea;
  int maxLinkedTickets = 3;
  int amount = 0;                         ///< tickets still to print
  Tween moveTween;
  bool isInited = false;
};

}  // namespace QX::Vesk::Quorra
