/*
 * Runs a race from payment to ticket: the coin makes the screen get ready, its callback starts the
 * engine, and pieces of road add to the score as they pass. When time is over, the screen stops
 * first, and its callback ends the game.
 */
#include "game/content/Quorra/Arcade/ArcadeMotorcycle.h"

#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleController.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreen.h"
#include "game/content/Quorra/Arcade/PlayByItself.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Quorra {

void ArcadeMotorcycle::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("coinArea", coinArea)("ticketOutputer", ticketOutputer)("screen", screen)("motoController", motoController);
  d("isRunning", isRunning)("score", score)("OnTurnScored", OnTurnScored)("OnTimeOver", &ArcadeMotorcycle::OnTimeOver);
}

void ArcadeMotorcycle::Initialize() {
  SaveableObjectStatic::Initialize();
  // The coin slot is connected only once the scene is initialized. Without a scene manager, the
  // machine doesn't react to coins.
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ArcadeMotorcycle::OnSceneInited);
}

void ArcadeMotorcycle::OnSceneInited() { coinArea->OnCoinInside.AddOnce(this, &ArcadeMotorcycle::OnCoinInside); }

void ArcadeMotorcycle::OnCoinInside() {
  isRunning = true;
  screen->GetReady([this] { OnStartScreenReady(); });
}

void ArcadeMotorcycle::StartGame() { motoController->ToggleState(true); }

void ArcadeMotorcycle::OnTimeOver() {
  screen->StopRunning([this] { GameOver(); });
}

// The tickets are worked out before the score is cleared for the next race. The slot opens last,
// when the machine is ready for another coin.
void ArcadeMotorcycle::GameOver() {
  motoController->ToggleState(false);
  ticketOutputer->PrintTicket(TicketsForScore(score));
  isRunning = false;
  score = 0;
  coinArea->SetAreaEnable(true);
}

bool ArcadeMotorcycle::OnRoadHalfWay(EarthRoadType roadType) {
  const bool hit = motoController->GetCurrentDirection() == roadType;
  if (hit) ++score;
  PlayByItself(hit ? "MotoRacing_Turn_Success" : "MotoRacing_Turn_Fail", Owner());
  OnTurnScored(hit);
  return hit;
}

}  // namespace QX::Vesk::Quorra
