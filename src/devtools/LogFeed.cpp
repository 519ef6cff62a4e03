#include "devtools/LogFeed.h"

#include <execinfo.h>

#include <cstdlib>
#include <thread>

namespace QXCommon {
namespace {

std::thread::id mainThread;

std::string CallStack() {
  constexpr int own = 2;  // calls of the feed
  void* calls[64];
  const int count = backtrace(calls, std::size(calls));
  char** names = backtrace_symbols(calls, count);
  std::string text;
  for (int i = own; names && i < count; ++i) text += std::string(names[i]) + "\n";
  std::free(names);
  return text;
}

}  // namespace

void LogFeed::Open() {
  mainThread = std::this_thread::get_id();
  Log::RemoveListener(&Hear);
  Log::AddListener(&Hear);
}
void LogFeed::Close() { Log::RemoveListener(&Hear); }

void LogFeed::Hear(Log::Level level, std::string_view line) {
  if (std::this_thread::get_id() == mainThread) lines(std::string(line), CallStack(), level);
}

}  // namespace QXCommon
