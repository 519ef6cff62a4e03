/*
 * Calls DesktopMenu::Toggle three times in a temporary data folder: a missing entry is created, an
 * entry with another path is rewritten, and a current one is removed. The calls build on each
 * other, so their order matters.
 */
#include "app/DesktopMenu.h"

#include <gtest/gtest.h>
#include <stdlib.h>

#include <filesystem>

#include "engine/data/Files.h"
#include "engine/play/Stage.h"

namespace {

using engine::Files;

TEST(DesktopMenuTest, EntriesOfAMovedFolderAreRepaired) {
  const engine::Stage stage;
  std::string folder = (std::filesystem::temp_directory_path() / "vesk-menu-XXXXXX").string();
  mkdtemp(folder.data());
  const std::string entry = folder + "/applications/org.vesk.lurra.desktop";
  setenv("XDG_DATA_HOME", folder.c_str(), 1);
  EXPECT_EQ(DesktopMenu::Toggle(), 0);
  EXPECT_EQ(Files::Read(entry), DesktopMenu::Entry("lurra"));
  // This Exec path differs from the present one, so the next Toggle repairs the entry instead of
  // removing it.
  Files::Write(entry, "[Desktop Entry]\nExec=\"/home/pat/old/play\" --edition lurra\n");
  EXPECT_EQ(DesktopMenu::Toggle(), 0);
  EXPECT_EQ(Files::Read(entry), DesktopMenu::Entry("lurra"));
  EXPECT_EQ(DesktopMenu::Toggle(), 0);
  EXPECT_FALSE(Files::Exists(entry));
  unsetenv("XDG_DATA_HOME");
  std::filesystem::remove_all(folder);
}

}  // namespace
