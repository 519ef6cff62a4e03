#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

class ArcadeCoinAttachArea;
class ArcadeRocketTapper;
class QuorraArcadeTicketOutputer;

/// A seat on a rocket. Every press of the button lifts it, less the higher it is, and between them it falls back. At the
/// top within ten seconds wins a ticket.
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
  Ref<SceneObject> rocketSVG;          ///< shakes in width
  float baseStrength = 0.2f;           ///< lift of a press at the top
  float strengthIncrement = 1.5f;      ///< on top of it at the bottom
  float Gravity = 10;                  ///< the fall takes 10 / Gravity seconds
  Ref<OstrelSVGAnimator> animator;     ///< flames and lights
  bool isRunning = false;
  InvokeHelper::Handle currentInvoke;  ///< the end of the time
  int movingSoundID = -1, loopSoundID = -1;
};

}  // namespace QX::Vesk::Quorra
