/*
 * Sends a small plane up from its stand when a friend takes the seat, and brings it back when the
 * seat stays empty. A seated rider leads to TakeOff, which moves and shrinks `thePlane`, then
 * opens it for dragging and sets `isFly`. From then on Update rocks the plane, and after a drag
 * FlyIntoView shifts it clear of the screen's edges and buttons. When a rider leaves, a check one
 * frame later decides whether to call FlyBack. TakeOff and FlyBack both kill the running tweens
 * first, so that two flights don't pull at the plane together.
 */
#include "game/content/Belvane/Beach/BeachFlyPlane.h"

#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "engine/time/Time.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/vehicles/OstrelOstrel1CarAttachArea.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/ObjectSorter.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Belvane {
namespace {

// Update divides by the first two inside a sine, so they count per radian: a full swing takes 2π ×
// 0.3, about 1.9 seconds. WAVE_HEIGHT is the largest shift in one frame before the clamp, not the
// height of the whole swing.
constexpr float WAVE_CYCLE = 0.3f, WAVE_LENGTH = 0.2f, WAVE_HEIGHT = 0.1f;
constexpr float TakeOffTime = 0.9f, ShrinkTime = 1, SizeInTheAir = 0.5f;
constexpr float CheckDelay = 0.1f, SmileOn = 0.5f, IntoViewTime = 0.4f;

CameraController* PlaceCamera() {
  auto* place = LocalSceneManager::Find();
  return place ? place->cameraController.Get() : nullptr;
}

void Smile(ItemDraggable* rider, float seconds) {
  auto* animal = rider ? rider->AsAnimal() : nullptr;
  if (animal && animal->AnimalVisual()) animal->AnimalVisual()->SetFace(AnimalFaceType::Happy, seconds);
}

}  // namespace

void BeachFlyPlane::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("animalAttachArea", animalAttachArea)("originalPosition", originalPosition)("flyPosition", flyPosition)("thePlane", thePlane);
  d("propeller", propeller)("turningPropeller", turningPropeller)("below", below);
}

void BeachFlyPlane::Initialize() {
  SaveableObjectStatic::Initialize();
  if (!animalAttachArea || !thePlane) return;
  animalAttachArea->OnItemAttached.AddOnce(this, &BeachFlyPlane::OnRiderAttached);
  animalAttachArea->OnItemInPosition.AddOnce(this, &BeachFlyPlane::OnRiderInPosition);
  animalAttachArea->OnItemDetached.AddOnce(this, &BeachFlyPlane::OnRiderDetached);
  currentDragCollider = thePlane->Get<Collider2D>();
  currentDrag = thePlane->Get<QXDrag2D>();
  if (currentDrag) {
    auto& plane = currentDrag->dragAreaController.fallbackPlane;
    if (auto* place = LocalSceneManager::Find(); place && !plane) plane = place->dragPlane;
    currentDrag->OnDragStart.AddOnce(this, &BeachFlyPlane::OnPlaneDragStart);
    currentDrag->OnDragEnd.AddOnce(this, &BeachFlyPlane::OnPlaneDragEnd);
  }
  SetDragState(false);
  TurnPropeller(false);
  // If OnItemInPosition has come by then, the rider already equals `currentAttachItem`, and the
  // plane does not take off twice.
  InvokeExtensions::Invoke(this, [this] {
    auto* rider = Rider();
    // A friend who was flying when the place was saved goes on flying.
    if (rider && rider != currentAttachItem) OnRiderInPosition(animalAttachArea, rider);
  }, CheckDelay);
}

ItemDraggable* BeachFlyPlane::Rider() const {
  const auto held = animalAttachArea ? animalAttachArea->PossessedObjects() : std::vector<SaveableObject*>();
  return held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
}

SceneObject* BeachFlyPlane::Named(const Ref<SceneObject>& set, SceneObject* plane, const char* name) {
  return set ? set.Get() : plane->Parent() ? plane->Parent()->FindBelow(name) : nullptr;
}

void BeachFlyPlane::SortHere() {
  // SetDragState writes this flag, so it also tells whether the plane is in the air. It must be
  // written before SortHere is called.
  const bool isInTheAir = currentDrag && currentDrag->settings.autoStartStop;
  auto* ground = Component::Owner().GetAbove<ActionAreaAttach>();
  // In the air, the plane is drawn in front of everything on the ground.
  if (isInTheAir) ObjectSorter::SortInArea(this, PlaceEdges::Place().min.XY());
  else if (ground) ground->SortInArea(this, Position().XY());
  SortOwnedAreas();
}

void BeachFlyPlane::SetDragState(bool bCanDrag) {
  if (below) below->SetActive(bCanDrag);
  if (!currentDrag) return;
  currentDrag->settings.autoStartStop = bCanDrag;
  if (currentDragCollider) currentDragCollider->SetEnabled(bCanDrag);
  if (!bCanDrag && currentDrag->IsDragging()) currentDrag->ForceStopDragging();
  SortHere();
}

void BeachFlyPlane::OnRiderAttached(ActionAreaAttach*, ItemDraggable*) {
  tween::Kill(thePlane.Get());
  // Scrolls to where the plane will fly, but not while the place opens, as the saved view must be kept.
  if (auto* sky = Named(flyPosition, thePlane, "FlyAttachPosition")) LocalSceneManager::Show(sky->Position().XY());
}

void BeachFlyPlane::OnRiderInPosition(ActionAreaAttach*, ItemDraggable* item) {
  TakeOff();
  DropHandItems(item);
  currentAttachItem = item;
  Smile(item, 0);
}

void BeachFlyPlane::TurnPropeller(bool on) {
  if (propeller) propeller->SetActive(!on);
  if (turningPropeller) turningPropeller->SetActive(on);
}

