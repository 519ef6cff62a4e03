/*
 * Runs a game on the wheel of fortune. A coin calls GameStart, which starts the turn of the wheel,
 * ending in GetResult, and the light states, which Update moves on through UpdateState. GetResult
 * prints tickets or opens the hatch. After a gift, the coin area stays closed until the prize is
 * taken out and the door has shut, which OnItemDetachedFromOwnedArea and OnDoorAnimationComplete
 * see to.
 */
#include "game/content/Quorra/Arcade/ArcadeWheelOfFortunue.h"

#include "engine/time/Time.h"
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/ArcadeWheel.h"
#include "game/content/Quorra/Arcade/ArcadeWheelAwardResult.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void ArcadeWheelOfFortunue::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("lightAnimation", lightAnimation)("wheel", wheel)("playAimSVG", playAimSVG)("awardSlot", awardSlot)("coinAttachArea", coinAttachArea);
  d("ticketDispenser", ticketDispenser)("awardArea", awardArea)("doorAnimation", doorAnimation);
  d("updateStateIntervalTime", updateStateIntervalTime)("isRunning", isRunning);
}

void ArcadeWheelOfFortunue::Initialize() {
  SaveableObjectStatic::Initialize();
  wheelLightState = LightStateEnum::Idle;
  playAimSVG->SetEnabled(false);
  coinAttachArea->OnCoinInside.AddOnce(this, &ArcadeWheelOfFortunue::GameStart);
  doorAnimation->OnComplete.AddOnce(this, &ArcadeWheelOfFortunue::OnDoorAnimationComplete);
  // The hatch makes its area inactive in its own Initialize, so it is opened for a saved prize
  // only after the scene is initialized.
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ArcadeWheelOfFortunue::ShowWhatWasWon);
}

/// Opens the hatch if a prize from the save still lies in it.
void ArcadeWheelOfFortunue::ShowWhatWasWon() {
  if (!FirstHeld(awardArea)) return;
  coinAttachArea->SetAreaEnable(false);
  OpenHatch();
}

void ArcadeWheelOfFortunue::Update() {
  for (auto& lights : lightAnimation) lights->UpdateLogic(Time::Delta());
  if (!isRunning) return;
  updateStateTimeCounter += Time::Delta();
  if (updateStateTimeCounter <= updateStateIntervalTime) return;
  updateStateTimeCounter = 0;
  UpdateState();
}

void ArcadeWheelOfFortunue::UpdateState() {
  if (wheelLightState == LightStateEnum::Finished) {
    wheelLightState = LightStateEnum::Idle;
    isRunning = false;
  } else {
    // The states must keep consecutive numbers from Idle to Finished, as the next one is found by
    // adding 1.
    wheelLightState = static_cast<LightStateEnum>(static_cast<int>(wheelLightState) + 1);
  }
  for (auto& lights : lightAnimation) lights->SetLightState(wheelLightState);
}

void ArcadeWheelOfFortunue::GameStart() {
  isRunning = true;
  playAimSVG->SetEnabled(false);
  // After a win of tickets, a coin can start a new game while the lights of the last one still
  // run. Setting Idle here makes UpdateState go to Running whatever state they were in.
  wheelLightState = LightStateEnum::Idle;
  updateStateTimeCounter = 0;
  UpdateState();
  wheel->Rotate([this] { GetResult(); });
}

float ArcadeWheelOfFortunue::GetPositionDistance(const SceneObject* point1, const SceneObject* point2) const {
  return Distance(point1->Position(), point2->Position());
}

void ArcadeWheelOfFortunue::GetResult() {
  playAimSVG->SetEnabled(true);
  auto award = AwardTypeEnum::OneTicket;
  // The prize is that of the slot nearest to the pointer, so it matches what the child sees. Slots
  // 100 units or more away don't count, and if none is nearer, the result is one ticket.
  float nearest = 100;
  for (auto& slot : awardSlot) {
    const float distance = GetPositionDistance(&slot->Owner(), &playAimSVG->Owner());
    if (distance >= nearest) continue;
    nearest = distance;
    award = slot->AwardType();
  }
  if (award != AwardTypeEnum::Gift) {
    ticketDispenser->PrintTicket(static_cast<int>(award));
    coinAttachArea->SetAreaEnable(true);
  } else if (awardArea->GetAward()) {
    OpenHatch();
    PlaceSounds::Play("WheelOfFortune_Win", Owner());
  } else {
    coinAttachArea->SetAreaEnable(true);  // no gift is left, so the next game needn't wait until one is taken
  }
  // From now on the current light state lasts for `updateStateIntervalTime` less one second,
  // however long it has already lasted.
  updateStateTimeCounter = 1;
}

void ArcadeWheelOfFortunue::OpenHatch() {
  awardArea->ToggleArea(ObjectState::Active, true);
  MoveDoor(true);
}

void ArcadeWheelOfFortunue::MoveDoor(bool open) {
  doorAnimation->direction = open;
  doorAnimation->Restart();
  PlaceSounds::Play(open ? "WheelOfFortune_Door_Open" : "WheelOfFortune_Door_Close", Owner());
}

void ArcadeWheelOfFortunue::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemDetachedFromOwnedArea(area, item);
  if (area != awardArea.Get()) return;
  awardArea->ToggleArea(ObjectState::InActive, true);
  MoveDoor(false);
}

void ArcadeWheelOfFortunue::OnDoorAnimationComplete(OstrelSVGAnimator* animator) {
  // After an opening the prize still lies in the hatch, so only a closed door lets the next coin
  // in.
  if (!animator->direction) coinAttachArea->SetAreaEnable(true);
}

}  // namespace QX::Vesk::Quorra
