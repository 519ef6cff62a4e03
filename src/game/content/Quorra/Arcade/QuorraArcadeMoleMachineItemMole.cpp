/*
 * Takes a mole through its cycle: wait, rise, bob and laugh, duck, then wait again or rest. Each
 * step leads to the next through a tween's callback or the planned call in currentInvoke, so a
 * method that changes course has to stop whichever is pending. At the bottom, the machine's
 * IsRuning decides whether the mole hides and soon returns or rests and reports. A hit interrupts
 * the cycle, which goes on with MoveDown after a dizzy pause.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachineItemMole.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/FlipBook.h"
#include "engine/math/Random.h"
#include "game/content/Quorra/Arcade/PlayByItself.h"
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachine.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float Depth = 1.7f, HitDepth = 0.8f;
constexpr float RiseTime = 0.5f, DuckTime = 0.3f, BobTime = 0.3f, StayTime = 1.5f, DizzyTime = 1.8f;
enum Frame { Normal, Dipping, Laughing, Dizzy };

}  // namespace

const EnumInfo& EnumOf(ItemMoleState) {
  static const EnumInfo info("ItemMoleState", {{"Idle", 0}, {"Hiding", 1}, {"MovingUp", 2}, {"Stay", 3}, {"Dizziness", 4}, {"MovingDown", 5}});
  return info;
}

void QuorraArcadeMoleMachineItemMole::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("parent", parent)("frameAnimator", frameAnimator)("effectList", effectList)("minInterval", minInterval)("maxInterval", maxInterval);
  d("canBeHit", canBeHit)("currentState", currentState);
}

void QuorraArcadeMoleMachineItemMole::Initialize() {
  ObjectInitializer::Initialize();
  // Must be read before OnSceneInited lowers the mole, as it is placed at its upper height. With
  // topY = 3, bottomY is 1.3 and hitCheckY is 2.2, so 0.9 of the 1.7 units must be out for a hit.
  topY = Position().y;
  bottomY = topY - Depth;
  hitCheckY = topY - HitDepth;
  if (auto* receiver = Owner().GetBelow<QXRaycastReceiver>()) receiver->OnTouch.AddOnce(this, &QuorraArcadeMoleMachineItemMole::OnTouch);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &QuorraArcadeMoleMachineItemMole::OnSceneInited);
}

void QuorraArcadeMoleMachineItemMole::OnSceneInited() {
  const Vec3 at = Position();
  Owner().SetPosition({at.x, bottomY, at.z});
}

void QuorraArcadeMoleMachineItemMole::Show(int frame) { frameAnimator->Show(frame); }

void QuorraArcadeMoleMachineItemMole::MoveUpSoon() {
  InvokeHelper::CancelInvoke(currentInvoke);
  currentInvoke = InvokeHelper::Invoke(this, &QuorraArcadeMoleMachineItemMole::MoveUp, Random::Range(minInterval, maxInterval));
}

void QuorraArcadeMoleMachineItemMole::Rest() {
  // Set before the report, as OnMoleRested counts only moles in the state Idle.
  currentState = ItemMoleState::Idle;
  parent->OnMoleRested(this);
}

void QuorraArcadeMoleMachineItemMole::StartMoving() {
  // The state changes only in MoveUp, so a mole that waits for its first rise in a game still
  // reads as Idle.
  if (currentState == ItemMoleState::Idle || currentState == ItemMoleState::Hiding) MoveUpSoon();
}

void QuorraArcadeMoleMachineItemMole::StopMoving() {
  // A mole that is out is left alone: it ducks by its own planned steps and then rests, if the
  // game is over.
  if (currentState != ItemMoleState::Hiding) return;
  InvokeHelper::CancelInvoke(currentInvoke);
  Rest();
}

void QuorraArcadeMoleMachineItemMole::Reset() {
  // A mole that is about to look out would delay the game, unless the game has begun because all moles are down.
  if (!parent->IsRuning()) InvokeHelper::CancelInvoke(currentInvoke);
  // A mole at rest has to report too, as the machine may be waiting for nothing else before it
  // starts the game.
  if (currentState == ItemMoleState::Idle) return parent->OnMoleRested(this);
  if (currentState == ItemMoleState::Hiding) return StopMoving();
  InvokeHelper::CancelInvoke(currentInvoke);
  tween::Kill(&Owner());
  MoveDown();
}

void QuorraArcadeMoleMachineItemMole::MoveUp() {
  // Set at the start of the rise, but the height check delays the first hit: 0.9 of 1.7 units take
  // about 0.26 of the 0.5 seconds. Between games the flag stays false and touches do nothing.
  if (parent->IsRuning()) canBeHit = true;
  Show(Normal);
  currentState = ItemMoleState::MovingUp;
  tween::MoveY(&Owner(), topY, RiseTime).SetEase(Ease::Linear).OnComplete([this] { OnMoveUpComplete(); });
}

void QuorraArcadeMoleMachineItemMole::OnMoveUpComplete() {
  auto* mole = &Owner();
  const auto dip = [&] { return tween::MoveY(mole, topY - 0.1f, BobTime).SetEase(Ease::Linear); };
  const auto rise = [&] { return tween::MoveY(mole, topY, BobTime).SetEase(Ease::Linear); };
  const auto swell = [&] { return tween::Scale(mole, Vec3(1.05f, 1, 1), BobTime / 2).SetEase(Ease::Linear).SetLoops(2, LoopKind::Yoyo); };
  // Two dips and two rises of 0.3 seconds end at 1.2, so the mole laughs for 0.3 seconds before
  // StayTime sends it down. The swell goes out and back in 0.15 seconds each, exactly as long as
  // the rise it joins.
  sequence = Sequence::Create()
      .Append(dip().OnComplete([this] { Show(Dipping); })).Append(rise().OnComplete([this] { Show(Normal); })).Join(swell())
      .Append(dip()).Append(rise().OnComplete([this] { Laugh(); })).Join(swell());
  currentState = ItemMoleState::Stay;
  InvokeHelper::CancelInvoke(currentInvoke);
  currentInvoke = InvokeHelper::Invoke(this, &QuorraArcadeMoleMachineItemMole::MoveDown, StayTime);
}

void QuorraArcadeMoleMachineItemMole::Laugh() {
  Show(Laughing);
  if (parent->IsRuning()) laughSoundID = PlayByItself("WhackAMole_Mole_Miss", Owner());
}

void QuorraArcadeMoleMachineItemMole::MoveDown() {
  // Forgets the sound without stopping it, so a hit on the way down doesn't cut the laugh short.
  laughSoundID = -1;
  currentState = ItemMoleState::MovingDown;
  Owner().SetLocalScale({1, 1, 1});  // the bobbing may have been interrupted while it stretched the mole
  tween::MoveY(&Owner(), bottomY, DuckTime).SetEase(Ease::Linear).OnComplete([this] { OnMoveDownComplete(); });
}

void QuorraArcadeMoleMachineItemMole::OnMoveDownComplete() {
  canBeHit = false;
  // Asked only now, because the game may have ended while the mole was up.
  if (!parent->IsRuning()) return Rest();
  currentState = ItemMoleState::Hiding;
  MoveUpSoon();
}

bool QuorraArcadeMoleMachineItemMole::CanSelfBeHit() const { return canBeHit && Position().y >= hitCheckY; }

void QuorraArcadeMoleMachineItemMole::OnTouch(QXRaycastHit /*hit*/) { OnHit(); }

