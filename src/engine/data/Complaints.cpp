/*
 * Hands each log line to the living Complaints objects whose level it reaches. They share one
 * listener, which the first object adds and the last one removes. The mutex guards the list and
 * the collected lines.
 */
#include "engine/data/Complaints.h"

#include <mutex>
#include <utility>

namespace engine {
namespace {
std::mutex mutex;
std::vector<Complaints*> listening;
}  // namespace

Complaints::Complaints(Log::Level from) : from(from) {
  std::lock_guard lock(mutex);
  if (listening.empty()) Log::AddListener(&HandleLine);
  listening.push_back(this);
}

Complaints::~Complaints() {
  std::lock_guard lock(mutex);
  std::erase(listening, this);
  if (listening.empty()) Log::RemoveListener(&HandleLine);
}

void Complaints::HandleLine(Log::Level level, std::string_view line) {
  std::lock_guard lock(mutex);
  for (auto* one : listening) if (level >= one->from) one->lines.emplace_back(line);
}

std::vector<std::string> Complaints::Take() {
  std::lock_guard lock(mutex);
  return std::exchange(lines, {});
}

}  // namespace engine
