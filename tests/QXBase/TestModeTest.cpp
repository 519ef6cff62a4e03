/*
 * Checks the testers' mode: how its settings are saved, who may switch it on, and how its strip of
 * buttons behaves. Settings travel through Preferences, so Leave() can prepare them before the
 * game starts and Stored() can read them back later. Permission comes from a phrase on a server or
 * from a file that a companion app puts in a folder below XDG_RUNTIME_DIR. The strip's tests build
 * on the same fixture and drive the buttons with scripts of taps, drags and waits.
 */
#include "QXBase/QXBaseTestMode.h"

#include <gmock/gmock.h>
#include <sys/stat.h>

#include "../RealTime.h"
#include "MakersServices.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXConsole.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/maker/MakerSettings.h"
#include "QXBase/popups/QXGenericPopupUI.h"
#include "QXBase/popups/UIClickableText.h"
#include "QXBase/testmode/QXBaseTestModeControls.h"
#include "QXBase/testmode/QXTestModeConnector.h"
#include "app/Modules.h"
#include "engine/data/Files.h"
#include "engine/data/Preferences.h"
#include "engine/drawing/TextMarkup.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

using testing::HasSubstr;
using testing::Not;
using Tier = QXBaseTestModeTierType;
using Region = QXBaseTestModeForcedRegion;
using Data = QXBaseTestModeDataManager;

