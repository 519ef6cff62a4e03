/*
 * Times how fast the physics finds the colliders at a point, among circles, boxes and polygons in
 * equal shares. The two variants differ in whether colliders have moved since the last queries,
 * which shows what such movement costs the search.
 */
#include <benchmark/benchmark.h>

#include "engine/Engine.h"
#include "engine/math/Random.h"
#include "engine/physics/Physics2D.h"
#include "engine/time/Loop.h"

namespace engine {
namespace {

/// Measures ten queries among 2,000 colliders of three kinds. With `moving`, half of the colliders move before that.
void PointQuery(benchmark::State& state, bool moving) {
  StartEngine();
  Loop::Reset();
  // The fixed seed gives both variants the same arrangement.
  Random::Seed(1);
  std::vector<SceneObject*> objects;
  for (int i = 0; i < 2000; ++i) {
    auto* o = SceneObject::Create("thing");
    o->SetPosition(Vec3{Random::Range(-50.0f, 50.0f), Random::Range(-10.0f, 10.0f)});
    if (i % 3 == 0) o->Add<CircleCollider2D>();
    else if (i % 3 == 1) o->Add<BoxCollider2D>();
    else o->Add<PolygonCollider2D>()->points = {{-1, 0}, {0, -1}, {1, 0}, {0.5f, 1}, {0, 0.5f}, {-0.5f, 1}};
    objects.push_back(o);
  }
  int found = 0;
  for (auto _ : state) {
    if (moving) {
      state.PauseTiming();
      // Moves every second object a little. The movement itself is not timed, only its effect on
      // the queries.
      for (size_t i = 0; i < objects.size(); i += 2) objects[i]->Move({0.01f, 0});
      state.ResumeTiming();
    }
    // The ten points lie 8 units apart on the line y = 0, from x = -40 to x = 32.
    for (int i = 0; i < 10; ++i) found += Physics2D::PointQueryAll({i * 8.0f - 40, 0}).size();
  }
  benchmark::DoNotOptimize(found);
  // Ten queries per round count as ten items, so the reported rate is in queries, not rounds.
  state.SetItemsProcessed(state.iterations() * 10);
  Loop::Reset();
}
BENCHMARK_CAPTURE(PointQuery, TenWhileHalfMove, true);
BENCHMARK_CAPTURE(PointQuery, TenWhileAllRest, false);

}  // namespace
}  // namespace engine
