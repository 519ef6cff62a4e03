/*
 * Checks that preferences survive in their file and that an unreadable file doesn't block new
 * ones. Unload makes the next access read the file again, so the values that follow come from
 * there and not from memory.
 */
#include "engine/data/Preferences.h"

#include <gtest/gtest.h>

#include "engine/data/Files.h"
#include "engine/platform/Platform.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

TEST(PreferencesTest, ValuesAreSavedAndReadAgain) {
  Stage stage;
  Preferences::Set("visits", 3);
  Preferences::Set("volume", 0.1f);
  Preferences::Set("name", "Mia \"M\"");
  Preferences::Set("gone", 1);
  Preferences::Delete("gone");
  EXPECT_TRUE(Preferences::Flush());
  Preferences::Unload();
  EXPECT_EQ(Preferences::GetInt("visits"), 3);
  EXPECT_EQ(Preferences::GetFloat("volume"), 0.1f);
  EXPECT_EQ(Preferences::GetText("name"), "Mia \"M\"");
  EXPECT_FALSE(Preferences::Has("gone"));
  EXPECT_EQ(Preferences::GetInt("gone", 7), 7);
}

TEST(PreferencesTest, ABrokenFileIsRenamedAndReplaced) {
  Stage stage;
  const std::string file = Platform::Current().DataFolder() + "preferences.json";
  // The closing brace is missing, so parsing fails. The same text must later be found in the
  // renamed file, so that nothing is lost.
  ASSERT_TRUE(Files::Write(file, "{\"visits\": 3"));
  Preferences::Unload();
  EXPECT_EQ(Preferences::GetInt("visits", -1), -1);
  Preferences::Set("visits", 1);
  EXPECT_TRUE(Preferences::Flush());
  EXPECT_EQ(Files::Read(file + ".broken"), "{\"visits\": 3");
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

}  // namespace
}  // namespace engine
