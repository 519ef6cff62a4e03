/*
 * Passes log lines on to the feed's listeners, with the call stack taken at the time of logging.
 */
#include "devtools/LogFeed.h"

#include <thread>

#include "engine/data/CallStack.h"

namespace QXCommon {
namespace {

std::thread::id mainThread;

}  // namespace

void LogFeed::Open() {
  mainThread = std::this_thread::get_id();
  // Add calls Open each time, so the old registration is removed first to avoid handling lines
  // twice.
  Log::RemoveListener(&HandleLine);
  Log::AddListener(&HandleLine);
}
void LogFeed::Close() { Log::RemoveListener(&HandleLine); }

void LogFeed::HandleLine(Log::Level level, std::string_view line) {
  if (std::this_thread::get_id() == mainThread) lines(std::string(line), engine::CallStack::Take(1).Text(), level);
}

}  // namespace QXCommon
