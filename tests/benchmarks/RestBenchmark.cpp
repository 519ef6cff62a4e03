#include <benchmark/benchmark.h>
#include <epoxy/gl.h>
#include <time.h>

#include <algorithm>
#include <cstdlib>

#include "app/Modules.h"
#include "devtools/GameCheck.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

using namespace QX::Vesk::Core;

namespace {

constexpr int House1 = 10100;
// Frames of a measurement. One of them paints everything anew: the game does that every 90 frames.
constexpr int Frames = 90;

/// Returns the processor time of all threads, in milliseconds. Other programs hardly change it.
double Spent() {
  timespec time;
  clock_gettime(CLOCK_PROCESS_CPUTIME_ID, &time);
  return time.tv_sec * 1e3 + time.tv_nsec * 1e-6;
}

struct Resting {
  engine::Stage stage{{.drawing = true}};
  explicit Resting(int place) {
    QX::Vesk::RegisterGame();
    VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(place));
    VeskLoader::LoadSceneWithId(place);
    stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
    stage.Run(5);
    engine::Screen::Capture();  // waits until all pictures are sharp
  }
  /// Returns the processor time of a frame, in milliseconds: the best of several measurements. With `whole`, the view moves, so
  /// that everything must be painted.
  double Frame(int times, bool whole) {
    double least = 1e9;
    for (int time = 0; time < times; ++time) {
      const double begin = Spent();
      for (int i = 0; i < Frames; ++i) {
        stage.Step();
        if (whole) engine::Camera::Main()->Owner().Move({i % 2 ? 0.01f : -0.01f, 0, 0});
        engine::DrawEngine::DrawFrame();
        glFinish();
      }
      least = std::min(least, (Spent() - begin) / Frames);
    }
    return least;
  }
};

/// Measures the processor time of a frame in a place that nobody touches. The counter `share` compares it with a frame of House1 in
/// which everything is painted.
void PlaceAtRest(benchmark::State& state, int place) {
  static const double whole = Resting(House1).Frame(5, true);
  Resting resting(place);
  double least = 1e9;
  for (auto _ : state) {
    least = std::min(least, resting.Frame(5, false));
    state.SetIterationTime(least / 1e3);
  }
  state.counters["share"] = least / whole;
}
const bool eachPlace = [] {
  for (int place : GameCheck::BuiltPlaces())
    benchmark::RegisterBenchmark(("PlaceAtRest/" + ItemTypeHelper::GetSceneName(place)).c_str(), PlaceAtRest, place)
        ->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);
  return true;
}();

}  // namespace
