/*
 * Checks when the logger writes and what its lines look like. Owners switch it on by name, and it
 * stays on until the last of them has left. A listener at the engine's log collects the lines, and
 * `Take` empties that collection, so a check covers just what was written since the previous one.
 */
#include "common/logging/QXLogger.h"

#include <gtest/gtest.h>

#include "engine/data/Log.h"
#include "engine/play/Stage.h"

namespace {

std::vector<std::string> lines;
void HandleLine(engine::Log::Level, std::string_view line) { lines.emplace_back(line); }
std::string Take() {
  std::string all;
  for (auto& l : std::exchange(lines, {})) all += l + "\n";
  return all;
}

TEST(QXLoggerTest, TheLoggerIsOnWhileItHasAnOwner) {
  engine::Stage stage;
  engine::Log::AddListener(&HandleLine);
  const std::string own = "<color=green>QXLogger</color>: ";
  EXPECT_TRUE(QXLogger::IsEnabled());
  QXLogger::LogError("Shop", "closed", stage.Add("Door"));
  EXPECT_EQ(Take(), "Shop: closed (/Door)\n");

  QXLogger::Enable("");
  EXPECT_EQ(Take(), "");
  QXLogger::Enable("QX.Base.A");
  // Enabling an owner twice counts once, so a single `Disable` is enough to remove it. The
  // messages show only the part after the last dot, here A.
  QXLogger::Enable("QX.Base.A");
  QXLogger::Enable("B");
  Take();
  QXLogger::Disable("QX.Base.A");
  EXPECT_EQ(Take(), own + "Logger disabled by A, remaining owners: B, \n");
  EXPECT_TRUE(QXLogger::IsEnabled());
  QXLogger::Disable("B");
  EXPECT_EQ(Take(), own + "Logger disabled by B, remaining owners: \n");
  // With no owner left, messages and warnings are dropped, and so is the report about disabling B
  // again. Errors and exceptions are still written.
  QXLogger::Log("Shop", "open");
  QXLogger::LogWarning("Shop", "closes soon");
  QXLogger::Disable("B");
  EXPECT_EQ(Take(), "");
  QXLogger::LogError("Shop", "closed");
  QXLogger::LogException(std::runtime_error("broken"));
  EXPECT_EQ(Take(), "Shop: closed\nbroken\n");

  QXLogger::Enable("B");
  QXLogger::LogException(std::runtime_error("broken"));
  EXPECT_EQ(Take(), own + "Logger enabled by B\nbroken\n");
  // The engine's log would otherwise keep calling the listener after this test.
  engine::Log::RemoveListener(&HandleLine);
}

}  // namespace
