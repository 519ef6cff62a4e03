#include <benchmark/benchmark.h>

#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "common/touch/QXRaycastCamera.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/Engine.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/Input.h"
#include "engine/time/Loop.h"

namespace QXCommon {
namespace {

struct InFront : Component, IQXRaycastReceiverSortingProxy {
  NAMED(InFront, Component, "InFront")
 public:
  int order = 0;
  int GetSortingLayerValue() override { return 0; }
  int GetOrderInLayer() override { return order; }
};

constexpr int Fingers = 16;
constexpr float Width = 1280, Height = 720;

Vec2 Wander(int finger, int step) {
  const float t = step * 0.05f + finger;
  return {Width * (0.5f + 0.45f * std::sin(t)), Height * (0.5f + 0.45f * std::cos(t * 0.7f + finger))};
}

/// Whole steps of the game while 16 fingers move over 500 receivers that overlap.
void SixteenFingersOver500Receivers(benchmark::State& state) {
  StartEngine();
  Loop::Reset();
  Random::Seed(1);
  auto* eye = SceneObject::Create("Camera");
  eye->SetPosition(Vec3{0, 0, -10});
  eye->Add<Camera>();
  eye->Add<QXRaycastCamera>()->raycastMode = QXRaycastMode::Raycast2DSorted;
  for (int i = 0; i < 500; ++i) {
    auto* o = SceneObject::Create("thing");
    o->SetPosition(Vec3{Random::Range(-9.0f, 9.0f), Random::Range(-5.0f, 5.0f)});
    o->Add<BoxCollider2D>()->size = {1.5f, 1.5f};
    o->Add<QXRaycastReceiver>();
    o->Add<InFront>()->order = i;
  }
  int step = 0;
  for (int f = 0; f < Fingers; ++f) Input::Finger(f, TouchPhase::Began, Wander(f, step));
  Loop::Step();
  for (auto _ : state) {
    ++step;
    for (int f = 0; f < Fingers; ++f) Input::Finger(f, TouchPhase::Moved, Wander(f, step));
    Loop::Step();
  }
  Loop::Reset();
}
BENCHMARK(SixteenFingersOver500Receivers)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace QXCommon
