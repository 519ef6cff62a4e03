#include "game/core/items/ItemDraggable.h"

#include <algorithm>
#include <utility>

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundInfo.h"
#include "common/touch/TapTime.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ITappedThrough.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskAnalyticsHelper.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* VISUAL_EFFECT_MANAGER_PATH = "Managers/VisualEffectsManager";
constexpr double TapOnTheMove = 0.2, TurnBackTime = 0.2;
constexpr double PushTime = 0.35;   // seconds; a quicker swipe over a friend on a swing pushes the swing
constexpr double SlipTime = 0.3;      // seconds after a touch until small movements count as a drag
constexpr float ShortWay = 0.016f;  // shortest movement that is a drag, as a share of the screen's longer side

CameraController* PlaceCamera() {
  auto* place = LocalSceneManager::Find();
  return place ? place->cameraController.Get() : nullptr;
}

}  // namespace

void ItemRotationConfig::Describe(Description& d) { d("itemRotationType", itemRotationType)("rotationY", rotationY); }

void ItemDraggable::AnimalAttachPoint::Describe(Description& d) { d("attachPoint", attachPoint)("handside", handside); }

void ItemDraggable::Describe(Description& d) {
  ItemBase::Describe(d);
  d("size", size)("density", density)("raycastMask", raycastMask);
  d("raycastMultipleTransforms", raycastMultipleTransforms)("raycastTransform", raycastTransform);
  d("raycastTransforms", raycastTransforms)("effectManager", effectManager)("animalAttachPoints", animalAttachPoints);
  d("scaleUpOnDrag", scaleUpOnDrag)("canDestroy", canDestroy)("canCook", canCook)("rotationConfig", rotationConfig);
  d("onDragStartSound", onDragStartSound)("onDraggingSound", onDraggingSound)("onDragEndSound", onDragEndSound);
  d("customSounds", customSounds)("logItemUsedEvent", logItemUsedEvent)("season", season);
}

// Set-up

void ItemDraggable::Initialize() {
  UpdateRaycastLayerMask();
  if (!raycastMultipleTransforms && !raycastTransform) raycastTransform = &Owner();
  inputCollider = Get<Collider2D>();
  InitializeDrag();
  AssertValidEffectManager();
  ItemBase::Initialize();
}

void ItemDraggable::UpdateRaycastLayerMask() {
  // All areas are on one layer. To search only this one is faster.
  if (raycastMask == LayerMask{}) raycastMask = LayerMask::Of({"Area"});
  if (const int ignored = Layers::Find("Ignore Raycast"); ignored >= 0) raycastMask.bits &= ~(1u << ignored);
}

void ItemDraggable::InitializeDrag() {
  drag = Get<QXDrag2D>();
  if (!drag) {
    Log::Error("Draggable item with name " + Name() + " is missing dragscript.");
    return;
  }
  drag->OnDragStart.AddOnce(this, &ItemDraggable::OnDragStart);
  drag->OnDragging.AddOnce(this, &ItemDraggable::OnDragging);
  drag->OnDragEnd.AddOnce(this, &ItemDraggable::OnDragEnd);
  drag->settings.moveSpeed = 3;
  drag->OnValidate();  // updates the drag mode: a reused item's settings may have been reset
  customDragPivot = drag->settings.customPivot.enabled;
}

void ItemDraggable::AssertValidEffectManager() {
  if (!effectManager)
    if (auto* original = ResourceManager::GetObject<ItemDraggableVisualEffects>(VISUAL_EFFECT_MANAGER_PATH)) {
      effectManager = CopyWithOwner(*original, &Owner());
      effectManager->Owner().SetLocalPosition({});
    }
  if (!effectManager) return;
  effectManager->SetRenderController(sortedRendererController);
  if (drag) effectManager->InitializeDraggingEffects(drag);
  effectManager->InitializeWrapEffect(inputCollider);
  effectManager->OnWrapping.AddOnce(this, &ItemDraggable::OnWrapping);
  effectManager->OnWrapEffectToggled.AddOnce(this, &ItemDraggable::OnWrapEffectToggled);
}

