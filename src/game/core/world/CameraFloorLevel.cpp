/*
 * Relates points in the world to a storey's rectangle and gives the storey's place in the drawing
 * order. The point queries use a cached copy of the collider's world bounds, which is filled on
 * first use. After the collider has moved or changed, `OnValidate` must run again, or they work
 * with the old rectangle.
 */
#include "game/core/world/CameraFloorLevel.h"

#include <limits>

#include "engine/drawing/Renderer.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

void CameraFloorLevel::Describe(Description& d) {
  Component::Describe(d);
  d("floorActionAreaAttach", floorActionAreaAttach)("floorRelativeRenderer", floorRelativeRenderer);
  d("floorCollider", floorCollider)("edgeLinkers", edgeLinkers);
}

void CameraFloorLevel::OnValidate() {
  if (!floorCollider) floorCollider = Get<BoxCollider2D>();
  floorBounds = floorCollider ? floorCollider->WorldBounds() : Bounds{{}, {}};
}

const Bounds& CameraFloorLevel::FloorBounds() {
  if (floorBounds.Empty()) OnValidate();
  return floorBounds;
}

Vec2 CameraFloorLevel::Size() const { return floorCollider ? floorCollider->size : Vec2{}; }
Vec2 CameraFloorLevel::Offset() const { return floorCollider ? floorCollider->offset : Vec2{}; }

int CameraFloorLevel::GetSortingLayerValue() { return floorRelativeRenderer ? floorRelativeRenderer->sortingLayer.value : 0; }
int CameraFloorLevel::GetOrderInLayer() {
  // Without a renderer, the storey is behind everything on it.
  return floorRelativeRenderer ? floorRelativeRenderer->sortingOrder : std::numeric_limits<int>::min();
}

bool CameraFloorLevel::IsWorldPositionInVerticalFloorBounds(Vec2 world, float& sqrDistanceToFloor) {
  const Bounds& bounds = FloorBounds();
  // Within the bounds, edges included, clamping changes nothing and the result is exactly 0. With
  // bounds from 0 to 10, a height of 12 gives 2, so the squared distance is 4.
  const float off = world.y - Clamp(world.y, bounds.min.y, bounds.max.y);
  sqrDistanceToFloor = off * off;
  return off == 0;
}

Vec2 CameraFloorLevel::WorldToFloorportPoint(Vec2 world) {
  const Bounds& bounds = FloorBounds();
  const Vec2 size = bounds.Size().XY(), from = world - bounds.min.XY();
  // The result isn't clamped: a point beyond the right edge gets an x above 1. A side without
  // length gives 0 instead of a division by zero.
  return {size.x > 0 ? from.x / size.x : 0, size.y > 0 ? from.y / size.y : 0};
}

void CameraFloorLevel::ToggleEdgeLinkers(bool on) {
  for (auto& area : edgeLinkers)
    if (area) area->ToggleArea(on ? ObjectState::Active : ObjectState::InActive, true);
}

}  // namespace QX::Vesk::Core
