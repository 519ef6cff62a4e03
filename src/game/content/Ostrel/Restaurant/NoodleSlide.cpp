/*
 * Lets an item that is placed in this area ride along a curved path, then hands it to a landing
 * area. The ride is set as the item's placement tween, and Land runs when it completes.
 */
#include "game/content/Ostrel/Restaurant/NoodleSlide.h"

#include "engine/time/Tween.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Ostrel {

void NoodleSlide::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("way", way)("landings", landings)("seconds", seconds)("soundName", soundName);
}

void NoodleSlide::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  std::vector<Vec3> points;
  for (SceneObject* point : way) if (point) points.push_back(point->Position());
  if (points.empty()) return;
  PlaceSounds::Play(soundName, Transform());
  // The item may be gone or taken out of this area by the end of the ride, so both are checked
  // before it lands.
  auto ride = tween::Path(&item->Component::Owner(), points, seconds, tween::PathKind::Curved).SetEase(Ease::InQuad)
                  .OnComplete([this, item = Ref<ItemDraggable>(item)] { if (item && Holds(item)) Land(item); });
  SetPlacementTween(item, ride);
}

void NoodleSlide::Land(ItemDraggable* item) {
  InterruptAction(item);
  // The order of `landings` decides, as the first area that accepts the item ends the search.
  for (ActionArea* landing : landings)
    if (landing && landing->CanItemTriggerArea(item, false) && landing->TriggerAction(item, true)) return;
  item->TryToAttach();
}

void NoodleSlide::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  // The path was started on this same object, so this stops the ride.
  tween::Kill(&item->Component::Owner());
}

}  // namespace QX::Vesk::Ostrel
