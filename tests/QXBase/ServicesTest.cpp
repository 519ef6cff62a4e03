/*
 * Checks the framework's small services, from comparing versions and offering updates to sounds,
 * layouts, the testers' console and the expansion file. A test prepares the simulated device,
 * calls a service or publishes an event as the backend would, and steps the stage. It then looks
 * at what reached the device: plugin calls, messages, opened addresses or the clipboard. Where a
 * store is to be opened, AnswerGate has to answer the parents' lock first. BuildSettingsTest works
 * with its own assets, and ExpansionFileTest adds helpers for permissions and for pausing the
 * game.
 */
#include <gmock/gmock.h>

#include "../engine/objects/AssetsFolder.h"
#include "Gate.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/QXConsole.h"
#include "QXBase/QXDeepLinker.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/deployment/BuildChecker.h"
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "QXBase/deployment/QXDeployRuntimeUtils.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/expansion/QXAndroidNativePopUp.h"
#include "QXBase/layout/QXCustomGridLayoutGroup.h"
#include "QXBase/layout/QXSafeAreaScaler.h"
#include "QXBase/orientation/QXBaseOrientationController.h"
#include "QXBase/sharing/QXBaseNativeSharing.h"
#include "QXBase/sound/QXBaseSFXPlayer.h"
#include "QXBase/versions/QXBaseVersionChecker.h"
#include "QXBase/versions/QXModuleVersionChecker.h"
#include "QXUpdater/QXUpdater.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Files.h"
#include "engine/data/Preferences.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/sound/Sound.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using testing::SizeIs;

/// Tests small services of the framework on a simulated device.
struct ServicesTest : testing::Test {
  ServicesTest() { QX::Vesk::RegisterGame(); }
  void Note(ScreenOrientation) { ++changes; }
  Stage stage;
  int changes = 0;
};

TEST_F(ServicesTest, VersionsAreCompared) {
  // A missing part counts as zero, so 1.2 equals 1.2.0, and parts are compared as numbers, so 1.10
  // is higher than 1.9. Equal texts need no numbers at all. For 2.x against 1.0 the first part
  // settles it, and no complaint about the x may appear in the log.
  struct { const char *current, *target; bool equalOrHigher, higher; } cases[] = {
      {"1.2", "1.2.0", true, false}, {"2.0", "1.5", true, true}, {"1.5", "2.0", false, false}, {"1.10", "1.9", true, true},
      {"x", "x", true, false}, {"2.x", "1.0", true, true}};
  for (auto& c : cases) {
    EXPECT_EQ(QXBaseVersionChecker::IsVersionEqualOrHigher(c.current, c.target), c.equalOrHigher) << c.current << " " << c.target;
    EXPECT_EQ(QXBaseVersionChecker::IsVersionHigher(c.current, c.target), c.higher) << c.current << " " << c.target;
  }
  EXPECT_THAT(stage.TakeLog(), IsEmpty());
  // A version that can't be read counts as lower and leaves one line in the log, hence four lines.
  // The last text is too large for an int.
  for (auto* broken : {"1.2.x", "", "1..2", "99999999999"}) EXPECT_FALSE(QXBaseVersionChecker::IsVersionEqualOrHigher(broken, "1.2.0"));
  EXPECT_THAT(stage.TakeLog(), SizeIs(4));

  // The topmost version in the list counts, without its "v" and without the carriage return at the
  // line's end.
  Files::Write(stage.DataFolder() + "/changes.txt", "Changes\n\nv 2.0.3\r\nv 2.0.2\n");
  EXPECT_EQ(QXModuleVersionChecker::GetVersionFromChangelog(stage.DataFolder() + "/changes.txt"), "2.0.3");
  QXModuleVersionChecker::GatherModulesVersions();
  EXPECT_EQ(QXModuleVersionChecker::GetModuleVersion(typeid(UpdaterInformationData)), "");
}