void ItemDraggable::SetDragPlane(QXPlane* dragPlane) {
  if (drag) drag->dragAreaController.fallbackPlane = dragPlane;
}
void ItemDraggable::SetDragCamera(Camera* camera) {
  if (drag) drag->settings.raycastCamera = camera;
}

// Dragging

/// Returns the swing, stove or similar object that holds the thing directly and reacts to taps on the thing, or null.
static ITappedThrough* TappedBelow(const ItemDraggable& item) {
  const auto* holder = item.HoldingArea();
  for (auto* object = holder ? &holder->Transform() : nullptr; object; object = object->Parent()) {
    if (auto* below = object->Get<ITappedThrough>()) return below;
    if (object->Get<ItemDraggable>()) return nullptr;
  }
  return nullptr;
}

/// True if this touch is a quick sideways swipe, which pushes the friend's swing. An upward one picks him up.
static bool IsPushed(ItemDraggable& rider, double since) {
  const Vec2 way = rider.Drag()->FingerWay();
  if (Time::Now() - since >= PushTime || 2 * std::abs(way.y) > std::abs(way.x) || !rider.IsOnlyTouched()) return false;
  const auto* ride = TappedBelow(rider);
  return ride && ride->IsPushedWith(rider);
}

/// True if the finger has moved at least a little. Ignores the first moments, in which it may slip.
static bool IsMovedALittle(const ItemDraggable& item, double since) {
  const auto longer = static_cast<float>(std::max(Screen::Width(), Screen::Height()));
  return Time::Now() - since >= SlipTime && item.Drag()->FingerWay().Length() > ShortWay * longer;
}

static bool StaysPut(ItemDraggable& item, double since) {
  return item.IsOnlyTouched() && ((item.Drag()->HasFingerStayed() && !IsMovedALittle(item, since)) || IsPushed(item, since));
}

void ItemDraggable::OnDragStart(QXDrag*) {
  // Ends the animations of the last touch, so that the thing has its normal size and rotation.
  scaleSequence.Complete();
  turning.Complete();
  auto* holder = HoldingArea();
  if (holder && holder->IsAnimalDock()) holder = nullptr;  // a friend leaves the dock immediately, before the finger moves
  stateAtTouch = {holder, holder ? holder->Transform().ToLocal(Position()) : Vec3{}, Owner().LocalRotation(), Owner().LocalScale(),
                  holder && tween::IsTweening(&Owner())};
  drag->staysInPlace = holder != nullptr;
  if (!holder) Leave();
  // A wrapped thing reacts like a plain ItemDraggable, whatever is in the parcel. So the functions of its class aren't called.
  IsWrapped() ? ItemDraggable::HandleOnDragStartSpecificActions() : HandleOnDragStartSpecificActions();
  if (!holder) IsWrapped() ? ItemDraggable::OnTaken() : OnTaken();
}

void ItemDraggable::OnDragging(QXDrag*) {
  const auto react = [this] {
    IsWrapped() ? ItemDraggable::HandleOnDraggingSpecificActions() : HandleOnDraggingSpecificActions();
  };
  if (drag->staysInPlace) {
    if (StaysPut(*this, dragStartTime)) return react();
    Take();
  }
  heldTo.Move(Position().XY());
  FireEvent(OnItemDragging);
  // The view may scroll under a resting finger. The blocker then keeps the thing from finding, and so affecting, what it passes.
  const SortedRaycasts::PointSearchBlocker meetsNobody(IsCarriedAlong());
  react();
}

