#include <malloc.h>

#include <cstdio>
#include <exception>

#include "app/DesktopMenu.h"
#include "app/Game.h"
#include "app/Modules.h"
#include "engine/data/CrashLog.h"
#include "engine/data/Log.h"
#include "engine/platform/FullDisk.h"
#include "engine/platform/LinuxPlatform.h"
#include "game/core/scenes/AuthoredFiles.h"

using engine::Log;

int main(int count, char** arguments) {
  std::string error;
  auto options = Options::Parse(count, arguments, error);
  if (!options) {
    std::fprintf(stderr, "%s\n\n%s", error.c_str(), Options::Help());
    return 2;
  }
  if (options->help) return std::fputs(Options::Help(), stdout), 0;
  // Returns the memory of deleted pictures and films to the system immediately. Otherwise fragmentation costs 70 MB after a few
  // games.
  mallopt(M_MMAP_THRESHOLD, 1 << 20);
  engine::BeReadyForFullDisk();
  engine::CrashLog::Begin();
  try {
    RegisterModules();
    if (options->check) return Game::Check();
    if (options->defaults) return Game::WriteAuthoredFiles();
    // All games write this log. Play scripts have none, as they print their messages.
    if (options->script.empty()) Log::SetFile(engine::LinuxPlatform({.folder = options->data}).SharedFolder() + "log.txt");
    QX::Vesk::Core::AuthoredFiles::BringUpToDate();  // must run before Game starts threads, as it forks this process
    // Comes after BringUpToDate, as players who start the games from the menu may not be allowed to write its files.
    if (options->menu) return DesktopMenu::Toggle();
    return Game(*options).Run();
  } catch (const std::exception& e) {
    Log::Error(std::string("The game can't go on: ") + e.what());
    return engine::CrashLog::ExitCode;
  }
}
