#include <benchmark/benchmark.h>

#include "engine/play/Stage.h"
#include "game/Module.h"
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

}  // namespace
