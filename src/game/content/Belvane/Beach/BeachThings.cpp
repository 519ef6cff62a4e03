/*
 * Makes things on the beach react when they are dragged, tapped, boarded or put down. The classes
 * extend the hooks of a base item or area, adding sounds, effects and short tweens. Boats also
 * choose a seat for each rider and can be dragged only while somebody sits in them. Buckets and
 * shovels work together with BeachSandSite: they look for a site and call its Work or Dig, and
 * Work in turn calls SetBucketState on the bucket.
 */
#include "game/content/Belvane/Beach/BeachThings.h"

#include <algorithm>

#include "common/drag/QXDrag.h"
#include "common/sound/SoundInfo.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "engine/time/Time.h"
#include "game/content/Belvane/Beach/BeachSandSite.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/items/kinds/HandHeldTools.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float DipDepth = 0.3f, DipTime = 0.3f;
constexpr float BucketTilt = 45;
constexpr float CastleNear = 8;  // a tap empties a full bucket on a castle within this distance, in units
constexpr double TimeOutside = 0.12;  // seconds that a shovel must be out of its hole to dig again

}  // namespace

// Swimming rings and other floats

void BeachOnSeaItem::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemToRideOn::OnItemInPositionInOwnedArea(area, item);
  if (IsPlaceOpening()) return;  // no dip while the save puts friends and things back
  // An earlier dip must end first, because the new one measures its depth from the present height.
  // From a local height of 2, the float sinks to 1.7 and rises to 2 again, 0.3 seconds each way.
  tween::Kill(&Owner(), true);
  tween::MoveLocalY(&Owner(), Owner().LocalPosition().y - DipDepth, DipTime).SetEase(Ease::InOutQuad).SetLoops(2, LoopKind::Yoyo);
  PlaceSounds::Play("SwimmingPool_SwimmingRing", Owner());
}

void BeachOnSeaItem::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemToRideOn::OnItemDetachedFromOwnedArea(area, item);
  tween::Kill(&Owner(), true);
}

// Surfboards

void BeachSurfboard::Describe(Description& d) {
  ItemToRideOn::Describe(d);
  d("boardEffect", boardEffect)("boardSoundName", boardSoundName);
}

void BeachSurfboard::Foam(bool on) {
  for (auto& effect : boardEffect)
    if (effect) on ? effect->Play() : effect->Stop();
}

void BeachSurfboard::Initialize() {
  ItemToRideOn::Initialize();
  Foam(false);
}

void BeachSurfboard::PlaySound(const std::string& name) {
  StopSound();
  soundId = ThingSounds::Play(name, Owner());
}

void BeachSurfboard::StopSound() {
  ThingSounds::Stop(soundId);
  // -1 stands for no sound. Reset and OnDestroy may follow a drag that has already ended, so Stop
  // can be called with -1.
  soundId = -1;
}

void BeachSurfboard::HandleOnDragStartSpecificActions() {
  ItemToRideOn::HandleOnDragStartSpecificActions();
  Foam(true);
  PlaySound(boardSoundName);
}

void BeachSurfboard::HandleOnDragEndSpecificActions() {
  ItemToRideOn::HandleOnDragEndSpecificActions();
  Foam(false);
  StopSound();
}

void BeachSurfboard::Reset() {
  ItemToRideOn::Reset();
  StopSound();
}

void BeachSurfboard::OnDestroy() {
  StopSound();
  ItemToRideOn::OnDestroy();
}

// Boats

void BelvaneBeachBoatAttachArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("attachPoint1", attachPoint1)("attachPoint2", attachPoint2)("dragColliders", dragColliders)("drag", drag);
}

void BelvaneBeachBoatAttachArea::Initialize() {
  ActionAreaAttachSlot::Initialize();
  SetCarDrag(false);
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &BelvaneBeachBoatAttachArea::OnScenePrepareSave);
}

/// Only unregisters itself. In cars, this function lets thrown-out riders land, but boats throw out nobody.
void BelvaneBeachBoatAttachArea::OnScenePrepareSave() {
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.Remove(this, &BelvaneBeachBoatAttachArea::OnScenePrepareSave);
}

void BelvaneBeachBoatAttachArea::SetCarDrag(bool enable) {
  for (auto& collider : dragColliders)
    if (collider) collider->SetEnabled(enable);
  if (!enable && drag) drag->ForceStopDragging();
}

bool BelvaneBeachBoatAttachArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return !isFallingDown && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void BelvaneBeachBoatAttachArea::OnActionTriggered(ItemDraggable* item) {
  item->ToggleObject(ObjectState::InActive, true);
  // Closes the area to other friends while this one drops into the seat. OnItemPositioned or
  // OnActionInterrupted must clear it, or nobody could board again.
  isFallingDown = true;
  ActionAreaAttachSlot::OnActionTriggered(item);
}

