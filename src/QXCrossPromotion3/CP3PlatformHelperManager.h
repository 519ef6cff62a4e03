#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::CrossPromotion3 {

/// Finds out which apps are installed, on one kind of device.
struct IPlatformHelper {
  virtual ~IPlatformHelper() = default;
  virtual void Initialize() {}
  virtual std::vector<std::string> QueryBundleIDsNotOnDevice(const std::vector<std::string>& idsToCheck) = 0;
};
struct CP3AndroidPlatformHelper : IPlatformHelper {
  static constexpr const char *CP3AndroidHelperJavaClassName = "com.brollo.cp3androidhelper.CP3AndroidHelper", *IsAppInstalledJavaMethodName = "IsAppInstalled";
  static bool IsAppInstalled(const std::string& bundleId);
  std::vector<std::string> QueryBundleIDsNotOnDevice(const std::vector<std::string>& idsToCheck) override;
};
/// Uses the list of installed games that all games of the maker share.
struct CP3GenericPlatformHelper : IPlatformHelper {
  std::vector<std::string> QueryBundleIDsNotOnDevice(const std::vector<std::string>& idsToCheck) override;
};
struct CP3IOSPlatformHelper : CP3GenericPlatformHelper {};

/// Tells which apps are installed. Opens an app's page in the shop if a grown-up passes the gate.
class CP3PlatformHelperManager {
 public:
  static constexpr const char* ClassName = "CP3PlatformHelperManager";
  static CP3PlatformHelperManager& Instance();
  Event<> OnParentsLockOpened, OnParentsLockClosed;
  void Initialize();
  std::vector<std::string> QueryBundleIDsNotOnDevice(const std::vector<std::string>& idsToCheck);
  void OpenAppStore(const std::string& url, std::function<void(bool passed)> onOpenAppStore);
  static std::string GetCollectionString(const std::string& header, const std::vector<std::string>& collection);

 private:
  void HandleOnOutcome(bool passed, const std::function<void(bool)>& onOpenAppStore);
  std::string appStoreUrl;
  std::unique_ptr<IPlatformHelper> platformHelper;
};

/// Adds the device's advertising ID to shop addresses that ask for it, if the user allows that.
struct CP3AnalyticsHelper {
  static constexpr const char *IDFAParameter = "&idfa=", *IDFAInputValue = "input_value", *IDFANone = "none", *IDFAUrlPlaceholder = "&idfa=input_value";
  static std::string TryToAppendIDFA(const std::string& url);
};

}  // namespace QX::CrossPromotion3