TEST_F(ServicesTest, PlatformAndPlanAreFoundByName) {
  using Helper = QXBaseRuntimePlatformHelper;
  // The first value tells whether the platform belongs to Android, the second whether it is a B2B
  // one. Names have to match exactly: "Google" is found, but "google" is treated like an unknown
  // name.
  const auto is = [](const char* name) { return std::pair(Helper::IsAndroidPlatform(Helper::GetPlatformFromInterfaceName(name).get()),
                                                          Helper::IsB2BPlatform(Helper::GetPlatformFromInterfaceName(name).get())); };
  EXPECT_EQ(is("Vivo"), std::pair(true, true));
  EXPECT_EQ(is("Google"), std::pair(true, false));
  for (auto* other : {"IOS", "Unknown", "google", "nonsense"}) EXPECT_EQ(is(other), std::pair(false, false)) << other;
  using Utils = QX::Deploy::QXDeployRuntimeUtils;
  // GetPlan wants the exact name, too, while the other method also accepts it in small letters.
  EXPECT_TRUE(dynamic_cast<QX::Deploy::Plans::Unknown*>(Utils::GetPlan("google").get()));
  EXPECT_TRUE(dynamic_cast<QX::Deploy::Plans::Google*>(Utils::GetPlanFromDifferentStringFormat("google").get()));

  EXPECT_EQ(QX::Deploy::BuildChecker::GetData().BundleVersion, "1.0.0");
}

TEST(BuildSettingsTest, OneMistakeInvalidatesAllBuildSettings) {
  const AssetsFolder assets;
  Stage stage({.assets = assets.path});
  const std::string most = R"({"VCSVersion": "a", "EngineVersion": "b", "BuildEnvironment": "c", "Platform": "Google", "Plan": "d",
      "BundleVersion": "2.0", "BundleIdentifier": "e", "BundleVersionCode": "3", "AdvertisementEnabled": "true")";
  // The common text lacks its closing brace, which the rest adds. Just the first case is complete.
  // The others lack a setting, have a value that is neither true nor false, or break off before
  // the brace, and all of them fall back to version 111, although "2.0" could be read.
  struct { std::string rest; const char* version; } cases[] = {
      {R"(, "IsOBBEnabled": "False"})", "2.0"}, {"}", "111"}, {R"(, "IsOBBEnabled": "no"})", "111"}, {"", "111"}};
  for (auto& c : cases) {
    assets.Write("texts/QXRuntimeSettings.json", most + c.rest);
    // Starts afresh, so that the file just written is read instead of the settings from the
    // previous case.
    Loop::Reset();
    EXPECT_EQ(QX::Deploy::BuildChecker::GetData().BundleVersion, c.version) << c.rest;
  }
}

TEST_F(ServicesTest, UpdatesOpenTheStoreForGrownUps) {
  stage.Device().system = OperatingSystem::Android;
  QXBase::Instance().LaunchUtilitiesAndModules();
  stage.Step();
  auto* updater = QXUpdater::Instance();
  ASSERT_TRUE(updater);
  auto& section = QXBaseEventAggregator::GetEvent<OnUpdaterReceiveDataEvent>();
  // These are blank, cut off, of the wrong type, and without a usable address. They come before
  // any valid section, so no earlier one could make an alert pending.
  for (auto* bad : {" ", "[1", "{\"core\": 3}", R"({"core": {"title": "New", "appStoreUrl": " "}})"}) {
    section.Publish(bad);
    EXPECT_FALSE(updater->IsAlertPending()) << bad;
  }
  // The answer "0" leads to the store, "1" declines. The file address passes the parents' lock
  // like the first one, but must not be opened. In the last case the update is required and the
  // lock fails, so the game quits instead.
  struct { const char *url, *answer; bool passes, required, opens; } cases[] = {
      {"https://example.org/new", "0", true, false, true}, {"https://example.org/new", "1", true, false, false},
      {"file:///etc/passwd", "0", true, false, false}, {"https://example.org/new", "", false, true, false}};
  for (auto& c : cases) {
    stage.Device().openedUrls.clear();
    section.Publish(std::string(R"({"core": {"hasTwoButtons": true, "isRequired": )") + (c.required ? "true" : "false") + R"(, "appStoreUrl": ")" + c.url + "\"}}");
    section.Publish("{\"core\"");  // a broken section doesn't replace the last one
    stage.Device().pluginCalls.clear();
    updater->ShowAlert();
    // The second call comes while the alert is open and must not show another one.
    updater->ShowAlert();
    EXPECT_THAT(stage.Device().pluginCalls, SizeIs(1));
    EXPECT_EQ(stage.Device().pluginCalls[0].function, "_QXUpdaterShowAlertTwoButtons");
    stage.Device().pluginCalls.clear();
    updater->OnAlertClosed(c.answer);
    // After "1" there is no parents' lock to answer.
    if (std::string(c.answer) != "1") AnswerGate(stage, c.passes);
    EXPECT_EQ(!stage.Device().openedUrls.empty(), c.opens) << c.url;
    EXPECT_EQ(Loop::Quitting(), c.required);
  }
}

