/*
 * Works out the horizontal limits of the place and the visible part of it, and moves points inside
 * them. Place() joins the boxes of the storeys' colliders, and both versions of Within() clamp
 * against the result. Everything is computed anew from the current scene on each call. If a part
 * of the scene is absent, the box stays empty, and Within() returns its point unchanged.
 */
#include "game/core/items/PlaceEdges.h"

#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/CameraFloorLevelContainer.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Margin = 0.5f;  // units that Within() keeps a point away from the place's ends, where the floor may be missing

}  // namespace

Bounds PlaceEdges::Place() {
  Bounds all;
  const auto* place = LocalSceneManager::Find();
  const auto* camera = place ? place->CameraController() : nullptr;
  if (const auto* floors = camera ? camera->FloorLevelContainer() : nullptr)
    for (auto& floor : floors->floorLevels)
      if (floor && floor->FloorCollider()) all.Add(floor->FloorCollider()->WorldBounds());
  return all;
}

Vec2 PlaceEdges::Within(Vec2 point) {
  const Bounds place = Place();
  // Only x is limited. In a place from 0 to 20, a point at -3 moves to 0.5.
  return place.Empty() ? point : Vec2{Clamp(point.x, place.min.x + Margin, place.max.x - Margin), point.y};
}

Bounds PlaceEdges::View() {
  const auto* place = LocalSceneManager::Find();
  const auto* controller = place ? place->CameraController() : nullptr;
  if (!controller || !controller->MainCamera || !controller->GetCameraTarget()) return {};
  // Uses the camera's target instead of its present position, so the result is the same while the
  // camera is still moving there.
  const Vec2 middle = controller->GetCameraTarget()->Position().XY(), half = controller->MainCamera->View().Size() / 2;
  return {Vec3(middle - half), Vec3(middle + half)};
}

Bounds PlaceEdges::ViewContaining(Vec2 point) {
  const Bounds view = View();
  const bool isInView = point.y < view.max.y && point.y > view.min.y - CameraController::DockDepth && point.x > view.min.x && point.x < view.max.x;
  return isInView ? view : Bounds{};
}

bool PlaceEdges::IsInDock(const SceneObject& object) {
  const auto* place = LocalSceneManager::Find();
  return place && place->AnimalDock() && object.IsBelow(&place->AnimalDock()->Component::Owner());
}

Vec2 PlaceEdges::Within(const ItemDraggable& item, Vec2 point, Vec3 turn) {
  const Bounds place = Place();
  if (place.Empty() || !item.EffectManager() || IsInDock(item.Component::Owner())) return point;
  const Bounds own = item.EffectManager()->ItemBounds();
  const Quaternion rotation = Quaternion::Euler(turn);
  Bounds turned;
  // After a turn, any of the four corners may be the outermost one, so all are rotated.
  for (const Vec3 corner : {own.min, own.max, Vec3(own.min.x, own.max.y), Vec3(own.max.x, own.min.y)}) turned.Add(rotation * corner);
  const float lowest = place.min.x - turned.min.x, highest = place.max.x - turned.max.x;
  // In a place from 0 to 20, a box from -1 to 2 allows positions from 1 to 18. A box from -12 to
  // 12 is too wide, with limits of 12 and 8, so it is centred at 10.
  return {lowest < highest ? Clamp(point.x, lowest, highest) : (lowest + highest) / 2, point.y};
}

}  // namespace QX::Vesk::Core
