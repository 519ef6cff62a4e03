#pragma once
#include <memory>

#include "QXAnalytics/AppsFlyerSDK/AppsFlyerSDKHandler.h"
#include "QXAnalytics/privacy/IOptOutable.h"

namespace QX::Analytics {

class AppsFlyerOptOutHandler;

/// Sends events to AppsFlyer, an analytics service for phones. OptOut asks the maker's backend to erase the collected data.
class AppsFlyerManager : public IOptOutable {
 public:
  static constexpr const char* ClassName = "AppsFlyerManager";
  AppsFlyerManager();
  ~AppsFlyerManager() override;
  void Initialize();
  void LogEvent(const std::string& eventName, const TextParameters& parameters = {});
  bool IsOptedOut() const override;
  void OptOut() override;
  std::string ServiceClassName() const override { return ClassName; }
  void Silence();

 private:
  void CompleteOptingOut();
  bool isInitialized = false;
  Ref<AppsFlyerSDKHandler> sdkHandler;
  std::unique_ptr<AppsFlyerOptOutHandler> appsFlyerOptOutHandler;
};

}  // namespace QX::Analytics
