/*
 * Makes sledges and snowmobiles carry friends, ride and make their sounds. A sledge owns a slot as
 * its seat, and the callbacks for attaching and detaching keep isAnimalInside, the size and
 * wrapping in step with who sits there. The area in which the sledge itself stands decides what
 * happens next: at the top of a slope a seated friend starts the ride, elsewhere a tap starts a
 * short trip. Whether a trip is running is read from the clock through backAt, not from the tween.
 * Snowmobiles add engine sounds to dragging and trips through overrides.
 */
#include "game/content/Belvane/Mountain/Skis.h"

#include "common/sound/SoundInfo.h"
#include "engine/data/Log.h"
#include "engine/time/Time.h"
#include "engine/time/Tween.h"
#include "game/content/Belvane/Mountain/SkiStart.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/SoundHelpers.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float TripLength = 4, TripTime = 1.5f;  // units and seconds for the way there; the way back takes as long

}  // namespace

// BelvaneMountainSkiingSlot: a sledge's seat or stand

void BelvaneMountainSkiingSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("acceptAnimal", acceptAnimal);
}

// Also covers round sledges and snowmobiles, which derive from this sledge class. For null or any
// other item the cast fails and the result is false.
bool BelvaneMountainSkiingSlot::IsAnimalContainerWithAnimal(ItemDraggable* item) {
  auto* ski = dynamic_cast<ItemBelvaneMountainRectangleSki*>(item);
  return ski && ski->IsAnimalInside();
}

bool BelvaneMountainSkiingSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // A sledge with a friend on it is refused whatever acceptAnimal says. With acceptAnimal false, a
  // friend alone is refused too, but an empty sledge still goes on to the base's checks.
  return !IsAnimalContainerWithAnimal(item) && AnimalChecking(item) &&
         ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void BelvaneMountainSkiingSlot::ToggleArea(ObjectState state, bool withChildren) {
  for (auto* object : PossessedObjects())
    // A pet stays active when its slot becomes InActive.
    if (object->GetClass().name == "QX.Vesk.Quorra.ItemPet") withChildren = state != ObjectState::InActive;
  ActionAreaAttachSlot::ToggleArea(state, withChildren);
}

void CircleSkiSlotArea::Describe(Description& d) {
  BelvaneMountainSkiingSlot::Describe(d);
  d("circleSkiAttachPoint", circleSkiAttachPoint);
}

SceneObject* CircleSkiSlotArea::GetSlotAttachPoint(ItemDraggable* item) {
  // Without a separate point, round sledges use the same one as the others.
  const bool isRound = circleSkiAttachPoint && ThingAs<ItemBelvaneMountainCircleSki>(item);
  return isRound ? circleSkiAttachPoint.Get() : BelvaneMountainSkiingSlot::GetSlotAttachPoint(item);
}

void SnowmobileSlot::Initialize() {
  BelvaneMountainSkiingSlot::Initialize();
  sortAbsoluteInside = true;
}

// Sledges

void SkiSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("SVGIndex", SVGIndex);
}

void ItemBelvaneMountainRectangleSki::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgRender", svgRender)("svgList", svgList)("svgIndex", svgIndex)("slot", slot)("originalSize", originalSize);
}

void ItemBelvaneMountainRectangleSki::Initialize() {
  ItemDraggable::Initialize();
  // The size must be copied while the sledge is empty, because a seated friend changes it to
  // ItemHuge and detaching restores it from here.
  if (originalSize == ItemDraggableSize::None) originalSize = size;
  UpdateVisual();
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &ItemBelvaneMountainRectangleSki::EndTrip);
}

std::shared_ptr<Picture> ItemBelvaneMountainRectangleSki::Look(const std::vector<std::shared_ptr<Picture>>& list) const {
  if (svgIndex >= 0 && svgIndex < static_cast<int>(list.size())) return list[svgIndex];
  Log::Error(Path() + ": there is no picture " + std::to_string(svgIndex));
  return nullptr;
}

