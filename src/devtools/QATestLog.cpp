/*
 * Collects log lines while the component is enabled, whether or not a test runs, and writes them
 * to one file when it is disabled. An error also gets its own folder at once, with the lines
 * before it, while its screenshot waits in `wantedScreenshots` until the end of the step.
 */
#include <ctime>

#include "devtools/LogFeed.h"
#include "devtools/QATest.h"
#include "engine/data/Files.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"

// The log and the screenshots of the random player.
namespace QX::Vesk::Core {
namespace {

constexpr size_t LinesBeforeAnError = 7;
constexpr const char* Rule = "----------------------------------------------";

std::tm Now() {
  const std::time_t now = std::time(nullptr);
  std::tm local{};
  localtime_r(&now, &local);
  return local;
}

}  // namespace

void QATest::StartSession() {
  const std::tm now = Now();
  // The C library counts months from 0 and years from 1900. Numbers aren't padded, so minute 5 is
  // written as "5".
  sessionDatePath = std::to_string(now.tm_mday) + "-" + std::to_string(now.tm_mon + 1) + "-" + std::to_string(now.tm_year + 1900) +
                    "-" + std::to_string(now.tm_hour) + ":" + std::to_string(now.tm_min) + "/";
  logs.clear();
}

void QATest::OnEnable() { LogFeed::Add(this, &QATest::HandleLog); }

void QATest::OnDisable() {
  // Comes first, so that errors from the writing below no longer reach HandleLog.
  LogFeed::Remove(this, &QATest::HandleLog);
  TakeScreenshots();
  if (logs.empty()) return;
  std::string text;
  for (auto& line : logs) text += line + "\n";
  Files::Write(folder + qaPath + sessionDatePath + "SessionLog.txt", text);
}

void QATest::HandleLog(const std::string& message, const std::string& stackTrace, Log::Level type) {
  if (type == Log::Level::Error) {
    const std::tm now = Now();
    const std::string dir = qaPath + sessionDatePath + "Error" + std::to_string(errorCounter) + "(" + std::to_string(now.tm_hour) +
                            ":" + std::to_string(now.tm_min) + std::to_string(now.tm_sec) + ")";
    // Taken before the marker lines are added, so that they don't appear in the error's own file.
    const size_t before = logs.size();
    logs.insert(logs.end(), {Rule, "- ERROR (detailed info path : " + dir + "-", Rule});
    std::string text;
    // With 20 earlier lines, this copies 13 to 19; with 3, it copies 0 to 2. The minimum keeps the
    // unsigned subtraction from wrapping around.
    for (size_t i = before - std::min(before, LinesBeforeAnError); i < before; ++i) text += logs[i] + "\n";
    // Raised before the write, so that an error caused by the write gets its own number.
    ++errorCounter;
    text += "\n\n" + message + "\n" + stackTrace + "\n";
    // A failed write is logged as an error, which calls this function again. `writing` then prevents another attempt.
    const bool free = !std::exchange(writing, true);
    if (free && Files::Write(folder + dir + "/Log.txt", text)) wantedScreenshots.push_back(folder + dir + "/Screenshot.png");
    if (free) writing = false;
  }
  logs.push_back(message);
}

void QATest::LateUpdate() { TakeScreenshots(); }

void QATest::TakeScreenshots() {
  // Not done in HandleLog, as an error may be logged in the middle of drawing.
  for (auto& file : std::exchange(wantedScreenshots, {}))
    if (DrawEngine::Running()) SavePng(Screen::Capture(), file);
}

}  // namespace QX::Vesk::Core
