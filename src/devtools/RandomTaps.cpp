/*
 * Tests touches on things in two kinds of rounds. In the first, WatchThings() fills `before` with
 * things that lie still, Begin() touches one of them, and CheckNothingMoved() compares them all
 * afterwards. In the second, CarryToRandomArea() drops a thing onto an area, TapTraveller() taps
 * it while it is being moved, and HasTravelledOn() tells whether it still gets on. `traveller` is
 * set only for the second kind, and End() chooses the check by it.
 */
#include "devtools/RandomTaps.h"

#include <algorithm>
#include <limits>

#include "common/drag/QXDrag2D.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/TweenEngine.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/kinds/ItemLid.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Visible = 0.1f;  // units that a thing may move without a child noticing
constexpr float SlipPixels = 12;
// Changes of scale, and of rotation in degrees, that count as a fault.
constexpr float GrownPart = 0.01f, TurnedBy = 1;
constexpr int LongPress = 60, StepsToWatch = 20;
constexpr int QuickTaps = 10;
// A thing that was dropped onto a ride is tapped within MostStepsToTravel steps. The next test begins StepsToSettle steps after
// that, as a slide may still move the thing.
constexpr int MostStepsToTravel = 45, StepsToSettle = 150;
constexpr double LongEnough = 1;    // a ride must still last this many seconds when its passenger is tapped

std::string Where(const ActionAreaAttach* area) { return area ? area->Path() : "nowhere"; }

/// Returns the collider by which a finger takes the thing. Null if the thing can't be taken, as behind a closed door.
const Collider2D* Handle(const ItemDraggable& thing) {
  const auto* drag = thing.Drag();
  if (!drag || drag->settings.raycastReceivers.empty() || !drag->settings.raycastReceivers.front()) return nullptr;
  const auto* shape = drag->settings.raycastReceivers.front()->Get<Collider2D>();
  return shape && shape->IsActive() ? shape : nullptr;
}

/// Returns for how many seconds animations will still move the thing within its holder.
double MovementTimeLeft(const SceneObject& thing, const SceneObject& holder) {
  double left = 0;
  // Climbs from the thing through its parents and stops before the holder, whose own animations
  // don't count.
  for (auto* at = &thing; at && at != &holder; at = at->Parent())
    for (auto& tween : TweenEngine::Running()) {
      // This cast gives the address of the whole object, whichever base class the pointer has.
      const auto share = TweenEngine::ShareOf(*tween, dynamic_cast<const void*>(at));
      if (share == TweenEngine::Share::None || share == TweenEngine::Share::Free) continue;
      // The longest animation counts, and an endless one outlasts any limit. With a length of 5
      // and a time of 3.5, 1.5 seconds are left, enough for TapTraveller().
      left = std::max(left, tween->Endless() ? std::numeric_limits<double>::max() : tween->Length() - tween->time);
    }
  return left;
}

Vec2 PointOn(const Collider2D& shape) {
  const Bounds box = shape.WorldBounds();
  // Stays away from the edges: on a box 2 units wide around x = 5, the point lies between 4.2 and
  // 5.8.
  return box.Center().XY() + box.Size().XY() * Vec2(Random::Range(-0.4f, 0.4f), Random::Range(-0.4f, 0.4f));
}

}  // namespace

std::vector<RandomTaps::Lying> RandomTaps::ThingsAtRest() {
  std::vector<Lying> things;
  for (auto& item : LocalSceneManager::Find()->ActiveItems()) {
    auto* thing = dynamic_cast<ItemDraggable*>(item.Get());
    auto* holder = thing && Handle(*thing) ? thing->RestingArea() : nullptr;
    if (!holder) continue;
    auto& object = thing->Component::Owner();
    things.push_back({thing, holder, holder->Transform().ToLocal(thing->Position()), object.LocalScale(), object.LocalRotation(),
                      thing->IsWrapped()});
  }
  return things;
}

bool RandomTaps::WatchThings() {
  const auto now = ThingsAtRest();
  // The first step takes the snapshot, and later ones only remove things from it. As each is
  // compared with the snapshot and not with the previous step, slow drifting is noticed, too.
  if (stepsWatched == 0) before = now;
  std::erase_if(before, [&](auto& was) {
    return std::ranges::none_of(now, [&](auto& is) {
      return is.thing == was.thing && is.holder == was.holder && Distance(is.at, was.at) < 1e-5f && is.size == was.size &&
             AngleBetween(is.turn, was.turn) < 1e-3f;
    });
  });
  // The 20th call brings the count back to 0. If nothing has stayed still by then, the next call
  // takes a new snapshot.
  stepsWatched = (stepsWatched + 1) % StepsToWatch;
  return stepsWatched == 0 && !before.empty();
}

std::optional<RandomRounds::Way> RandomTaps::Begin() {
  auto* place = LocalSceneManager::Find();
  if (!place || !place->CameraController() || !place->CameraController()->MainCamera) return {};
  if (traveller) return TapTraveller();
  // Runs down only after `traveller` is cleared, as the line above returns before that.
  if (stepsToSettle > 0) return --stepsToSettle, std::nullopt;
  if (!WatchThings()) return {};
  auto& thing = *before[size_t(Random::Range(0, int(before.size())))].thing;
  // One time in three, the thing is carried instead. That uses a finger of its own, so no round
  // begins in this step.
  if (Random::Range(0, 3) == 0) return CarryToRandomArea(thing), std::nullopt;
  const auto* handle = Handle(thing);
  auto way = handle ? TapOn(thing, PointOn(*handle)) : std::nullopt;
  if (!way) return {};
  // Of five equal chances, one is a long press and two are quick taps on one exact spot. The other
  // two are plain taps, which slip as the long press does.
  switch (Random::Range(0, 5)) {
    case 0: way->hold = LongPress; break;
    case 1:
    case 2: return Way{.from = way->from, .to = way->from, .taps = QuickTaps, .rest = 180};
  }
  way->to += Vec2(Random::Range(-SlipPixels, SlipPixels), Random::Range(-SlipPixels, SlipPixels));
  return way;
}