bool BelvaneBeachBoatAttachArea::IsSecondSeatNearer(Vec2 to) const {
  return attachPoint1 && attachPoint2 && Distance(attachPoint2->Position().XY(), to) < Distance(attachPoint1->Position().XY(), to);
}

SceneObject* BelvaneBeachBoatAttachArea::GetSlotAttachPoint(ItemDraggable* item) {
  auto others = PossessedObjects();
  std::erase(others, item);
  // Next to another rider, the item gets the seat that this rider is not nearest to: with seats at
  // x = 0 and x = 2 and a rider at 1.9, it gets the first. In an empty boat it also gets the
  // first, unless RestoreFromSave has set `leftAt` nearer to the second. A tie counts as the first
  // seat.
  const bool isSecond = others.empty() ? leftAt && IsSecondSeatNearer(*leftAt) : !IsSecondSeatNearer(others.front()->Position().XY());
  SceneObject* seat = isSecond && attachPoint2 ? attachPoint2 : attachPoint1;
  return seat ? seat : &Transform();
}

bool BelvaneBeachBoatAttachArea::RestoreFromSave(ItemDraggable* item, Vec2 at) {
  // GetSlotAttachPoint reads this while ForceTriggerAction runs. It is cleared right afterwards,
  // so that later riders are not seated by an old saved position.
  leftAt = at;
  const bool taken = ForceTriggerAction(item, at);
  leftAt.reset();
  return taken;
}

void BelvaneBeachBoatAttachArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  isFallingDown = false;
  item->ToggleObject(ObjectState::Active, true);
  SetCarDrag(true);
}

void BelvaneBeachBoatAttachArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  // With two riders, the boat can still be dragged after one has left.
  if (PossessedObjects().empty()) SetCarDrag(false);
  isFallingDown = false;
}

void BelvaneBeachBoatAttachArea::OnDestroy() {
  ActionAreaAttachSlot::OnDestroy();
  if (Parent()) tween::Kill(Parent());
}

// Volleyballs

void BeachVolleyball::OnAttachedToArea(ActionArea* area) {
  ItemPetToy::OnAttachedToArea(area);
  auto* holder = VeskLoader::IsLoading() ? nullptr : dynamic_cast<ActionAreaAttach*>(area);
  // Listens for one landing only, as OnLanded removes itself. While a place loads, nothing is
  // registered, so balls put back by the save stay silent.
  if (holder) holder->OnItemInPosition.AddOnce(this, &BeachVolleyball::OnLanded);
}

void BeachVolleyball::OnLanded(ActionAreaAttach* area, ItemDraggable*) {
  area->OnItemInPosition.Remove(this, &BeachVolleyball::OnLanded);
  ThingSounds::Play("Beach_Volleyball", Owner());
}

// Megaphones

void BeachMegaphoneItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("effect", effect);
}

Vec3 BeachMegaphoneItem::GetRotationByType(ItemRotationType type) {
  return FacesHolder::Turn(*this, ItemDraggable::GetRotationByType(type), type, ItemRotationType::LeftHand);
}

void BeachMegaphoneItem::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  FacesHolder::TryMirrorInHand(*this, area, AnimalHandSide::Left);
}

void BeachMegaphoneItem::AnswerTap() {
  auto* sounds = ItemSoundManager::Instance();
  if (!sounds) return;
  // The first custom sound is for taps. Ignores taps while it is playing.
  if (!customSounds.empty() && customSounds[0] && sounds->IsSoundPlaying(customSounds[0]->Name())) return;
  // After the notes have ended by themselves, `isOn` is still true, so the effect is asked as
  // well: a tap then starts the notes again. If they are still playing, the tap stops them.
  isOn = !isOn || (effect && !effect->IsPlaying());  // the notes end by themselves
  if (effect) isOn ? effect->Play() : effect->Stop();
  if (!customSounds.empty() && customSounds[0]) sounds->PlayCustomItemSound(customSounds[0]->Name(), &Owner(), true);
}

void BeachMegaphoneItem::SwitchOff() {
  isOn = false;
  if (effect) effect->Stop();
}

void BeachMegaphoneItem::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  if (state != ObjectState::Active) SwitchOff();
}

void BeachMegaphoneItem::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  SwitchOff();
}

// Conch shells

void BeachConchItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("seaSVG", seaSVG)("underWater", underWater)("outWater", outWater);
}

void BeachConchItem::Initialize() {
  ItemDraggable::Initialize();
  CheckWaterArea(HoldingArea());
}

void BeachConchItem::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  CheckWaterArea(area);
}

void BeachConchItem::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  CheckWaterArea(nullptr);
}

// A null holder makes the cast null too, so a shell that no area holds gets the same colour as one
// in an area without diving.
void BeachConchItem::CheckWaterArea(ActionArea* holder) {
  if (seaSVG) seaSVG->color = dynamic_cast<ActionAreaDivingBase*>(holder) ? outWater : underWater;
}

// Buckets and shovels

void BeachSandBucketItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("sandSVG", sandSVG)("particle", particle)("model", model)("direction", direction)("roateTime", roateTime);
  d("scoopSoundName", scoopSoundName)("castleSoundName", castleSoundName);
  d("SetBucketState", &BeachSandBucketItem::SetBucketState);
}

void BeachSandBucketItem::Initialize() {
  ItemDraggable::Initialize();
  IsFull = false;
  if (sandSVG) sandSVG->Owner().SetActive(false);
}

void BeachSandBucketItem::PlaySound(const std::string& name) {
  ThingSounds::Stop(soundId);
  soundId = ThingSounds::Play(name, Owner());
}

void BeachSandBucketItem::SetBucketState(bool fullState) {
  PlaySound(fullState ? scoopSoundName : castleSoundName);
  IsFull = fullState;
  // Reads `IsFull`, so it must come after the assignment. The sound depends on the new state:
  // scooping when full, the castle sound when empty.
  UpdateSandSVG();
  RotateToPouring();
}

void BeachSandBucketItem::UpdateSandSVG() {
  if (sandSVG) sandSVG->Owner().SetActive(IsFull);
}

// Used for filling as well as emptying. `direction` sets the side: 1 turns the model to 45 and -1
// to -45 about z. At the end it snaps upright without a tween, and the particles stop.
void BeachSandBucketItem::RotateToPouring() {
  tween.Kill();
  if (model)
    tween = tween::RotateLocal(model, {0, 0, static_cast<float>(direction) * BucketTilt}, roateTime)
                .OnComplete([bucket = Ref(this)] { if (bucket) bucket->RotateToDefault(false); });
  if (particle) particle->Play();
}

void BeachSandBucketItem::RotateToDefault(bool withTween) {
  tween.Kill();
  if (model && withTween) tween = tween::RotateLocal(model, {}, roateTime);
  else if (model) model->SetLocalRotation({});
  if (particle) particle->Stop();
}

void BeachSandBucketItem::Reset() {
  ItemDraggable::Reset();
  RotateToDefault(false);
}

void BeachSandBucketItem::AnswerTap() {
  auto* place = IsFull ? LocalSceneManager::Find() : nullptr;
  if (!place) return;
  BeachSandSite* castle = nullptr;
  float nearest = CastleNear;
  for (auto* site : place->Component::Owner().GetAllBelow<BeachSandSite>()) {
    const float way = Distance(site->Position().XY(), Position().XY());
    // `nearest` starts at the limit and shrinks with each find: castles at 6 and 3 units lower it
    // from 8 to 6, then to 3. Complete castles are passed over, so a farther one that can still
    // grow gets the sand.
    if (!site->IsCastle() || site->IsComplete() || way >= nearest) continue;
    castle = site;
    nearest = way;
  }
  if (castle) castle->Work(this);
}

BeachSandSite* BeachShovelItem::Hole() const {
  for (auto* shape : Physics2D::PointQueryAll(Position().XY())) {
    // The shape under the shovel must carry a BeachSandSpot; the site itself is looked for above
    // it. Heaps and castles don't count as holes.
    auto* site = shape->Get<BeachSandSpot>() ? shape->Owner().GetAbove<BeachSandSite>() : nullptr;
    if (site && site->IsBuried()) return site;
  }
  return nullptr;
}

void BeachShovelItem::AnswerTap() {
  if (auto* hole = Hole()) hole->Dig();
}

void BeachShovelItem::OnTaken() {
  ItemDraggable::OnTaken();
  takenFrom = Hole();
  if (takenFrom) depthWhenTaken = takenFrom->Stage();
  lastInside = Time::Now();
}

/// Digs when a finger pulls the shovel out of its hole and thrusts it in again. BeachSandSpot may take this for putting the
/// shovel back, and not dig.
void BeachShovelItem::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  if (!takenFrom || IsOnlyTouched() || IsCarriedAlong() || Hole() != takenFrom) return;
  // `lastInside` is renewed at each call inside the hole, so the gap grows only while the shovel
  // is out. Last inside at 5.00 and back at 5.20 gives 0.20, more than 0.12, and digs; two frames
  // 0.02 apart inside the hole do not.
  if (Time::Now() - lastInside > TimeOutside) takenFrom->Dig();
  lastInside = Time::Now();
}

void BeachShovelItem::HandleOnDragEndSpecificActions() {
  // Putting the shovel back into its hole counts as a thrust, but only if the hole is as deep as
  // when the shovel was taken. If the drag has already dug, nothing more is removed.
  if (takenFrom && !IsOnlyTouched() && Hole() == takenFrom && takenFrom->Stage() == depthWhenTaken) takenFrom->Dig();
  takenFrom = nullptr;
  ItemDraggable::HandleOnDragEndSpecificActions();
}

void BeachSandBucketItem::OnDestroy() {
  ItemDraggable::OnDestroy();
  // The callback copes with a lost bucket through its Ref, but the turning of `model` has to be
  // stopped here.
  tween.Kill();
}

}  // namespace QX::Vesk::Belvane