void ItemBelvaneMountainRectangleSki::UpdateVisual() {
  // If the index has no picture, the sledge keeps the one it shows.
  if (auto look = Look(svgList); look && svgRender) svgRender->picture = look;
}

void ItemBelvaneMountainRectangleSki::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // Only friends change the sledge; other things on the seat leave its size and wrapping as they
  // are.
  if (!item->AsAnimal()) return;
  isAnimalInside = true;
  if (effectManager) effectManager->SetCanWrap(false);
  size = ItemDraggableSize::ItemHuge;
}

void ItemBelvaneMountainRectangleSki::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  // This starts the sledges that waited empty at the top. It runs when the friend is in position,
  // not when it is merely attached, and it skips CanPlayAnimation, so it also works for areas with
  // isOverwritePlayFunction.
  auto* start = item->AsAnimal() ? dynamic_cast<BelvaneMountainSkiReadyArea*>(parentArea.Get()) : nullptr;
  if (start) start->PlayAnimation(this);
}

void ItemBelvaneMountainRectangleSki::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  if (effectManager) effectManager->SetCanWrap(true);
  isAnimalInside = false;
  size = originalSize;
}

void ItemBelvaneMountainRectangleSki::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  isTakenByAnimal = true;
  // While a friend holds the sledge, its seat takes nobody. The flag is set as well, because
  // ToggleObject reads it and would otherwise switch the seat on again with the sledge.
  ToggleOwnedAreas(ObjectState::InActive, true);
}

void ItemBelvaneMountainRectangleSki::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  isTakenByAnimal = false;
  ToggleOwnedAreas(ObjectState::Active, true);
}

bool ItemBelvaneMountainRectangleSki::IsOnTrip() const { return Time::Now() < backAt; }

void ItemBelvaneMountainRectangleSki::OnTaken() {
  ItemDraggable::OnTaken();
  // Picking the sledge up counts as the end of its trip, so dropping a snowmobile before the 3 s
  // are over still stops its engine.
  backAt = 0;
}

void ItemBelvaneMountainRectangleSki::AnswerTap() {
  if (!isAnimalInside || IsOnTrip() || dynamic_cast<BelvaneMountainSkiReadyArea*>(parentArea.Get())) return;
  // From x = 10 the goal is 14, unless PlaceEdges::Within moves it. Each way takes 1.5 s, however
  // short the distance is, so backAt is 3 s from now.
  const float away = PlaceEdges::Within(*this, Position().XY() + Vec2{TripLength, 0}, {}).x;
  backAt = Time::Now() + 2 * TripTime;
  OnTrip(true);
  trip = tween::MoveX(&Owner(), away, TripTime).SetEase(Ease::InOutSine).SetLoops(2, LoopKind::Yoyo);
  trip.OnComplete([self = Ref<ItemBelvaneMountainRectangleSki>(this)] { if (self) self->OnTrip(false); });
}

void ItemBelvaneMountainRectangleSki::EndTrip() {
  backAt = 0;
  // With two yoyo loops the end of the tween is the point where it began, so completing it brings
  // the sledge back instead of leaving it halfway.
  trip.Complete();
}

// The caller's withChildren is ignored: children follow the sledge unless a friend holds it.
void ItemBelvaneMountainRectangleSki::ToggleObject(ObjectState state, bool) { ItemDraggable::ToggleObject(state, !isTakenByAnimal); }

void ItemBelvaneMountainRectangleSki::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  // No friend may sit down while the sledge is on a stand, or in an area that filters by size and
  // does not accept friends. OnDetachedFromArea opens the seat again.
  const bool noRoom = dynamic_cast<BelvaneMountainSkiingSlot*>(area) || (area->IsFilteredBySize() && !area->IsAnimalAccepted());
  if (slot && noRoom) slot->acceptAnimal = false;
  // Kept for AnswerTap and OnItemInPositionInOwnedArea, which both check whether this is the top
  // of a slope.
  parentArea = area;
}

