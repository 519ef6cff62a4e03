/*
 * Takes a friend through being picked up, put into an area and taken out again, and keeps his
 * pose, face, drag settings and owned areas in step. Initialize finds the visual and the limp
 * manager, and ApplySaveData then gives the copy its own look. An area sets the pose through
 * OnItemTriggeredArea, which leads to FallAsleep if the pose is Sleep; OnDetachedFromArea and
 * OnAnimalRotateToNormal undo that. All friends share the drag count and the dictionary of
 * monsters, which ResetStatics clears.
 */
#include "game/core/world/Animal.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/SecretAnimalHolder.h"

namespace QX::Vesk::Core {
namespace {

// Equals the initial value of lastDockPosition, so a friend who was just taken looks like one who
// has never had a dock position.
constexpr int NotInDock = std::numeric_limits<int>::max();
constexpr float SmileTime = 1;
constexpr float AwakeSpeed = 3, SleepySpeed = 1;
constexpr float Grip = 0.45f;  // a sleeping friend who is picked up is held at this share of his height

}  // namespace

void Animal::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("leftHandArea", leftHandArea)("rightHandArea", rightHandArea)("hatArea", hatArea)("glassesArea", glassesArea);
  d("clothesArea", clothesArea)("FallOnFloorPoint", FallOnFloorPoint)("isSecretAnimal", isSecretAnimal);
  d("foundSecretAnimalParticle", foundSecretAnimalParticle)("IsHidden", IsHidden);
}

// Set-up

void Animal::Initialize() {
  visual = Get<Core::AnimalVisual>();
  if (visual) {
    visual->Initialize();
    visual->SetIsSecretAnimal(isSecretAnimal);
  }
  ItemDraggable::Initialize();
  if (drag && !drag->settings.raycastReceivers.empty() && drag->settings.raycastReceivers.front())
    inputCollider = drag->settings.raycastReceivers.front()->Get<Collider2D>();
  limpManager = Get<Core::AnimalLimpManager>();
  if (limpManager) limpManager->Initialize();
  // Finds the type through visual, so visual has to be set by now.
  orignalDefaultLocation = AnimalMonsterOrignalDefaultData::GetMonsterOrignalDefaultId(*this);
  if (FallOnFloorPoint) fallOnFloorPointPosition = FallOnFloorPoint->Position();
  RefreshMeasures();
}

/// Updates what depends on the friend's look: his sorting order, voice and measures.
void Animal::RefreshMeasures() {
  if (sortedRendererController) sortedRendererController->SetSortingOrderShift(CalculateSortingOrderShift());
  const auto* parts = visual ? AnimalPartsManager::GetSVG(visual->GetAnimalType()) : nullptr;
  if (parts && parts->voice) onDragStartSound = parts->voice;
  if (!limpManager) return;
  // This is the straight distance from the friend's own position, so turning him doesn't change
  // it. A missing part counts as height 0.
  const auto height = [&](SceneObject* part) { return part ? Distance(part->Position().XY(), Position().XY()) : 0; };
  heightBottom = height(limpManager->TorsoTransform());
  heightHead = height(limpManager->HeadTransform());
  heightFace = height(visual ? visual->Eyes() : nullptr);
}

int Animal::CalculateSortingOrderShift() const {
  if (!visual) return 0;
  const auto& types = EnumOf(AnimalType{}).members;
  const auto own = std::ranges::find(types, static_cast<int>(visual->GetAnimalType()), [](auto& m) { return m.value; });
  // If this were more than about 45, friends would be drawn in front of the blankets and tables that should hide them.
  constexpr int Orders = 43;
  // The result is 1 to 43, or 0 for an unknown type. The type at index 0 gets 1 and the one at
  // index 42 gets 43; index 43 starts again at 1, so types that are 43 places apart share an
  // order.
  return own == types.end() ? 0 : static_cast<int>(own - types.begin()) % Orders + 1;
}

void Animal::Reset() {
  ItemDraggable::Reset();
  // A wake-up that is still pending would otherwise put a happy face on the friend after his
  // reset.
  InvokeHelper::CancelInvoke(wakeUpInvoke);
  if (limpManager) {
    limpManager->SetPose(AnimalPose::Normal);
    limpManager->Reset();
  }
  if (visual) visual->ResetToDefault();
  currentArea = nullptr;
  IsHidden = false;
  lastDockPosition = NotInDock;
  currentUsage = 0;
}