void ItemDraggable::OnDragEnd(QXDrag*) {
  if (drag->staysInPlace && !dragCancelled && !StaysPut(*this, dragStartTime)) Take();
  if (!drag->staysInPlace) {
    if (!dragCancelled) NotifyAreasOfDrop();
    FireEvent(OnItemDragEnd);
  }
  turning.Kill();
  const auto tilted = std::exchange(tilt, {});
  IsWrapped() ? ItemDraggable::HandleOnDragEndSpecificActions() : HandleOnDragEndSpecificActions();
  if (IsOnlyTouched()) LieAsBefore();
  // Turns a tilted thing back. If an area holds it, the area does that.
  else if (tilted && !HoldingArea()) turning = tween::RotateLocal(&Owner(), {}, tilted->secondsBack);
  drag->staysInPlace = false;
  stateAtTouch = {};
}

/// Notifies the areas under the thing once more when it is dropped. A tool then works on its target even if the finger didn't rest
/// there.
void ItemDraggable::NotifyAreasOfDrop() {
  heldTo.LetGo();
  const SortedRaycasts::PointSearchBlocker meetsNobody(IsCarriedAlong());
  IsWrapped() ? ItemDraggable::TriggerHooverAreas() : TriggerHooverAreas();
}

bool ItemDraggable::CheckIfMeantFor(const Component& one) { return !IsOnlyTouched() && !IsCarriedAlong() && heldTo.CheckIfMeant(one); }

bool ItemDraggable::IsCarriedAlong() const {
  const auto* camera = PlaceCamera();
  return camera && camera->CarriesAlong(*this);
}

ActionAreaAttach* ItemDraggable::RestingArea() const {
  auto* holder = HoldingArea();
  return holder && !holder->IsAnimalDock() && !holder->IsPlacing(this) ? holder : nullptr;
}

bool ItemDraggable::IsOnlyTouched() const {
  return drag && drag->staysInPlace && HoldingArea();
}

void ItemDraggable::Take() {
  drag->staysInPlace = false;
  Leave();
  // The thing may have been hidden since the touch, together with what held it.
  if (currentState == ObjectState::InActiveAndHiding) ToggleObject(ObjectState::Active, true);
  IsWrapped() ? ItemDraggable::OnTaken() : OnTaken();
}

void ItemDraggable::Leave() {
  heldTo.Begin(Position().XY());
  FireEvent(OnItemDragStart);
  tween::Kill(&Owner());
  if (tilt) Turn();
  else StandUpright();
}

void ItemDraggable::TiltUnderFinger(Vec3 euler, float seconds, float secondsBack) {
  tilt = {euler, seconds, secondsBack};
  if (!IsOnlyTouched() || !stateAtTouch.moves) Turn();
}

void ItemDraggable::Turn() {
  turning.Kill();
  turning = tween::RotateLocal(&Owner(), tilt->euler, tilt->seconds);
}

void ItemDraggable::LieAsBefore() {
  if (stateAtTouch.moves || !stateAtTouch.holder || !stateAtTouch.holder->Holds(this) || stateAtTouch.holder->IsPlacing(this)) return;
  if (AngleBetween(Owner().LocalRotation(), stateAtTouch.rotation) > 0.01f)
    turning = tween::RotateLocal(&Owner(), stateAtTouch.rotation.ToEuler(), TurnBackTime);  // TiltUnderFinger may have turned it
}

void ItemDraggable::HandleOnDragStartSpecificActions() {
  dragStartTime = Time::Now();
  if (scaleUpOnDrag && IsOnlyTouched() && !stateAtTouch.moves) ScaleTo(stateAtTouch.scale * ItemTweener::scaleUpValue);
  if (auto* sounds = ItemSoundManager::Instance()) {
    if (onDragStartSound && !IsWrapped()) sounds->PlayCustomItemSound(onDragStartSound->Name(), &Owner(), true);
    else sounds->PlayGeneralPickUp(&Owner());
  }
  TryLogUsedEvent();
}

void ItemDraggable::StandUpright() {
  Owner().SetRotation(Quaternion::Euler(GetRotationByType(ItemRotationType::Drag)));
  drag->AdjustHoldAfterTurn();
}

void ItemDraggable::ScaleTo(Vec3 scale) {
  TryKillScaleSequence();
  scaleSequence = ItemTweener::ScaleDraggable(this, scale);
}

