/*
 * Lets plasters come off a roll in three ways: pulled by a finger, cut by scissors, or left on a
 * sore spot where the roll is dropped. The roll keeps them hidden in patchCacheArea; each way
 * frees the first one, makes it active and has UpdateVisual choose the full or empty look.
 * Scissors snip again and again while they are dragged, and each finished snip cuts the roll that
 * the latest drag step found. A plaster stores its colour, which its colour area sets from
 * medicine held over it.
 */
#include "game/content/Lurra/FirstAidCenter/Bandages.h"

#include "engine/physics/Physics2D.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/areas/ActionAreaForTreatment.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Lurra {
namespace {

// A snip opens the blades for BladeTime and closes them for as long again, so it takes half a
// second.
constexpr float BladeTime = 0.25f, BladeAngle = 21;
constexpr float SoreReach = 1.2f;
constexpr float ColourTime = 1;  // seconds of sparks before a plaster changes its colour

constexpr Color Tint(int r, int g, int b) { return {r / 255.0f, g / 255.0f, b / 255.0f, 1}; }
Color TintOf(BandagePatchColor color) {
  switch (color) {
    case BandagePatchColor::Brown: return Tint(165, 72, 23);
    case BandagePatchColor::Pink: return Tint(226, 145, 129);
    case BandagePatchColor::Blue: return Tint(79, 192, 211);
    case BandagePatchColor::DarkBlue: return Tint(108, 138, 240);
    case BandagePatchColor::Green: return Tint(202, 218, 41);
    default: return White;
  }
}

}  // namespace

// Roll of plasters

void FirstAidCenterBandage::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("patchCacheArea", patchCacheArea)("collider", collider)("normalCollider", normalCollider)("emptyCollider", emptyCollider);
  d("normalSvg", normalSvg)("emptySvg", emptySvg);
  d("OnPatchAreaTouch", &FirstAidCenterBandage::OnPatchAreaTouch);
}

void FirstAidCenterBandage::Initialize() {
  ItemDraggable::Initialize();
  // The look depends on which plasters the area holds, so it is chosen when the scene is
  // initialized, not already here.
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &FirstAidCenterBandage::UpdateVisual);
}

ItemDraggable* FirstAidCenterBandage::FirstPatch() const { return FirstHeld(patchCacheArea); }

void FirstAidCenterBandage::UpdateVisual() {
  const bool isEmpty = !FirstHeld(patchCacheArea);
  if (normalSvg) normalSvg->SetActive(!isEmpty);
  if (emptySvg) emptySvg->SetActive(isEmpty);
  const BoxCollider2D* shape = isEmpty ? emptyCollider : normalCollider;
  if (shape && effectManager) effectManager->SetItemCollider(shape->size, shape->offset);
}

void FirstAidCenterBandage::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  item->ToggleObject(ObjectState::InActiveAndHiding, true);
}

// Unwrapping the roll also shows the plasters in it. This hides them again, as the roll's picture includes them.
void FirstAidCenterBandage::HidePatches() {
  if (!patchCacheArea) return;
  for (auto* object : patchCacheArea->PossessedObjects()) object->ToggleObject(ObjectState::InActiveAndHiding, true);
}

void FirstAidCenterBandage::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  // Hides all the plasters again, not just the new one. An empty roll then gets its full look
  // back.
  HidePatches();
  UpdateVisual();
}

void FirstAidCenterBandage::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  HidePatches();
}

void FirstAidCenterBandage::OnPatchAreaTouch(QXRaycastHit hit) {
  // The plaster must be off the roll and active before the finger gets it, so that the same touch
  // can go on with it.
  if (auto* patch = FirstPatch()) TakeOff(patch, hit.worldPosition)->PassToFinger(hit);
  UpdateVisual();
}

// Frees a plaster from the roll and makes it active at the given point. It becomes a sibling of
// the roll in the scene, so it no longer moves along with it. The caller must still find it a
// holder and call UpdateVisual.
ItemDraggable* FirstAidCenterBandage::TakeOff(ItemDraggable* patch, Vec3 to) {
  patchCacheArea->InterruptAction(patch);
  patch->Owner().SetParent(Owner().Parent());
  patch->Owner().SetPosition(to);
  patch->ToggleObject(ObjectState::Active, true);
  return patch;
}

