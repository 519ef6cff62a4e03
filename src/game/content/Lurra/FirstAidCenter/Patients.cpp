/*
 * Works out which spots of a patient are sore and shows it through the spots' pictures and the
 * face. Look derives all of this from the owned areas and the healed names, so it has to run after
 * a change to either: on start, on load, and when an item arrives or leaves. Update just runs the
 * timers and picks the face. Saves add the healed names alone, as isWell can be derived again.
 */
#include "game/content/Lurra/FirstAidCenter/Patients.h"

#include "engine/time/Time.h"
#include "engine/time/Tween.h"
#include "game/content/Lurra/FirstAidCenter/MedicineTools.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/areas/ActionAreaForTreatment.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Lurra {
namespace {

// The blink face shows during the last 0.14 s of each 3.4 s countdown.
constexpr float BlinkEvery = 3.4f, BlinkTime = 0.14f;
constexpr float GladTime = 3;
constexpr float PulseSize = 1.5f, PulseTime = 0.2f;

}  // namespace

void PatientSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("healed", healed);
}

void FirstAidCenterPatient::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("isWell", isWell)("face", face)("soreFace", soreFace)("wellFace", wellFace)("blinkFace", blinkFace)("joy", joy);
  d("ShowWhere", &FirstAidCenterPatient::ShowWhere)("BeGlad", &FirstAidCenterPatient::BeGlad);
}

void FirstAidCenterPatient::Initialize() {
  SaveableObjectStatic::Initialize();
  Look();
}

bool FirstAidCenterPatient::IsSore(const ActionAreaAttach* area) const {
  // Patients also have areas that can't be sore, such as a seat on the back.
  return dynamic_cast<const ActionAreaForTreatment*>(area) && area->PossessedObjects().empty() && !healed.contains(area->Name());
}

void FirstAidCenterPatient::Look() {
  // Holds until a sore area is found, so a patient without treatment areas counts as well.
  isWell = true;
  for (auto* area : GetSaveableAreas()) {
    const bool isSore = IsSore(area);
    if (auto* spot = area->Get<PictureRenderer>()) spot->SetEnabled(isSore);
    if (isSore) isWell = false;
  }
  ShowFace(false);
}

void FirstAidCenterPatient::ShowFace(bool blinking) {
  // Being well or glad wins over blinking, so a smiling patient doesn't blink.
  if (face) face->picture = isWell || gladFor > 0 ? wellFace : blinking ? blinkFace : soreFace;
}

void FirstAidCenterPatient::BeGlad() {
  // Frequent calls prolong the smile without restarting the effect each time: with 2.8 s left it
  // isn't played again, with 2.4 s left it is.
  if (joy && gladFor < GladTime - 0.5f) joy->Play();
  gladFor = GladTime;
}

void FirstAidCenterPatient::Update() {
  gladFor -= Time::Delta();
  untilBlink -= Time::Delta();
  if (untilBlink < 0) untilBlink = BlinkEvery;
  ShowFace(untilBlink < BlinkTime);
}

void FirstAidCenterPatient::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PatientSaveData>("a patient", *this, data);
  SaveableObjectStatic::ApplySaveData(data);
  healed = {record->healed.begin(), record->healed.end()};
  Look();
}

std::shared_ptr<SaveData> FirstAidCenterPatient::GetSaveData() {
  auto record = std::make_shared<PatientSaveData>(*SaveableObjectStatic::GetSaveData());
  record->healed = {healed.begin(), healed.end()};
  return record;
}

void FirstAidCenterPatient::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  // Must precede Look, which reads the names. Other tools leave no name, so their spot is sore
  // again once they are taken away. Areas of one patient need distinct names, or one injection
  // heals them all.
  if (ThingAs<FirstAidCenterInjector>(item)) healed.insert(area->Name());
  Look();
  // Items put back by a load update the spots but cause no joy or sound.
  if (VeskLoader::IsLoading()) return;
  if (joy) joy->Play();
  PlaceSounds::Play(isWell ? "FirstAid_Well" : "FirstAid_Better", Owner());
}

void FirstAidCenterPatient::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemDetachedFromOwnedArea(area, item);
  Look();
}

void FirstAidCenterPatient::ShowWhere() {
  if (isWell && joy) joy->Play();
  for (auto* area : GetSaveableAreas()) {
    // A spot that is still pulsing is skipped, so quick repeated calls don't stack tweens on its
    // scale.
    if (!IsSore(area) || tween::IsTweening(&area->Transform())) continue;
    Sequence::Create()
        .Append(tween::Scale(&area->Transform(), {PulseSize, PulseSize, 1}, PulseTime))
        .Append(tween::Scale(&area->Transform(), {1, 1, 1}, PulseTime));
  }
}

}  // namespace QX::Vesk::Lurra