void ItemDraggable::OnTaken() {
  NoteMoved(*this);
  if (auto* camera = PlaceCamera()) camera->AddDynamicTarget(this);
  if (scaleUpOnDrag) ScaleTo(Vec3{1, 1, 1} * ItemTweener::scaleUpValue);
}

void ItemDraggable::HandleOnDraggingSpecificActions() {
  if (IsOnlyTouched()) return;
  IsWrapped() ? ItemDraggable::TriggerHooverAreas() : TriggerHooverAreas();
  ToggleDraggingSound(true);
}

void ItemDraggable::HandleOnDragEndSpecificActions() {
  const bool stays = IsOnlyTouched();
  const Vec3 scale = stays ? stateAtTouch.scale : Vec3{1, 1, 1};
  if (!dragCancelled) {
    const double lasted = Time::Now() - std::max(dragStartTime, drag->JoinedAt());
    if (lasted < TapTime(stays && drag->HasFingerStayed(), TapOnTheMove) || IsPushed(*this, dragStartTime)) OnItemTap();
    if (!stays) TryToAttach();
  }
  if (scaleUpOnDrag && !(stays && stateAtTouch.moves)) ScaleTo(scale);
  if (auto* camera = PlaceCamera()) camera->RemoveDynamicTarget(this);
  ToggleDraggingSound(false);
}

void ItemDraggable::PassToFinger(const QXRaycastHit& hit) {
  if (!drag) return;
  drag->ForceStartDragging(hit);
  if (!drag->IsTouched()) TryToAttach();
  else if (!drag->IsDragging()) drag->StartDragging();  // doesn't wait for the next step, as the finger may be lifted before
  if (drag->staysInPlace) Take();
  dragStartTime = 0;  // the touch that takes a thing out of a dispenser doesn't count as a tap on the thing
}

void ItemDraggable::ReleaseImmidiately() {
  if (drag) drag->ForceStopDragging();
}

void ItemDraggable::CancelDrag() {
  dragCancelled = true;
  ReleaseImmidiately();
  dragCancelled = false;
}

void ItemDraggable::ToggleDraggingSound(bool on) {
  auto* sounds = onDraggingSound ? ItemSoundManager::Instance() : nullptr;
  if (!sounds) return;
  if (on && onDraggingSoundId == -1) {
    onDraggingSoundId = sounds->PlayCustomItemSound(onDraggingSound->Name(), &Owner(), true);
  } else if (!on && onDraggingSoundId != -1) {
    sounds->StopCustomItemSound(onDraggingSoundId);
    onDraggingSoundId = -1;
  }
}

void ItemDraggable::TryKillScaleSequence() { scaleSequence.Kill(); }

void ItemDraggable::TryLogUsedEvent() {
  if (logItemUsedEvent) VeskAnalyticsHelper::LogItemUsed(itemId, uniqueID);
}

// Tapping and wrapping

void ItemDraggable::OnItemTap() {
  if (auto* below = TappedBelow(*this)) below->OnHeldTapped(*this);
  if (!IsWrapped()) return AnswerTap();
  effectManager->UnWrapItem(false);
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayGeneralWrapping(&Owner());
}

bool ItemDraggable::IsWrapped() const { return effectManager && effectManager->IsWrapped(); }

/// Tells the thing's class that the finger and the area let go of the thing. Once it is wrapped, the class isn't told anything.
void ItemDraggable::OnWrapping() {
  if (drag && drag->IsDragging()) {
    dragCancelled = true;
    HandleOnDragEndSpecificActions();
    dragCancelled = false;
    if (!IsOnlyTouched()) ItemDraggable::OnTaken();  // the finger still carries the parcel
  }
  if (auto* area = HoldingArea(); area && std::exchange(knowsArea, false)) OnDetachedFromArea(area);
}