void QuorraArcadeMoleMachineItemMole::OnHit() {
  if (!CanSelfBeHit()) return;
  // Stopped before the new picture is set, or the callbacks of the bobbing would replace the dizzy
  // mole with a normal or laughing one.
  sequence.Kill();
  tween::Kill(&Owner());
  Owner().SetLocalScale({1, 1, 1});
  currentState = ItemMoleState::Dizziness;
  // Only MoveUp sets this again, so a mole gives at most one point each time it looks out.
  canBeHit = false;
  Show(Dizzy);
  for (auto& effect : effectList) effect->Restart();
  // The pending call may be the MoveDown from the end of the rise, which would cut the dizzy pause
  // short.
  InvokeHelper::CancelInvoke(currentInvoke);
  currentInvoke = InvokeHelper::Invoke(this, &QuorraArcadeMoleMachineItemMole::MoveDown, DizzyTime);
  parent->OnMoleBeHit();
  if (laughSoundID != -1) PlaceSounds::Stop(laughSoundID);
  laughSoundID = -1;
  PlaceSounds::Play("WhackAMole_Mole_Hit", Owner());
}

void QuorraArcadeMoleMachineItemMole::OnDestroy() {
  sequence.Kill();
  tween::Kill(&Owner());
  ObjectInitializer::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
