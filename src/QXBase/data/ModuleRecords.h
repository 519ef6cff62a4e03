/*
 * Defines one record for each module, on top of the common fields for versions, request arguments
 * and the enabled flag. Each module record returns a fixed key through a virtual function, so code
 * that holds only base pointers can still tell which module it has. Records with fields of their
 * own override Describe to list them; the others rely on the inherited one. Flags start as false
 * and texts as empty, so a setting that is absent leaves its feature off or its text blank.
 */
#pragma once
#include "QXBase/data/InformationData.h"

// The build's settings for each module. Some are keys for outside services: never commit or log them.
namespace QX::Base {

// A field added to this or another record must also be added to its Describe function, or it would
// keep its default whatever the settings say.
struct AdvertisementInformationData : ModuleInformationData {
  bool useTestAds = false;
  std::string ModuleKey() const override { return "QXAdvertisement"; }
  void Describe(Description& d) override;
};

// Without fields of its own, this record needs no Describe function. A first field would make one
// necessary.
struct CrossPromotion3InformationData : ModuleInformationData {
  // The key has a small "p" in the middle, unlike the type's name, so it can't be derived from
  // that name.
  std::string ModuleKey() const override { return "QXCrosspromotion3"; }
};

struct AccountInformationData : ModuleInformationData {
  bool nonSkippableFlowEnabled = false, enableWelcomeScreenOnStartForGlobal = false;
  // The welcome screen has a separate flag for each region, so setting one leaves the other
  // unchanged.
  bool enableWelcomeScreenOnStartForChina = false, initialConnectionAutoTimeoutEnabled = false;
  bool alwaysShowAccountEnabled = false;
  std::string ModuleKey() const override { return "QXAccount"; }
  void Describe(Description& d) override;
};

struct UpdaterInformationData : ModuleInformationData {
  std::string ModuleKey() const override { return "QXUpdater"; }
};

struct WeChatInformationData : ModuleInformationData {
  std::string weChatAppID, weChatTemplateID, weChatUniversalLink;
  std::string ModuleKey() const override { return "QXWeChat"; }
  void Describe(Description& d) override;
};

struct AnalyticsInformationData : ModuleInformationData {
  bool sensorsDataEnabled = false, engineAnalyticsEnabled = false, appsFlyerEnabled = false;
  // `mixpanelEnable` lacks the final "d" of its neighbours. Describe uses the same spelling as the
  // key, so renaming only one of them in the code or the settings would lose the value.
  bool firebaseEnabled = false, mixpanelEnable = false, revenueReportingEnabled = false;
  std::string sensorsDataAppName;
  bool sensorsDataReleaseChannelEnabled = false;
  std::string sensorsDataReleaseChannel, sensorsDataDebugServerURL, sensorsDataProductionServerURL;
  std::string appsFlyerAppId, appsFlyerAPIKey, mixpanelToken;
  std::string ModuleKey() const override { return "QXAnalytics"; }
  void Describe(Description& d) override;
};

struct GameSettingsInformationData : ModuleInformationData {
  std::string ModuleKey() const override { return "QXGameSettings"; }
};

struct MyCenterInformationData : ModuleInformationData {
  std::string appIconPath;
  bool marketingPopupEnabled = false;
  std::string ModuleKey() const override { return "QXMyCenter"; }
  void Describe(Description& d) override;
};

struct Referral2InformationData : ModuleInformationData {
  bool alwaysShowInMyCenter = false;
  std::string ModuleKey() const override { return "QXReferral2"; }
  void Describe(Description& d) override;
};

struct OlaInformationData : ModuleInformationData {
  std::string ModuleKey() const override { return "QXOla"; }
};

struct YouzanInformationData : ModuleInformationData {
  std::string clientID;
  std::string ModuleKey() const override { return "QXYouzan"; }
  void Describe(Description& d) override;
};

struct PermissionInformationData : ModuleInformationData {
  // The key is plural while the type's name is singular.
  std::string ModuleKey() const override { return "QXPermissions"; }
};

struct PushNotificationsInformationData : ModuleInformationData {
  bool pushServiceEnabled = false;
  // Debug and live values are separate fields, and the record itself doesn't choose between them.
  // Code that reads it must pick the matching id and key.
  std::string debugAppId, debugAppKey, liveAppId, liveAppKey, location;
  // The ports are texts like the hosts, so code that needs a number must convert them.
  std::string configDebugHost, configLiveHost, configDebugBackup, configLiveBackup, configProtocol, configURL, configPort;
  std::string logHost, logBackup, logProtocol, logURL, logPort;
  std::string ModuleKey() const override { return "QXPushNotifications"; }
  void Describe(Description& d) override;
};

// Sections of the backend's configuration that belong to no module. Every build requests them.
struct ParentsLockInformationData : InformationData {};
// Being a type of its own, though without new fields, lets this section have its own versions and
// request arguments. It derives from InformationData directly, so it has neither an enabled flag
// nor a module key.
struct CustomGameDataInformationData : InformationData {};

}  // namespace QX::Base