void FirstAidCenterBandage::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  // The spot is searched anew in each drag step, so one that the roll has left is forgotten.
  sore = nullptr;
  auto* patch = FirstPatch();
  if (!patch || IsOnlyTouched()) return;
  const Vec2 middle = Position().XY() + collider->offset;
  float nearest = SoreReach;
  for (auto* shape : Physics2D::BoxQueryAll(middle, {SoreReach, SoreReach}, 0, raycastMask)) {
    auto* spot = shape->Get<ActionAreaForTreatment>();
    if (!spot || !spot->CanItemTriggerArea(patch, false)) continue;
    // The query finds shapes, but what counts is the distance to the attach point. As nearest
    // starts at SoreReach, a spot 1.2 or more away is dropped. Of two spots at 0.9 and 0.5, the
    // one at 0.5 wins.
    const float way = Distance(spot->AttachPoint()->Position().XY(), middle);
    if (way < nearest) nearest = way, sore = spot;
  }
}

void FirstAidCenterBandage::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  auto* patch = FirstPatch();
  // Reads and clears the spot in one step, so that a later drop can't use it, even if this one
  // returns early.
  auto* spot = std::exchange(sore, {}).Get();
  if (!patch || !spot) return;
  TakeOff(patch, spot->AttachPoint()->Position());
  // The plaster is already off the roll here. If the spot doesn't take it, it has to look for
  // another area.
  if (!spot->TriggerAction(patch, true)) patch->TryToAttach();
  UpdateVisual();
}

void FirstAidCenterBandage::OnForfexOver() {
  auto* patch = FirstPatch();
  // The plaster falls one unit to the right: a roll at x 4 drops it at x 5.
  const Vec2 beside = Position().XY() + Vec2{1, 0};
  // A plaster that couldn't fall anywhere stays on the roll.
  if (!patch || !patch->GetTargetAreaAtPosition(beside)) return;
  patchCacheArea->InterruptAction(patch);
  patch->ToggleObject(ObjectState::Active, true);
  patch->TryToAttach({}, beside);
  UpdateVisual();
}

// Plasters

void BandagePatchSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("color", color);
}

void FirstAidCenterBandagePatch::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("render", render)("svgList", svgList)("centerPoint", centerPoint)("effect", effect)("color", color);
}

void FirstAidCenterBandagePatch::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void FirstAidCenterBandagePatch::UpdateVisual() {
  if (svgList.empty()) return;  // keeps the picture that the plaster has
  const auto* look = SavedEntry(svgList, static_cast<int>(color), *this);
  if (render && look) render->picture = *look;
}

void FirstAidCenterBandagePatch::SetColor(BandagePatchColor to) {
  // Medicine held over the plaster asks for its colour repeatedly. The same colour must neither
  // restart the sparks nor order another change of picture.
  if (to == color) return;
  color = to;
  PlayEffect();
  // The new colour counts at once, so a save during the sparks already holds it, while the old
  // picture still shows.
  InvokeHelper::Invoke(this, &FirstAidCenterBandagePatch::UpdateVisual, ColourTime);
}

void FirstAidCenterBandagePatch::PlayEffect() {
  if (effect) effect->Play(TintOf(color), 0);
}

Vec3 FirstAidCenterBandagePatch::GetTreatOffset(Vec3 targetPosition) { return TreatOffset(*this, centerPoint, targetPosition); }

void FirstAidCenterBandagePatch::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<BandagePatchSaveData>("a plaster", *this, data);
  ItemDraggable::ApplySaveData(data);
  color = static_cast<BandagePatchColor>(record->color);
  // A loaded colour shows at once, without the sparks and the delay of SetColor.
  UpdateVisual();
}

std::shared_ptr<SaveData> FirstAidCenterBandagePatch::GetSaveData() {
  auto record = Extend<BandagePatchSaveData>(ItemDraggable::GetSaveData());
  record->color = static_cast<int>(color);
  return record;
}

void FirstAidCenterBandagePatchColorArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("bandagePatch", bandagePatch);
}

void FirstAidCenterBandagePatchColorArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttach::OnItemHovering(item);
  medicineBottle = ThingAs<FirstAidCenterMedicineBottle>(item);
  if (!medicineBottle) return;
  medicineBottle->Rotate();
  // The bottle is told to rotate in either case; only the colour depends on whether it is meant
  // for this area.
  if (bandagePatch && item->CheckIfMeantFor(*this)) bandagePatch->SetColor(medicineBottle->BandagePatchColor());
}

// Scissors

void FirstAidCenterForfex::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("checkPoint", checkPoint)("left", left)("right", right);
}

void FirstAidCenterForfex::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  isCutting = true;
  // A snip from an earlier drag may still be running. It then carries on by itself, as OnSnipped
  // finds isCutting true again.
  if (!cutSequence.IsActive()) Snip();
}

void FirstAidCenterForfex::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  auto* below = RollBelow();
  roll = below && CheckIfMeantFor(*below) ? below : nullptr;
  // Away from a roll, an earlier cut no longer counts, so the next roll can be cut at the drop
  // even before a snip ends.
  if (!roll) hasCut = false;
}

void FirstAidCenterForfex::HandleOnDragEndSpecificActions() {
  auto* below = RollBelow();
  if (below && !hasCut && CheckIfMeantFor(*below)) below->OnForfexOver();  // cuts the roll now, if no snip has done so
  ItemDraggable::HandleOnDragEndSpecificActions();
  isCutting = false;  // the current snip still ends, but no other follows
  roll = nullptr;
}

void FirstAidCenterForfex::Snip() {
  if (!left || !right) return;
  // One sound lasts over all the snips: the first starts it, the next ones find soundId set, and
  // StopSound ends it.
  if (!soundId) soundId = ThingSounds::Play("Item_Scissors", Owner());
  cutSequence = Sequence::Create();
  // Both blades open together and then close together: Append begins a new step, and Join runs
  // beside it.
  cutSequence.Append(tween::RotateLocal(left, {0, 0, -BladeAngle}, BladeTime)).Join(tween::RotateLocal(right, {0, 0, BladeAngle}, BladeTime));
  cutSequence.Append(tween::RotateLocal(left, {}, BladeTime)).Join(tween::RotateLocal(right, {}, BladeTime));
  // The scissors may be gone when the snip ends, so the handler holds a Ref and tests it.
  cutSequence.OnComplete([scissors = Ref(this)] { if (scissors) scissors->OnSnipped(); });
}

void FirstAidCenterForfex::OnSnipped() {
  // After a release, the sound lasts until the current snip has closed the blades.
  if (!isCutting) return StopSound();
  if (roll) roll->OnForfexOver();
  // True if this snip ended over a roll, even if no plaster came off. The drop then doesn't cut a
  // second time.
  hasCut = roll;
  Snip();
}

FirstAidCenterBandage* FirstAidCenterForfex::RollBelow() const {
  std::vector<FirstAidCenterBandageForfecCheckArea*> areas;
  const Vec2 at = (checkPoint ? *checkPoint : Owner()).Position().XY();
  SortedRaycaster<FirstAidCenterBandageForfecCheckArea>::RaycastForwardUnsorted(at, raycastMask, areas);
  // The areas come unsorted, so with several under the tips the first one found decides. The roll
  // itself is looked up above that area.
  return areas.empty() ? nullptr : areas.front()->Transform().GetAbove<FirstAidCenterBandage>();
}

void FirstAidCenterForfex::StopSound() {
  if (soundId) ThingSounds::Stop(*soundId);
  soundId.reset();
}

// Unlike a release, this breaks a snip off halfway. No end of a snip is awaited, so the blades are
// turned back and the sound is stopped here.
void FirstAidCenterForfex::StopCutting() {
  isCutting = false;
  cutSequence.Kill();
  for (SceneObject* blade : {left.Get(), right.Get()})
    if (blade) blade->SetLocalRotation({});
  StopSound();
}

void FirstAidCenterForfex::Reset() {
  ItemDraggable::Reset();
  StopCutting();
}

void FirstAidCenterForfex::OnDestroy() {
  ItemDraggable::OnDestroy();
  // The sequence turns the blades, so it must not outlive the scissors.
  cutSequence.Kill();
}

}  // namespace QX::Vesk::Lurra
