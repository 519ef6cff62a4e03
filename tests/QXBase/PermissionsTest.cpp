/*
 * Checks how the game asks for permissions on a desktop and on Android, and how photos, launched
 * apps and lists of options report their results. Start chooses the simulated system and connects
 * the handler's events to the fixture, so a test must call it before using module. On the desktop,
 * tests answer by tapping what the stage shows. On Android they read the recorded plugin calls and
 * play the plugin's part with SendMessage. Results are collected in notes as short marks, such as
 * +CAMERA for a permission granted and -CAMERA for one denied.
 */
#include <gmock/gmock.h>

#include <filesystem>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/permissions/QXPermissionHandler.h"
#include "QXBase/permissions/QXPermissionHelperAndroid.h"
#include "QXBase/popups/QXNativeActionSheet.h"
#include "QXMyCenter/utilities/QXMyCenterUtils_AppLauncher.h"
#include "QXMyCenter/utilities/QXMyCenterUtils_PhotoSaver.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Files.h"
#include "engine/data/Preferences.h"
#include "engine/objects/NamedMessages.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "engine/ui/Elements.h"

namespace QX::Base {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::SizeIs;

struct PermissionsTest : testing::Test {
  PermissionsTest() { QX::Vesk::RegisterGame(); }
  // The system is set first, so that everything created afterwards finds it. Log lines and plugin
  // calls from the start are thrown away at the end, which leaves a test with those it has caused
  // itself.
  void Start(OperatingSystem system = OperatingSystem::Desktop) {
    stage.Device().system = system;
    QXBase::Instance();
    module = std::make_unique<QXPermissionHandler>();
    module->Initialize();
    module->OnPermissionRequestAuthorized.Add(this, &PermissionsTest::Allowed);
    module->OnPermissionRequestDenied.Add(this, &PermissionsTest::Denied);
    stage.Run(0.3f);
    QXLogger::Enable("Test");
    stage.TakeLog();
    stage.Device().pluginCalls.clear();
  }
  void Allowed(std::string type) { notes.push_back("+" + type); }
  void Denied(std::string type) { notes.push_back("-" + type); }
  void Saved() { notes.push_back("saved"); }
  void NotSaved() { notes.push_back("lost"); }
  std::vector<std::string> TakeNotes() { return std::exchange(notes, {}); }
  void AskForCamera(ShowRationaleType show = ShowRationaleType::IfRequired, bool native = false) {
    module->RequestPermission(std::make_shared<QXPermissionRequestCameraData>(nullptr, show, "  ", native));
  }
  void Play(const std::string& script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  // Writes each recorded call as its function and arguments, ended by a semicolon, as in
  // "LaunchApp org.app;", and empties the record. It also serves to drop calls that a test doesn't
  // care about.
  std::string Calls() {
    std::string all;
    for (auto& call : std::exchange(stage.Device().pluginCalls, {})) {
      all += call.function;
      for (auto& argument : call.arguments) all += " " + argument;
      all += ";";
    }
    return all;
  }
  Stage stage;
  std::unique_ptr<QXPermissionHandler> module;
  std::vector<std::string> notes;
};

TEST_F(PermissionsTest, APCAsksForEachPermissionOnlyOnce) {
  Start();
  const QXPermissionCameraData camera;
  EXPECT_TRUE(module->CanRequestPermission(camera));
  AskForCamera();
  EXPECT_FALSE(QXGenericPopupManager::IsShowing());
  Play("tap NotAllow\nwait 0.1");
  // The first refusal is remembered: this request is denied without another window to tap, hence
  // the second -CAMERA.
  AskForCamera();
  EXPECT_THAT(TakeNotes(), ElementsAre("-CAMERA", "-CAMERA"));
  EXPECT_FALSE(module->CanRequestPermission(camera));
  // The settings can still grant what the player has refused before: tapping the camera's line
  // switches it on, and Back returns to the game.
  module->ShowAppSettings();
  Play("tap LineCamera\nkey Back\nwait 0.1");
  EXPECT_TRUE(module->HasPermission(camera));
  // Imitates a restart. The preferences are written before they are dropped from memory, and the
  // handler is gone before the loop is reset, so the new handler has to rely on what was stored.
  Preferences::Flush();
  module.reset();
  Loop::Reset();
  Preferences::Unload();
  Start();
  AskForCamera();
  EXPECT_THAT(TakeNotes(), ElementsAre("+CAMERA"));
  // The camera's permission doesn't cover the photo library, which needs a question of its own.
  module->RequestPermission(std::make_shared<QXPermissionRequestPhotoLibraryDataIOS>());
  Play("tap Allow\nwait 0.1");
  EXPECT_THAT(TakeNotes(), ElementsAre("+PhotoLibrary"));
}

TEST_F(PermissionsTest, AndroidIsAskedThroughItsPlugin) {
  Start(OperatingSystem::Android);
  auto& device = stage.Device();
  device.pluginAnswers = {{"hasPermission", "true"}, {"canRequestPermission", "true"}};
  EXPECT_TRUE(module->HasPermission(QXPermissionCameraData()));
  // This is false although the plugin would say true, and the calls below contain no hasPermission
  // for the photo library. Whether it can be requested is left to the plugin, however.
  EXPECT_FALSE(module->HasPermission(QXPermissionPhotoLibraryDataIOS()));
  EXPECT_TRUE(module->CanRequestPermission(QXPermissionPhotoLibraryDataIOS()));
  EXPECT_EQ(Calls(), "hasPermission android.permission.CAMERA;canRequestPermission android.permission.PhotoLibrary;");
  for (std::string answer : {"Authorized", "Denied", "Restricted", "nonsense"}) {
    AskForCamera();
    ASSERT_THAT(device.pluginCalls, SizeIs(1));
    EXPECT_EQ(device.pluginCalls[0].plugin, "com.brollo.permissionhelper.PermissionHelper");
    // The first argument is the permission and the second names the object that waits for the
    // answer. Taking the calls here keeps the count at one for the next round.
    const auto asked = std::exchange(device.pluginCalls, {})[0].arguments;
    EXPECT_EQ(asked[0], "android.permission.CAMERA");
    EXPECT_TRUE(SendMessage(asked[1], "OnRequestPermissionResult", answer));
    SendMessage(asked[1], "OnRequestPermissionResult", "Authorized");  // ignored, as only the first answer counts
    // The notes pile up over the rounds: none at the first answer, one at "Denied", and two at the
    // others. "Restricted" and "nonsense" add none, so two remain at the end.
    EXPECT_THAT(notes, SizeIs(answer == "Denied" ? 1 : answer == "Authorized" ? 0 : 2)) << "answers should only be reported in the next step";
    stage.Step(2);
  }
  EXPECT_THAT(TakeNotes(), ElementsAre("+CAMERA", "-CAMERA"));
  // "Restricted" is a known answer and leaves no line in the log, unlike "nonsense".
  EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr("nonsense")));
}

