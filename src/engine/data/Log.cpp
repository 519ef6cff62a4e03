/*
 * Passes each message to standard error, the log file and the listeners. One mutex guards the
 * state that all functions share through S(). It isn't recursive, so no function may call Write()
 * while holding it.
 */
#include "engine/data/Log.h"

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <exception>
#include <filesystem>
#include <mutex>
#include <unordered_set>

#include "engine/data/CrashLog.h"

namespace engine {
namespace {

// 2 MiB. Only SetFile() checks it, so a file may grow beyond it during a run.
constexpr std::uintmax_t MaxFileSize = 2 << 20;

struct State {
  std::mutex mutex;
  std::vector<Log::Listener> listeners;
  std::unordered_set<std::string> once;
  std::FILE* file = nullptr;
  bool quiet = false;
};
State& S() {
  static State& state = *new State;  // never destroyed, as others may still log when the program ends
  return state;
}

const char* NameOf(Log::Level level) {
  return level == Log::Level::Error ? "error: " : level == Log::Level::Warning ? "warning: " : "";
}

}  // namespace

void Log::Write(Level level, std::string_view line) {
  auto& s = S();
  std::vector<Listener> listeners;
  {
    std::lock_guard lock(s.mutex);
    // Works on a copy, so a listener that another thread removes now may still receive this line.
    listeners = s.listeners;
    if (!s.quiet) std::fprintf(stderr, "%s%.*s\n", NameOf(level), static_cast<int>(line.size()), line.data());
    if (s.file) {
      const std::time_t now = std::time(nullptr);
      std::tm local;
      char time[32];
      std::strftime(time, sizeof time, "%F %T", localtime_r(&now, &local));
      std::fprintf(s.file, "%s %s%.*s\n", time, NameOf(level), static_cast<int>(line.size()), line.data());
      // Flushed after each line, so that the last messages aren't lost if the program crashes.
      std::fflush(s.file);
    }
  }
  for (auto listener : listeners) listener(level, line);  // called without the lock, as a listener may log, too
}

void Log::Once(Level level, std::string_view line) {
  {
    auto& s = S();
    std::lock_guard lock(s.mutex);
    // emplace() reports whether the text is new. The lock ends with this block, because Write()
    // takes it again.
    if (!s.once.emplace(line).second) return;
  }
  Write(level, line);
}

void Log::AddListener(Listener listener) {
  std::lock_guard lock(S().mutex);
  S().listeners.push_back(listener);
}

void Log::RemoveListener(Listener listener) {
  std::lock_guard lock(S().mutex);
  std::erase(S().listeners, listener);
}

void Log::SetQuiet(bool quiet) {
  std::lock_guard lock(S().mutex);
  S().quiet = quiet;
}

void Log::SetFile(const std::string& path) {
  auto& s = S();
  std::lock_guard lock(s.mutex);
  CrashLog::SetFile(path);
  if (s.file) std::fclose(s.file);
  // Needed before the return below, as Write() would otherwise use the closed file.
  s.file = nullptr;
  if (path.empty()) return;
  // Keeps the messages of earlier runs. A file that is too large is renamed, and replaces the one that was renamed before.
  std::error_code error;
  const auto size = std::filesystem::file_size(path, error);
  // If renaming fails, the messages are simply added to the large file.
  if (!error && size > MaxFileSize) std::filesystem::rename(path, path + ".old", error);
  s.file = std::fopen(path.c_str(), "a");
}

void Log::Forget() {
  std::lock_guard lock(S().mutex);
  S().once.clear();
}

std::string Log::Caught() {
  try { throw; }
  catch (const std::exception& e) { return e.what(); }
  catch (...) { return "unknown exception"; }
}

}  // namespace engine