struct TestModeTest : testing::Test {
  TestModeTest() {
    QX::Vesk::RegisterGame();
    // The variable has to point into the stage's own data folder before a test creates the mode,
    // so that the companion's files are looked for there and not in the user's real folder.
    setenv("XDG_RUNTIME_DIR", (stage.DataFolder() + "run").c_str(), 1);
    Files::MakeFolder(companion);
  }
  ~TestModeTest() override { unsetenv("XDG_RUNTIME_DIR"); }
  static std::string State(const QXBaseTestModeData& data) {
    return std::string(data.IsTestModeEnabled() ? "on " : "off ") + std::string(NameOf(data.TestModeTierType())) + " " + std::string(NameOf(data.TestModeForcedRegion()));
  }
  // A new manager is made for each call, so the text shows what was saved and not what an earlier
  // object still held.
  static std::string Stored() { return State(Data(false).Data()); }
  /// Saves the testers' mode as an earlier run would have left it.
  static void Leave(Tier tier, Region region) {
    Data stored(true);
    stored.SetTierType(tier);
    stored.SetForcedRegion(region);
  }
  void Expect(const std::string& script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  // `stage` must stay declared before `companion`, whose initial value asks it for the data
  // folder.
  Stage stage;
  std::string companion = stage.DataFolder() + "run/org.vesk.ostrel/";
};

TEST_F(TestModeTest, TheTestersModeIsSavedEncrypted) {
  EXPECT_EQ(Stored(), "off Production None");
  Leave(Tier::Staging, Region::GB);
  EXPECT_EQ(Stored(), "on Staging GB");
  const std::string key = Data::XORencrypt("TestModeData", "org.vesk.ostrel"), value = Preferences::GetText(key);
  // Tier and region are saved as numbers, here 2 for Staging and 3 for GB. Reordering those enums
  // would change the meaning of modes already saved.
  EXPECT_EQ(Data::XORdecrypt(value, "org.vesk.ostrel"), R"({"_isTestModeEnabled":true,"_testModeTierType":2,"_testModeForcedRegion":3})");
  Data(false).SetIsEnabled(false);
  EXPECT_EQ(Stored(), "off Production None") << "without the testers' mode, the usual backend should count";
  // "%%%" isn't Base64. "AAAA" is, but its three zero bytes turn into the first letters of the
  // key, "org", which isn't JSON. Both must lead to the defaults instead of an error.
  for (const char* broken : {"", "%%%", "AAAA"}) {
    Preferences::Set(key, broken);
    EXPECT_EQ(Stored(), "off Production None") << broken;
  }
  for (const char* name : {"V", "Vésk 城", ""}) EXPECT_EQ(Data::XORdecrypt(Data::XORencrypt("Grüße", name), name), "Grüße");
  // 'A' is 0x41, and 0x41 ^ 0xCE = 0x8F, which is "jw==" in Base64.
  EXPECT_EQ(Data::XORencrypt("A", "城"), "jw==") << "only the low byte of 0x57CE counts";
}

TEST_F(TestModeTest, TheServersPhraseAllowsTheTestersMode) {
  MakersServices services;
  auto settings = std::make_shared<MakerSettings>();
  settings->testModeServer = services.Url().substr(7);
  settings->testModePhrase = "open";
  MakerSettings::Use(settings);
  // The phrase must match exactly, including case and line end, and come with a successful status.
  // The accepted answer is last, so that a permission once given can't hide a wrong one for the
  // others.
  const struct { const char *status, *body; bool allowed; } answers[] = {
      {"200 OK", "open\n", false}, {"200 OK", "Open", false}, {"404 Nowhere", "open", false}, {"200 OK", "open", true}};
  for (auto& answer : answers) {
    services.Answer("/test_mode.txt", answer.body, answer.status);
    auto& mode = QXBaseTestMode::Instance();
    mode.Initialize();
    stage.Run(0.2f);
    // A refusal can't be waited for, so the refused cases simply run for the whole second and must
    // still be refused then.
    RunUntilHeard(stage, [&] { return mode.IsAllowed(); }, answer.allowed ? 10 : 1);
    EXPECT_EQ(mode.IsAllowed(), answer.allowed) << answer.status << answer.body;
    EXPECT_FALSE(mode.IsEnabled()) << "the mode should only start with a tap on the switch";
  }
  EXPECT_THAT(services.TakeAsked()[0], HasSubstr("GET /test_mode.txt?no_cache=6"));
  Expect("wait 1.6\ntap Toggle");
  EXPECT_TRUE(QXBaseTestMode::Instance().IsEnabled());
}

TEST_F(TestModeTest, TheCompanionAppsFileIsReadOnce) {
  auto& mode = QXBaseTestMode::Instance();
  const std::string file = companion + "QXTestModeAction";
  const auto ask = [&](const std::string& action) {
    // Each request is a new file followed by the game's return from a pause, which is when the
    // file is read.
    Files::Write(file, action);
    mode.OnPause(false);
  };
  mode.Initialize();
  ask("Nonsense");
  // Even an unknown action uses up its file, or it would be read again at each return.
  EXPECT_FALSE(Files::Exists(file));
  Files::Write(companion + "elsewhere", "Enable");
  // A link in place of the file must be ignored, although its target holds a valid action.
  ASSERT_EQ(symlink((companion + "elsewhere").c_str(), file.c_str()), 0);
  mode.OnPause(false);
  // Removes the link itself. Otherwise the next Write could go through it into `elsewhere`.
  unlink(file.c_str());
  Files::Write(file, "Enable");
  chmod(file.c_str(), 0666);
  mode.OnPause(false);
  EXPECT_EQ(Stored(), "off Production None") << "a file that others may have written should be ignored";
  // Writing to the existing file could keep its permissions, and the next request would then be
  // ignored too.
  unlink(file.c_str());
  ask("TestMode/ShareActionData");
  EXPECT_EQ(Files::Read(companion + "QXTestModeActions"), "ShareLogs;ShareCmsBackendData;ClearCachedBackendDataRequestUrl;");
  ask("ShareCmsBackendData");
  EXPECT_THAT(stage.Device().clipboard, testing::MatchesRegex("//org.vesk.ostrel - 20..-..-.. ..:..\n\n//Request Url: \n\n//Redirected Url: \n\n"));
  // The line break at the end is tolerated here, unlike in the server's phrase. The requests above
  // also show that an action may come with or without "TestMode/".
  ask("TestMode/Enable\n");
  EXPECT_EQ(Stored(), "on Production None");
  EXPECT_FALSE(mode.IsEnabled()) << "the mode should only be on from the next start";
  Expect("expect QXBaseTestModeControls active");
}

/// Tests the testers' strip of buttons on a screen of 1280 x 720 pixels.
struct TestModeStripTest : TestModeTest {
  TestModeStripTest() {
    stage.Device().installation = Installation::Developer;
    // The mode must be saved before QXBase is created, as the strip is built from the settings
    // found at the start.
    Leave(Tier::Preview, Region::None);
    QXBase::Instance();
    stage.Run(2);
  }
  UIRect& Strip() { return *Scenes::FindAny<QXBaseTestModeControls>()->contentTransform; }
  /// Returns the screen edge with the strip: "top", "left" or "right". Adds "cut off" if a part of the strip is outside the screen.
  std::string Edge() {
    const Rect at = Strip().ScreenRect();
    // Up to 60 pixels may lie beyond the left, right and upper edges, but only 1 beyond the lower
    // one. Heights count from the bottom of the screen.
    const bool isWhole = at.Min().x > -60 && at.Max().x < 1340 && at.Min().y >= -1 && at.Max().y < 780;
    const bool isFlat = at.Size().x > at.Size().y;
    return std::string(isFlat ? "top" : at.Center().x < 640 ? "left" : "right") + (isWhole ? "" : ", cut off");
  }
};

TEST_F(TestModeStripTest, TheStripMovesToTheNearestFreeEdge) {
  // The bottom is no valid edge: 100,20 is only 20 pixels away from it, but the strip goes to the
  // left, 100 pixels away.
  const struct { const char* to; const char* edge; } drags[] = {{"1200,300", "right"}, {"100,20", "left"}, {"600,700", "top"}};
  for (auto& drag : drags) {
    // The drag starts on the Close button, which would close the strip if the release counted as a
    // tap.
    Expect(std::string("drag /QXBaseTestModeControls/Area/Strip/Close to ") + drag.to + "\nwait 2.5");
    EXPECT_EQ(Edge(), drag.edge);
  }
  EXPECT_TRUE(Scenes::FindAny<QXBaseTestModeControls>()->Owner().IsActive()) << "a drag shouldn't close the strip";
  Expect("tap /QXConsole/Open\nwait 2.5");
  EXPECT_NE(Edge(), "top");
  // The open console covers the upper 1/2.3 of the screen, about 313 of 720 pixels. The strip has
  // to stay below 407, with 2 pixels of tolerance.
  EXPECT_LT(Strip().ScreenRect().Max().y, 720 * (1 - 1 / 2.3f) + 2);
  Expect("tap /QXConsole/Window/Bar/Close\nwait 2.5");
  EXPECT_EQ(Edge(), "top");
}

TEST_F(TestModeStripTest, AChoiceTakesEffectAtTheNextStart) {
  Expect("tap /QXBaseTestModeControls/Area/Strip/Tier/Own\nwait 1.2\ntap /QXBaseTestModeControls/Area/Strip/Tier/Preview\nwait 1");
  EXPECT_FALSE(QXGenericPopupManager::IsShowing()) << "choosing the present option again should show no message";
  Expect("tap /QXBaseTestModeControls/Area/Strip/Region/Own\nwait 1.5\nexpect FlagNone active\ntap /QXBaseTestModeControls/Area/Strip/Region/GB\nwait 0.1\nexpect FlagNone inactive\nexpect FlagGB active\nwait 2");
  // The flag has changed already, but nothing is saved until the message is confirmed.
  EXPECT_EQ(Stored(), "on Preview None");
  auto* popup = Scenes::FindAny<QXGenericPopupUI>();
  ASSERT_TRUE(popup);
  EXPECT_THAT(ReadMarkup(popup->messageText->text).text, HasSubstr("with the region GB."));
  stage.Tap(popup->leftButton->Get<UIRect>()->ScreenRect().Center());
  stage.Run(1);
  // The region GB brings the tier Staging with it, so the earlier Preview is replaced as well.
  EXPECT_EQ(Stored(), "on Staging GB");
  EXPECT_TRUE(Loop::Quitting());
}

TEST_F(TestModeStripTest, AChoiceCountsWhileTheOptionsStillClose) {
  // The second tap on Own comes 0.1 s after the choice, while the options are still closing. It
  // must not cancel the choice, whose message has to be there another 0.1 s later.
  Expect("tap /QXBaseTestModeControls/Area/Strip/Tier/Own\nwait 1.2\ntap /QXBaseTestModeControls/Area/Strip/Tier/Staging\nwait 0.1\ntap /QXBaseTestModeControls/Area/Strip/Tier/Own\nwait 0.1");
  EXPECT_TRUE(QXGenericPopupManager::IsShowing());
}

}  // namespace
}  // namespace QX::Base