TEST_F(PermissionsTest, FamiliesInChinaGetAnExplanationFirst) {
  Start(OperatingSystem::Android);
  using Show = ShowRationaleType;
  auto& region = QXBase::Instance().RuntimeCoreData.gameInformationData.region;
  // With IfRequired the region decides, so China gets the explanation and Global doesn't. Never
  // and Always override the region.
  struct { QXBaseRegion region; Show show; bool explains; } cases[] = {
      {QXBaseRegion::China, Show::IfRequired, true}, {QXBaseRegion::China, Show::Never, false}, {QXBaseRegion::Global, Show::IfRequired, false},
      {QXBaseRegion::Global, Show::Always, true}};
  for (auto& c : cases) {
    region = c.region;
    AskForCamera(c.show);
    EXPECT_EQ(QXGenericPopupManager::IsShowing(), c.explains);
    // While the explanation is open, the plugin must not have been asked yet. Without an
    // explanation, the request must already be there.
    EXPECT_EQ(Calls().empty(), c.explains);
    if (c.explains) Play("wait 0.4\ntap Left\nwait 0.1");
    // A request without an explanation adds no note here, as nobody plays the plugin's answer.
    EXPECT_EQ(TakeNotes().size(), size_t(c.explains)) << "declining the explanation should deny the permission";
    EXPECT_EQ(Calls(), "");
  }
  AskForCamera(Show::Always);
  Play("wait 0.4\ntap Right\nwait 0.1");
  EXPECT_THAT(Calls(), HasSubstr("requestPermission android.permission.CAMERA"));

  AskForCamera(Show::Always, true);  // true: a native popup shows the explanation
  ASSERT_THAT(stage.Device().pluginCalls, SizeIs(1));
  const auto popup = std::exchange(stage.Device().pluginCalls, {})[0];
  EXPECT_EQ(popup.function, "ShowNativePopup");
  // The request came with a blank text of two spaces, which must not be what the player gets to
  // read.
  EXPECT_NE(popup.arguments[1], "  ");
  // The fifth argument names the popup's receiver, and "2" counts as declining.
  SendMessage(popup.arguments[4], "HandleOnActionSelected", "2");
  EXPECT_THAT(TakeNotes(), ElementsAre("-CAMERA"));
  using Texts = QXPermissionDefaultRationale;
  // A permission without a text gets a message that names it, so the gap can be seen on the
  // screen.
  EXPECT_EQ(Texts::Rationale("PhotoLibrary"), "Missing rationale for permission PhotoLibrary");
  EXPECT_EQ(Texts::SettingsText("X"), "Missing key for permission X");
}

TEST_F(PermissionsTest, PhotosAreSavedInTheGallery) {
  Start();
  MyCenter::QXMyCenterUtils_PhotoSaver saver;
  saver.OnSavedPhotoSucceed.Add(this, &PermissionsTest::Saved);
  saver.OnSavedPhotoFailed.Add(this, &PermissionsTest::NotSaved);
  const std::string photo = stage.DataFolder() + "/photo.png", gallery = stage.Device().PicturesFolder();
  Files::Write(photo, "picture");
  saver.TrySavePhoto(photo);
  saver.TrySavePhoto(photo);
  saver.TrySavePhoto("");
  saver.TrySavePhoto(photo + "gone");
  // Saving the same photo twice makes two files instead of replacing the first. The empty path and
  // the missing file add a single failure between them.
  EXPECT_THAT(TakeNotes(), ElementsAre("saved", "saved", "lost"));
  const auto files = Files::List(gallery, ".png");
  ASSERT_THAT(files, SizeIs(2));
  EXPECT_EQ(Files::Read(gallery + files[0]), "picture");
}

