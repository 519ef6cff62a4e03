#pragma once
#include <map>

#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {

class ArcadeCoinAttachArea;
class QuorraArcadeMoleMachineItemMole;
class QuorraArcadeTicketOutputer;
class QuorraArcadeTimer;

/// WaitingForRest: the machine waits until all moles are down. Then a game begins or ends.
enum class QuorraArcadeMachineState { Idle = 0, Running = 1, WaitingForRest = 2 };
const EnumInfo& EnumOf(QuorraArcadeMachineState);

/// An arcade machine with moles that look out of holes. For a coin, the child can hit them for twenty seconds to win tickets.
class QuorraArcadeMoleMachine : public SaveableObjectStatic {
  DESCRIBED(QuorraArcadeMoleMachine, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraArcadeMoleMachine")
 public:
  bool IsRuning() const { return curState == QuorraArcadeMachineState::Running; }
  QuorraArcadeMachineState MachineState() const { return curState; }

  void Initialize() override;
  void OnSceneInited();
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnCoinInside();
  void OnMoleBeHit() { ++score; }
  void OnTimeOver();
  void OnMoleRested(QuorraArcadeMoleMachineItemMole* mole);

 private:
  void StartGame();
  void GameOver();
  void StartIdleMoving();
  void StopIdleMoving();
  void PlayIdleAnimation(QuorraArcadeMoleMachineItemMole* mole);
  Ref<QuorraArcadeTimer> timer;
  Ref<ArcadeCoinAttachArea> coinArea;
  Ref<QuorraArcadeTicketOutputer> ticketOutputer;
  std::vector<Ref<QuorraArcadeMoleMachineItemMole>> moleList;
  /// The planned call that lets each mole look out between games.
  std::map<const QuorraArcadeMoleMachineItemMole*, InvokeHelper::Handle> moleInvokeDic;
  int score = 0;
  InvokeHelper::Handle idleInvoke;
  QuorraArcadeMachineState curState = QuorraArcadeMachineState::Idle, nextState = QuorraArcadeMachineState::Idle;
};

}  // namespace QX::Vesk::Quorra
