/*
 * Checks the panel that advertises other apps, from the choice of the apps to the tap that opens
 * the store, and then CP3GooglePanel on its own. Start launches the game's modules and brings the
 * panel in, Receive publishes a backend answer as JSON, and WaitFor runs frames until the given
 * number of icons can be tapped. Tests with the first panel call them in this order. What they
 * compare is mostly visible from outside: tappable icons, places on the screen, opened addresses
 * and log lines.
 */
#include <gmock/gmock.h>

#include <cmath>
#include <set>

#include "../QXBase/Gate.h"
#include "../QXBase/MakersServices.h"
#include "../RealTime.h"
#include "QXAnalytics/QXAnalytics.h"
#include "QXBase/QXBase.h"
#include "QXBase/caching/QXBaseCacher.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/remote/RemoteSettings.h"
#include "QXBase/ui/DownloadedPicture.h"
#include "QXBase/ui/Screens.h"
#include "QXCrossPromotion3/CP3GooglePanel.h"
#include "QXCrossPromotion3/CP3PlatformHelperManager.h"
#include "QXCrossPromotion3/QXCrossPromotion3.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Preferences.h"
#include "engine/drawing/Picture.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "engine/ui/Controls.h"

namespace QX::CrossPromotion3 {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::SizeIs;
using Apps = std::vector<CP3IconData>;

std::string Ids(const Apps& apps) {
  std::string ids;
  for (auto& app : apps) ids += app.appBundleId;
  return ids;
}

struct OtherAppsTest : testing::Test {
  OtherAppsTest() { QX::Vesk::RegisterGame(); }
  // The source is static, so a setting made by one test would otherwise reach the next.
  ~OtherAppsTest() override { RemoteSettings::source = nullptr; }
  void Start() {
    const auto png = EncodePng({1, 1, {255, 0, 0, 255}});
    // Puts pictures for a to f into the cache under the names made from their addresses, so that
    // the icons from Receive need no network.
    for (char app : std::string("abcdef"))
      QXBaseCacher::Instance().WriteToCache("QXCrosspromotion3", QXBaseCacher::FileNameFor(std::string("https://x/") + app + ".png"), {png.begin(), png.end()});
    QXBase::Instance().LaunchUtilitiesAndModules();
    stage.Run(0.5f);
    QXCrossPromotion3::Instance().AnimateIn();
    QXLogger::Enable("Test");
    // Drops what the launch has logged, so that later checks see only the test's own messages.
    stage.TakeLog();
  }
  // Acts as a second run of the game. The preferences are saved before the loop is reset, and then
  // dropped from memory so that Start has to read them from storage.
  void Restart() {
    Preferences::Flush();
    Loop::Reset();
    Preferences::Unload();
    Start();
  }
  // Makes one entry for each letter, so an empty text gives an empty list. The store address
  // carries idfa=input_value, which must be replaced when an icon is tapped.
  static void Receive(const std::string& apps, int most = 3) {
    std::string list;
    for (char app : apps)
      list += std::string(list.empty() ? "" : ",") + R"({"appBundleId": ")" + app + R"(", "featureType": "New", "featureLabelText": "New", "iconDownloadUrl": "https://x/)" + app +
              R"(.png", "appStoreUrl": "https://store/)" + app + R"(?x=1&idfa=input_value"})";
    QXBaseEventAggregator::GetEvent<OnCP3ReceiveDataEvent>().Publish(R"({"panelConfigData": {"numberOfIconsToShow": )" + std::to_string(most) + R"(}, "iconDatas": [)" + list + "]}");
  }
  // Counts the icons that can be tapped, not those that exist, so hidden ones don't count.
  static size_t Shown() {
    size_t tappable = 0;
    for (auto* icon : Scenes::FindAll<CP3PanelIcon>()) tappable += icon->Get<Button>()->interactable;
    return tappable;
  }
  bool WaitFor(size_t icons) { return RunUntilHeard(stage, [=] { return Shown() == icons; }); }
  Stage stage;
};

