#pragma once
#include "QXBase/data/GameInformationData.h"
#include "QXBase/data/ModuleRecords.h"
#include "engine/objects/ClassInfo.h"

namespace QX::Base {

struct BuildInformationData {
  std::string commitID, platform, planName, environment;
  std::string bundleIdentifier, bundleVersion, bundleVersionCode, engineVersion;
  std::string defaultLanguage;                  ///< the name of a QXBaseLanguage value
  std::vector<std::string> supportedLanguages;
  void Describe(Description& d);
};

/// The build's settings for the framework itself.
struct BaseInformationData {
  std::string version;
  bool killOutgoingTraffic = false;   ///< forbids all web requests, except for pages that grown-ups open
  bool killParentsLock = false;       ///< lets everybody pass the gate for grown-ups
  bool autoChangeMathQuestion = false;
  bool forceTestModeOn = false;
  bool showConnectionScreen = false;  ///< shows that the game is connecting, and asks whether to try again if that fails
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
  bool showIntroVideo = false;  ///< false: the maker's logo is shown instead
  void Describe(Description& d);
};

/// The framework's settings for this build, from assets/texts/QXBaseRuntimeData.json. The backend's answer fills in
/// `gameInformationData` and the modules' `cmsDataVersion`.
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

  std::vector<const ModuleInformationData*> GetModuleInformationData() const;
};

}  // namespace QX::Base