void ItemDraggable::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ToggleInside(wrapped ? ObjectState::InActiveAndHiding : currentState, true);
  OnItemWrapped(this, wrapped, bySaveData);
  // Most areas have taken the unwrapped thing anew, and so told its class. Some have just kept it.
  if (auto* area = wrapped || bySaveData || knowsArea ? nullptr : HoldingArea()) EnterArea(area);
  if (customDragPivot && drag) drag->settings.customPivot.enabled = !wrapped;
  if (!wrapped || !effectManager) return;
  effectManager->StopCookingEffect();
  effectManager->StopDrippingEffect();
  effectManager->StopSparkleEffect();
  effectManager->StopSteamingEffect();
}

// State

void ItemDraggable::ToggleObject(ObjectState state, bool withChildren) {
  ToggleInputCollider(state == ObjectState::Active);
  if (effectManager) effectManager->Owner().SetActive(state != ObjectState::InActiveAndHiding);
  if (IsWrapped()) currentState = state;  // what is in the package stays hidden
  else ItemBase::ToggleObject(state, withChildren);
}

bool ItemDraggable::IsInReach(const Collider2D& touchBox) {
  const auto* thing = touchBox.Owner().GetAbove<ItemDraggable>();
  return !thing || thing->inputCollider == &touchBox || thing->InnerState() == ObjectState::Active;
}

void ItemDraggable::ToggleInputCollider(bool on) {
  if (inputCollider) inputCollider->SetEnabled(on);
}

void ItemDraggable::Reset() {
  CancelDrag();
  ItemBase::Reset();
  if (effectManager) effectManager->ResetToDefault();
  tween::Kill(&Owner());
  OnItemDragStart.Clear();
  OnItemDragging.Clear();
  OnItemDragEnd.Clear();
  // The pool reuses this object for another thing, which needs an id of its own.
  saveData = nullptr;
  uniqueID.clear();
  parent = nullptr;
  realLocalPosition = {};
}

void ItemDraggable::OnDestroy() {
  TryKillScaleSequence();
  tween::Kill(&Owner());
  ItemBase::OnDestroy();
}

Vec3 ItemDraggable::GetRotationByType(ItemRotationType type) {
  if (!IsWrapped())
    for (auto& config : rotationConfig)
      if (config.itemRotationType == type) return {0, 0, config.rotationY};
  return {0, 0, type == ItemRotationType::RightHand ? -42.0f : type == ItemRotationType::LeftHand ? 42.0f : 0.0f};
}

Vec3 ItemDraggable::RealLocalPosition() const {
  return realLocalPosition.Length() > 1 ? realLocalPosition : Owner().LocalPosition();
}

std::optional<FoodItemTypes> ItemDraggable::KindOfFood() const { return {}; }

// Saving

std::shared_ptr<SaveData> ItemDraggable::GetSaveData() {
  auto record = std::static_pointer_cast<ItemSaveData>(ItemBase::GetSaveData());
  if (parent) record->LocalPosition = std::make_shared<LocalPositionData>(*this);
  if (effectManager) record->EffectSaveData = effectManager->GetSaveData();
  record->ItemSeason = season;
  uniqueID = record->UniqueId;
  return record;
}

void ItemDraggable::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemBase::ApplySaveData(data);
  auto& record = static_cast<ItemSaveData&>(*data);
  if (effectManager) effectManager->ApplySaveData(record.EffectSaveData);
  season = record.ItemSeason;
  if (record.LocalPosition) realLocalPosition = record.LocalPosition->realLocalPosition;
}

// Sounds

void ItemDraggable::TryAddCustomSound(const std::shared_ptr<SoundInfo>& soundInfo) {
  if (soundInfo && std::ranges::find(customSounds, soundInfo) == customSounds.end()) customSounds.push_back(soundInfo);
}

const std::vector<std::shared_ptr<SoundInfo>>& ItemDraggable::CustomSounds() {
  for (auto& sound : {onDragStartSound, onDraggingSound, onDragEndSound}) TryAddCustomSound(sound);
  return customSounds;
}

}  // namespace QX::Vesk::Core
