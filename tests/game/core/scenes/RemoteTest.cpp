/*
 * Checks how the game uses values from outside: store links, shop addresses, the limits of the
 * invitation and the device's language. A test writes remote.json, makes the game forget the
 * values it has read, and then asks the helper concerned or looks at what the device was told to
 * open. The fixture runs as Quorra on a plain stage. Restart() begins a new run but keeps what is
 * stored, which the counting of invitations depends on.
 */
#include <gtest/gtest.h>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "app/Modules.h"
#include "engine/data/Files.h"
#include "engine/data/Preferences.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/LinkPopOut.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/RemoteSettingsHelper.h"
#include "game/core/scenes/RemoteValues.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskLocalizationHelper.h"
#include "game/core/scenes/VeskRemoteConfig.h"
#include "game/core/scenes/VeskSeason.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {
namespace {

struct RemoteTest : testing::Test {
  RemoteTest() { VeskGameName::SelectEdition("Quorra"); }
  void SetRemote(const std::string& json) {
    Files::Write(Platform::Current().DataFolder() + "remote.json", json);
    // Without this, values read earlier would hide the new file.
    RemoteValues::Unload();
  }
  void Restart() {
    Loop::Reset();
    VeskGameName::SelectEdition("Quorra");
  }
  static bool PopsUp() {
    LinkPopOut::TryToPopOut();
    // Tells whether an invitation is open after the try, not whether this call opened it.
    return LinkPopOut::IsOn;
  }
  bool registered = (RegisterGame(), true);
  Stage stage;
};

TEST_F(RemoteTest, TheLastKnownStoreLinkIsUsed) {
  // The rows build on each other, as the last known link is remembered. "{}" finds nothing at
  // first but finds the link of the second row afterwards. "closed" replaces that link and counts
  // as not found, and a broken file leaves "closed" in place.
  struct { const char* remote; bool found; const char* link; } heard[]{
      {"{}", false, ""}, {R"({"StoreLink_Huawei_Lurra": "https://a.b"})", true, "https://a.b"}, {"{}", true, "https://a.b"},
      {R"({"StoreLink_Huawei_Lurra": "closed"})", false, "closed"}, {"{broken", false, "closed"}};
  for (auto& h : heard) {
    SetRemote(h.remote);
    std::string link;
    EXPECT_EQ(RemoteSettingsHelper::TryGetAppStoreLink(Games::Lurra, PlatformType::HUAWEI, link), h.found) << h.remote;
    // The link is filled in even if the result is false.
    EXPECT_EQ(link, h.link);
  }
  std::string link;
  EXPECT_FALSE(RemoteSettingsHelper::TryGetAppStoreLink(Games::Lurra, static_cast<PlatformType>(9), link));
  VeskSeason season;
  EXPECT_TRUE(RemoteSettingsHelper::TryConvertStringToVeskSeason("HALLOWEEN", season));
  EXPECT_EQ(season, VeskSeason::Halloween);
  EXPECT_FALSE(RemoteSettingsHelper::TryConvertStringToVeskSeason("Spring", season));
  // A word that isn't known sets the season back to Normal and doesn't leave the Halloween of the
  // call before.
  EXPECT_EQ(season, VeskSeason::Normal);
}

TEST_F(RemoteTest, ShopAddressesAreBuiltFromGameIds) {
  // A plain game id is put into the shop's address, and a full https link is opened unchanged. A
  // null result means that nothing may open: "x&id=y" would add a second id to the address, and a
  // file address doesn't lead to a shop.
  struct { PlatformType shop; const char* link; const char* opened; } cases[]{
      {PlatformType::GOOGLE, "org.vesk.lurra", "https://play.google.com/store/apps/details?id=org.vesk.lurra"},
      {PlatformType::AMAZON, "org.vesk.lurra", "https://www.amazon.com/gp/mas/dl/android?p=org.vesk.lurra"},
      {PlatformType::GOOGLE, "https://a.b/lurra?c=d", "https://a.b/lurra?c=d"},
      {PlatformType::GOOGLE, "x&id=y", nullptr}, {PlatformType::GOOGLE, "file:///etc", nullptr}, {PlatformType::GOOGLE, "", nullptr}};
  for (auto& c : cases) {
    auto& opened = stage.Device().openedUrls;
    opened.clear();
    LinkerGameGlobalManager::TargetPlatform = c.shop;
    QXApplicationLinkerManager::TryOpenAppstore(c.link);
    EXPECT_EQ(opened, c.opened ? std::vector<std::string>{c.opened} : std::vector<std::string>()) << c.link;
  }
}

TEST_F(RemoteTest, RemoteRequestsDescribeTheBuild) {
  stage.Device().appVersion = "2.5";
  QXBase::Instance().RuntimeCoreData.buildInformationData.platform = "Huawei";
  const AppAttributes app = VeskRemoteConfig::CollectAppAttributes();
  // Set back before the checks, because the instance is shared and later tests would inherit the
  // platform.
  QXBase::Instance().RuntimeCoreData.buildInformationData.platform = "";
  EXPECT_EQ(app.BundleVersion, "2.5");
  EXPECT_TRUE(app.IsAndroid);
  EXPECT_FALSE(app.IsTestMode);
}

TEST_F(RemoteTest, TheInvitationAppearsOnlyAFewTimes) {
  SetRemote(R"({"LinkToAllveskPopOutTimes": 2})");
  // With a limit of 2, the first two runs show the invitation and the third doesn't.
  for (bool comes : {true, true, false}) {
    EXPECT_EQ(PopsUp(), comes);
    EXPECT_EQ(PopsUp(), comes);  // the second call in a run changes nothing
    Restart();
  }
  SetRemote(R"({"LinkToAllveskPopOutTimes": 3, "ShouldFirstSessionPlayShowLinkToAllveskPopOut": false})");
  // Two showings are used up, so the limit of 3 allows one more. The setting for the first session
  // holds back the first try, and the second try shows the invitation.
  EXPECT_FALSE(PopsUp());
  EXPECT_TRUE(PopsUp());
  Restart();
  VeskGameName::SelectEdition("Ostrel");  // Ostrel mustn't show an invitation to itself
  EXPECT_FALSE(PopsUp());
}

TEST_F(RemoteTest, TheInvitationLeadsToTheMainGame) {
  ASSERT_TRUE(PopsUp());
  auto* popOut = Scenes::FindAny<LinkPopOut>();
  stage.Run(2.5f);
  stage.RunScript("tap Picture");
  EXPECT_TRUE(LinkPopOut::IsOn);  // the picture can't be tapped in its first 3 seconds
  stage.Run(1);
  stage.Tap({640, 190});          // beside the picture, on the play button
  // The tap must neither close the invitation nor reach the play button behind it.
  EXPECT_TRUE(LinkPopOut::IsOn && !VeskLoader::IsLeaving());
  stage.RunScript("tap Picture");
  EXPECT_TRUE(VeskLoader::IsLeaving());
  EXPECT_FALSE(LinkPopOut::IsOn);
  // Taken while the object still exists. The reference turns empty when the object is destroyed,
  // whereas the plain pointer would dangle.
  Ref<LinkPopOut> gone(popOut);
  stage.Run(1);
  EXPECT_FALSE(gone);
  EXPECT_TRUE(stage.RunUntil([] { return VeskGameName::GameName() == Games::Ostrel; }));
  Restart();
  // Having followed the invitation, the player isn't invited again in the next run.
  EXPECT_FALSE(PopsUp());
}

TEST_F(RemoteTest, TextsComeInTheDevicesLanguage) {
  stage.Device().language = "de";
  EXPECT_EQ(VeskLocalizationHelper::LocalizedCancel(), "Cancel");
  EXPECT_EQ(VeskLocalizationHelper::LocalizedYes(), "Yes");
  VeskLocalizationHelper::Initialize();
  stage.Run(0.2f);
  EXPECT_EQ(VeskLocalizationHelper::LocalizedCancel(), "Cancel");  // keeps the text of its first call, unlike LocalizedYes()
  EXPECT_EQ(VeskLocalizationHelper::LocalizedYes(), "Ja");
  // In the raw string, \n is a backslash and a letter. The helper must turn it into a real line
  // break, besides replacing both names.
  EXPECT_EQ(VeskLocalizationHelper::GetLocalizedMessage("Vesk", R"([GameName]\n[GameName])", false),
            VeskGameName::GetTitleText(QXBaseLanguage::German) + "\n" + VeskGameName::GetTitleText(QXBaseLanguage::German));
}

}  // namespace
}  // namespace QX::Vesk::Core
