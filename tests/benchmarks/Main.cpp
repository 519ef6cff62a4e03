// Runs all benchmarks. First generates the files that the game makes from its scenes, as all places would be empty without them.
#include <benchmark/benchmark.h>

#include "app/Modules.h"
#include "engine/Engine.h"
#include "game/core/scenes/AuthoredFiles.h"

int main(int count, char** arguments) {
  benchmark::Initialize(&count, arguments);
  if (benchmark::ReportUnrecognizedArguments(count, arguments)) return 1;
  engine::StartEngine();
  QX::Vesk::RegisterGame();
  QX::Vesk::Core::AuthoredFiles::BringUpToDate();
  benchmark::RunSpecifiedBenchmarks();
}
