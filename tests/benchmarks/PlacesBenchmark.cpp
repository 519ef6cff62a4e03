#include <benchmark/benchmark.h>
#include <epoxy/gl.h>

#include "app/Modules.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VeskLoader.h"

using namespace QX::Vesk::Core;

namespace {

/// All the work between the tap and the playable place, without the pauses for the eye: from the street into the
/// house and back.
void TripBetweenPlaces(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  engine::Stage stage;
  auto go = [&](int place) {
    VeskLoader::LoadSceneWithId(place);
    stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
  };
  go(10700);
  for (auto _ : state) {
    go(10100);
    go(10700);
  }
}
BENCHMARK(TripBetweenPlaces)->Unit(benchmark::kMillisecond);

/// The first home with all its things and friends: a step of the game and the whole picture.
void FrameOfAHome(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  engine::Stage::Options options;
  options.drawing = true;
  engine::Stage stage(options);
  VeskLoader::LoadSceneWithId(10100);
  stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
  stage.Run(3);
  engine::Screen::Capture();  // until all pictures are sharp
  constexpr int Frames = 30;
  while (state.KeepRunningBatch(Frames)) {
    for (int i = 0; i < Frames; ++i) {
      stage.Step();
      engine::DrawEngine::DrawFrame();
      glFlush();
    }
    glFinish();
  }
  state.counters["drawn"] = engine::DrawEngine::LastFrame().drawn;
}
BENCHMARK(FrameOfAHome)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
