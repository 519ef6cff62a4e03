/*
 * Exercises the cache on disk through its one shared instance: writing files, finding them under
 * different spellings of a name, refusing names that lead elsewhere, and deleting files that
 * weren't used for long. The fixture runs the game's loop where an answer arrives later, and its
 * restarts make the next checks depend on what was kept on the disk and in the preferences. The
 * last test covers the conversion of dates to text and back.
 */
#include "QXBase/caching/QXBaseCacher.h"

#include <gmock/gmock.h>

#include <filesystem>

#include "../RealTime.h"
#include "QXBase/caching/DateText.h"
#include "app/Modules.h"
#include "engine/data/Files.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

using namespace QX::Base;
using testing::ElementsAre;

namespace {

struct CacherTest : testing::Test {
  CacherTest() { QX::Vesk::RegisterGame(); }
  static QXBaseCacher& Cache() { return QXBaseCacher::Instance(); }
  // A refused read ends the wait at once and gives an empty result. Otherwise the loop runs until
  // the callback has set `done`. The callback has to come after ReadFromCache returns, since
  // initialising `done` overwrites an earlier value.
  std::optional<std::string> Read(const std::string& key, const std::string& name) {
    std::optional<std::string> read;
    bool done = !Cache().ReadFromCache(key, name, [&](auto& bytes) { read = bytes; done = true; });
    EXPECT_TRUE(RunUntilHeard(stage, [&] { return done; }));
    return read;
  }
  /// Restarts the game, with or without a pause before.
  void Restart(bool withPause = true) {
    if (withPause) {
      // One frame passes between the pause and the reset, so that work which is done on pausing
      // can still run.
      Loop::SetPaused(true);
      stage.Step();
    }
    Loop::Reset();
  }
  /// Returns the names of the cache's files on the disk.
  static std::vector<std::string> OnDisk(const std::string& key) { return Files::List(QXBaseCacher::GetCachePath(key)); }

  Stage stage;
};

TEST_F(CacherTest, FilesAreFoundByTheirWebNames) {
  // The length is given because the text starts with a null byte, which would otherwise end it at
  // once.
  const std::string bytes("\0\xff picture", 10);
  EXPECT_TRUE(Cache().WriteToCache("QXNews", "icon%20one.png", bytes));
  EXPECT_TRUE(Cache().WriteToCache("QXNews", "100%25+x", "x"));
  // The first pass checks the running game, the second one a game restarted after a pause. The
  // restart without a pause comes before the checks below the loop.
  for (const bool pause : {true, false}) {
    // "icon%20one.png" and "icon+one.png" both stand for "icon one.png", so either finds the same
    // file.
    EXPECT_EQ(Read("QXNews", "icon+one.png"), bytes);
    EXPECT_TRUE(Cache().IsCached("QXNews", "100%25%20x"));
    EXPECT_FALSE(Cache().IsCached("QXOther", "icon%20one.png"));
    Restart(pause);
  }
  EXPECT_THAT(OnDisk("QXNews"), ElementsAre("100% x.qxc", "icon one.png.qxc"));
  // The file vanishes without the cache's knowledge, so a remembered name alone mustn't count as
  // cached.
  std::filesystem::remove(QXBaseCacher::GetCacheFilePath("QXNews", "icon%20one.png"));
  EXPECT_FALSE(Cache().IsCached("QXNews", "icon%20one.png"));
  Cache().ClearCache("QXNews");
  EXPECT_THAT(OnDisk("QXNews"), ElementsAre());
}

TEST_F(CacherTest, NamesCannotLeaveTheCacheFolder) {
  // Creates the cache before the folder is listed, so that files from its start aren't taken for a
  // difference later.
  Cache();
  const std::string folder = Platform::Current().DataFolder();
  const auto before = Files::List(folder);
  // Names must be checked after decoding: "%2F" is a slash, "%5C" a backslash, "%2e" a dot and
  // "%00" a null byte.
  for (const std::string name : {"..%2F..%2Fx", "..", "%2e%2e", "a%2Fb", "a/b", "..%5Cx", "x%00y", ""})
    EXPECT_FALSE(Cache().WriteToCache("QXNews", name, "x")) << name;
  for (const std::string key : {"..", ".", "../x", "/tmp", ""}) EXPECT_FALSE(Cache().WriteToCache(key, "x", "x")) << key;
  EXPECT_EQ(Files::List(folder), before);
}

TEST_F(CacherTest, FilesUnusedForTwoWeeksAreDeleted) {
  for (auto* name : {"old", "read", "new"}) Cache().WriteToCache("QXNews", name, name);
  std::filesystem::create_directories(QXBaseCacher::GetCacheRootPath() + "/Empty");
  const auto ago = [](int days) { return "\"" + DateText(std::chrono::system_clock::now() - std::chrono::hours(24 * days)) + "\""; };
  Restart();
  // The folder ".." is outside the cache. Nothing may be deleted there.
  const std::string outside = QXBaseCacher::GetCacheRootPath() + "/../x.qxc";
  Files::Write(outside, "x");
  // The list must be replaced before the first use of the cache after the restart. 15 and 13 days
  // lie on both sides of the limit of 14, and "new" has no entry at all but is kept.
  Preferences::Set(QXBaseCacherRegistry::GetPrefsKey(), R"({"QXNews": {"old": )" + ago(15) + R"(, "read": )" + ago(13) + R"(}, "..": {"x": )" + ago(15) + "}}");
  EXPECT_FALSE(Cache().IsCached("QXNews", "old"));
  EXPECT_TRUE(Cache().IsCached("QXNews", "read") && Cache().IsCached("QXNews", "new"));
  EXPECT_THAT(OnDisk("QXNews"), ElementsAre("new.qxc", "read.qxc"));
  EXPECT_FALSE(Files::Exists(QXBaseCacher::GetCacheRootPath() + "/Empty"));
  EXPECT_TRUE(Files::Exists(outside));

  Restart();
  Preferences::Set(QXBaseCacherRegistry::GetPrefsKey(), "{\"QXNews\": [");
  EXPECT_TRUE(Cache().IsCached("QXNews", "read")) << "a broken list should be created again from the files";
}

TEST(DateTextTest, DatesAreReadWithTheirTimeZones) {
  const auto now = std::chrono::system_clock::now();
  // The text may hold fewer digits than the clock, so a difference below a microsecond is
  // accepted.
  EXPECT_LT(std::chrono::abs(*ParseDate(DateText(now)) - now), std::chrono::microseconds(1));
  // An offset is subtracted to get UTC: 10:20 at +02:30 is 07:50, and below, 10:20 at -01:00 is
  // 11:20.
  EXPECT_EQ(ParseDate("2024-05-01T10:20:30.5000000+02:30"), ParseDate("2024-05-01T07:50:30.5Z"));
  EXPECT_EQ(ParseDate("2024-05-01T10:20:30-01:00"), ParseDate("2024-05-01T11:20:30Z"));
  EXPECT_FALSE(ParseDate("yesterday") || ParseDate("2024-05-01T10:20:30+x"));
}

}  // namespace
