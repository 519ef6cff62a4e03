/*
 * Arranges what a place shows first, so that a friend's face can be seen if possible. FriendsIn
 * gathers the candidates, and IsFaceInView judges them by the edges of the view, the buttons over
 * it and the furniture. On a portrait screen, ShowSomebody first moves friends into the view; then
 * the camera moves if there is still no face, and at last the floor behind the dock's button is
 * cleared. The two other public functions use the same test without moving any friend.
 */
#include "game/core/world/OpeningView.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/RestingPlace.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockButton.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

// Half widths to keep clear at the sides. With the view's edge at 5, a face at 4.6 is out of view,
// because 4.6 + 0.5 = 5.1.
constexpr float FaceHalfWidth = 0.5f, FriendHalfWidth = 0.75f;

// The effect manager's bounds are relative to the thing, so its position is added to get them in
// the world.
Bounds BoundsOf(const ItemDraggable& thing) {
  Bounds own = thing.EffectManager()->ItemBounds();
  return {own.min + thing.Position(), own.max + thing.Position()};
}

std::vector<Animal*> FriendsIn(const LocalSceneManager& place) {
  std::vector<Animal*> friends;
  for (auto& active : place.ActiveItems()) {
    auto* item = dynamic_cast<ItemDraggable*>(active.Get());
    auto* animal = item ? item->AsAnimal() : nullptr;
    if (animal && !animal->IsHidden && animal->Owner().IsActive() && !PlaceEdges::IsInDock(animal->Owner())) friends.push_back(animal);
  }
  return friends;
}

// The default view is read anew at each call, so the result is right after the camera has moved.
// The margin applies to the sides; in height, the middle of the face is enough.
bool IsFaceInView(const Animal& animal, const Bounds& view = PlaceEdges::View()) {
  const Vec2 face = animal.FacePosition();
  const auto isUnder = [&](const Bounds& button) { return button.Contains(face); };
  return view.Contains(face - Vec2{FaceHalfWidth, 0}) && view.Contains(face + Vec2{FaceHalfWidth, 0}) &&
         std::ranges::none_of(ViewButton::Over(view), isUnder) && !Seen::IsBehindFurniture(animal, face);
}

/// True if the friend may be moved into the view: he stands on dry floor, and no child has ever moved him.
bool MayBeMoved(const Animal& animal) {
  const auto* holder = animal.HoldingArea();
  return holder && holder->IsFloorArea() && !holder->IsWater() && animal.CurrentUsage() == 0;
}

/// Moves friends into the view until two faces can be seen.
void BringFriendsIntoView(std::vector<Animal*> friends) {
  const Bounds view = PlaceEdges::View();
  // In a view 6 wide around x = 10, `room` is 3 - 0.75 = 2.25, so friends are sent to 7.75 or
  // 12.25 and fit in completely.
  const float middle = view.Center().x, room = view.Size().x / 2 - FriendHalfWidth;
  // Those nearest to the middle come first, so friends are moved as short a way as possible.
  std::ranges::stable_sort(friends, {}, [&](auto* one) { return std::abs(one->FacePosition().x - middle); });
  for (auto* guest : friends) {
    // Searched again in each round, because the round before may have moved somebody into view.
    const auto host = std::ranges::find_if(friends, [](auto* one) { return IsFaceInView(*one); });
    if (std::ranges::count_if(friends, [](auto* one) { return IsFaceInView(*one); }) > 1) return;
    const Vec3 from = guest->Position();
    // Only x is changed below, so a friend above or below the view couldn't be brought in.
    if (IsFaceInView(*guest) || !MayBeMoved(*guest) || from.y < view.min.y || from.y > view.max.y) continue;
    // The guest goes to the side away from the visible friend: if that face is right of the
    // middle, he goes left. With nobody visible, he stays on his own side.
    const bool toTheLeft = host == friends.end() ? from.x < middle : (*host)->FacePosition().x > middle;
    const Vec2 spot{middle + (toTheLeft ? -room : room), from.y};
    auto& floor = *guest->HoldingArea();
    floor.ForceTriggerAction(guest, RestingPlace::Near(spot, *guest, {}, floor, {}));
    // The new spot may be under a button or behind furniture; then he goes back to where he was.
    if (!IsFaceInView(*guest)) floor.ForceTriggerAction(guest, from.XY());
  }
}

