/*
 * Fills the hatch of the wheel from three pools of items. GetAward chooses the pool, and FindAward
 * takes an item out of it, moves it to `awardPoint` and attaches it here.
 */
#include "game/content/Quorra/Arcade/ArcadeWheelAwardResult.h"

#include "engine/math/Random.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Quorra {

void ArcadeWheelAwardResult::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("awardPoint", awardPoint)("awardPoolArea", awardPoolArea)("ticketPoolArea", ticketPoolArea)("coinPoolArea", coinPoolArea);
}

void ArcadeWheelAwardResult::Initialize() {
  ActionAreaAttach::Initialize();
  ToggleArea(ObjectState::InActive, true);
  if (awardPoolArea) awardPoolArea->ToggleArea(ObjectState::InActive, true);
}

bool ArcadeWheelAwardResult::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // Without `ignoreActiveStatus` an item is refused even while the hatch is open. FindAward puts
  // the prize in by ForceTriggerAction instead.
  return ignoreActiveStatus && ActionAreaAttach::CanItemTriggerArea(item, true);
}

bool ArcadeWheelAwardResult::GetAward() {
  ActionAreaAttach* pool = awardPoolArea;
  if (!FirstHeld(pool)) {
    const bool ticket = Random::Range(0, 2) == 0;
    pool = ticket ? ticketPoolArea : coinPoolArea;
    // If the other pool is empty too, FindAward does nothing, and an empty hatch makes GetAward
    // return false.
    if (!FirstHeld(pool)) pool = ticket ? coinPoolArea : ticketPoolArea;
  }
  FindAward(pool, 1);
  return FirstHeld(this);
}

void ArcadeWheelAwardResult::FindAward(ActionAreaAttach* poolArea, int count) {
  for (; count > 0; --count) {
    auto* item = FirstHeld(poolArea);
    if (!item) return;
    item->Owner().SetRotation(awardPoint->Rotation());
    item->Owner().SetPosition(awardPoint->Position());
    item->ToggleObject(ObjectState::Active, true);
    // The item must leave the pool before it is attached here; otherwise FirstHeld could find it
    // again in the next round.
    poolArea->InterruptAction(item);
    // A coin that a machine has taken counts as used up. Without this call, the next save would remove it.
    if (auto* place = LocalSceneManager::Find()) place->NotifyCancelledOrphanItem(item);
    ForceTriggerAction(item);
  }
}

}  // namespace QX::Vesk::Quorra
