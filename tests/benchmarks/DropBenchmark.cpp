/*
 * Times how a thing looks for an area among 300 of them, once when it is dropped and once while it
 * hovers. Both benchmarks build the same Place and call Carry before each measured call, so the
 * thing starts free and at a new random spot. The time of Carry is part of the result.
 */
#include <benchmark/benchmark.h>

#include "app/Modules.h"
#include "common/drag/QXDrag2D.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/Engine.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Loop.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {
namespace {

/// A place of 40 by 20 units with a thing and 300 areas, many of which overlap.
struct Place {
  Place() {
    StartEngine();
    RegisterGame();
    Loop::Reset();
    // The fixed seed gives every run the same areas and the same series of spots, which keeps
    // results comparable.
    Random::Seed(1);
    SceneObject::Create("Camera")->Add<Camera>()->Owner().SetTag("MainCamera");
    auto* room = SceneObject::Create("Room")->Add<SaveableObjectStatic>();
    for (int i = 0; i < 300; ++i) {
      auto* object = SceneObject::Create("Area", &room->Owner());
      object->SetPosition(Anywhere());
      // 300 areas of 3 by 1 units cover 900 square units in a place of 800, so a random spot lies
      // in about one area on average.
      object->Add<BoxCollider2D>()->size = {3, 1};
      room->ownedAreas.push_back(object->Add<ActionAreaAttach>());
    }
    // Comes after the loop, so that the room already knows its areas when it is initialized.
    room->Initialize();
    auto* object = SceneObject::Create("Thing");
    object->Add<BoxCollider2D>();
    object->Add<QXRaycastReceiver>();
    object->Add<QXDrag2D>();
    thing = object->Add<ItemDraggable>();
    thing->Initialize();
  }
  /// Takes the thing from its area and moves it to a random spot.
  void Carry() const {
    // A drop may have attached the thing. Its area has to let go before the thing gets a new
    // parent and position.
    if (auto* area = thing->HoldingArea()) area->InterruptAction(thing);
    thing->Owner().SetParent(nullptr);
    thing->Owner().SetPosition(Anywhere());
  }
  static Vec2 Anywhere() { return {Random::Range(-20.0f, 20.0f), Random::Range(-10.0f, 10.0f)}; }
  ItemDraggable* thing;
};

void DropAmong300Areas(benchmark::State& state) {
  Place place;
  for (auto _ : state) {
    place.Carry();
    place.thing->TryToAttach();
  }
  Loop::Reset();
}
BENCHMARK(DropAmong300Areas)->Unit(benchmark::kMicrosecond);

void HoverAmong300Areas(benchmark::State& state) {
  Place place;
  for (auto _ : state) {
    place.Carry();
    place.thing->TriggerHooverAreas();
  }
  Loop::Reset();
}
BENCHMARK(HoverAmong300Areas)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace QX::Vesk::Core
