/*
 * Declares a ticket machine that keeps its stock in one area and lets out one ticket at a time,
 * with isDrawingTicket and tweenerMoney as the state of the current draw.
 */
#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {
class ActionAreaAttach;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// A ticket machine. A tap brings out the next ticket if the last one has been taken.
class CinemaTicketDispenser : public SaveableObjectStatic {
  DESCRIBED(CinemaTicketDispenser, SaveableObjectStatic, "QX.Vesk.Quorra.CinemaTicketDispenser")
 public:
  // DrawingTicket lasts beyond the slide, until the ticket is taken. Empty means that no draw is
  // under way and the pool holds no ticket.
  enum class DispenserState { Standby, DrawingTicket, Empty };
  // The ticket takes its rotation from the start point and keeps it during the slide.
  Ref<SceneObject> moneyMoveStartPoint, moneyMoveEndPoint;
  float moneyMoveDuration = 0.5f;
  Ref<ActionAreaAttach> poolArea;
  Ref<OstrelSVGAnimator> buttonAnimation;

  void TryToDrawTicket();
  DispenserState GetTicketBootState() const;
  void DrawingTicket();
  void CashOut();
  void OnTicketOutComplete();
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDestroy() override;

 private:
  ItemDraggable* FirstTicket() const;
  bool isDrawingTicket = false;
  Tween tweenerMoney;
};

}  // namespace QX::Vesk::Quorra