std::optional<RandomRounds::Way> RandomTaps::TapOn(ItemDraggable& thing, Vec2 point) {
  auto& view = *LocalSceneManager::Find()->CameraController();
  // The camera must move first, since the pixel position depends on the view. If the point is
  // still off the screen, there is no round.
  view.SetCameraPosition(point);
  const Vec2 at = view.MainCamera->WorldToScreen(point).XY();
  if (!Rect{0, 0, float(Screen::Width()), float(Screen::Height())}.Contains(at)) return {};
  // Keeps the name as text, as the thing may be used up before End() reports it.
  tapped = thing.Name();
  return Way{.from = at, .to = at, .rest = 90};
}

// The following functions put things onto rides and test taps there.

void RandomTaps::CarryToRandomArea(ItemDraggable& thing) {
  std::vector<ActionAreaAttach*> areas;
  for (auto* area : Scenes::FindAll<ActionAreaAttach>())
    if (!area->IsFloorArea() && !dynamic_cast<ItemDraggable*>(area->Owner()) && area->AreaCollider() && area->WouldTake(&thing)) areas.push_back(area);
  if (areas.empty()) return;
  const Vec2 goal = areas[size_t(Random::Range(0, int(areas.size())))]->AreaCollider()->WorldBounds().Center().XY();
  TestFinger::LookAt(goal);
  TestFinger finger(thing);
  finger.CarryTo(goal);
  finger.LetGo();
  traveller = &thing;
  stepsToSettle = StepsToSettle;
  // The random delay lets taps hit different moments of a ride.
  stepsToTravel = Random::Range(3, MostStepsToTravel);
}

std::optional<RandomRounds::Way> RandomTaps::TapTraveller() {
  if (--stepsToTravel > 0) return {};
  vehicle = traveller->HoldingArea();
  const auto* handle = Handle(*traveller);
  travellerAt.reset();
  // A ride that is nearly over might end by itself, which would look as if the tap had stopped it.
  // The finger is lifted in step 2, and step 3 already asks IsOver().
  if (vehicle && handle && MovementTimeLeft(traveller->Component::Owner(), vehicle->Transform()) > LongEnough)
    if (auto way = TapOn(*traveller, handle->WorldBounds().Center().XY())) return Way{.from = way->from, .to = way->to, .steps = 1, .rest = 1};
  traveller = nullptr;
  return {};
}

bool RandomTaps::HasTravelledOn() {
  // A thing that is gone, inactive or held elsewhere hasn't been stopped, so it counts as having
  // travelled on.
  if (!traveller || !vehicle || !traveller->Owner().IsActive() || traveller->HoldingArea() != vehicle) return true;
  const Vec3 now = traveller->Position();
  // The first call after TapTraveller() only notes the position and so returns false; later calls
  // measure from there.
  if (!travellerAt) travellerAt = now;
  return Distance(now, *travellerAt) > Visible;
}

// Without a traveller this is true at once, so rounds with still things get no extra waiting time.
bool RandomTaps::IsOver() { return HasLeft() || HasTravelledOn(); }

// Checking the result

void RandomTaps::End() {
  if (HasLeft()) return traveller = nullptr, void();
  if (!traveller) return CheckNothingMoved();
  if (!HasTravelledOn()) Complain("a touch on " + tapped + " has stopped its movement in " + Where(vehicle));
  traveller = nullptr;
}

void RandomTaps::CheckNothingMoved() {
  for (auto& was : before) {
    if (!was.thing || !was.holder || !was.thing->Owner().IsActive()) continue;  // the thing was used up
    if (was.wrapped && !was.thing->IsWrapped()) continue;  // unwrapped things may fall to another spot
    const auto* holder = was.thing->HoldingArea();
    if (dynamic_cast<ItemLid*>(was.thing.Get()) && holder != was.holder) continue;  // a tap lets a lid hop off its pan or chest
    // Applies the holder's present position to the old place within it. If the thing lay 1 unit
    // right of a holder that has moved from x = 5 to x = 7, it is expected at 8, not 6.
    const float way = Distance(was.holder->Transform().ToWorld(was.at).XY(), was.thing->Position().XY());
    if (holder != was.holder || way > Visible) {
      Complain("a touch on " + tapped + " moved " + was.thing->Name() + " by " + std::to_string(way) + " units from " + Where(was.holder) +
               " to " + Where(holder));
      // Scale and rotation are relative to the parent, so they are compared only if the holder is
      // the same.
      continue;
    }
    auto& object = was.thing->Component::Owner();
    if (std::abs(object.LocalScale().x - was.size.x) > GrownPart || AngleBetween(object.LocalRotation(), was.turn) > TurnedBy)
      Complain("a touch on " + tapped + " has resized or turned " + was.thing->Name() + " in " + Where(holder));
  }
}

}  // namespace QX::Vesk::Core
