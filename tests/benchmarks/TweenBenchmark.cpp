/*
 * Times the tween engine with 10,000 objects. The first two benchmarks start one endlessly
 * repeated tween on each object and leave the timed updates to StepTweens. The last one measures
 * replacing a single tween while others run.
 */
#include <benchmark/benchmark.h>

#include <vector>

#include "engine/play/Stage.h"
#include "engine/time/Tween.h"
#include "engine/time/TweenEngine.h"

using namespace engine;

namespace {

constexpr int Count = 10000;

std::vector<SceneObject*> MakeObjects(Stage& stage) {
  std::vector<SceneObject*> objects;
  for (int i = 0; i < Count; ++i) objects.push_back(stage.Add("Object"));
  return objects;
}

// Counts one item for each object and update, so the rate reported is tweens per second. This
// holds only while each object has one tween that doesn't end, hence the loop count of -1 in the
// callers.
void StepTweens(benchmark::State& state) {
  for (auto _ : state) TweenEngine::Update();
  state.SetItemsProcessed(state.iterations() * Count);
}

void Moves(benchmark::State& state) {
  Stage stage;
  for (auto* o : MakeObjects(stage)) tween::Move(o, {3, 4}, 1).SetLoops(-1, LoopKind::Yoyo);
  StepTweens(state);
}

/// Measures moves, turns, fades and sequences with callbacks, as in a real place.
void Mixed(benchmark::State& state) {
  Stage stage;
  std::vector<float> alphas(Count);
  int i = 0, calls = 0;
  for (auto* o : MakeObjects(stage)) {
    Tween t;
    // The objects take turns, which gives 2,500 tweens of each kind.
    switch (i % 4) {
      case 0: t = tween::MoveLocalY(o, 1, 0.5f); break;
      case 1: t = tween::TurnLocal(o, 30, 0.5f).SetEase(Ease::InOutSine); break;
      // The index is captured by value, since i changes with each object. The vector is captured
      // by reference and must keep its size and outlive the updates.
      case 2: t = tween::Value([&alphas, i] { return alphas[i]; }, [&alphas, i](float v) { alphas[i] = v; }, 1, 0.5f); break;
      default: t = Sequence::Create().Append(tween::Scale(o, 1.2f, 0.3f)).Append(tween::Scale(o, 1, 0.3f));
    }
    t.SetLoops(-1, LoopKind::Yoyo).OnStepComplete([&calls] { ++calls; });
    ++i;
  }
  StepTweens(state);
}

/// Measures killing and starting a tween of one object, as each touch does.
void StartAndKillByTarget(benchmark::State& state) {
  Stage stage;
  const auto objects = MakeObjects(stage);
  for (int i = 0; i < 500; ++i) tween::Move(objects[i], {3, 4}, 1).SetLoops(-1);
  // The last object has no tween of its own yet, as only the first 500 got one. The first Kill
  // therefore finds nothing, and each later one removes the Scale of the iteration before, so the
  // number of tweens doesn't grow.
  SceneObject* held = objects.back();
  for (auto _ : state) {
    tween::Kill(held);
    tween::Scale(held, 1.16f, 0.2f);
    TweenEngine::Update();
  }
}

}  // namespace

BENCHMARK(Moves)->Unit(benchmark::kMillisecond);
BENCHMARK(Mixed)->Unit(benchmark::kMillisecond);
BENCHMARK(StartAndKillByTarget)->Unit(benchmark::kMicrosecond);
