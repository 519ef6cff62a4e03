/*
 * Declares the handler that the manager talks to and its variants for Android, iOS and the editor.
 * The base class holds all shared behaviour, and a variant differs only in PlatformSpecificSetup.
 * Callers get the right variant from CreateSDKHandlerForPlatform and use it through the base
 * class.
 */
#pragma once
#include <string>

#include "QXBase/analytics/AnalyticsParameters.h"
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Analytics {

/// Calls the phone's AppsFlyer library. What the library reports is only logged.
class AppsFlyerSDKHandler : public Component {
  DESCRIBED(AppsFlyerSDKHandler, Component, "QX.Analytics.AppsFlyerSDKHandler")
 public:
  static constexpr const char *ClassName = "AppsFlyerSDKHandler", *LibraryName = "AppsFlyer";
  static AppsFlyerSDKHandler* CreateSDKHandlerForPlatform();  ///< null on desktops, except inside an editor
  void Initialize();
  void StartSDK(const std::string& devKey, const std::string& appId);
  void LogEvent(const std::string& eventName, const TextParameters& parameters);
  void StopSDK();  ///< also destroys this object
  std::string GetAppsFlyerID();
  // Called by the AppsFlyer library
  virtual void onConversionDataSuccess(std::string conversionData);
  virtual void onConversionDataFail(std::string error);
  virtual void onAppOpenAttribution(std::string attributionData);
  virtual void onAppOpenAttributionFailure(std::string error);

 protected:
  // StartSDK calls this between initSDK and startSDK, so settings that must be in place before the
  // start belong here.
  virtual void PlatformSpecificSetup() = 0;
  // All arguments travel as text, so a bool is passed as "true" or "false".
  std::string Ask(const char* function, const std::vector<std::string>& arguments = {});

 private:
  void HandleOnTestModeToggled(bool isEnabled);
  // Shared by all variants, so a second request for a handler doesn't create another one.
  static inline Ref<AppsFlyerSDKHandler> instance;
};

class AppsFlyerSDKHandlerAndroid : public AppsFlyerSDKHandler {
  NAMED(AppsFlyerSDKHandlerAndroid, AppsFlyerSDKHandler, "QX.Analytics.AppsFlyerSDKHandlerAndroid")
 protected:
  // Tells the library not to collect the phone's IMEI, a permanent device number, before it
  // starts.
  void PlatformSpecificSetup() override { Ask("setCollectIMEI", {"false"}); }
};
class AppsFlyerSDKHandlerIOS : public AppsFlyerSDKHandler {
  NAMED(AppsFlyerSDKHandlerIOS, AppsFlyerSDKHandler, "QX.Analytics.AppsFlyerSDKHandlerIOS")
 protected:
  void PlatformSpecificSetup() override {}
};
class AppsFlyerSDKHandlerEditor : public AppsFlyerSDKHandler {
  NAMED(AppsFlyerSDKHandlerEditor, AppsFlyerSDKHandler, "QX.Analytics.AppsFlyerSDKHandlerEditor")
 protected:
  void PlatformSpecificSetup() override {}
};

}  // namespace QX::Analytics
