#include <cstdio>
#include <exception>

#include "app/Game.h"
#include "app/Modules.h"
#include "engine/data/Check.h"

namespace {
/// The log has told each mistake by then.
int Check() {
  const auto mistakes = engine::CheckAssets();
  std::printf(mistakes.empty() ? "The assets are sound.\n" : "%zu mistakes in the assets\n", mistakes.size());
  return mistakes.empty() ? 0 : 1;
}
}  // namespace

int main(int count, char** arguments) {
  std::string error;
  auto options = Options::Parse(count, arguments, error);
  if (!options) {
    std::fprintf(stderr, "%s\n\n%s", error.c_str(), Options::Help());
    return 2;
  }
  if (options->help) return std::fputs(Options::Help(), stdout), 0;
  try {
    RegisterModules();
    if (options->check) return Check();
    Game game(*options);
    return options->defaults ? game.WriteDefaults() : game.Run();
  } catch (const std::exception& e) {
    std::fprintf(stderr, "The game can't go on: %s\n", e.what());
    return 1;
  }
}