void Animal::OnDestroy() {
  // A friend destroyed in the middle of a drag would otherwise stay in draggedAnimalCount, and
  // OnAnimalDragToggled would go on reporting true after the last real drag.
  if (dragged) CountDrag(false);
  ItemDraggable::OnDestroy();
}

void Animal::ResetStatics() {
  OnAnimalDragToggled.Clear();
  draggedAnimalCount = 0;
  secretAnimalDictionary.clear();
}

// Saving and loading

void Animal::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<AnimalSaveData>("a character", *this, data);
  ItemDraggable::ApplySaveData(data);
  if (visual) {
    visual->SetIsSecretAnimal(record->IsSecretAnimal);
    visual->SetAnimalType(record->animalType);
    visual->SetHairType(record->hairType);
    visual->SetHairColor(record->hairColorType, true);
    visual->SetHairTint(record->hairTint);
    visual->SetCostumeType(record->costumeType, false);
    if (record->HaveMud) visual->LetItemMud();
    else visual->CleanItemMud();
  }
  // The record may have changed the type since Initialize, and the order, voice and heights depend
  // on it. This has to come after SetAnimalType.
  RefreshMeasures();
  lastDockPosition = record->lastDockPosition;
  currentUsage = record->usage;
  IsHidden = record->IsHidden;
  isSecretAnimal = record->IsSecretAnimal;
  orignalDefaultLocation = record->orignalDefaultLocation;
  // Reads isSecretAnimal, so it must follow the line that loads it.
  DisableSecretAnimalAvoidAreas();
}

std::shared_ptr<SaveData> Animal::GetSaveData() {
  auto record = Extend<AnimalSaveData>(ItemDraggable::GetSaveData());
  if (visual) {
    record->animalType = visual->GetAnimalType();
    record->hairType = visual->GetHairType();
    record->hairColorType = visual->GetHairColor();
    record->hairTint = visual->HairTint();
    record->costumeType = visual->GetAnimalCostumeType();
    record->HaveMud = visual->HaveMud;
  }
  record->lastDockPosition = lastDockPosition;
  record->usage = currentUsage;
  record->IsSecretAnimal = isSecretAnimal;
  record->IsHidden = IsHidden;
  record->orignalDefaultLocation = orignalDefaultLocation;
  // Saving also updates the shared dictionary. A monster who was found since the last save changes
  // from true to false here.
  TryUpdateSecretAnimalState();
  // The home of a hidden monster is the place where he hid at first.
  if (isSecretAnimal && IsHidden && orignalDefaultLocation) record->DefaultLocationId = orignalDefaultLocation;
  return record;
}

// Areas. Monsters can't wear clothes or glasses.

void Animal::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  DisableSecretAnimalAvoidAreas();
}

void Animal::ToggleAttachAreas(bool enabled) {
  ToggleOwnedAreas(enabled ? ObjectState::Active : ObjectState::InActive, true);
  // Comes second, so that a monster's areas for clothes and glasses end up off even if `enabled`
  // is true.
  DisableSecretAnimalAvoidAreas();
}

void Animal::DisableSecretAnimalAvoidAreas() {
  const ObjectState state = isSecretAnimal ? ObjectState::InActiveAndHiding : currentState;
  if (clothesArea) clothesArea->ToggleArea(state, true);
  if (glassesArea) glassesArea->ToggleArea(state, true);
}

void Animal::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  Smile();
  TrackUsage();
}

void Animal::TrackUsage() {
  // Attachments made while a place loads or opens don't count, so restoring a friend doesn't raise
  // the number that was saved for him.
  if (!VeskLoader::IsLoading() && !IsPlaceOpening()) ++currentUsage;
}

// Picking up and letting go

void Animal::CountDrag(bool starts) {
  dragged = starts;
  // ResetStatics can set the count to 0 while a friend is still held. The lower limit keeps his
  // later release from making it -1, which would hide the next drag.
  draggedAnimalCount = std::max(draggedAnimalCount + (starts ? 1 : -1), 0);
  OnAnimalDragToggled(draggedAnimalCount > 0);
}

void Animal::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  Smile();
  CountDrag(true);
}

void Animal::OnTaken() {
  ItemDraggable::OnTaken();
  if (limpManager) limpManager->RotateToNormal();
  // Sets the face directly, because Smile leaves a sleeping face as it is.
  if (visual) visual->SetFace(AnimalFaceType::Happy, SmileTime);
  lastDockPosition = NotInDock;
}

