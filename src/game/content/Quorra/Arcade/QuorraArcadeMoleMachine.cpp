/*
 * Runs the mole game with a pair of states: curState is what the machine does now, nextState what
 * follows once the moles are down. A coin sends the moles down, and each reports to OnMoleRested,
 * which starts the game when all are at rest. When the time is over, the same reports lead to
 * GameOver, which gives out tickets and plans the idle show. In that show, a resting mole gets a
 * new random delay and so keeps coming back.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachine.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/ItemMoleMachineHammer.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDisplays.h"
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachineItemMole.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

using State = QuorraArcadeMachineState;
constexpr float GameTime = 20, PauseAfterGame = 3;

// 0 to 5 hits give one ticket, 6 to 10 give two, and 11 or more give three.
int TicketsFor(int score) { return score < 6 ? 1 : score > 10 ? 3 : 2; }

}  // namespace

const EnumInfo& EnumOf(QuorraArcadeMachineState) {
  static const EnumInfo info("QuorraArcadeMachineState", {{"Idle", 0}, {"Running", 1}, {"WaitingForRest", 2}});
  return info;
}

void QuorraArcadeMoleMachine::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("timer", timer)("coinArea", coinArea)("ticketOutputer", ticketOutputer)("moleList", moleList)("score", score)("curState", curState);
  d("OnTimeOver", &QuorraArcadeMoleMachine::OnTimeOver);
}

void QuorraArcadeMoleMachine::Initialize() {
  SaveableObjectStatic::Initialize();
  // curState is a described field and nextState isn't, so both are set here to make the pair
  // agree.
  curState = nextState = State::Idle;
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &QuorraArcadeMoleMachine::OnSceneInited);
}

void QuorraArcadeMoleMachine::OnSceneInited() {
  coinArea->OnCoinInside.AddOnce(this, &QuorraArcadeMoleMachine::OnCoinInside);
  StartIdleMoving();
}

void QuorraArcadeMoleMachine::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemAttachedToOwnedArea(area, item);
  if (auto* hammer = dynamic_cast<ItemMoleMachineHammer*>(item)) hammer->switchPoint = Position();
}

// Moles between games

void QuorraArcadeMoleMachine::StartIdleMoving() {
  for (auto& mole : moleList) PlayIdleAnimation(mole);
}

void QuorraArcadeMoleMachine::PlayIdleAnimation(QuorraArcadeMoleMachineItemMole* mole) {
  // This delay comes on top of the mole's own, as StartMoving waits for another random interval
  // before the rise.
  moleInvokeDic[mole] = InvokeHelper::Invoke(mole, &QuorraArcadeMoleMachineItemMole::StartMoving, Random::Range(1.0f, 3.0f));
}

void QuorraArcadeMoleMachine::StopIdleMoving() {
  // A coin may come during the pause after a game. Without this, StartIdleMoving would still run
  // and plan idle moves into the new game.
  InvokeHelper::CancelInvoke(idleInvoke);
  for (auto& [mole, invoke] : moleInvokeDic) InvokeHelper::CancelInvoke(invoke);
}

// Start and end of a game

void QuorraArcadeMoleMachine::OnCoinInside() {
  if (curState != State::Idle || nextState == State::Running) return;
  curState = State::WaitingForRest;
  nextState = State::Running;
  StopIdleMoving();
  // The states must be set before this loop, as a mole that is already down reports from within
  // Reset. If all are down, the first Reset starts the game, and the reports of the others then
  // match no case in OnMoleRested.
  for (auto& mole : moleList) mole->Reset();
}

void QuorraArcadeMoleMachine::OnMoleRested(QuorraArcadeMoleMachineItemMole* mole) {
  const bool idle = curState == State::Idle && nextState == State::Idle;
  const bool allRest = std::ranges::all_of(moleList, [](auto& m) { return m->CurrentState() == ItemMoleState::Idle; });
  if (allRest && nextState == State::Running) StartGame();
  else if (allRest && curState == State::WaitingForRest && nextState == State::Idle) GameOver();
  else if (idle) PlayIdleAnimation(mole);
}

void QuorraArcadeMoleMachine::StartGame() {
  curState = State::Running;
  nextState = State::WaitingForRest;
  score = 0;
  for (auto& mole : moleList) mole->StartMoving();
  timer->SetCutdownTime(GameTime);
  timer->StartCutDown();
  PlaceSounds::Play("WhackAMole_Activate", Owner());
}

void QuorraArcadeMoleMachine::OnTimeOver() {
  curState = State::WaitingForRest;
  nextState = State::Idle;
  // Hiding moles rest at once, the others after they have ducked. One that is still up can be hit
  // until then and adds to the score, which is read only in GameOver.
  for (auto& mole : moleList) mole->StopMoving();
}

void QuorraArcadeMoleMachine::GameOver() {
  curState = nextState = State::Idle;
  ticketOutputer->PrintTicket(TicketsFor(score));
  idleInvoke = InvokeHelper::Invoke(this, &QuorraArcadeMoleMachine::StartIdleMoving, PauseAfterGame);
  coinArea->SetAreaEnable(true);
}

}  // namespace QX::Vesk::Quorra