TEST_F(OtherAppsTest, AppsAreChosenByFeatureAndInstallation) {
  stage.Device().system = OperatingSystem::Android;
  CP3PlatformHelperManager::Instance().Initialize();
  // Here b to f have a feature, while a and g have none. The entries d and e differ only in the
  // last field, which matters once the apps are installed.
  const Apps all{{"a", "None"}, {"b", "New"}, {"c", "Update"}, {"d", "Sale", "", true}, {"e", "Sale"}, {"f", "AlwaysShow"}, {"g", ""}};
  EXPECT_EQ(Ids(CP3DataUtils::GetIconDatasToProcess(all, 9, false)), "abcdefg");
  EXPECT_EQ(Ids(CP3DataUtils::GetIconDatasToProcess(all, 3, false)), "abc");
  std::set<std::string> seen;
  // The last argument turns on the random choice. The five featured apps fill five of the six
  // places, and a or g gets the last. With 50 tries it is next to impossible that one of the two
  // never turns up.
  for (int i = 0; i < 50; ++i) seen.insert(Ids(CP3DataUtils::GetIconDatasToProcess(all, 6, true)));
  EXPECT_EQ(seen, (std::set<std::string>{"bcdefa", "bcdefg"})) << "featured apps should come first";
  seen.clear();
  for (int i = 0; i < 50; ++i) {
    auto ids = Ids(CP3DataUtils::GetIconDatasToProcess(all, 2, true));
    EXPECT_EQ(ids.find_first_of("ag"), ids.npos);
    EXPECT_EQ(ids.size(), 2u);
    seen.insert(ids);
  }
  // Two out of five featured apps give at least 10 different results, so a random choice passes 5
  // easily in 50 tries.
  EXPECT_GT(seen.size(), 5u);
  stage.Device().pluginAnswers["IsAppInstalled"] = "true";
  // Now each app counts as installed. A new app is left out, while Update, Sale and AlwaysShow
  // stay. The app d is on sale too, but goes because its last field is true.
  EXPECT_EQ(Ids(CP3DataUtils::GetIconDatasToProcess(all, 9, false)), "cef");
  EXPECT_EQ(stage.Device().pluginCalls.back().plugin, "com.brollo.cp3androidhelper.CP3AndroidHelper");
}

TEST_F(OtherAppsTest, IconsOpenTheStoreAfterTheGate) {
  Start();
  Receive("ab");
  ASSERT_TRUE(WaitFor(2));
  // A new answer replaces the old icons. Four apps with a limit of 3 leave d, c and b, so the
  // second icon taken below is c.
  Receive("dcba");
  ASSERT_TRUE(WaitFor(3)) << "there should be no more icons than the backend allows";
  auto* panel = Scenes::FindAny<CP3Panel>()->PanelTransform()->Get<UIRect>();
  // On a wide screen the icons form a column, so the panel is narrower than it is high.
  EXPECT_LT(panel->Size().x, panel->Size().y);
  stage.Device().screen = {768, 1024};  // a portrait screen, so the icons form a row: a column would cover the game's name
  stage.Step(2);
  EXPECT_LT(panel->Size().y, 150);
  EXPECT_GT(panel->Size().x, 3 * 108);
  stage.Device().screen = {1280, 720};
  stage.Step(2);
  EXPECT_LT(panel->Size().x, 150);
  auto* icon = Scenes::FindAll<CP3PanelIcon>()[1];
  EXPECT_TRUE(icon->UsesBadge());
  icon->Get<Button>()->Click();
  EXPECT_TRUE(QXBase::IsOnScreen());
  icon->Get<Button>()->Click();  // a second tap changes nothing
  // A wrong answer closes the gate without opening the store, and the icon can be tapped again
  // afterwards.
  AnswerGate(stage, false);
  EXPECT_FALSE(QXBase::IsOnScreen());
  EXPECT_THAT(stage.Device().openedUrls, IsEmpty());
  icon->Get<Button>()->Click();
  AnswerGate(stage, true);
  EXPECT_THAT(stage.Device().openedUrls, ElementsAre("https://store/c?x=1&idfa=none"));
  EXPECT_FALSE(QXBase::IsOnScreen());
  QXCrossPromotion3::Instance().AnimateOut();
  stage.Run(1);
  EXPECT_EQ(Shown(), 0u);
  // No frame runs between this call and the count, so the icons must be back at once.
  QXCrossPromotion3::Instance().AnimateInInstantly();
  EXPECT_EQ(Shown(), 3u);
  Receive("");
  EXPECT_EQ(Shown(), 0u);
  // Text that breaks off and a list in place of an object are both ignored, without icons and
  // without a log line.
  for (auto* broken : {"{", "[]"}) QXBaseEventAggregator::GetEvent<OnCP3ReceiveDataEvent>().Publish(broken);
  EXPECT_EQ(Shown(), 0u);
  EXPECT_THAT(stage.TakeLog(), IsEmpty());
}

