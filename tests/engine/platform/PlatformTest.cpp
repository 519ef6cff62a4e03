/*
 * Checks three separate things: which addresses the platform agrees to open, where it puts its
 * folders, and how names of system languages are read. The folder test changes environment
 * variables of the whole process, so the order of setting them, asking for folders and cleaning up
 * matters.
 */
#include "engine/platform/Platform.h"

#include <gtest/gtest.h>
#include <stdlib.h>

#include <filesystem>

#include "engine/platform/HeadlessPlatform.h"
#include "engine/platform/Locale.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

TEST(PlatformTest, OnlyWebAndMailAddressesAreOpened) {
  for (auto good : {"https://example.org/a?b=c", "http://example.org", "mailto:kim@example.org"})
    EXPECT_TRUE(Platform::MayOpen(good)) << good;
  for (auto bad : {"", "https://", "file:///etc/passwd", "javascript:alert(1)", "--help", "/bin/sh",
                   "https://example.org/a b", "https://example.org/\n"})
    EXPECT_FALSE(Platform::MayOpen(bad)) << bad;
}

TEST(PlatformTest, FoldersFollowTheUsersSettings) {
  Stage stage;  // provides an empty folder
  const std::string home = stage.DataFolder();
  const std::string homeBefore = getenv("HOME") ? getenv("HOME") : "/";
  setenv("HOME", home.c_str(), 1);
  setenv("XDG_DATA_HOME", (home + "/data").c_str(), 1);
  // A relative path is ignored, so the cache falls back to .cache in the home folder.
  setenv("XDG_CACHE_HOME", "not/absolute", 1);

  // Each edition has its own data folder, but both have the same shared folder and device ID.
  HeadlessPlatform first({.edition = "ostrel"}), second({.edition = "quorra"});
  EXPECT_EQ(first.DataFolder(), home + "/data/org.vesk.ostrel/");
  EXPECT_EQ(first.CacheFolder(), home + "/.cache/org.vesk.ostrel/");
  EXPECT_TRUE(std::filesystem::is_directory(first.DataFolder()));
  EXPECT_NE(first.DataFolder(), second.DataFolder());
  EXPECT_EQ(first.SharedFolder(), second.SharedFolder());
  EXPECT_EQ(first.DeviceId(), second.DeviceId());
  EXPECT_EQ(first.DeviceId().size(), 32u);

  unsetenv("XDG_DATA_HOME");
  unsetenv("XDG_CACHE_HOME");
  setenv("HOME", homeBefore.c_str(), 1);
}

TEST(PlatformTest, LanguagesIncludeTheirScriptIfNeeded) {
  // Chinese gets its script from the country, CN or TW, and Serbian from the suffix after the @. A
  // suffix that names no script, such as valencia, is dropped.
  const struct { const char *name, *language, *country; } cases[]{
      {"de_DE.UTF-8", "de", "DE"}, {"en", "en", ""}, {"C.UTF-8", "en", ""}, {"POSIX", "en", ""}, {"", "en", ""},
      {"zh_CN", "zh-Hans", "CN"}, {"zh_TW.UTF-8", "zh-Hant", "TW"}, {"sr_RS@latin", "sr-Latn", "RS"},
      {"ca_ES.UTF-8@valencia", "ca", "ES"}};
  for (auto& c : cases) {
    const Locale locale = Locale::Parse(c.name);
    EXPECT_EQ(locale.language, c.language) << c.name;
    EXPECT_EQ(locale.country, c.country) << c.name;
  }
}

}  // namespace
}  // namespace engine
