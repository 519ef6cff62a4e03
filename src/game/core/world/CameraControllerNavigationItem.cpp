#include "game/core/world/CameraControllerNavigationItem.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "engine/drawing/Camera.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

using Direction = CameraControllerDirection;

namespace {

constexpr float Creep = 0.12f;  // shares of the view per second; a finger that moves outwards more slowly counts as resting
constexpr float Standing = 0.01f;  // units per step; a view that moves more slowly counts as standing

Vec2 OutwardsOf(Direction edge) {
  switch (edge) {
    case Direction::Left: return {-1, 0};
    case Direction::Right: return {1, 0};
    case Direction::Down: return {0, -1};
    case Direction::Up: return {0, 1};
    default: return {};
  }
}

}  // namespace

CameraControllerNavigationItem::CameraControllerNavigationItem(ItemDraggable* item, QXDrag* drag)
    : item(item), drag(drag), isAnimal(item && item->AsAnimal()) {}

const QXTouch* CameraControllerNavigationItem::Finger() const { return drag ? drag->Finger() : nullptr; }

float CameraControllerNavigationItem::Pull() const {
  const float t = Clamp01((itemTime - RestTime) / StartTime);
  return t * t * (3 - 2 * t);
}

void CameraControllerNavigationItem::Update(const Camera& view, Room room) {
  const QXTouch* finger = Finger();
  if (!finger) return SetDirection(Direction::None);
  wobble = Vec2{std::max(1.0f, 1 / view.Aspect()), std::max(1.0f, view.Aspect())} * Wobble;
  viewportPosition = view.ScreenToViewport(Vec3(finger->touchPosition)).XY();
  lowest = std::min(lowest, viewportPosition.y);
  highest = std::max(highest, viewportPosition.y);
  SetDirection(EdgeReached(room));
  // A finger that rests near an edge or creeps towards it moves the view. Only turning back stops the view.
  const Vec2 outwards = OutwardsOf(itemDirection), moved = viewportPosition - restsAt;
  const bool isPulling = Pull() > 0;
  if (isPulling && outwards.x) lowest = highest = viewportPosition.y;
  const float out = Dot(moved, outwards);
  const bool isRestless = isPulling ? out < -wobble.x / 2 : std::abs(moved.x) > wobble.x || std::abs(moved.y) > wobble.y;
  if (isRestless) ResetTime();
  if (isRestless || (isPulling && out > 0)) restsAt = viewportPosition;
  else if (out > 0) restsAt += outwards * std::min(out, Creep * Time::Delta());
  itemTime += Time::Delta();
}

void CameraControllerNavigationItem::NoteView(const Camera& view) {
  const QXTouch* finger = Finger();
  if (!finger) return;
  const Vec2 viewAt = view.Position().XY(), fingerAt = view.ScreenToViewport(Vec3(finger->touchPosition)).XY();
  if (viewWasAt && Distance(viewAt, *viewWasAt) > Standing) {
    isCarriedAlong = true;
    carriedAt = fingerAt;
  } else if (isCarriedAlong) {
    const Vec2 moved = (fingerAt - carriedAt) * Vec2{std::min(1.0f, view.Aspect()), std::min(1.0f, 1 / view.Aspect())};
    isCarriedAlong = moved.Length() < Wobble;
  }
  viewWasAt = viewAt;
}

/// Returns the edge of the view that the finger has reached. In a corner, this is the left or right edge, unless the place ends
/// there. Picking up a friend near the upper or lower edge isn't enough: the finger must move towards the edge.
Direction CameraControllerNavigationItem::EdgeReached(Room room) const {
  const Vec2 at = viewportPosition;
  const Direction side = at.x < EdgeZone ? Direction::Left : at.x > 1 - EdgeZone ? Direction::Right : Direction::None;
  if ((side == Direction::Left && room.left) || (side == Direction::Right && room.right)) return side;
  if (at.y < EdgeZone && highest - at.y > wobble.y) return Direction::Down;
  if (at.y > 1 - EdgeZone && at.y - lowest > wobble.y) return Direction::Up;
  return side;
}

void CameraControllerNavigationItem::SetDirection(Direction direction) {
  if (direction == itemDirection) return;
  itemDirection = direction;
  ResetTime();
  LeaveQueue();
  if (direction != Direction::None) ItemQueue.insert(ItemQueue.begin(), shared_from_this());
}

void CameraControllerNavigationItem::KeepViewStill(const ItemDraggable& tool, float rim) {
  for (auto& queued : ItemQueue) {
    const float at = queued->viewportPosition.x;
    if (queued->Item() == &tool && std::min(at, 1 - at) >= rim) queued->ResetTime();
  }
}

void CameraControllerNavigationItem::LeaveQueue() {
  std::erase_if(ItemQueue, [this](auto& queued) { return queued.get() == this; });
}

}  // namespace QX::Vesk::Core