TEST_F(OtherAppsTest, TheIconsNeverCoverTheTitlesButtons) {
  Start();
  for (const std::string apps : {"abcd", "abcde", "abcdef"}) {
    // The limit of 6 lets the longest list appear in full, which is the hardest one to fit in.
    Receive(apps, 6);
    ASSERT_TRUE(WaitFor(apps.size()));
    const auto* panel = Scenes::FindAny<CP3Panel>()->PanelTransform()->Get<UIRect>();
    for (const Vec2 screen : {Vec2{1280, 720}, {1024, 768}, {2400, 1080}, {540, 1170}, {768, 1024}}) {
      stage.Device().screen = screen;
      stage.Step(3);
      const Rect seen = panel->ScreenRect();
      const std::string where = apps + " at " + std::to_string(int(screen.x)) + "x" + std::to_string(int(screen.y));
      const bool isPortrait = screen.x < screen.y;
      // The news is 228 units wide, scaled by the geometric mean of both screen ratios. For
      // 768x1024 that is the root of 0.6 * 1.42, about 0.92, so the news begins near 768 - 211 =
      // 557.
      const float newsBegin = screen.x - 228 * std::sqrt(screen.x / 1280 * screen.y / 720);
      // A wide screen has a stricter limit, 0.28 of its width: 358 of 1280.
      EXPECT_LT(seen.Max().x, isPortrait ? newsBegin : 0.28f * screen.x) << where << ": the icons cover the news or the game's name";
      // Heights count from the bottom, so the panel's lower edge has to stay above 144 of 720 on a
      // wide screen and above about 799 of 1024 on a tall one.
      EXPECT_GT(seen.Min().y, screen.y * (isPortrait ? 0.78f : 0.2f)) << where << ": the icons cover what is below them on the title";
      // Keeps the panel from fitting merely because its icons have become tiny. On 1280x720 they
      // must be wider than 43.
      EXPECT_GT(Scenes::FindAny<CP3PanelIcon>()->Get<UIRect>()->ScreenRect().width, 0.06f * std::min(screen.x, screen.y)) << where;
    }
  }
}

TEST_F(OtherAppsTest, ThePanelCanBeHiddenInTheFirstRun) {
  // With this switch at false the first run shows no icons, even though the data arrives. Other
  // keys stay unset.
  RemoteSettings::source = [](const std::string& key) { return key == "CP3FirstSessionNotShowKillSwitch" ? std::optional<std::string>("false") : std::nullopt; };
  Start();
  Receive("ab");
  stage.Run(2);
  EXPECT_EQ(Shown(), 0u);
  Restart();
  EXPECT_TRUE(WaitFor(2)) << "the icons should come from the saved data";
}

TEST_F(OtherAppsTest, AnIconWithoutAPictureIsLeftOut) {
  MakersServices services;
  services.Show("/b.png");
  Start();
  // Three kinds of icon: x has no address for a picture and is left out, a comes from the cache,
  // and b has to be fetched from the local server. Two remain.
  QXBaseEventAggregator::GetEvent<OnCP3ReceiveDataEvent>().Publish(R"({"panelConfigData": {"numberOfIconsToShow": 9}, "iconDatas": [
      {"appBundleId": "x", "iconDownloadUrl": ""}, {"appBundleId": "a", "iconDownloadUrl": "https://x/a.png"},
      {"appBundleId": "b", "iconDownloadUrl": ")" + services.Url("/b.png") + "\"}]}");
  EXPECT_TRUE(WaitFor(2));
  EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr("URL of x is empty or NULL")));
  for (const int width : {4096, 4097}) {  // larger pictures are refused, as they might fill the memory
    const auto png = EncodePng({width, 1, std::vector<std::uint8_t>(4 * width)});
    EXPECT_EQ(Base::IsPicture({png.begin(), png.end()}), width == 4096);
  }
}

