/*
 * Switches a popcorn machine on and off and fills a box while it runs. Toggle is the one place
 * that changes isRunning, so the flag, the animation and the effect stay in step. A box can be
 * filled at three moments: when the machine is switched on, when the box is attached and when it
 * hovers in an owned area.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3PopcornMachine.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/RecordOf.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void PopcornMachineData::Describe(Description& d) {
  SaveData::Describe(d);
  d("isRunning", isRunning);
}

void QuorraFloor3PopcornMachine::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("bowlAnimation", bowlAnimation)("flowOutEffect", flowOutEffect)("Toggle", &QuorraFloor3PopcornMachine::Toggle);
}

void QuorraFloor3PopcornMachine::Initialize() {
  SaveableObjectStatic::Initialize();
  // Stays null if there is no area or the first one isn't a slot.
  if (!ownedAreas.empty()) fillArea = dynamic_cast<ActionAreaAttachSlot*>(ownedAreas[0].Get());
}

void QuorraFloor3PopcornMachine::Toggle() {
  // Flipped first, since each step below reads the new state.
  isRunning = !isRunning;
  if (bowlAnimation) isRunning ? bowlAnimation->Play() : bowlAnimation->Stop();
  if (flowOutEffect) isRunning ? flowOutEffect->Play(0) : flowOutEffect->Stop();
  // Serves a box that was waiting before the machine was switched on. After switching off, this
  // does nothing.
  TryToFillPopcornBox();
}

void QuorraFloor3PopcornMachine::TryToFillPopcornBox() {
  if (auto* box = isRunning ? FirstHeld<ItemPopcornBox>(fillArea) : nullptr) box->Fill();
}

void QuorraFloor3PopcornMachine::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemAttachedToOwnedArea(area, item);
  TryToFillPopcornBox();
}

void QuorraFloor3PopcornMachine::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemHoveringInOwnedArea(area, item);
  TryToFillPopcornBox();
}

void QuorraFloor3PopcornMachine::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PopcornMachineData>("a popcorn machine", *this, data);
  SaveableObjectStatic::ApplySaveData(data);
  // Toggle flips the state, so it may run only if the saved state differs. Saved on and already on
  // changes nothing.
  if (record->isRunning != isRunning) Toggle();
}

std::shared_ptr<SaveData> QuorraFloor3PopcornMachine::GetSaveData() {
  auto record = std::make_shared<PopcornMachineData>(*SaveableObjectStatic::GetSaveData());
  record->isRunning = isRunning;
  return record;
}

}  // namespace QX::Vesk::Quorra
