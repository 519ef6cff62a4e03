// Before the first benchmark: what is made from the scenes must be there, as at each start of the game. Without the
// places' first saves they would be empty.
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