void Animal::HandleOnDragEndSpecificActions() {
  const bool stays = IsOnlyTouched();  // if the friend was only touched, the view stays where it is
  ItemDraggable::HandleOnDragEndSpecificActions();  // still uses customPivot, which the next line disables
  // FallAsleep clears this flag and OnAnimalRotateToNormal sets it again. While it is false, the
  // friend sleeps or is still turning upright, and the pivot must stay for the next drag or until
  // the turn ends.
  if (drag && drag->settings.keepInitialTouchScreenOffset) drag->settings.customPivot.enabled = false;
  Smile();
  CountDrag(false);
  if (!stays) MakeFaceVisible();
}

/// Moves the view to the friend's face if his new pose, such as lying, puts it beyond the view's left or right edge.
void Animal::MakeFaceVisible() {
  auto* seat = HoldingArea();
  if (!seat || seat->AnimalPose() == AnimalPose::Normal) return;
  const Vec2 face = FaceIn(*seat);
  const Bounds view = PlaceEdges::View();
  if (face.x < view.min.x || face.x > view.max.x) LocalSceneManager::Show(face);
}

// For sleep, the sign is the opposite of the one in FaceIn: with heightHead 2 and a direction of
// value 1, the offset is {2, 0}, while FaceIn looks for the face to the left of the resting point.
// For sitting, hips 0.7 above the feet give {0, -0.7}, which lowers him by the length of his legs.
Vec2 Animal::PoseOffset(AnimalPose pose, AnimalSleepDirection direction) const {
  if (pose == AnimalPose::Sleep) return {heightHead * static_cast<float>(direction), 0};
  if (pose == AnimalPose::Sit) return {0, -heightBottom};
  return {};
}

Vec2 Animal::FacePosition() const {
  // Without a visual or eyes, the friend's own position has to do.
  return (visual && visual->Eyes() ? *visual->Eyes() : Owner()).Position().XY();
}

Vec2 Animal::FaceIn(ActionArea& seat) {
  const Vec2 rest = seat.RestingPointOf(*this, Position().XY());
  // The holder's scale decides how large he appears in the seat. With heightFace 1.5 and a scale
  // of 0.5, the face is 0.75 from the resting point. The absolute value keeps this distance
  // positive if the holder is flipped.
  const float height = heightFace * std::abs(seat.ItemHolder()->WorldScale().y);
  // The face of a lying friend is beside his feet, not above them.
  if (seat.AnimalPose() == AnimalPose::Sleep) return rest - Vec2{height * static_cast<float>(seat.SleepDirection()), 0};
  return rest + Vec2{0, height};
}

void Animal::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  if (limpManager) {
    limpManager->SetLegRoom(area->LegRoom());
    limpManager->SetPose(area->AnimalPose());
  }
  // The pose alone isn't enough for sleep: FallAsleep also changes the face, the turn, the owned
  // areas and the way he is dragged.
  if (area->AnimalPose() == AnimalPose::Sleep) FallAsleep(area->SleepDirection());
}

void Animal::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  if (area->IsAnimalDock()) OnAttachToDock();
  // All areas except hiding places and the dock reveal a friend. The dock also contains friends who hide in other places.
  else if (!area->Get<SecretAnimalHolder>()) IsHidden = false;
  currentArea = area;
  TrackUsage();
}

void Animal::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  if (area->AnimalPose() == AnimalPose::Sleep) ToggleAttachAreas(true);
  if (limpManager) {
    // Has to be asked before SetPose, since afterwards nothing here would tell that he was asleep.
    if (limpManager->CurrentPose() == AnimalPose::Sleep) OnAnimalWeekUp();
    limpManager->SetPose(AnimalPose::Normal);
  }
  if (area->IsAnimalDock()) OnDettachFromDock();
  // Cleared last, so that listeners of the events above can still ask which area he is leaving.
  currentArea = nullptr;
}

// Sleep

