/*
 * Runs a cash machine that gives out one coin per draw. A tap calls TryToDrawCash(), which plays
 * the running animation; when that ends, the front coin of `cashArea` moves from the start point
 * to the end point and becomes active. The draw isn't over until the coin is detached from the
 * area, which clears `isDrawingCash`. Coins that are put in become inactive and join the stock.
 */
#include "game/content/Quorra/Floor1/QuorraFloor1Atm.h"

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void QuorraFloor1Atm::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("moneyMoveStartPoint", moneyMoveStartPoint)("moneyMoveEndPoint", moneyMoveEndPoint)("moneyMoveDuration", moneyMoveDuration);
  d("atmRunning", atmRunning)("atmEmpty", atmEmpty)("TryToDrawCash", &QuorraFloor1Atm::TryToDrawCash);
}

void QuorraFloor1Atm::Initialize() {
  SaveableObjectStatic::Initialize();
  const auto areas = GetSaveableAreas();
  // Only the first saveable area holds money. Without one, GetAtmState() reports Empty, so a draw
  // can't begin.
  cashArea = areas.empty() ? nullptr : areas.front();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &QuorraFloor1Atm::OnSceneInitialized);
}

void QuorraFloor1Atm::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &QuorraFloor1Atm::OnSceneInitialized);
  if (!cashArea) return;
  for (auto* money : cashArea->PossessedObjects()) {
    // `isDrawingCash` starts as false, so no coin may be active yet. Otherwise, a tap could start
    // a new draw while a coin is still out.
    money->ToggleObject(ObjectState::InActive, true);
    // Puts all coins back into the machine, even one that had come out.
    money->Owner().SetPosition(cashArea->GetItemTargetPosition(money->Owner().Position().XY(), {}));
  }
}

QuorraFloor1Atm::AtmState QuorraFloor1Atm::GetAtmState() const {
  // Tested before the stock, because a coin that has come out still belongs to the area and would
  // count as Standby.
  if (isDrawingCash) return AtmState::DrawingCash;
  return cashArea && !cashArea->PossessedObjects().empty() ? AtmState::Standby : AtmState::Empty;
}

void QuorraFloor1Atm::TryToDrawCash() {
  const AtmState state = GetAtmState();
  // In the state DrawingCash neither branch applies, so taps are ignored until the coin is taken.
  if (state == AtmState::Empty) ShowEmpty();
  else if (state == AtmState::Standby) DrawCash();
}

void QuorraFloor1Atm::DrawCash() {
  isDrawingCash = true;
  PlaceSounds::Play("ATM", Owner());
  atmRunning->Owner().SetActive(true);
  atmRunning->Restart();
  atmRunning->OnComplete.AddOnce(this, &QuorraFloor1Atm::OnRunningComplete);
}

void QuorraFloor1Atm::OnRunningComplete(OstrelSVGAnimator* animator) {
  animator->OnComplete.Remove(this, &QuorraFloor1Atm::OnRunningComplete);
  const auto stock = cashArea->PossessedObjects();
  // The stock is read again, as it may have changed while the animation ran. The flag must be
  // cleared here, since no coin will be detached to do it.
  if (stock.empty()) {
    isDrawingCash = false;
    return;
  }
  auto& money = stock.front()->Owner();
  money.SetRotation(moneyMoveStartPoint->Rotation());
  money.SetPosition(moneyMoveStartPoint->Position());
  // The coin isn't made active until the move ends. The Ref is tested in case the machine is gone
  // by then.
  tweenerMoney = tween::Move(&money, moneyMoveEndPoint->Position(), moneyMoveDuration).OnComplete([atm = Ref(this)] {
    if (atm) atm->OnMoneyOut();
  });
}

void QuorraFloor1Atm::OnMoneyOut() {
  if (const auto stock = cashArea->PossessedObjects(); !stock.empty()) stock.front()->ToggleObject(ObjectState::Active, true);
}

void QuorraFloor1Atm::ShowEmpty() {
  // Taps during the error animation are dropped, so the sound doesn't pile up.
  if (atmEmpty->IsPlaying()) return;
  PlaceSounds::Play("ATMError", Owner());
  atmEmpty->Owner().SetActive(true);
  atmEmpty->Restart();
  atmEmpty->OnComplete.AddOnce(this, &QuorraFloor1Atm::OnEmptyComplete);
}

void QuorraFloor1Atm::OnEmptyComplete(OstrelSVGAnimator* animator) {
  animator->OnComplete.Remove(this, &QuorraFloor1Atm::OnEmptyComplete);
  animator->Owner().SetActive(false);
}

void QuorraFloor1Atm::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemAttachedToOwnedArea(area, item);
  item->ToggleObject(ObjectState::InActive, true);
}

void QuorraFloor1Atm::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  item->ToggleObject(ObjectState::InActive, true);  // needed again, as the area has just changed the thing's state
}

void QuorraFloor1Atm::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemDetachedFromOwnedArea(area, item);
  if (atmRunning) atmRunning->Owner().SetActive(false);
  isDrawingCash = false;
}

void QuorraFloor1Atm::OnDestroy() {
  SaveableObjectStatic::OnDestroy();
  // Stops a coin's move that is still under way.
  tweenerMoney.Kill();
}

}  // namespace QX::Vesk::Quorra
