#include "game/core/world/CameraControllerNavigationItem.h"

#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {
namespace {

constexpr float EdgeZone = 0.2f;  // of the view

}  // namespace

using Direction = CameraControllerDirection;

CameraControllerNavigationItem::CameraControllerNavigationItem(ItemDraggable* item)
    : item(item), isAnimal(item && item->AsAnimal()) {}

void CameraControllerNavigationItem::UpdateDirection(Vec2 viewportPoint) {
  viewportPosition = viewportPoint;
  if (viewportPoint.x < EdgeZone) SetDirection(Direction::Left);
  else if (viewportPoint.x > 1 - EdgeZone) SetDirection(Direction::Right);
  else if (viewportPoint.y < EdgeZone) SetDirection(Direction::Down);
  else if (viewportPoint.y > 1 - EdgeZone) SetDirection(Direction::Up);
  else SetDirection(Direction::None);
}

void CameraControllerNavigationItem::SetDirection(Direction direction) {
  if (direction == itemDirection) return;
  itemDirection = direction;
  ResetTime();
  LeaveQueue();
  if (direction != Direction::None) ItemQueue.insert(ItemQueue.begin(), shared_from_this());
}

float CameraControllerNavigationItem::UpdateTime() { return itemTime += Time::Delta(); }

void CameraControllerNavigationItem::LeaveQueue() {
  std::erase_if(ItemQueue, [this](auto& queued) { return queued.get() == this; });
}

}  // namespace QX::Vesk::Core