/// Moves things and friends on the floor out from behind the dock's button, a small house.
void ClearFloorBehindDockHouse(const LocalSceneManager& place) {
  const auto* dock = place.AnimalDock();
  const auto* house = dock && dock->DockButton() ? dock->DockButton()->Get<Collider2D>() : nullptr;
  if (!house) return;
  // Loops over a copy, so that moving a thing can't disturb the loop if the list of active items
  // changes.
  for (auto& active : std::vector(place.ActiveItems())) {
    auto* thing = dynamic_cast<ItemDraggable*>(active.Get());
    // The effect manager is checked because BoundsOf uses it without a check.
    auto* floor = thing && thing->Owner().IsActive() && thing->EffectManager() ? thing->HoldingArea() : nullptr;
    if (!floor || !floor->IsFloorArea() || !house->WorldBounds().Overlaps(BoundsOf(*thing))) continue;
    const Vec2 from = thing->Position().XY(), to = RestingPlace::Near(from, *thing, {0, 0, thing->Owner().Rotation().Angle()}, *floor, {});
    // Skips things for which the search gives practically the same spot, so the floor's action
    // isn't triggered for nothing.
    if (Distance(from, to) > 0.01f) floor->ForceTriggerAction(thing, to);
  }
}

void MoveViewToFriend(CameraController& camera, std::vector<Animal*>& friends) {
  if (std::ranges::any_of(friends, [](auto* one) { return IsFaceInView(*one); })) return;
  const Vec2 middle = PlaceEdges::View().Center().XY();
  // Distances are taken from the view before the camera moves, so the order doesn't depend on the
  // attempts below.
  std::ranges::stable_sort(friends, {}, [&](auto* one) { return Distance(one->FacePosition(), middle); });
  for (auto* one : friends) {
    // Moving there doesn't guarantee success, since a button or furniture may still cover the
    // face; hence the test after each attempt.
    camera.StartAt(one->FacePosition());
    if (IsFaceInView(*one)) return;
  }
  // No attempt showed a face, and the camera is now at the last friend tried, so it returns to the
  // nearest.
  if (!friends.empty()) camera.StartAt(friends.front()->FacePosition());
}

}  // namespace

void ShowSomebody(LocalSceneManager& place) {
  auto* camera = place.CameraController();
  if (!camera || !camera->IsAtStart() || VeskLoader::IsReload()) return;  // keeps a view that the child has chosen or just seen
  auto friends = FriendsIn(place);
  // A portrait screen shows little of a place, and the dock's button hides some of that.
  const bool isPortrait = camera->MainCamera->Aspect() < 1;
  if (isPortrait) BringFriendsIntoView(friends);
  MoveViewToFriend(*camera, friends);
  // Comes last, so that it checks the view and the friends where the steps before have left them.
  if (isPortrait) ClearFloorBehindDockHouse(place);
}

// Tests a given view, which needn't be the current one. False if no place is found.
bool IsSomebodyIn(const Bounds& view) {
  const auto* place = LocalSceneManager::Find();
  return place && std::ranges::any_of(FriendsIn(*place), [&](auto* one) { return IsFaceInView(*one, view); });
}

// Unlike ShowSomebody, this doesn't ask whether the camera is still at its start, so it can also
// change a view that the child has chosen. If a face is visible already, the camera stays.
void MoveViewToFriend(LocalSceneManager& place) {
  auto friends = FriendsIn(place);
  if (auto* camera = place.CameraController()) MoveViewToFriend(*camera, friends);
}

}  // namespace QX::Vesk::Core
