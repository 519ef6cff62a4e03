#include "game/content/Quorra/Shared/WashingHose.h"

#include "common/drag/QXDrag2D.h"
#include "common/drag/QXPlane.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int InFront = 10;          // drawing order of the nozzle while it is held
constexpr float WayBack = 1;         // seconds for the nozzle's way back to the wall
constexpr float TubeLength = 3;      // in units; the nearer the nozzle is to the reel, the more the tube sags
constexpr float LeastSag = 0.3f;
constexpr int TubePoints = 16;
constexpr float WaterReaches = 1.2f;  // the water reaches this many units above the nozzle

CameraController* PlaceCamera() {
  auto* place = LocalSceneManager::Find();
  return place ? place->CameraController() : nullptr;
}

}  // namespace

void WashingHose::Describe(Description& d) {
  Component::Describe(d);
  d("drag", drag)("particle", particle)("tube", tube)("tapTriggerTime", tapTriggerTime);
}

void WashingHose::Initialize() {
  initPosition = Position();
  render = Owner().GetBelow<PictureRenderer>();
  if (render) {
    layerAtRest = render->sortingLayer;
    orderAtRest = render->sortingOrder;
  }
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
  washing = {};
  SortInFront(true);
}

void WashingHose::OnDragging(QXDrag*) {
  if (!isPlayingWaterEffect && Time::Now() - dragStartTime > tapTriggerTime) ToggleWater(true);
  if (isPlayingWaterEffect && particle) Wash(particle->Position().XY());
}

void WashingHose::Wash(Vec2 nozzle) {
  auto* who = SomebodyAt(nozzle);
  if (!who) who = SomebodyAt(nozzle + Vec2{0, WaterReaches});
  if (!washing.WashOneStep(who)) return;
  WashOff(*who);
  Smile(*who);
}

void WashingHose::OnDragEnd(QXDrag*) {
  if (auto* camera = PlaceCamera()) camera->UnlockCameraMovement();
  ToggleWater(!isPlayingWaterEffect && Time::Now() - dragStartTime <= tapTriggerTime);
  dragStartTime = 0;
  moveBackTween = tween::Move(&Owner(), initPosition, WayBack).OnComplete([hose = Ref(this)] {
    if (hose) hose->SortInFront(false);
  });
}

void WashingHose::ToggleWater(bool on) {
  if (on && soundID == -1) soundID = PlaceSounds::Play("General_Shower", Owner());
  if (!on && soundID != -1) PlaceSounds::Stop(std::exchange(soundID, -1));
  isPlayingWaterEffect = on;
  if (!particle) return;
  on ? particle->Play(0) : particle->Stop();
  if (!particleRender && !particle->Effect().particles.empty()) particleRender = particle->Effect().particles.front().Get();
}

/// Draws the nozzle in front of everything or at its usual depth. Water and tube are right behind it.
void WashingHose::SortInFront(bool front) {
  SortingLayer layer = layerAtRest;
  if (front) layer.value = SortingLayers::Find(SortedRendererStaticValues::SortingLayerFrontPlan);
  const int order = front ? InFront : orderAtRest;
  const auto sort = [&](Renderer* part, int at) {
    if (!part) return;
    part->sortingLayer = layer;
    part->sortingOrder = at;
  };
  sort(render, order);
  sort(particleRender, order - 1);
  sort(tube, order - 1);
}

void WashingHose::LateUpdate() {
  if (tube && (tube->points.empty() || tube->points.back() != Position().XY())) HangTube();
}

/// Draws the tube as an arc from the reel to the nozzle. The farther apart they are, the flatter the arc.
void WashingHose::HangTube() {
  const Vec2 reel = tube->Position().XY(), nozzle = Position().XY();
  const float sag = std::max(LeastSag, (TubeLength - Distance(reel, nozzle)) / 2);
  tube->inWorld = true;
  tube->points.clear();
  for (int i = 0; i < TubePoints; ++i) {
    const float way = static_cast<float>(i) / (TubePoints - 1);
    tube->points.push_back(Lerp(reel, nozzle, way) - Vec2{0, 4 * sag * way * (1 - way)});
  }
  tube->points.back() = nozzle;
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
