/*
 * Sorts out which apps are missing on the device, and opens an app's shop page once the parents'
 * lock is passed. Initialize picks the helper for the operating system, and queries go through it.
 * OpenAppStore keeps the address and shows the lock, whose answer arrives in HandleOnOutcome; that
 * tells the caller and, if passed, fills in the advertising ID and opens the browser.
 */
#include "QXCrossPromotion3/CP3PlatformHelperManager.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseAppGroupManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/Single.h"
#include "QXBase/web/UrlText.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXCrossPromotion3/CP3Data.h"
#include "engine/data/LetterCase.h"
#include "engine/platform/Platform.h"

namespace QX::CrossPromotion3 {

using Manager = CP3PlatformHelperManager;
using Ids = std::vector<std::string>;

// On other systems the plugin isn't called and the app counts as not installed.
bool CP3AndroidPlatformHelper::IsAppInstalled(const std::string& bundleId) {
  return Platform::Current().System() == OperatingSystem::Android &&
         Platform::Current().CallPlugin(CP3AndroidHelperJavaClassName, IsAppInstalledJavaMethodName, {bundleId}) == "true";
}
Ids CP3AndroidPlatformHelper::QueryBundleIDsNotOnDevice(const Ids& idsToCheck) {
  Ids missing;
  std::ranges::copy_if(idsToCheck, std::back_inserter(missing), [](auto& id) { return !IsAppInstalled(id); });
  return missing;
}
// Also drops duplicates, unlike the Android helper: for a, b, a with b installed, the result is
// just a.
Ids CP3GenericPlatformHelper::QueryBundleIDsNotOnDevice(const Ids& idsToCheck) {
  const Ids installed = QXBaseAppGroupManager::Instance().GetInstalledAppsList();
  Ids missing;
  for (auto& id : idsToCheck)
    if (std::ranges::find(installed, id) == installed.end() && std::ranges::find(missing, id) == missing.end()) missing.push_back(id);
  return missing;
}

Manager& Manager::Instance() { return Single<Manager>::Get(); }

void Manager::Initialize() {
  switch (Platform::Current().System()) {
    case OperatingSystem::Android: platformHelper = std::make_unique<CP3AndroidPlatformHelper>(); break;
    case OperatingSystem::IOS: platformHelper = std::make_unique<CP3IOSPlatformHelper>(); break;
    case OperatingSystem::Desktop: platformHelper = std::make_unique<CP3GenericPlatformHelper>(); break;
  }
  platformHelper->Initialize();
}

std::string Manager::GetCollectionString(const std::string& header, const Ids& collection) {
  std::string text = header + "\n";
  for (size_t i = 0; i < collection.size(); ++i) text += std::to_string(i + 1) + ". " + collection[i] + "\n";
  return text;
}

Ids Manager::QueryBundleIDsNotOnDevice(const Ids& idsToCheck) {
  CP3Logger::Log(ClassName, GetCollectionString("Bundle IDs on device to check:", idsToCheck));
  // Before Initialize there is no helper, and every ID counts as not installed.
  const Ids missing = platformHelper ? platformHelper->QueryBundleIDsNotOnDevice(idsToCheck) : idsToCheck;
  CP3Logger::Log(ClassName, GetCollectionString("Bundle IDs not installed on device:", missing));
  return missing;
}

void Manager::OpenAppStore(const std::string& url, std::function<void(bool)> onOpenAppStore) {
  // The request is dropped here without a call to onOpenAppStore.
  if (QXBase::IsOnScreen()) return;
  appStoreUrl = url;
  OnParentsLockOpened();
  QXParentsLockManager::Show([this, onOpenAppStore](bool passed) { HandleOnOutcome(passed, onOpenAppStore); });
}

void Manager::HandleOnOutcome(bool passed, const std::function<void(bool)>& onOpenAppStore) {
  if (onOpenAppStore) onOpenAppStore(passed);
  OnParentsLockClosed();
  // Also ends the nested call that ForceClose can cause, so the browser isn't opened a second
  // time.
  if (!passed) return;
  OpenInBrowser(CP3AnalyticsHelper::TryToAppendIDFA(appStoreUrl));
  // If the question for grown-ups is still open, this calls HandleOnOutcome again, with false.
  QXParentsLockManager::ForceClose();
}

std::string CP3AnalyticsHelper::TryToAppendIDFA(const std::string& url) {
  const std::string place = IDFAUrlPlaceholder;
  // An address with the placeholder only in the middle stays unchanged.
  if (!LowerCase(url).ends_with(place)) return url;
  const auto& device = QXBase::Instance().RuntimeCoreData.deviceInformationData;
  const std::string value = IDFAParameter + (device.advertisingIdentifierEnabled ? EscapeData(device.advertisingIdentifier) : IDFANone);
  std::string filled = url;
  // The search goes on behind the inserted value, so that value isn't searched itself. Without an
  // enabled identifier, "id=5&idfa=input_value" becomes "id=5&idfa=none".
  for (size_t at = filled.find(place); at != filled.npos; at = filled.find(place, at + value.size())) filled.replace(at, place.size(), value);
  return filled;
}

}  // namespace QX::CrossPromotion3
