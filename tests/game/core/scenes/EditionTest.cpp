/*
 * Checks the settings that depend on the edition of the game: its titles, the comparison of
 * version numbers, and the stored preferences. Each test creates a stage first and then calls the
 * helpers directly, without loading a scene. Broken or missing input should lead to a harmless
 * default rather than an exception.
 */
#include <gtest/gtest.h>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguage.h"
#include "app/Modules.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VersionCompareHelper.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {
namespace {

TEST(EditionTest, TitlesFallBackToEnglish) {
  Stage stage;
  const auto read = VeskGameNameDataLoader().ConvertStringData(
      R"({"GameName": "Quorra", "MainSceneID": 20100, "LocalisedTextDictionary": {"English": "Plaza", "Danish": ""}})");
  EXPECT_EQ(read.GameName, Games::Quorra);
  EXPECT_EQ(read.MainSceneID, 20100);
  EXPECT_EQ(read.LocalisedTextDictionary.at(QXBaseLanguage::English), "Plaza");
  // Text that isn't JSON gives the default edition and one log entry. The log covers both reads,
  // so the empty Danish title above must not have added another.
  EXPECT_EQ(VeskGameNameDataLoader().ConvertStringData("{nonsense").GameName, Games::Shared);
  EXPECT_EQ(stage.TakeLog().size(), 1u);

  for (auto* edition : {"quorra", "Ostrel"}) {
    ASSERT_TRUE(VeskGameName::SelectEdition(edition));
    EXPECT_EQ(VeskGameName::GetTitleText(QXBaseLanguage::EnglishGB), VeskGameName::GetTitleText(QXBaseLanguage::English));
  }
  // A refused name leaves the selection alone, so the last edition of the loop is still active.
  EXPECT_FALSE(VeskGameName::SelectEdition("../etc"));
  EXPECT_EQ(VeskGameName::GameName(), Games::Ostrel);
}

TEST(EditionTest, VersionsAreComparedByNumber) {
  Stage stage;
  const VersionCompareHelper helper;
  // Only the first two numbers count: 2.0.5 isn't lower than 2.0.9, but 1.9 is lower than 1.10
  // because 9 is less than 10. A missing second number is lower than 1, a leading v is ignored,
  // and text that can't be read as numbers never counts as lower.
  struct { const char *current, *live; bool lower; } cases[] = {
      {"1.9", "1.10", true}, {"2.0.5", "2.0.9", false}, {"1", "1.1", true}, {"2.0", "1.9", false}, {"1..2", "9.9", false},
      {"1.0", "", false}, {"1.0", "99999999999.0", false}, {"v1.2", "v1.3", true}};
  for (auto& c : cases) EXPECT_EQ(helper.LowerThanLiveVersion(c.current, c.live), c.lower) << c.current << " compared with " << c.live;
}

TEST(EditionTest, SettingsSurviveARestart) {
  RegisterGame();
  Stage stage;
  // Drops the instance in memory, so that the values checked afterwards must come from storage.
  auto anew = []() -> VeskPlayerPrefsHelper& {
    VeskPlayerPrefsHelper::ResetStatics();
    return VeskPlayerPrefsHelper::Instance();
  };
  EXPECT_TRUE(anew().firstRunEver);
  EXPECT_TRUE(anew().firstlyOpenShareMap);
  VeskPlayerPrefsHelper::Instance().SaveFirstRunEver(false);
  VeskPlayerPrefsHelper::Instance().SaveLookLurraShareMapTimes(2);
  EXPECT_FALSE(anew().firstRunEver);
  EXPECT_EQ(anew().LookLurraShareMapTimes, 2);

  // Without a platform there is no link. With one, a built-in link is used until a saved link
  // takes its place.
  EXPECT_EQ(anew().GetCachedStoreLink(Games::Quorra), "");
  QXBase::Instance().RuntimeCoreData.buildInformationData.platform = "Google";
  EXPECT_EQ(anew().GetCachedStoreLink(Games::Quorra), "org.vesk.quorra");
  VeskPlayerPrefsHelper::Instance().SaveStoreLink(Games::Quorra, "https://example.org/quorra");
  EXPECT_EQ(anew().GetCachedStoreLink(Games::Quorra), "https://example.org/quorra");
  // The instance is shared, so the platform is emptied again for later tests.
  QXBase::Instance().RuntimeCoreData.buildInformationData.platform = "";
}

}  // namespace
}  // namespace QX::Vesk::Core
