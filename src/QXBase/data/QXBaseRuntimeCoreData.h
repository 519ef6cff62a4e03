#pragma once
#include "QXBase/data/GameInformationData.h"
#include "QXBase/data/ModuleRecords.h"
#include "engine/objects/ClassInfo.h"

namespace QX::Base {

struct BuildInformationData {
  std::string commitID, platform, planName, environment;
  std::string bundleIdentifier, bundleVersion, bundleVersionCode, engineVersion;
  std::string defaultLanguage;                  ///< the name of a QXBaseLanguage
  std::vector<std::string> supportedLanguages;
  void Describe(Description& d);
};

/// The framework's own switches.
struct BaseInformationData {
  std::string version;
  bool killOutgoingTraffic = false;   ///< nothing may leave the device
  bool killParentsLock = false;       ///< the gate lets everybody pass
  bool autoChangeMathQuestion = false;
  bool forceTestModeOn = false;
  bool showConnectionScreen = false;  ///< show that we connect, and ask when it fails
  bool canPlayOffline = false;
  std::string privacyPolicyBackgroundPrefabPath;
  void Describe(Description& d);
};

struct DeviceInformationData {
  std::string advertisingIdentifier;
  bool advertisingIdentifierEnabled = false;
  void Describe(Description& d);
};

struct QXStarterData {
  bool showIntroVideo = false;  ///< else the logo
  void Describe(Description& d);
};

/// How the framework is set up for this build, from assets/texts/QXBaseRuntimeData.json; its members have the
/// names of these fields. What the backend says about the game is added at run time.
class QXBaseRuntimeCoreData : public Described {
  DESCRIBED(QXBaseRuntimeCoreData, Described, "QX.Base.QXBaseRuntimeCoreData")
 public:
  BuildInformationData buildInformationData;
  BaseInformationData baseInformationData;
  DeviceInformationData deviceInformationData;
  GameInformationData gameInformationData;
  AdvertisementInformationData advertisementInformationData;
  CrossPromotion3InformationData crossPromotion3InformationData;
  AccountInformationData accountInformationData;
  UpdaterInformationData updaterInformationData;
  WeChatInformationData weChatInformationData;
  GameSettingsInformationData gameSettingsInformationData;
  MyCenterInformationData myCenterInformationData;
  AnalyticsInformationData analyticsInformationData;
  Referral2InformationData referral2InformationData;
  OlaInformationData olaInformationData;
  YouzanInformationData youzanInformationData;
  QXStarterData qxStarterData;
  ParentsLockInformationData parentsLockInformationData;
  CustomGameDataInformationData customGameDataInformationData;
  PermissionInformationData permissionInformationData;
  PushNotificationsInformationData pushNotificationsInformationData;

  /// The records of all modules, in their fixed order.
  std::vector<const ModuleInformationData*> GetModuleInformationData() const;
};

}  // namespace QX::Base
