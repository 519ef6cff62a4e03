/*
 * Keeps a bounded queue of reported log lines, each with the call stack of its origin, and hands
 * out copies to readers. One mutex guards both the queue and the running total, since lines may
 * arrive on any thread. Nothing is kept until Listen has registered the handler.
 */
#include "QXBase/console/LogHistory.h"

#include <algorithm>
#include <deque>
#include <mutex>

namespace QX::Base {
namespace {

std::mutex mutex;
std::deque<LogHistory::Line> lines;
long long count = 0;

void HandleLine(Log::Level level, std::string_view line) {
  std::lock_guard lock(mutex);
  lines.push_back({level, std::string(line), engine::CallStack::Take(1)});
  if (lines.size() > LogHistory::MaxLines) lines.pop_front();
  ++count;
}

}  // namespace

void LogHistory::Listen() {
  // Removing the handler first keeps a repeated call from registering it twice.
  Log::RemoveListener(&HandleLine);
  Log::AddListener(&HandleLine);
}

std::vector<LogHistory::Line> LogHistory::Latest(int wanted) {
  std::lock_guard lock(mutex);
  // With 20 lines kept and 50 wanted, the smaller number counts and the copy starts at the oldest
  // line.
  return {lines.end() - std::min<long>(wanted, long(lines.size())), lines.end()};
}

long long LogHistory::Count() {
  std::lock_guard lock(mutex);
  return count;
}

std::string LogHistory::Text() {
  std::string text;
  // Latest returns a copy, so the mutex is free again while the call stacks are turned into text.
  for (auto& line : Latest(MaxLines)) text += line.text + "\n" + line.calls.Text() + "\n";
  return text;
}

}  // namespace QX::Base
