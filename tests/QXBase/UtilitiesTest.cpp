/*
 * Checks the small helpers of the framework, from text conversion and cloning to the recognition
 * of tablets, and two readers of JSON data. The device is simulated, so its system, screen and
 * folders can be changed in the middle of a test. Where files matter, an AssetsFolder supplies
 * them, and the reader is started again after each change.
 */
#include <gmock/gmock.h>

#include "../engine/objects/AssetsFolder.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXBaseAppGroupManager.h"
#include "QXBase/connection/QXBaseConnectionUtilities.h"
#include "QXBase/utilities/QXBaseActionCleaner.h"
#include "QXBase/utilities/QXBaseBoolConverter.h"
#include "QXBase/utilities/QXBaseCloneHelper.h"
#include "QXBase/utilities/QXBaseCryptoHelper.h"
#include "QXBase/utilities/QXBaseDeviceInformationHelper.h"
#include "app/Modules.h"
#include "engine/data/Asset.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

using namespace QX::Base;
using testing::ElementsAre;

namespace {

TEST(FrameworkUtilitiesTest, TextsAreConverted) {
  EXPECT_TRUE(QXBaseBoolConverter::ToBoolean("TRUE") && QXBaseBoolConverter::ToBoolean("1"));
  EXPECT_FALSE(QXBaseBoolConverter::ToBoolean("") || QXBaseBoolConverter::ToBoolean("F"));
  // Unknown words throw instead of counting as false, while an empty text is accepted as false.
  EXPECT_THROW(QXBaseBoolConverter::ToBoolean("yes"), std::invalid_argument);
  EXPECT_EQ(QXBaseCryptoHelper::MD5Hash("Käse"), "889f9fcced62320cb2bb284aaf7e93f2");
  // The upper limit belongs to its segment: 6 gives "3s - 6s" and 7 already "6s - 10s". Negative
  // times fall into the first segment.
  const std::map<int, std::string> segments{{-2, "0s - 3s"}, {6, "3s - 6s"}, {7, "6s - 10s"}, {45, "30s - 45s"}, {46, "45s+"}};
  for (auto& [seconds, segment] : segments) EXPECT_EQ(QXBaseConnectionUtilities::GetDurationSegment(seconds), segment);
}

TEST(FrameworkUtilitiesTest, ACloneSharesNothing) {
  QXBaseRuntimeCoreData data;
  data.gameInformationData.regionsEndpoints = {{"Global", "https://a"}};
  auto clone = QXBaseCloneHelper::CloneByXmlSerialization(data);
  // Changes a text inside a nested list, which a copy that still shared the list would pass on to
  // the original.
  clone.gameInformationData.regionsEndpoints[0].url += "/b";
  EXPECT_EQ(clone.gameInformationData.regionsEndpoints[0].url, "https://a/b");
  EXPECT_EQ(data.gameInformationData.regionsEndpoints[0].url, "https://a");
}

TEST(FrameworkUtilitiesTest, TabletsAreRecognised) {
  Stage stage;
  auto& device = stage.Device();
  // The diagonal is about 2203 pixels, which makes 6.9 inches at 320 dpi and 4.6 at 480. The size
  // alone isn't enough, as the first check fails before the system is Android.
  device.screen = {1080, 1920};
  device.dpi = 320;
  EXPECT_FALSE(QXBaseDeviceInformationHelper::IsTablet());
  device.system = OperatingSystem::Android;
  EXPECT_TRUE(QXBaseDeviceInformationHelper::IsTablet());
  device.dpi = 480;
  EXPECT_FALSE(QXBaseDeviceInformationHelper::IsTablet());
  device.dpi = 350;  // a screen of 6.3 inches. From 6 to 6.5, `dpiByAxis` decides
  // 2203 / 330 is about 6.7 inches, so the finer value turns the doubtful 6.3 into a tablet.
  device.dpiByAxis = {330, 330};
  EXPECT_TRUE(QXBaseDeviceInformationHelper::IsTablet());
  // On this system the device's name decides and the size doesn't count.
  device.system = OperatingSystem::IOS;
  EXPECT_FALSE(QXBaseDeviceInformationHelper::IsTablet());
  device.deviceName = "iPad7,1";
  EXPECT_TRUE(QXBaseDeviceInformationHelper::IsTablet());
}

// A component is destroyed together with its object, which is how a listener of the event can
// disappear.
struct Hearer : Component {
  NAMED(Hearer, Component, "Hearer")
 public:
  void Hear() {}
};
void HearToo() {}

TEST(FrameworkUtilitiesTest, DestroyedListenersAreDropped) {
  Stage stage;
  Event<> event;
  auto* gone = stage.Add("Gone");
  event.Add(gone->Add<Hearer>(), &Hearer::Hear);
  event.Add(stage.Add("Here")->Add<Hearer>(), &Hearer::Hear);
  // A plain function has no owner that could be destroyed, so cleaning must keep it.
  event.Add(&HearToo);
  Destroy(gone);
  QXBaseActionCleaner::CleanAction(event);
  EXPECT_EQ(event.Count(), 2);
}

TEST(RuntimeDataTest, MissingOrWrongFieldsKeepTheirDefaults) {
  QX::Vesk::RegisterGame();
  AssetsFolder assets;
  Stage stage({.assets = assets.path});
  EXPECT_FALSE(QXBase::Instance().RuntimeCoreData.baseInformationData.canPlayOffline);
  Loop::Reset();
  // The number for `version` and the unknown `nobody` must not stop the other fields from being
  // read.
  assets.Write("texts/QXBaseRuntimeData.json", R"({"updaterInformationData": {"enabled": true, "version": 3},
      "baseInformationData": {"canPlayOffline": true}, "nobody": 1})");
  // Without this, a text loaded earlier could be used again instead of the new file. It has to
  // happen before Instance() reads the data.
  Resources::Clear();
  const auto& data = QXBase::Instance().RuntimeCoreData;
  EXPECT_TRUE(data.updaterInformationData.enabled && data.baseInformationData.canPlayOffline);
  EXPECT_EQ(data.GetModuleInformationData().size(), 13);
  EXPECT_FALSE(data.myCenterInformationData.enabled);
}

TEST(AppGroupTest, InstalledGamesOfTheFamilyAreFound) {
  AssetsFolder shared;
  Stage stage;
  auto& group = QXBaseAppGroupManager::Instance();
  stage.Device().appGroupFolder = shared.path;
  // The folder is set, but the list stays empty until the system is IOS.
  group.Initialize();
  EXPECT_THAT(group.GetInstalledAppsList(), ElementsAre());
  stage.Device().system = OperatingSystem::IOS;
  // "gone" is left out because its folder doesn't exist. The game itself isn't in the file but is
  // added to the list.
  shared.Write(group.JSONFileName, R"({"appDatas": [{"bundleID": "gone", "dataPath": "/nowhere"}, {"bundleID": "here", "dataPath": "/tmp"}]})");
  // The second round shows that initializing again doesn't list a game twice.
  for (int i = 0; i < 2; ++i) {
    group.Initialize();
    EXPECT_THAT(group.GetInstalledAppsList(), ElementsAre("here", "org.vesk.ostrel"));
  }
  // Broken JSON must cost only the other games, not the game's own entry, and the earlier "here"
  // must not linger.
  shared.Write(group.JSONFileName, "{");
  group.Initialize();
  EXPECT_THAT(group.GetInstalledAppsList(), ElementsAre("org.vesk.ostrel"));
}

}  // namespace