void ItemBelvaneMountainRectangleSki::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  if (slot) slot->acceptAnimal = true;
  parentArea = nullptr;
}

void ItemBelvaneMountainRectangleSki::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<SkiSaveData>("a ski", *this, data);
  ItemDraggable::ApplySaveData(data);
  // The saved index is not checked here; Look does that. UpdateVisual is virtual, so a snowmobile
  // changes its front and back together.
  svgIndex = record->SVGIndex;
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemBelvaneMountainRectangleSki::GetSaveData() {
  auto record = Extend<SkiSaveData>(ItemDraggable::GetSaveData());
  record->SVGIndex = svgIndex;
  return record;
}

void ItemBelvaneMountainRectangleSki::Reset() {
  ItemDraggable::Reset();
  isAnimalInside = isTakenByAnimal = false;
  parentArea = nullptr;
}

// Snowmobiles

void ItemBelvaneMountainSnowmobile::Describe(Description& d) {
  ItemBelvaneMountainRectangleSki::Describe(d);
  d("frontSvgRender", frontSvgRender)("backSvgRender", backSvgRender)("frontSvgList", frontSvgList)("backSvgList", backSvgList);
  d("dragStartSound", dragStartSound)("dragEndSound", dragEndSound)("dragAnimalOutSound", dragAnimalOutSound);
}

void ItemBelvaneMountainSnowmobile::UpdateVisual() {
  const auto front = Look(frontSvgList);
  // Without a front picture both parts keep their look, so they do not end up in different colours
  // or styles.
  if (!front) return;
  if (frontSvgRender) frontSvgRender->picture = front;
  // Look has already ruled out a negative index, so only the upper end is checked. A back list
  // that is too short leaves the back as it is, without an error in the log.
  if (backSvgRender && svgIndex < static_cast<int>(backSvgList.size())) backSvgRender->picture = backSvgList[svgIndex];
}

void ItemBelvaneMountainSnowmobile::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemBelvaneMountainRectangleSki::OnItemDetachedFromOwnedArea(area, item);
  if (item->AsAnimal() && dragAnimalOutSound) ThingSounds::Play(dragAnimalOutSound->Name(), Owner(), false);
}

void ItemBelvaneMountainSnowmobile::HandleOnDragStartSpecificActions() {
  ItemBelvaneMountainRectangleSki::HandleOnDragStartSpecificActions();
  StartEngine();
}

void ItemBelvaneMountainSnowmobile::HandleOnDragEndSpecificActions() {
  ItemBelvaneMountainRectangleSki::HandleOnDragEndSpecificActions();
  // During a trip the engine keeps running, and OnTrip stops it when the snowmobile is back.
  if (!IsOnTrip()) StopEngine();
}

void ItemBelvaneMountainSnowmobile::StartEngine() {
  // Both sounds are stopped first, so starting and stopping in quick succession does not layer
  // them.
  StopAllSound();
  if (dragStartSound) dragStartSoundID = ThingSounds::Play(dragStartSound->Name(), Owner());
}

void ItemBelvaneMountainSnowmobile::StopEngine() {
  StopAllSound();
  if (dragEndSound) dragEndSoundID = ThingSounds::Play(dragEndSound->Name(), Owner());
}

void ItemBelvaneMountainSnowmobile::StopAllSound() {
  // Each id goes back to -1, so a later call does not stop the same id again.
  for (int* id : {&dragStartSoundID, &dragEndSoundID}) {
    ThingSounds::Stop(*id);
    *id = -1;
  }
}

void ItemBelvaneMountainSnowmobile::Reset() {
  ItemBelvaneMountainRectangleSki::Reset();
  StopAllSound();
}

}  // namespace QX::Vesk::Belvane
