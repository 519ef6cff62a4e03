/*
 * Keeps the code of one region in the preferences and picks the request address by it. Only the
 * code is stored: the address is built anew at each call, so a changed tier, language or module
 * version takes effect at once.
 */
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"

#include "QXBase/backend/QXBaseDataFetcherUrl.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Preferences.h"

namespace QX::Base {
namespace {
constexpr const char* Key = QXBaseDataFetcherUrlManager::CachedFirstSucceedRequestUrlRegionKeyName;
void LogLine(const std::string& message) { QXLogger::Log("<color=green>QXBaseDataFetcherUrlManager</color>", message); }
}  // namespace

// Looks only at the base addresses of the current tier, so addresses entered for another tier
// don't count.
bool QXBaseDataFetcherUrlManager::HasBackend() {
  const auto& settings = QXBaseDataFetcherSettings::Get();
  return !QXBaseDataFetcherUrl::GetBaseUrl(settings.china).empty() || !QXBaseDataFetcherUrl::GetBaseUrl(settings.global).empty();
}

std::string QXBaseDataFetcherUrlManager::GetCachedFirstSucceedRequestUrl() {
  if (!Preferences::Has(Key)) return "";
  // Any stored code other than "CN" means US. If that region has no address now, the result is
  // empty and the fetcher asks the backends as if nothing were remembered.
  return GetCachedRegionCode() == CNRegionCode ? GetCNUrl() : GetUSUrl();
}
std::string QXBaseDataFetcherUrlManager::GetCachedRegionCode() { return Preferences::GetText(Key); }

void QXBaseDataFetcherUrlManager::CacheFirstSucceedRequestUrl(const std::string& regionCode) {
  if (Preferences::Has(Key)) return;
  LogLine("First succeed request url location is " + regionCode);
  Preferences::Set(Key, regionCode);
}

void QXBaseDataFetcherUrlManager::ClearCachedFirstSucceedRequestUrl() {
  if (!Preferences::Has(Key)) return;
  LogLine("Clear cached first succeed request url");
  Preferences::Delete(Key);
}

std::string QXBaseDataFetcherUrlManager::GetCNUrl() { return QXBaseDataFetcherUrl::GetCNUrl(); }
std::string QXBaseDataFetcherUrlManager::GetUSUrl() { return QXBaseDataFetcherUrl::GetUSUrl(); }

}  // namespace QX::Base