TEST_F(ServicesTest, OnAPCTheGameShowsTheUpdateMessage) {
  QXBase::Instance().LaunchUtilitiesAndModules();
  stage.Step();
  for (const bool hasChoice : {true, false}) {
    QXBaseEventAggregator::GetEvent<OnUpdaterReceiveDataEvent>().Publish(
        std::string(R"({"core": {"buttonOkay": "Yes", "buttonCancel": "No", "appStoreUrl": "https://example.org/new", "hasTwoButtons": )") + (hasChoice ? "true}}" : "false}}"));
    QXUpdater::Instance()->ShowAlert();
    // Finding one message in the second round as well shows that the first has gone with its
    // answer.
    ASSERT_THAT(stage.Device().messages, SizeIs(1));
    EXPECT_THAT(stage.Device().messages[0].buttons, SizeIs(hasChoice ? 2 : 1));
    stage.Device().Answer(0);
    // Even after the player has agreed, the address is opened only behind the parents' lock.
    AnswerGate(stage, true);
    EXPECT_THAT(std::exchange(stage.Device().openedUrls, {}), ElementsAre("https://example.org/new"));
  }
}

TEST_F(ServicesTest, UnknownLinksOfferANewerVersion) {
  QXBase::Instance().LaunchUtilitiesAndModules();
  stage.Run(0.3f);
  // An access point that this version doesn't know, as a newer one might send it. The change of
  // focus makes the game read it, and it is gone afterwards even though no update can be offered
  // yet.
  Preferences::Set(QXDeepLinker::AccessPointKey, "FromTheFuture");
  Loop::SetFocused(false);
  stage.Step();
  EXPECT_FALSE(QXDeepLinker::HasAccessPointData());
  EXPECT_FALSE(QXGenericPopupManager::IsShowing());
  QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Publish();
  EXPECT_FALSE(QXGenericPopupManager::IsShowing()) << "no update should be offered without a store's address";
  QXBase::Instance().RuntimeCoreData.gameInformationData.storeURL = "https://example.org/store";
  // The first entry has been used up, so it has to be stored again, now that the store's address
  // is known.
  Preferences::Set(QXDeepLinker::AccessPointKey, "FromTheFuture");
  Loop::SetFocused(true);
  stage.Step();
  ASSERT_TRUE(QXGenericPopupManager::IsShowing());
  stage.Run(0.4f);
  stage.RunScript("tap Right");
  AnswerGate(stage, true);
  EXPECT_THAT(stage.Device().openedUrls, ElementsAre("https://example.org/store"));
}

TEST_F(ServicesTest, ChangeOrientationTurnsTheScreen) {
  auto& controller = QXBaseOrientationController::Instance();
  controller.OnScreenOrientationChanged.Add(this, &ServicesTest::Note);
  std::string done;
  // Makes a callback that adds its letter to done. The letter is copied, since the parameter ends
  // with this call, while done lives on to the end of the test.
  const auto note = [&](char c) { return [&done, c] { done += c; }; };
  // The screen already has this orientation, so the callback runs within the call.
  controller.ChangeOrientation(ScreenOrientation::LandscapeLeft, note('a'));
  EXPECT_EQ(done, "a");
  // This change is to wait for a second, but the next call replaces it after half of that, so b
  // must not appear in done.
  controller.ChangeOrientation(ScreenOrientation::Portrait, note('b'), {{1, 0}});
  stage.Run(0.5f);
  // The call takes 0.2 + 0.3 seconds, though the screen is still in Landscape.
  controller.ChangeOrientation(QXBaseOrientationType::Landscape, note('c'), {{0.2f, 0.3f}});
  // After 0.4 of its 0.5 seconds, the last call must not have reported yet.
  stage.Run(0.4f);
  EXPECT_EQ(done, "a");
  stage.Run(1);
  EXPECT_EQ(done, "ac");
  EXPECT_EQ(changes, 1);
  EXPECT_EQ(stage.Device().autoRotation, (AutoRotation{false, false, true, true}));
  EXPECT_EQ(stage.Device().Orientation(), ScreenOrientation::LandscapeLeft);
}

TEST_F(ServicesTest, OnlyOneSoundPlaysAtATime) {
  QXBase::Instance().LaunchUtilitiesAndModules();
  auto& player = QXBaseSFXPlayer::Instance();
  const auto clip = Resources::Load<SoundClip>("ButtonPress");
  const int first = player.PlaySFX(clip, false), second = player.PlaySFX(clip, false);
  // The second sound has replaced the first and has its own ID. Stopping the old ID must therefore
  // leave the new sound alone.
  player.StopSFX(first);
  EXPECT_EQ(player.CurrentSoundID(), second);
  stage.Run(clip->Length() + 0.1f);
  EXPECT_EQ(player.CurrentSoundID(), QXBaseSFXPlayer::EmptySoundID);
  player.PlaySFX(clip, false);
  // Switching the effects off ends the sound that is playing. Afterwards the last argument
  // decides: with false a sound is refused, with true it plays all the same.
  QXBaseEventAggregator::GetEvent<OnGameSettingShouldDisable>().Publish(QXGameSettingsProxySetting::SFX);
  EXPECT_EQ(player.CurrentSoundID(), QXBaseSFXPlayer::EmptySoundID);
  EXPECT_EQ(player.PlaySFX(clip, false), QXBaseSFXPlayer::EmptySoundID);
  EXPECT_NE(player.PlaySFX(clip, true), QXBaseSFXPlayer::EmptySoundID);
  // A sound that can't be found gives the empty ID, even if it is forced.
  EXPECT_EQ(player.PlayLocalizedSFX("Nowhere", true), QXBaseSFXPlayer::EmptySoundID);
}

TEST_F(ServicesTest, AGridsLastRowIsAlignedIndividually) {
  auto* canvas = stage.Add("Canvas");
  canvas->Add<Canvas>();
  auto* home = stage.Add("Grid", {}, canvas);
  home->Add<UIRect>()->SetSize({400, 400});
  auto* grid = home->Add<QXCustomGridLayoutGroup>();
  grid->childAlignment = GridAlignment::UpperCenter;
  grid->constraint = GridConstraint::FixedColumnCount;
  grid->constraintCount = 3;
  // Seven children in three columns make rows of 3, 3 and 1. With cells of 100, a full row leaves
  // 100 of the 400 free, so its first centre lies at 50 + 50 = 100. The single child in the last
  // row is centred on its own, at 150 + 50 = 200, and two rows further down, at -250.
  for (int i = 0; i < 7; ++i) stage.Add("Child", {}, home)->Add<UIRect>();
  struct { GridCorner corner; Vec2 first, last; } cases[] = {{GridCorner::UpperLeft, {100, -50}, {200, -250}},
                                                             {GridCorner::UpperRight, {300, -50}, {400, -250}}};
  for (auto& c : cases) {
    grid->startCorner = c.corner;
    stage.Step();
    EXPECT_EQ(home->Child(0)->Get<UIRect>()->anchoredPosition, c.first);
    EXPECT_EQ(home->Child(6)->Get<UIRect>()->anchoredPosition, c.last);
  }
}

TEST_F(ServicesTest, PanelsKeepClearOfNotches) {
  auto* canvas = stage.Add("Canvas");
  canvas->Add<Canvas>();
  auto* panel = stage.Add("Panel", {}, canvas)->Add<UIRect>();
  auto* scaler = stage.Add("Scaler", {}, canvas)->Add<QXSafeAreaScaler>();
  auto* gone = stage.Add("Gone")->Add<UIRect>();
  scaler->panelList = {gone, panel};
  // The list still holds the destroyed panel, and the scaler has to pass over it to reach the
  // second one.
  DestroyNow(gone);
  stage.Device().safeArea = Rect{128, 0, 1024, 720};
  stage.Device().system = OperatingSystem::Android;
  scaler->ForceUpdate();
  EXPECT_EQ(panel->anchorMin, Vec2(0.5f, 0.5f));
  // On Android the safe area is ignored until it is switched on here. On a screen 1280 wide it
  // begins at 128 / 1280 = 0.1 and ends at (128 + 1024) / 1280 = 0.9, which become the panel's
  // anchors.
  scaler->EnableSafeAreaForAndroid();
  EXPECT_EQ(panel->anchorMin, Vec2(0.1f, 0));
  EXPECT_EQ(panel->anchorMax, Vec2(0.9f, 1));
}

// Notes its letter with a plus or a minus when the console is switched. Hearers share one string,
// so it also shows in which order they were told; the string has to outlive them.
struct Hearer : IQXConsoleListener {
  std::string& heard;
  char name;
  Hearer(std::string& heard, char name) : heard(heard), name(name) {}
  void HandleOnConsoleToggled(bool on) override { heard += {name, on ? '+' : '-'}; }
};

TEST_F(ServicesTest, TheConsoleIsForTesters) {
  stage.Device().installation = Installation::Developer;
  std::string heard;
  Hearer a(heard, 'a'), b(heard, 'b');
  // The first listener is registered twice, but must be told just once per change.
  for (auto* h : {&a, &b, &a}) QXConsole::RegisterListener(h);
  QXBaseTestModeDataManager stored(true);  // switches the testers' mode on for the next start
  QXBase::Instance();
  stage.Step();
  EXPECT_FALSE(QXConsole::IsVisible());
  stage.RunScript("tap /QXConsole/Open\ntap Switch\nwait 0.1\ntap CopyBackendDataRequestUrlToClipboard\ntap Size");
  EXPECT_TRUE(QXConsole::IsVisibleAndMaximized());
  // In this test the button for the request's address has copied nothing, so whatever is found
  // after the next script comes from ShareLogs.
  EXPECT_EQ(stage.Device().clipboard, "");
  stage.RunScript("tap ShareLogs");
  EXPECT_NE(stage.Device().clipboard, "");
  // Switching the console off takes its button away, too, and Toggle(true) can't bring it back.
  // The listeners hear nothing of that attempt.
  QXConsole::Toggle(false);
  EXPECT_FALSE(Scenes::FindObject("/QXConsole/Open"));
  QXConsole::Toggle(true);
  EXPECT_FALSE(QXConsole::IsVisible());
  EXPECT_EQ(heard, "b+a+b-a-");
}

/// Tests phones that download a part of the game from their app store.
struct ExpansionFileTest : ServicesTest {
  // Gives an empty name while no scene is active, so that it can be asked during loading.
  std::string Here() { return Scenes::Active() ? Scenes::Active()->Name() : ""; }
  void SetPermission(const char* has, const char* canAsk) {
    stage.Device().pluginAnswers["hasPermission"] = has;
    stage.Device().pluginAnswers["canRequestPermission"] = canAsk;
  }
  // Counts over all calls recorded so far. The expansion tests don't clear the record, so a
  // repeated call raises the number from 1 to 2.
  int Calls(const std::string& function) {
    return int(std::ranges::count(stage.Device().pluginCalls, function, &FakePlatform::PluginCall::function));
  }
  // Imitates a player who leaves the game and comes back, with a step after each change so that
  // the game can react to it.
  void Resume() {
    for (bool paused : {true, false}) {
      Loop::SetPaused(paused);
      stage.Step();
    }
  }
};

TEST_F(ExpansionFileTest, APCNeedsNoExpansionFile) {
  Scenes::Load("OBBloader");
  EXPECT_TRUE(stage.RunUntil([&] { return Here() == "VeskGlobalStart"; }, 0.2f));
}

TEST_F(ExpansionFileTest, AndroidWaitsForPermissionAndTheFile) {
  auto& device = stage.Device();
  device.system = OperatingSystem::Android;
  device.language = "pl";
  device.pluginAnswers["GetExternalStorageState"] = "mounted";
  device.pluginAnswers["GetExternalStorageDirectory"] = stage.DataFolder();
  // The permission is missing and can't be requested any more, so the game has to explain itself
  // and point to the settings.
  SetPermission("false", "false");
  Scenes::Load("OBBloader");
  stage.Step();
  ASSERT_EQ(Calls("ShowDialogPopup"), 1);
  // The device's language is "pl", but the dialog is expected in English.
  EXPECT_EQ(device.pluginCalls.back().arguments.at(0), "Why we need this permission");
  // Plays the dialog's answer by calling the popup directly, so its object has to be on the stage.
  // "0" opens the settings, and "1" quits the game, as the end of this test shows.
  const auto answer = [&](const char* button) {
    Scenes::FindAny<QXAndroidNativePopUp>()->OnDialogPopUpCallBack(button);
    stage.Step();
  };
  answer("0");
  EXPECT_EQ(Calls("showAppSettings"), 1);
  SetPermission("true", "false");
  // Coming back with the permission starts the download. As long as the file is missing, each
  // return asks for it again.
  Resume();
  EXPECT_EQ(Calls("FetchOBB"), 1);
  Resume();
  EXPECT_EQ(Calls("FetchOBB"), 2);
  // An empty file is enough, since the game just has to find it under this path.
  Files::Write(stage.DataFolder() + "/Android/obb//main.1..obb", "");
  Resume();
  EXPECT_TRUE(stage.RunUntil([&] { return Here() == "VeskGlobalStart"; }, 0.2f));

  // Takes the permission away again and reloads the scene, to try the dialog's other button.
  SetPermission("false", "false");
  Scenes::Load("OBBloader");
  stage.Step();
  answer("1");
  EXPECT_TRUE(Loop::Quitting());
}

}  // namespace
}  // namespace QX::Base