TEST_F(PermissionsTest, PhonesOnlySavePhotosWithPermission) {
  Start(OperatingSystem::Android);
  MyCenter::QXMyCenterUtils_PhotoSaver saver;
  saver.OnSavedPhotoSucceed.Add(this, &PermissionsTest::Saved);
  // Creating the saver registers a receiver with the plugin. Its name is kept, since the plugin's
  // reply is sent to it below.
  const std::string receiver = stage.Device().pluginCalls.at(0).arguments[0];
  EXPECT_EQ(Calls(), "Initialize " + receiver + " HandleOnSuccess HandleOnFailed;");
  saver.TrySavePhoto("a.png");
  EXPECT_THAT(TakeNotes(), IsEmpty());
  stage.Device().pluginAnswers["hasPermission"] = "true";
  // Drops the calls made for a.png, so that the pattern below covers just b.png and c.png.
  Calls();
  saver.TrySavePhoto("b.png");
  saver.TrySavePhoto("c.png");
  // The photo gets a new name made of digits. While it waits for the plugin's reply, c.png doesn't
  // even cause a question about the permission.
  EXPECT_THAT(Calls(), testing::MatchesRegex("hasPermission [^;]*;SaveImage b.png [0-9]+\\.png;")) << "only one photo should be saved at a time";
  SendMessage(receiver, "HandleOnSuccess");
  EXPECT_THAT(TakeNotes(), ElementsAre("saved"));

  MyCenter::QXMyCenterUtils_AppLauncher launcher, another;
  launcher.OnLaunchAppFailed.Add(this, &PermissionsTest::NotSaved);
  const auto calls = std::exchange(stage.Device().pluginCalls, {});
  // Each launcher needs a receiver with its own name, or a failure could reach the wrong one.
  EXPECT_NE(calls.at(0).arguments[0], calls.at(1).arguments[0]);
  launcher.LaunchApp("org.app");
  EXPECT_EQ(Calls(), "LaunchApp org.app;");
  SendMessage(calls[0].arguments[0], "HandleOnFailed");
  EXPECT_THAT(TakeNotes(), ElementsAre("lost"));
}

TEST_F(PermissionsTest, ActionSheetsReturnTheChosenOption) {
  Start();
  using Sheet = NativeUtilities::ActionSheet::QXNativeActionSheet;
  std::vector<int> chosen;
  const auto note = [&](int index) { chosen.push_back(index); };
  // Makes two steps to let a new sheet appear, then taps the first option with these words. If
  // none has them, the test fails with the words in its message.
  const auto choose = [&](const std::string& words) {
    stage.Step(2);
    for (auto* option : Scenes::FindAll<NativeUtilities::ActionSheet::QXNativeActionSheerEngineEditorOption>())
      if (option->optionText->text == words) return stage.Tap(option->Get<UIRect>()->ScreenRect().Center());
    ADD_FAILURE() << "there is no option " << words;
  };
  Sheet::ShowActionSheet("Which?", "", "Cancel", {"one", "two"}, note);
  // Requested while the first sheet is still open, this one gives no result: five sheets lead to
  // four numbers in chosen.
  Sheet::ShowActionSheet("Later", "", "Cancel", {"x"}, note);
  choose("two");
  Sheet::ShowActionSheet("", "", "Cancel", {"one"}, note);
  Play("wait 0.1\nkey Back\nwait 0.1");
  // Without a text for cancelling, Back leaves the sheet open, so "one" can still be chosen and
  // gives 0. The sheet before it had such a text, and Back gave -1.
  Sheet::ShowActionSheet("", "", "", {"one"}, note);
  Play("wait 0.1\nkey Back\nwait 0.1");
  choose("one");
  Sheet::ShowActionSheet("Many", "", "Cancel", std::vector<std::string>(12, "more"), note);
  choose("Cancel");
  EXPECT_THAT(chosen, ElementsAre(1, -1, 0, -1)) << "Cancel should be on the screen in a long list, too";

  stage.Device().system = OperatingSystem::Android;
  Sheet::ShowActionSheet("t", "m", "", {"one", "two"}, note);
  EXPECT_THAT(Calls(), HasSubstr("titleText t messageText m cancelText  actions [\"one\",\"two\"] callbackObject"));
  // Out of these replies, just "2" adds a number. Neither the letter nor the empty text after it
  // may reach the callback.
  for (auto* answer : {"2", "x", ""}) SendMessage("QXNativeActionSheetCallbackListener", "HandleOnActionSelected", answer);
  EXPECT_THAT(chosen, ElementsAre(1, -1, 0, -1, 2));
}

}  // namespace
}  // namespace QX::Base
