#include "devtools/RandomDrops.h"

#include <algorithm>

#include "devtools/PlaceInspector.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/time/Tween.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float NeededPart = 0.4f;  // smallest share of a dropped thing that must be visible
constexpr float LeastWay = 0.05f;   // shortest drag, as a share of the screen's width

const Camera* View() {
  const auto* place = LocalSceneManager::Find();
  return place && place->CameraController() ? place->CameraController()->MainCamera.Get() : nullptr;
}

/// True if an animation moves the object or one of its parents.
bool IsTweened(const SceneObject& object) {
  for (auto* at = &object; at; at = at->Parent())
    if (tween::IsTweening(at)) return true;
  return false;
}

}  // namespace

std::optional<RandomRounds::Way> RandomDrops::Begin() {
  const Camera* camera = View();
  if (!camera) return {};
  storey = LocalSceneManager::Find()->CameraController()->CurrentFloorLevel();
  const auto& items = LocalSceneManager::Find()->ActiveItems();
  if (items.empty()) return {};
  thing = dynamic_cast<ItemDraggable*>(items[size_t(Random::Range(0, int(items.size())))].Get());
  if (!thing || !PlaceInspector::IsToBeHad(*thing)) return {};
  for (auto& spot : sight.Of(*thing, *camera))
    if (!spot.isHidden && PlaceInspector::ThingAt(spot.at) == thing) {
      const Vec2 from = camera->WorldToScreen(Vec3(spot.at)).XY(), screen{float(Screen::Width()), float(Screen::Height())};
      const Vec2 to = screen * Vec2{Random::Range(0.02f, 0.98f), Random::Range(0.02f, 0.98f)};
      if (Distance(from, to) < LeastWay * screen.x) return {};
      return Way{.from = from, .to = to, .steps = 8, .hold = 6, .rest = 90};
    }
  return {};
}

const char* RandomDrops::WhatHides(const ItemDraggable& lost) {
  auto spots = sight.Of(lost, *View());
  if (spots.empty()) return "is out of view";
  const auto drawn = spots.size();
  std::erase_if(spots, [](auto& spot) { return spot.isHidden; });
  if (float(spots.size()) < NeededPart * float(drawn)) return "is hidden";
  return std::ranges::any_of(spots, [](auto& spot) { return PlaceInspector::ThingAt(spot.at); }) ? nullptr : "can't be taken";
}

const char* RandomDrops::Fault() {
  if (HasLeft() || !thing || !PlaceInspector::IsToBeHad(*thing) || AnimalDock::Holds(thing->AsAnimal())) return nullptr;
  const auto& controller = *LocalSceneManager::Find()->CameraController();
  if (controller.CurrentFloorLevel() != storey) return nullptr;       // the view has followed a friend to another storey
  // Not a fault while the thing moves or isn't usable, as on a ride.
  if (thing->CurrentState() != ObjectState::Active || IsTweened(thing->Component::Owner())) return nullptr;
  if (dynamic_cast<ItemDraggable*>(thing->Parent())) return nullptr;  // a child can find it with the friend or basket that holds it
  return WhatHides(*thing);
}

void RandomDrops::End() {
  if (const char* fault = Fault()) Complain(PlaceInspector::Where(*thing) + " " + fault);
}

}  // namespace QX::Vesk::Core
