#include <cstdio>
#include <exception>

#include "app/Game.h"
#include "app/Modules.h"
#if __has_include("engine/data/Check.h")
#include "engine/data/Check.h"
#endif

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
    return Game(*options).Run();
  } catch (const std::exception& e) {
    std::fprintf(stderr, "The game can't go on: %s\n", e.what());
    return 1;
  }
}
