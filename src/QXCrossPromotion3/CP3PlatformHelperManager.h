#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::CrossPromotion3 {

/// Knows which apps one kind of device has.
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
/// By the list that the maker's apps share.
struct CP3GenericPlatformHelper : IPlatformHelper {
  std::vector<std::string> QueryBundleIDsNotOnDevice(const std::vector<std::string>& idsToCheck) override;
};
struct CP3IOSPlatformHelper : CP3GenericPlatformHelper {};

/// Which apps are installed, and the way into the shops: only for grown-ups, and while nothing else is in front.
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

/// Fills in who the device is for shops that ask for it, where people allow that.
struct CP3AnalyticsHelper {
  static constexpr const char *IDFAParameter = "&idfa=", *IDFAInputValue = "input_value", *IDFANone = "none", *IDFAUrlPlaceholder = "&idfa=input_value";
  static std::string TryToAppendIDFA(const std::string& url);
};

}  // namespace QX::CrossPromotion3
