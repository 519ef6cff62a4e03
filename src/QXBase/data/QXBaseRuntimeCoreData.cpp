/*
 * Binds the fields of the settings records to the names under which they are stored. QXBaseData
 * starts from the outermost record, whose description names the nested records, and these in turn
 * name their own fields and lists. Module records first call the description of their base, so the
 * common fields come before the special ones. The names are plain strings that the compiler can't
 * compare with the fields or with the settings file, so a renamed field needs care in all these
 * places. The last function offers the module records as one list of base pointers.
 */
#include "QXBase/data/QXBaseRuntimeCoreData.h"

#include "engine/objects/Description.h"

namespace QX::Base {

// Describes one element of the `dataFetchingArguments` list, so each argument is an object with a
// key and a value.
void DataFetchingArgument::Describe(Description& d) { d("key", key)("value", value); }

// The sections without a module use this function as it stands, while module records reach it
// through ModuleInformationData.
void InformationData::Describe(Description& d) {
  d("apiVersion", apiVersion)("cmsDataVersion", cmsDataVersion)("dataFetchingArguments", dataFetchingArguments);
}
void ModuleInformationData::Describe(Description& d) {
  // The class name before the call matters. Describe is virtual, so a plain call would come back
  // to the overriding function and never end.
  InformationData::Describe(d);
  d("enabled", enabled)("version", version);
}

// The chain of base calls yields apiVersion, cmsDataVersion and dataFetchingArguments, then
// enabled and version, and finally useTestAds. Leaving out the base call would lose the first
// five.
void AdvertisementInformationData::Describe(Description& d) {
  ModuleInformationData::Describe(d);
  d("useTestAds", useTestAds);
}

void AccountInformationData::Describe(Description& d) {
  ModuleInformationData::Describe(d);
  // Each call returns something that can be called again, so a single statement can list all the
  // fields.
  d("nonSkippableFlowEnabled", nonSkippableFlowEnabled)
   ("enableWelcomeScreenOnStartForGlobal", enableWelcomeScreenOnStartForGlobal)
   ("enableWelcomeScreenOnStartForChina", enableWelcomeScreenOnStartForChina)
   ("initialConnectionAutoTimeoutEnabled", initialConnectionAutoTimeoutEnabled)
   ("alwaysShowAccountEnabled", alwaysShowAccountEnabled);
}

void WeChatInformationData::Describe(Description& d) {
  ModuleInformationData::Describe(d);
  d("weChatAppID", weChatAppID)("weChatTemplateID", weChatTemplateID)("weChatUniversalLink", weChatUniversalLink);
}

void AnalyticsInformationData::Describe(Description& d) {
  ModuleInformationData::Describe(d);
  // The enabled flags here are for single services and come in addition to the module's own
  // `enabled`, which the base call describes.
  d("sensorsDataEnabled", sensorsDataEnabled)("engineAnalyticsEnabled", engineAnalyticsEnabled)
   ("appsFlyerEnabled", appsFlyerEnabled)("firebaseEnabled", firebaseEnabled)("mixpanelEnable", mixpanelEnable)
   ("revenueReportingEnabled", revenueReportingEnabled)("sensorsDataAppName", sensorsDataAppName)
   ("sensorsDataReleaseChannelEnabled", sensorsDataReleaseChannelEnabled)
   ("sensorsDataReleaseChannel", sensorsDataReleaseChannel)("sensorsDataDebugServerURL", sensorsDataDebugServerURL)
   ("sensorsDataProductionServerURL", sensorsDataProductionServerURL)("appsFlyerAppId", appsFlyerAppId)
   ("appsFlyerAPIKey", appsFlyerAPIKey)("mixpanelToken", mixpanelToken);
}

void MyCenterInformationData::Describe(Description& d) {
  ModuleInformationData::Describe(d);
  d("appIconPath", appIconPath)("marketingPopupEnabled", marketingPopupEnabled);
}

void Referral2InformationData::Describe(Description& d) {
  ModuleInformationData::Describe(d);
  d("alwaysShowInMyCenter", alwaysShowInMyCenter);
}

void YouzanInformationData::Describe(Description& d) {
  ModuleInformationData::Describe(d);
  d("clientID", clientID);
}

void PushNotificationsInformationData::Describe(Description& d) {
  ModuleInformationData::Describe(d);
  // Names and fields are paired by hand, and many here differ in one word only. A swapped pair of
  // texts would still compile and would silently put a value into the wrong field.
  d("pushServiceEnabled", pushServiceEnabled)("debugAppId", debugAppId)("debugAppKey", debugAppKey)
   ("liveAppId", liveAppId)("liveAppKey", liveAppKey)("location", location)
   ("configDebugHost", configDebugHost)("configLiveHost", configLiveHost)("configDebugBackup", configDebugBackup)
   ("configLiveBackup", configLiveBackup)("configProtocol", configProtocol)("configURL", configURL)
   ("configPort", configPort)("logHost", logHost)("logBackup", logBackup)("logProtocol", logProtocol)
   ("logURL", logURL)("logPort", logPort);
}

// Applies to each entry of `regionsEndpoints`, so that list holds objects with a region and an
// address.
void RegionData::Describe(Description& d) { d("region", region)("url", url); }

void GameInformationData::Describe(Description& d) {
  // `customGameData` is described as a single text although it contains JSON. Its inner fields are
  // therefore not checked here, and the game has to parse them itself.
  d("countryCode", countryCode)("storeURL", storeURL)("customGameData", customGameData)("region", region)
   ("regionsEndpoints", regionsEndpoints)("reviewMode", reviewMode);
}

void BuildInformationData::Describe(Description& d) {
  // `bundleIdentifier`, `bundleVersion` and `platform` may be absent from the settings, as
  // QXBaseData fills them in after reading if they are empty.
  d("commitID", commitID)("platform", platform)("planName", planName)("environment", environment)
   ("bundleIdentifier", bundleIdentifier)("bundleVersion", bundleVersion)("bundleVersionCode", bundleVersionCode)
   ("engineVersion", engineVersion)("defaultLanguage", defaultLanguage)("supportedLanguages", supportedLanguages);
}

void BaseInformationData::Describe(Description& d) {
  // Both "kill" flags are false by default, so a file without them leaves web requests allowed and
  // the parents' lock in force.
  d("version", version)("killOutgoingTraffic", killOutgoingTraffic)("killParentsLock", killParentsLock)
   ("autoChangeMathQuestion", autoChangeMathQuestion)("forceTestModeOn", forceTestModeOn)
   ("showConnectionScreen", showConnectionScreen)("canPlayOffline", canPlayOffline)
   ("privacyPolicyBackgroundPrefabPath", privacyPolicyBackgroundPrefabPath);
}

void DeviceInformationData::Describe(Description& d) {
  // These fields can also be set while the game runs, when QXBaseData receives the advertising
  // identifier. That value then replaces the one from the settings.
  d("advertisingIdentifier", advertisingIdentifier)("advertisingIdentifierEnabled", advertisingIdentifierEnabled);
}

void QXStarterData::Describe(Description& d) { d("showIntroVideo", showIntroVideo); }

void QXBaseRuntimeCoreData::Describe(Description& d) {
  // Each name here opens a nested object, described by that record's own function. A record left
  // out of this list would keep its defaults even if the settings file had a section for it.
  d("buildInformationData", buildInformationData)("baseInformationData", baseInformationData)
   ("deviceInformationData", deviceInformationData)("gameInformationData", gameInformationData)
   ("advertisementInformationData", advertisementInformationData)
   ("crossPromotion3InformationData", crossPromotion3InformationData)
   ("accountInformationData", accountInformationData)("updaterInformationData", updaterInformationData)
   ("weChatInformationData", weChatInformationData)("gameSettingsInformationData", gameSettingsInformationData)
   ("myCenterInformationData", myCenterInformationData)("analyticsInformationData", analyticsInformationData)
   ("referral2InformationData", referral2InformationData)("olaInformationData", olaInformationData)
   ("youzanInformationData", youzanInformationData)("qxStarterData", qxStarterData)
   ("parentsLockInformationData", parentsLockInformationData)
   ("customGameDataInformationData", customGameDataInformationData)
   ("permissionInformationData", permissionInformationData)
   ("pushNotificationsInformationData", pushNotificationsInformationData);
}

// Returns the module records whether they are enabled or not, so callers must check `enabled`
// themselves. The parents' lock and custom game data are left out, since they aren't module
// records. The pointers refer to members of this object: they must not outlive it, and a copy of
// the object has records at other addresses. A new module needs an entry here as well as in
// Describe, or loops over this list would miss it.
std::vector<const ModuleInformationData*> QXBaseRuntimeCoreData::GetModuleInformationData() const {
  return {&advertisementInformationData, &crossPromotion3InformationData, &accountInformationData,
          &updaterInformationData,       &weChatInformationData,          &analyticsInformationData,
          &gameSettingsInformationData,  &myCenterInformationData,        &referral2InformationData,
          &olaInformationData,           &youzanInformationData,          &permissionInformationData,
          &pushNotificationsInformationData};
}

}  // namespace QX::Base
