/*
 * Carries items along a path to a random landing spot. The path is read once in Initialize, and an
 * item that is positioned gets a sound and a tween over its points. When the tween ends, the item
 * is released and tries to attach where it landed. An interruption stops its sound and tween. The
 * racetrack adds a waypoint hook that changes the item's drawing order.
 */
#include "game/content/Quorra/PlayGround/Rides.h"

#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/RideView.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float LookAhead = 0.01f;
// EndOfLoop is an index counted from 0, so it means the eighth point of the path. BeforeLoop is
// added to a drawing order.
constexpr int EndOfLoop = 7, BeforeLoop = 5;

}  // namespace

void PlayGroundSlideArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("slideMovePath", slideMovePath)("endPointCollider", endPointCollider)("slidSoundName", slidSoundName);
}

void PlayGroundRacetrackArea::Describe(Description& d) { PlayGroundSlideArea::Describe(d); }

void PlayGroundSlideArea::Initialize() {
  ActionAreaAttach::Initialize();
  pathPosition = slideMovePath.Points();
  itemSoundDic.clear();
}

Vec2 PlayGroundSlideArea::GetRandomPosition() const {
  const Bounds zone = endPointCollider->WorldBounds();
  return {Random::Range(zone.min.x, zone.max.x), Random::Range(zone.min.y, zone.max.y)};
}

Vec2 PlayGroundSlideArea::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) {
  return pathPosition.empty() ? ActionAreaAttach::GetItemTargetPosition(itemPosition, desiredPosition) : pathPosition.front().XY();
}

void PlayGroundSlideArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  itemSoundDic[item] = PlaceSounds::Play(slidSoundName, Transform());
  if (pathPosition.empty()) return;
  // Only the last point changes from ride to ride. `way` below is a copy, so the next item's
  // landing spot doesn't alter what this ride passes to its view.
  pathPosition.back() = Vec3(GetRandomPosition());
  auto ride = slideMovePath.Carry(&item->Component::Owner(), pathPosition, LookAhead)
                  .OnWaypoint([this, item = Ref<ItemDraggable>(item), way = pathPosition, view = RideView()](int index) {
                    view.ShowAhead(way, index);
                    if (item) OnWaypointChange(index, item);
                  })
                  .OnComplete([this, item = Ref<ItemDraggable>(item)] { if (item) OnCompleteMove(item); });
  SetPlacementTween(item, ride);
}

void PlayGroundSlideArea::OnCompleteMove(ItemDraggable* item) {
  InterruptAction(item);
  item->TryToAttach();
}

void PlayGroundSlideArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  // The entry is removed as well, so a second call for the same item finds no sound to stop.
  if (auto sound = itemSoundDic.extract(item)) PlaceSounds::Stop(sound.mapped());
  tween::Kill(&item->Component::Owner());
}

void PlayGroundRacetrackArea::Initialize() { PlayGroundSlideArea::Initialize(); }

void PlayGroundRacetrackArea::OnWaypointChange(int wayIndex, ItemDraggable* item) {
  if (wayIndex != EndOfLoop) return;
  auto& settings = itemsSortingRendererSettings;
  // Kept for later cars once worked out. Order 10, offset 2 and shift 3 give 10 + 2 - 3 + 5 = 14.
  if (orderNum == -1 && settings.sortingRenderer) {
    layerNum = settings.sortingRenderer->sortingLayer.value;
    orderNum = settings.sortingRenderer->sortingOrder + settings.sortingOrderOffset - GetSortingOrderShift() + BeforeLoop;
  }
  item->SetSortingLayerValueAndOrder(layerNum, orderNum);
}

}  // namespace QX::Vesk::Quorra
