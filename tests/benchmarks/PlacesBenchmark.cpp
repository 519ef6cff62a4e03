/*
 * Times what a player waits for across whole places: trips between them, drawn frames, and reading
 * and writing the save. A trip starts with a request to VeskLoader and then runs the stage until
 * loading has ended. Benchmarks that visit places of several editions select the matching edition
 * before each load. Those for single frames are registered before main, one for each built place.
 */
#include <benchmark/benchmark.h>
#include <epoxy/gl.h>

#include <algorithm>
#include <chrono>
#include <map>

#include "app/Modules.h"
#include "devtools/GameCheck.h"
#include "engine/data/Files.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/platform/Platform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"

using namespace QX::Vesk::Core;

namespace {

/// Measures how long it takes to go from the street into a house and back.
void TripBetweenPlaces(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  engine::Stage stage;
  auto go = [&](int place) {
    VeskLoader::LoadSceneWithId(place);
    stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
  };
  // Starts in the street, so that every round makes the same two trips and the first load is not
  // timed.
  go(10700);
  for (auto _ : state) {
    go(10100);
    go(10700);
  }
}
BENCHMARK(TripBetweenPlaces)->Unit(benchmark::kMillisecond);

/// Measures how long each trip between two places of an edition takes, and reports the longest.
void LongestTrip(benchmark::State& state, const char* edition) {
  using Clock = std::chrono::steady_clock;
  QX::Vesk::RegisterGame();
  engine::Stage stage;
  VeskGameName::SelectEdition(edition);
  auto go = [&](int place) {
    const auto start = Clock::now();
    VeskLoader::LoadSceneWithId(place);
    stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
    return std::chrono::duration<double, std::milli>(Clock::now() - start).count();
  };
  std::vector<int> places = GameCheck::BuiltPlaces();
  // Compares with the selected edition, so this has to follow SelectEdition. At least two places
  // must remain, or there is no trip to report.
  std::erase_if(places, [](int id) { return ItemTypeHelper::GetGame(id) != VeskGameName::GameName(); });
  std::map<std::pair<int, int>, double> trips;  // shortest time of each trip, as other programs may disturb some measurements
  for (auto _ : state)
    for (int from : places)
      for (int to : places) {
        if (from == to) continue;
        // Goes to the start of the trip without recording the time. The recorded times come from
        // go itself, while the time that the library reports for the benchmark includes these
        // trips too.
        go(from);
        const double time = go(to);
        // Enters the time if the trip is new and otherwise returns the stored one. With times of
        // 120, 95 and 110 ms, the entry goes from 120 to 95 and stays there.
        double& best = trips.try_emplace({from, to}, time).first->second;
        best = std::min(best, time);
      }
  // Finds the slowest trip by its best time, so a single disturbed measurement does not decide the
  // result.
  const auto longest = std::ranges::max_element(trips, {}, [](auto& trip) { return trip.second; });
  state.counters["longest ms"] = longest->second;
  state.SetLabel(ItemTypeHelper::GetSceneName(longest->first.first) + " to " + ItemTypeHelper::GetSceneName(longest->first.second));
}
// Three rounds measure each trip three times. The number is fixed because a round is long: 5
// places already mean 20 trips, each with a way to its start.
BENCHMARK_CAPTURE(LongestTrip, Ostrel, "Ostrel")->Iterations(3)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(LongestTrip, Quorra, "Quorra")->Iterations(3)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(LongestTrip, Belvane, "Belvane")->Iterations(3)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(LongestTrip, Lurra, "Lurra")->Iterations(3)->Unit(benchmark::kMillisecond);

/// Measures a step and a drawn frame in each place, with all its things and friends, in the view with which a visit begins.
void FrameOfAPlace(benchmark::State& state, int place) {
  QX::Vesk::RegisterGame();
  engine::Stage::Options options;
  options.drawing = true;
  engine::Stage stage(options);
  VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(place));
  VeskLoader::LoadSceneWithId(place);
  stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
  stage.Run(3);
  engine::Screen::Capture();  // waits until all pictures are sharp
  constexpr int Frames = 30;
  // Counts 30 iterations at once, so the result is still the time of one frame. Waiting for OpenGL
  // only once per batch lets the processor and the graphics overlap, as they do in play.
  while (state.KeepRunningBatch(Frames)) {
    for (int i = 0; i < Frames; ++i) {
      stage.Step();
      engine::DrawEngine::DrawFrame();
      // Hands the commands of this frame over without waiting for them. The glFinish after the
      // batch makes sure that all of their work is counted.
      glFlush();
    }
    glFinish();
  }
  state.counters["drawn"] = engine::DrawEngine::LastFrame().drawn;
}
// Drawing may use several threads, so the processor time is taken from the whole process, and the
// real time decides how long a benchmark runs.
const bool eachPlace = [] {
  for (int place : GameCheck::BuiltPlaces())
    benchmark::RegisterBenchmark(("FrameOfAPlace/" + ItemTypeHelper::GetSceneName(place)).c_str(), FrameOfAPlace, place)
        ->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime()->UseRealTime();
  return true;
}();

/// Visits all places, so that the save contains them.
struct Travelled {
  engine::Stage stage;
  Travelled() {
    QX::Vesk::RegisterGame();
    for (int place : GameCheck::BuiltPlaces()) {
      engine::Loop::Reset();
      VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(place));
      VeskLoader::LoadSceneWithId(place);
      stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30);
      // Saves before the next place is loaded, so that every visit leaves its traces in the save.
      LinkerGameGlobalManager::Instance().TrySaveGameState();
    }
  }
};

// The visits happen once, before the loop. The size of the save is reported as well, since the
// reading time depends on it.
void ReadTheSaveOfTravellers(benchmark::State& state) {
  Travelled family;
  for (auto _ : state) benchmark::DoNotOptimize(SaveDataManager::LoadData(true));
  state.counters["KB"] = double(engine::Files::Read(engine::Platform::Current().SharedFolder() + "savedata.json")->size()) / 1024;
}
BENCHMARK(ReadTheSaveOfTravellers)->Unit(benchmark::kMillisecond);

// Saves the same state again and again from the last place visited, with the records of the others
// already in the save.
void WriteTheSaveOfTravellers(benchmark::State& state) {
  Travelled family;
  for (auto _ : state) LinkerGameGlobalManager::Instance().TrySaveGameState();
}
BENCHMARK(WriteTheSaveOfTravellers)->Unit(benchmark::kMillisecond);

}  // namespace