void Animal::FallAsleep(AnimalSleepDirection direction) {
  OnAnimalSleep();
  if (drag) {
    // A sleeping friend turns upright when he is picked up. Held by his middle, he stays near the finger.
    drag->settings.keepInitialTouchScreenOffset = false;
    drag->settings.moveSpeed = SleepySpeed;
    // The pivot is measured from his own position: with heightHead 2, he is held 0.9 above it.
    drag->settings.customPivot = {true, {0, heightHead * Grip}};
  }
  if (limpManager) {
    // Stays subscribed while he sleeps. Once he is upright again, the handler restores the drag
    // settings changed above and removes itself.
    limpManager->onAnimalRotateToNormalHandler.AddOnce(this, &Animal::OnAnimalRotateToNormal);
    limpManager->RotateToSleep(direction);
    if (IsPlaceOpening()) limpManager->FinishTurn();  // he slept already when the place was saved
  }
  if (visual) visual->SetFace(AnimalFaceType::Sleeping, 0);
  // The counterpart is in OnDetachedFromArea, which switches the areas on again when he leaves.
  ToggleAttachAreas(false);
}

void Animal::OnAnimalRotateToNormal() {
  if (drag) {
    drag->settings.keepInitialTouchScreenOffset = true;
    drag->settings.moveSpeed = AwakeSpeed;
    // The turn can end while he is still held, and losing the pivot then would shift him under the
    // finger. In that case HandleOnDragEndSpecificActions disables it, as the flag set above now
    // lets it.
    if (!drag->IsDragging()) drag->settings.customPivot.enabled = false;
  }
  // Needs limpManager, which is certain when the call comes from the subscription made in
  // FallAsleep.
  limpManager->onAnimalRotateToNormalHandler.Remove(this, &Animal::OnAnimalRotateToNormal);
}

void Animal::ToogleAnimalStandSleep(bool isSleep, float wakeUpTime) {
  // This also stops a timed wake-up if he was put to bed in the meantime, so he doesn't smile in
  // his sleep.
  if (!limpManager || !visual || limpManager->CurrentPose() == AnimalPose::Sleep) return;
  if (!isSleep) {
    visual->SetFace(AnimalFaceType::Happy, SmileTime);
    limpManager->StopParticle();
    return;
  }
  // A new doze restarts the timer. With 5 seconds each time, a second call after 3 seconds wakes
  // him at 8, not at 5.
  InvokeHelper::CancelInvoke(wakeUpInvoke);
  visual->SetFace(AnimalFaceType::Sleeping, SmileTime);
  limpManager->PlayAnimalSleepParticle(AnimalSleepDirection::Stand);
  // The friend may be destroyed before the time is up, so the callback checks its reference first.
  wakeUpInvoke = InvokeHelper::Invoke([self = Ref<Animal>(this)] { if (self) self->ToogleAnimalStandSleep(false, 0); },
                                      wakeUpTime);
}

// Appearance

void Animal::Smile() {
  if (visual && visual->GetAnimalFaceType() != AnimalFaceType::Sleeping) visual->SetFace(AnimalFaceType::Happy, SmileTime);
}

bool Animal::IsChildAnimal() const { return visual && visual->IsChild(); }

void Animal::LetItemMud() {
  if (visual && !IsWrapped()) visual->LetItemMud();
}
void Animal::CleanItemMud() {
  if (visual && !IsWrapped()) visual->CleanItemMud();
}

void Animal::SetFallOnFloorPositionY(float y) {
  if (!FallOnFloorPoint) return;
  const Vec3 place = FallOnFloorPoint->LocalPosition();
  FallOnFloorPoint->SetLocalPosition({place.x, y, place.z});
}
void Animal::ResetFallOnFloorPosition() {
  if (FallOnFloorPoint) FallOnFloorPoint->SetPosition(fallOnFloorPointPosition);
}

// Monsters

void Animal::TryUpdateSecretAnimalState() {
  // There is one entry for each type, not for each friend. If two monsters share a type, the one
  // updated last decides its value.
  if (isSecretAnimal && visual) secretAnimalDictionary[visual->GetAnimalType()] = IsHidden;
}

void Animal::PlaySecretAnimalEffect() {
  if (foundSecretAnimalParticle) foundSecretAnimalParticle->Play();
}

int AnimalMonsterOrignalDefaultData::GetMonsterOrignalDefaultId(const Animal& monster) {
  // Doesn't check whether the friend is a monster. GetSaveData uses the id as his home only if he
  // is one and still hidden.
  const auto* parts = monster.AnimalVisual() ? AnimalPartsManager::GetSVG(monster.AnimalVisual()->GetAnimalType()) : nullptr;
  return parts ? parts->hidesAt : 0;
}

}  // namespace QX::Vesk::Core
