#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

class QuorraArcadeTicketItem;

/// What the racer and the dance pay for their thirty seconds.
constexpr int TicketsForScore(int score) { return score <= 9 ? 1 : score <= 15 ? 2 : 3; }

/// The ticket printer of a machine. Tickets come out one after another and hang together; a full strip falls.
class QuorraArcadeTicketOutputer : public ActionAreaAttachSlot {
  DESCRIBED(QuorraArcadeTicketOutputer, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraArcadeTicketOutputer")
 public:
  /// Pays so many, after those that are still to come.
  void PrintTicket(int _amount);
  /// The next one, and in half a second the one after it.
  void PrintTicket();
  void PrintOver() { ToggleTickets(true); }
  void ToggleTickets(bool isEnable);  ///< whether the strip can be pulled out
  /// Slides the strip to where its last ticket is just out.
  void HangOut();

  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnInited();

 private:
  QuorraArcadeTicketItem* Strip() const;  ///< by its first ticket; null when nothing hangs out
  float HangingHeight(const QuorraArcadeTicketItem& strip) const;
  void FinishPrinting();
  Ref<SceneObject> ticketMoveStartPoint, ticketMoveEndPoint;
  Ref<ActionAreaAttach> poolArea;
  int maxLinkedTickets = 3;
  int amount = 0;                         ///< still to print
  Tween moveTween;
  bool isInited = false;                  ///< the place has been built
};

}  // namespace QX::Vesk::Quorra
