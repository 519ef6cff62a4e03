/*
 * Lets an exam paper be filled in by a pen, a pen colour plaster, and a globe spin when touched. A
 * pen held over SchoolExamPaperArea makes the area call WritePaperByPen, which picks one of
 * papersSVG, and ShowPage draws whatever paperIndex says. Changes to paperIndex are therefore
 * followed by ShowPage, also after a reset or a load. The globe works apart from these, through
 * its touch receiver.
 */
#include "game/content/Ostrel/School/SchoolThings.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/math/Random.h"
#include "game/content/Ostrel/School/Plaster.h"
#include "game/content/Ostrel/School/SaveRecords.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Ostrel {

void SchoolExamPaper::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("originalPapersSVG", originalPapersSVG)("papersSVG", papersSVG)("currentSVGRender", currentSVGRender);
  d("paperIndex", paperIndex);
}

void SchoolExamPaper::ShowPage() {
  // Blank is -1, so a negative index shows the original page; with paperIndex 2 the picture is
  // papersSVG[2]. A paperIndex of 0 or more must lie within papersSVG, as it isn't checked here.
  if (currentSVGRender) currentSVGRender->picture = paperIndex >= 0 ? papersSVG[paperIndex] : originalPapersSVG;
}

void SchoolExamPaper::Initialize() {
  ItemDraggable::Initialize();
  ShowPage();
}

void SchoolExamPaper::WritePaperByPen() {
  // A paper that has been written on keeps its page until Reset, however long the pen hovers. This
  // also keeps the sound from starting again on each hover call.
  if (paperIndex >= 0 || papersSVG.empty()) return;
  paperIndex = Random::Range(0, static_cast<int>(papersSVG.size()));
  ShowPage();
  PlaceSounds::Play("PenWrites", Owner());
}

void SchoolExamPaper::Reset() {
  ItemDraggable::Reset();
  paperIndex = Blank;
  ShowPage();
}

void SchoolExamPaper::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemDraggable::ApplySaveData(data);
  // A record of another type leaves paperIndex alone. The number of pages goes to SavedIndex along
  // with the saved index, as papersSVG may have a different length from when the paper was saved.
  if (const auto record = std::dynamic_pointer_cast<ExamPaperSaveData>(data))
    paperIndex = record->paperIndex < 0 ? Blank : SavedIndex(record->paperIndex, papersSVG.size(), *this, Blank);
  ShowPage();
}

std::shared_ptr<SaveData> SchoolExamPaper::GetSaveData() {
  auto record = Extend<ExamPaperSaveData>(ItemDraggable::GetSaveData());
  record->paperIndex = paperIndex;
  return record;
}

void SchoolExamPaperArea::Describe(Description& d) {
  ActionArea::Describe(d);
  d("mSchoolExamPaper", mSchoolExamPaper);
}

bool SchoolExamPaperArea::CanItemTriggerHooverArea(ItemDraggable* item) { return ThingAs<SchoolPenItem>(item); }

void SchoolExamPaperArea::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  // Hovering may repeat, which WritePaperByPen allows for by ignoring a paper that is already
  // written on.
  if (mSchoolExamPaper && mSchoolExamPaper->CurrentState() == ObjectState::Active && item->CheckIfMeantFor(*this)) mSchoolExamPaper->WritePaperByPen();
}

void SchoolPenItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("tin", tin);
}

void SchoolPenItem::TriggerHooverAreas() {
  ItemDraggable::TriggerHooverAreas();
  // Plaster is painted from here, with tin as the colour, and not through an ActionArea of this
  // file.
  SchoolPlaster::PaintFrom(*this, tin);
}

void SchoolWorldGlobe::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("mAnimator", mAnimator)("mReceiver", mReceiver)("tapSound", tapSound);
}

void SchoolWorldGlobe::Initialize() {
  ItemDraggable::Initialize();
  if (mReceiver) mReceiver->OnTouch.AddOnce(this, &SchoolWorldGlobe::OnTouch);
}

void SchoolWorldGlobe::OnTouch(QXRaycastHit) {
  // A touch during a spin is ignored, so neither the animation nor its sound starts over halfway.
  if (InnerState() != ObjectState::Active || !mAnimator || mAnimator->IsPlaying()) return;
  mAnimator->Restart();
  if (auto* sounds = ItemSoundManager::Instance()) soundID = sounds->PlayCustomItemSound(tapSound, &Owner(), true);
}

void SchoolWorldGlobe::OnDestroy() {
  if (mReceiver) mReceiver->OnTouch.Remove(this, &SchoolWorldGlobe::OnTouch);
  ItemDraggable::OnDestroy();
}

}  // namespace QX::Vesk::Ostrel