TEST_F(OtherAppsTest, HugePicturesAreMadeSmaller) {
  Pixels huge{2048, 512, {}};
  // The width is even, so i % 2 picks whole columns: opaque red of 200 next to fully transparent
  // black.
  for (int i = 0; i < 2048 * 512; ++i) huge.rgba.insert(huge.rgba.end(), {std::uint8_t(i % 2 ? 0 : 200), 0, 0, std::uint8_t(i % 2 ? 0 : 255)});
  const auto png = EncodePng(huge);
  auto* canvas = SceneObject::Create("Canvas")->Add<Canvas>();
  auto* icon = SceneObject::Create("Icon", &canvas->Owner());
  icon->Add<UIRect>();
  auto* image = icon->Add<Image>();
  Base::ShowDownloadedPicture(image, std::string(png.begin(), png.end()), "it");
  ASSERT_TRUE(RunUntilHeard(stage, [&] { return image->texture != nullptr; }));
  EXPECT_EQ(std::pair(image->texture->Width(), image->texture->Height()), std::pair(256, 64));
  const Pixels seen = image->texture->Read();
  // Each small pixel stands for 8 x 8 large ones, half of them opaque, so alpha is about 255 / 2.
  // Red has to be weighted by alpha to stay at 200; a plain mean would give 100.
  EXPECT_NEAR(seen.At(9, 9)[3], 127, 1);
  EXPECT_NEAR(seen.At(9, 9)[0], 200, 2) << "transparent pixels shouldn't darken the others";
}

TEST_F(OtherAppsTest, TheGooglePanelShowsAndHidesItsIcons) {
  auto* panel = MakeScreen<CP3GooglePanel>("CP3GooglePanel");
  const auto place = [&] { return panel->cp3GoolePanelAnimatorController->panelRectTransform->anchoredPosition; };
  const auto& places = *panel->cp3GoolePanelAnimatorController;
  panel->Initialize();
  panel->TryAnimateInPanel(false);
  stage.Run(3);
  EXPECT_EQ(place(), places.PanelIdlePosition) << "a panel without icons should stay hidden";
  const auto png = EncodePng({1, 1, {255, 0, 0, 255}});
  const std::string bytes(png.begin(), png.end());
  // The earlier call to bring the panel in still counts, so the icons are enough to start it. It
  // hasn't moved after 1.9 seconds and has arrived after 2.9.
  panel->RefreshPanel({{{"a"}, bytes}, {{"b"}, bytes}});
  stage.Run(1.9f);
  EXPECT_EQ(place(), places.PanelIdlePosition);
  stage.Run(1);
  EXPECT_EQ(place(), places.PanelShowPosition);
  panel->openButton->Click();
  stage.Run(1.2f);
  EXPECT_EQ(place(), places.PanelShowIconPosition);
  EXPECT_TRUE(places.closeButtonTransform->Get<Button>()->interactable);
  panel->closeButton[0]->Click();
  stage.Run(1.5f);
  EXPECT_EQ(place(), places.PanelShowPosition);
  // Closing takes the panel back to its first place and shrinks the icons to nothing.
  EXPECT_EQ(panel->ActivePanelIcons[0]->Owner().LocalScale().x, 0);
  panel->openButton->Click();
  stage.Run(1.2f);
  std::string failure;
  // The Back key must do the same as the close button, and not leave the icons open.
  EXPECT_TRUE(stage.RunScript("key Back\nwait 1.5", &failure)) << failure;
  EXPECT_EQ(place(), places.PanelShowPosition);
  panel->TryAnimateOutPanel(false);
  stage.Run(2);
  EXPECT_EQ(place(), places.PanelIdlePosition);
  // Once the panel has been sent out, neither its button nor new icons may move it. It takes
  // another TryAnimateInPanel, as below.
  panel->openButton->Click();
  panel->RefreshPanel({{{"c"}, bytes}});  // new icons must not bring the panel back while a child plays
  stage.Run(3);
  EXPECT_EQ(place(), places.PanelIdlePosition);
  panel->TryAnimateInPanel(false);
  stage.Run(3);
  EXPECT_EQ(place(), places.PanelShowPosition);
}

}  // namespace
}  // namespace QX::CrossPromotion3
