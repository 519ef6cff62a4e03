/*
 * Switches a seat between two looks, throne and golden ball, and saves which one is shown.
 * throneType holds the state, and Show brings objects and seat in line with it, so Show has to
 * follow each change.
 */
#include "game/content/Belvane/Atlantis/AtlantisThrone.h"

#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Belvane {

void AtlantisThrone::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("throneType", throneType)("throne", throne)("goldenBall", goldenBall)("seat", seat)("bubbles", bubbles)("stars", stars);
  d("Turn", &AtlantisThrone::Turn);
}

void AtlantisThrone::Initialize() {
  SaveableObjectStatic::Initialize();
  Show();
}

void AtlantisThrone::Show() {
  const bool sits = throneType == ThroneTypeEnum::Throne;
  if (throne) throne->SetActive(sits);
  if (goldenBall) goldenBall->SetActive(!sits);
  // The seat accepts a friend only while the throne is shown.
  if (seat) seat->ToggleArea(sits ? ObjectState::Active : ObjectState::InActive, false);
}

void AtlantisThrone::Turn() {
  // Returns before the type changes, so the throne can't vanish under a friend who sits on it.
  if (seat && seat->IsSlotTaken()) {
    PlaceSounds::Play("Item_PrizeWin", Owner());
    if (stars) stars->Play();
    return;
  }
  throneType = throneType == ThroneTypeEnum::Throne ? ThroneTypeEnum::GoldenBall : ThroneTypeEnum::Throne;
  Show();
  PlaceSounds::Play("Atlantis_Throne", Owner());
  if (bubbles) bubbles->Play();
}

std::shared_ptr<SaveData> AtlantisThrone::GetSaveData() {
  auto data = std::make_shared<AtlantisThroneSaveData>(*SaveableObjectStatic::GetSaveData());
  data->ThroneType = throneType;
  return data;
}

void AtlantisThrone::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  // Invalid values from a save count as Throne.
  if (auto* saved = dynamic_cast<AtlantisThroneSaveData*>(data.get()))
    throneType = saved->ThroneType == ThroneTypeEnum::GoldenBall ? ThroneTypeEnum::GoldenBall : ThroneTypeEnum::Throne;
  Show();
}

}  // namespace QX::Vesk::Belvane
