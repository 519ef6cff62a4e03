#include "game/content/Quorra/Shared/WashingHose.h"

#include "common/drag/QXDrag2D.h"
#include "common/drag/QXPlane.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int InFront = 10;      // orders, while it is held
constexpr float WayBack = 1;     // seconds
constexpr float WashTime = 0.9f;
constexpr float WaterReaches = 1.2f;  // above the nozzle

CameraController* PlaceCamera() {
  auto* place = LocalSceneManager::Find();
  return place ? place->CameraController() : nullptr;
}

}  // namespace

void WashingHose::Describe(Description& d) {
  Component::Describe(d);
  d("drag", drag)("particle", particle)("tapTriggerTime", tapTriggerTime);
}

void WashingHose::Initialize() {
  initPosition = Position();
  render = Owner().GetBelow<PictureRenderer>();
  if (!drag) return;
  auto& plane = drag->DragAreaController().fallbackPlane;
  if (auto* place = LocalSceneManager::Find(); place && !plane) plane = place->dragPlane;
  drag->OnDragStart.AddOnce(this, &WashingHose::OnDragStart);
  drag->OnDragging.AddOnce(this, &WashingHose::OnDragging);
  drag->OnDragEnd.AddOnce(this, &WashingHose::OnDragEnd);
}

void WashingHose::OnDragStart(QXDrag*) {
  moveBackTween.Kill();
  if (auto* camera = PlaceCamera()) camera->LockCameraMovement();
  dragStartTime = Time::Now();
  if (render && originalSortingOrder == -1) originalSortingOrder = render->sortingOrder;
  Sort(originalSortingOrder + InFront);
}

void WashingHose::OnDragging(QXDrag*) {
  if (!isPlayingWaterEffect && Time::Now() - dragStartTime > tapTriggerTime) ToggleWater(true);
  if (isPlayingWaterEffect && particle) Wash(particle->Position().XY());
}

void WashingHose::Wash(Vec2 nozzle) {
  auto* who = SomebodyAt(nozzle);
  if (!who) who = SomebodyAt(nozzle + Vec2{0, WaterReaches});
  washingTime = who && who == washed.Get() ? washingTime + Time::Delta() : 0;
  washed = who;
  if (washingTime < WashTime) return;
  washingTime = 0;
  WashOff(*who);
  Smile(*who);
}

void WashingHose::OnDragEnd(QXDrag*) {
  if (auto* camera = PlaceCamera()) camera->UnlockCameraMovement();
  ToggleWater(!isPlayingWaterEffect && Time::Now() - dragStartTime <= tapTriggerTime);
  dragStartTime = 0;
  Sort(originalSortingOrder);
  moveBackTween = tween::Move(&Owner(), initPosition, WayBack);
}

void WashingHose::ToggleWater(bool on) {
  if (on && soundID == -1) soundID = PlaceSounds::Play("General_Shower", Owner());
  if (!on && soundID != -1) PlaceSounds::Stop(std::exchange(soundID, -1));
  isPlayingWaterEffect = on;
  if (!particle) return;
  on ? particle->Play(0) : particle->Stop();
  if (!particleRender && !particle->Effect().particles.empty()) particleRender = particle->Effect().particles.front().Get();
}

/// The water comes from behind the nozzle.
void WashingHose::Sort(int order) {
  if (render) render->sortingOrder = order;
  if (particleRender) particleRender->sortingOrder = order - 1;
}

void WashingHose::OnDestroy() {
  if (drag) {
    drag->OnDragStart.Remove(this, &WashingHose::OnDragStart);
    drag->OnDragging.Remove(this, &WashingHose::OnDragging);
    drag->OnDragEnd.Remove(this, &WashingHose::OnDragEnd);
  }
  moveBackTween.Kill();
}

}  // namespace QX::Vesk::Quorra
