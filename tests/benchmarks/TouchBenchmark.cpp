/*
 * Times dragging with many fingers at once over a crowd of overlapping receivers. The scene is
 * made by hand: a camera that casts rays, a plane to drag on, and things whose order decides which
 * one lies in front. Fingers are fed to Input, and the next Loop::Step handles them. The touches
 * begin before the timed loop, which then only moves them.
 */
#include <benchmark/benchmark.h>

#include <algorithm>

#include "common/drag/QXDrag2D.h"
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

// Gives a receiver its place in the sorted raycast without a picture. The layer is the same for
// all, so order alone tells overlapping things apart.
struct InFront : Component, IQXRaycastReceiverSortingProxy {
  NAMED(InFront, Component, "InFront")
 public:
  int order = 0;
  int GetSortingLayerValue() override { return 0; }
  int GetOrderInLayer() override { return order; }
};

constexpr int Fingers = 16;
constexpr float Width = 1280, Height = 720;

/// Returns the position of a finger in pixels. The fingers begin so far apart that each finds a thing of its own.
Vec2 Wander(int finger, int step) {
  // The fingers start on a grid of four by four. Finger 5 has column 1 and row 1, so it starts at
  // (0.4 * 1280, 0.4 * 720) = (512, 288).
  const Vec2 from{Width * (0.2f + finger % 4 * 0.2f), Height * (0.2f + finger / 4 * 0.2f)};
  // Both sines are 0 at step 0, so the fingers begin exactly on the grid. Later they swing by up
  // to 200 and 120 pixels, which keeps them on the screen: x stays within 56 to 1224 and y within
  // 24 to 696.
  return from + Vec2{std::sin(step * 0.05f) * 200, std::sin(step * (0.03f + finger * 0.002f)) * 120};
}

/// Measures steps of the game while 16 fingers drag 16 of 500 overlapping things.
void SixteenFingersDragAmong500Receivers(benchmark::State& state) {
  StartEngine();
  Loop::Reset();
  // A fixed seed puts the things at the same spots in each run, so that results can be compared.
  Random::Seed(1);
  auto* eye = SceneObject::Create("Camera");
  eye->SetPosition(Vec3{0, 0, -10});
  eye->Add<Camera>();
  eye->Add<QXRaycastCamera>()->raycastMode = QXRaycastMode::Raycast2DSorted;
  auto* plane = SceneObject::Create("Plane")->Add<QXPlane>();
  std::vector<QXDrag2D*> drags;
  for (int i = 0; i < 500; ++i) {
    auto* o = SceneObject::Create("thing");
    o->SetPosition(Vec3{Random::Range(-9.0f, 9.0f), Random::Range(-5.0f, 5.0f)});
    o->Add<BoxCollider2D>()->size = {1.5f, 1.5f};
    o->Add<QXRaycastReceiver>();
    o->Add<InFront>()->order = i;
    auto* drag = drags.emplace_back(o->Add<QXDrag2D>());
    drag->settings.moveSpeed = 3;
    drag->dragAreaController.fallbackPlane = plane;
    drag->dragAreaController.dragOnPlane = true;
  }
  int step = 0;
  for (int f = 0; f < Fingers; ++f) Input::Finger(f, TouchPhase::Began, Wander(f, step));
  Loop::Step();
  // Guards against timing a scene in which some fingers caught nothing. After the error the timed
  // loop doesn't run.
  if (std::ranges::count_if(drags, &QXDrag::IsDragging) != Fingers) state.SkipWithError("not every finger drags");
  for (auto _ : state) {
    ++step;
    for (int f = 0; f < Fingers; ++f) Input::Finger(f, TouchPhase::Moved, Wander(f, step));
    Loop::Step();
  }
  Loop::Reset();
}
BENCHMARK(SixteenFingersDragAmong500Receivers)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace QXCommon
