#include "game/content/Quorra/Shared/AreaPath.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/LooseItems.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float Squeeze = -0.1f;      // change of a thing's scale while it slides; below 0, it shrinks
constexpr float SqueezeTime = 1.1f;   // duration of that change, as a multiple of the slide's duration
constexpr float AtEnd = 0.01f;        // units from the lower end within which a thing has already slid down

using EndRide = void (AreaPath::*)(ItemDraggable*);

}  // namespace

void AreaPath::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("pathPoints", pathPoints)("duration", duration);
}

bool AreaPath::TriggerAction(ItemDraggable* item, bool /*useTween*/, std::optional<Vec2> desiredPosition) {
  // Only refused items need the tween, which takes them to the fallback area.
  return ActionAreaAttach::TriggerAction(item, item && !CanItemTriggerArea(item, false), desiredPosition);
}

void AreaPath::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  if (!item->IsBlot()) DoPath(item);
}

void AreaPath::DoPath(ItemDraggable* item) {
  TryKillAllTweens(item);
  std::vector<Vec3> points;
  for (SceneObject* point : pathPoints) if (point) points.push_back(point->Position());
  // When the place opens, the last thing lies at the lower end again. It must not slide a second time.
  if (points.empty() || Distance(points.back().XY(), item->Position().XY()) < AtEnd) return;
  item->OnItemDragStart.AddOnce(this, EndRide(&AreaPath::TryKillAllTweens));
  SceneObject* object = &item->Component::Owner();
  auto sequence = Sequence::Create()
                      .Append(tween::Path(object, points, duration, tween::PathKind::Curved))
                      .Join(tween::PunchScale(object, {Squeeze, Squeeze, Squeeze}, duration * SqueezeTime, 1, 1));
  sequence.OnComplete([area = Ref<AreaPath>(this), item = Ref<ItemDraggable>(item)] {
    if (!area || !item) return;
    area->TryKillAllTweens(item);
    area->PushOthersOut(item);
  });
  rides.push_back({item, sequence});
  SetPlacementTween(item, sequence);
}

void AreaPath::PushOthersOut(const ItemDraggable* newcomer) {
  auto* place = LocalSceneManager::Find();
  for (auto* object : PossessedObjects()) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    if (!place || !item || item == newcomer || IsPlacing(item) || item->IsOnlyTouched()) continue;
    InterruptAction(item);
    PutOnNearestFloor(*place, *item, true);
  }
}

void AreaPath::TryKillAllTweens(ItemDraggable* item) {
  item->OnItemDragStart.Remove(this, EndRide(&AreaPath::TryKillAllTweens));
  for (auto& ride : std::vector(rides)) {
    if (ride.item != item || !ride.sequence.IsActive()) continue;
    ride.sequence.Kill();
    item->Component::Owner().SetLocalScale({1, 1, 1});
  }
  std::erase_if(rides, [&](auto& ride) { return !ride.item || ride.item == item; });
}

void AreaPath::TryKillAllTweens() {
  for (auto& ride : std::vector(rides)) if (ride.item) TryKillAllTweens(ride.item);
  rides.clear();
}

void AreaPath::OnDestroy() {
  TryKillAllTweens();
  ActionAreaAttach::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