void BeachFlyPlane::TakeOff() {
  tween::Kill(thePlane.Get());
  TurnPropeller(true);
  if (auto* sky = Named(flyPosition, thePlane, "FlyAttachPosition")) tween::Move(thePlane, sky->Position(), TakeOffTime);
  // From the stand, dragging and rocking begin when this ends, after the shorter move to the sky,
  // as they would pull against that move. The plane may be gone by then, hence the Ref.
  tween::Scale(thePlane, SizeInTheAir, ShrinkTime).OnComplete([plane = Ref(this)] {
    if (!plane) return;
    plane->SetDragState(true);
    plane->isFly = true;
  });
}

void BeachFlyPlane::OnRiderDetached(ActionAreaAttach*, ItemDraggable* item) {
  auto* stand = Named(originalPosition, thePlane, "StopAttachPosition");
  // The distance in units is taken as seconds: 3 units from the stand make a flight of 3 seconds.
  const float seconds = stand ? Distance(stand->Position().XY(), Position().XY()) : 0;
  if (auto* animal = item->AsAnimal()) {
    Smile(item, SmileOn);
    for (auto* hand : {animal->RightHandArea(), animal->LeftHandArea()})
      if (hand) hand->ToggleArea(ObjectState::Active, true);
    // If the rider leaves during a drag, `currentAttachItem` is already null when the drag ends,
    // so OnPlaneDragEnd would not remove this camera target.
    if (auto* camera = PlaceCamera()) camera->RemoveDynamicTarget(item);
  }
  // Another rider may have been seated before this event, and must stay the current one.
  if (currentAttachItem == item) currentAttachItem = nullptr;
  // Waits for one frame: if a new rider has pushed the old one out, the plane stays in the air.
  InvokeExtensions::InvokeFrame(this, [this, seconds] {
    isFly = Rider() != nullptr;
    if (!isFly) FlyBack(seconds);
  }, 1);
}

void BeachFlyPlane::FlyBack(float seconds) {
  SetDragState(false);
  tween::Kill(thePlane.Get());
  auto* stand = Named(originalPosition, thePlane, "StopAttachPosition");
  if (!stand) return;
  tween::Move(thePlane, stand->Position(), seconds).OnComplete([plane = Ref(this)] {
    if (!plane) return;
    plane->TurnPropeller(false);
    plane->SortHere();
  });
  tween::Scale(thePlane, 1, seconds);
}

void BeachFlyPlane::DropHandItems(ItemDraggable* item) {
  auto* animal = item ? item->AsAnimal() : nullptr;
  if (!animal) return;
  // Hands are emptied before they are switched off, and stay off until OnRiderDetached switches
  // them on again.
  for (auto* hand : {animal->RightHandArea(), animal->LeftHandArea()}) {
    if (!hand) continue;
    for (auto* held : hand->PossessedObjects())
      if (auto* thing = dynamic_cast<ItemDraggable*>(held)) hand->RedirectCurrentItem(thing);
    hand->ToggleArea(ObjectState::InActive, true);
  }
}

void BeachFlyPlane::OnPlaneDragStart(QXDrag*) {
  if (auto* camera = PlaceCamera(); camera && currentAttachItem) camera->AddDynamicTarget(currentAttachItem, currentDrag);
}
void BeachFlyPlane::OnPlaneDragEnd(QXDrag*) {
  if (auto* camera = PlaceCamera(); camera && currentAttachItem) camera->RemoveDynamicTarget(currentAttachItem);
  FlyIntoView();
}

void BeachFlyPlane::FlyIntoView() {
  const Bounds view = PlaceEdges::View();
  if (view.Empty() || !currentDragCollider) return;
  const Bounds plane = currentDragCollider->WorldBounds();
  const float highest = view.max.y - plane.max.y, lowest = view.min.y - plane.min.y;
  // `highest` and `lowest` are the shifts that put the plane's top or bottom exactly on the view's
  // edge. With a view from -5 to 5 and a plane from 4 to 6, they are -1 and -9, so `way` becomes
  // -1.
  float way = Clamp(0, lowest, highest);
  for (auto& button : ViewButton::Over(view)) {
    if (!button.Overlaps({plane.min + Vec3(0, way), plane.max + Vec3(0, way)})) continue;
    // Pushes the plane off the button towards the middle of the view. `way` counts from the
    // plane's present place, so it is replaced, not added to: a low button and a plane that both
    // reach from -5 to -3 give 2.
    way = button.Center().y < view.Center().y ? button.max.y - plane.min.y : button.min.y - plane.max.y;
  }
  if (way != 0) tween::Move(thePlane, thePlane->Position() + Vec3(0, way), IntoViewTime);
}

void BeachFlyPlane::Update() {
  if (!isFly || !thePlane) return;
  const Vec3 at = thePlane->Position();
  const float wave = WAVE_HEIGHT * std::sin(at.x / WAVE_LENGTH - static_cast<float>(Time::Now()) / WAVE_CYCLE);
  const float step = Time::SmoothDelta();
  // `wave` is added to the present height in each frame, so it acts as a speed, which the clamp
  // limits to one unit per second. At 60 frames a second, a wave of 0.1 is cut to about 0.017.
  thePlane->SetPosition(Vec3{at.x, at.y + Clamp(wave, -step, step), at.z});
}

void BeachFlyPlane::Reset() {
  SaveableObjectStatic::Reset();
  for (auto& area : ownedAreas)
    if (auto* seat = dynamic_cast<OstrelOstrel1CarAttachArea*>(area.Get())) seat->TryStopSound();
}

void BeachFlyPlane::OnDestroy() {
  if (currentDrag) {
    currentDrag->OnDragStart.RemoveAll(this);
    currentDrag->OnDragEnd.RemoveAll(this);
  }
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Belvane
