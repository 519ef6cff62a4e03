#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

class ArcadeCoinAttachArea;
class ArcadeRocketTapper;
class QuorraArcadeTicketOutputer;

/// An arcade machine with a seat on a rocket. Each press of a button lifts the seat, which sinks again in between. If it reaches
/// the top within ten seconds, the child wins a ticket.
class ArcadeRocket : public SaveableObjectStatic {
  DESCRIBED(ArcadeRocket, SaveableObjectStatic, "QX.Vesk.Quorra.ArcadeRocket")
 public:
  bool IsRunning() const { return isRunning; }
  void Initialize() override;
  void OnCoinInside();
  void RocketShaking();
  float GetSeatPositionRatio() const;  ///< 1 at the bottom, 0 at the top
  void OnButtonTouch();
  void OnMoveUpFinished();
  void OnTimeOver();
  void GameOver(bool isWin);
  void OnDestroy() override;

 private:
  bool IsAtTop() const;
  void Win();
  void StopShaking();
  void RideDown(bool isWin);
  Ref<ArcadeRocketTapper> tapper;
  Ref<ArcadeCoinAttachArea> coinArea;
  Ref<QuorraArcadeTicketOutputer> ticketArea;
  Ref<SceneObject> seat, bottomPoint, topPoint;
  Ref<SceneObject> rocketSVG;
  float baseStrength = 0.2f;           ///< how far a press lifts the seat near the top, in units
  float strengthIncrement = 1.5f;      ///< added to `baseStrength` when the seat is at the bottom
  float Gravity = 10;                  ///< the seat sinks to the bottom in 10 / Gravity seconds
  Ref<OstrelSVGAnimator> animator;     ///< the rocket's lights
  bool isRunning = false;
  InvokeHelper::Handle currentInvoke;  ///< calls OnTimeOver
  int movingSoundID = -1, loopSoundID = -1;
};

}  // namespace QX::Vesk::Quorra
