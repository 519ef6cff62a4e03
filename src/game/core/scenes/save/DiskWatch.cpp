#include "game/core/scenes/save/DiskWatch.h"

#include <chrono>
#include <cstdlib>

#include "engine/data/CrashLog.h"
#include "engine/data/Log.h"

namespace QX::Vesk::Core {
namespace {

[[noreturn]] void GiveUp() {
  // Logs on another thread, as the log may be on the disk that hangs.
  std::thread([] { engine::Log::Error("The disk hasn't answered for half a minute, so the game ends. What was played last isn't saved."); }).detach();
  std::this_thread::sleep_for(std::chrono::seconds(1));
  std::_Exit(engine::CrashLog::ExitCode);
}

}  // namespace

DiskWatch::DiskWatch() : clock([this] {
  std::unique_lock lock(mutex);
  if (!over.wait_for(lock, std::chrono::duration<double>(patience), [this] { return isOver; })) GiveUp();
}) {}

DiskWatch::~DiskWatch() {
  {
    const std::lock_guard lock(mutex);
    isOver = true;
  }
  over.notify_one();
  clock.join();
}

}  // namespace QX::Vesk::Core
