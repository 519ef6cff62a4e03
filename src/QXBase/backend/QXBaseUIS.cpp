/*
 * Looks up a region's address in the endpoints that the backend has sent. The region comes from
 * the caller, the backend's data or the type of the user's account. No value means that the list
 * of endpoints is empty, while an empty text means that the region is undetermined or isn't in the
 * list.
 */
#include "QXBase/backend/QXBaseUIS.h"

#include "QXBase/QXBase.h"
#include "QXBase/proxies/QXBaseAccountProxyManager.h"
#include "common/logging/QXLogger.h"

namespace QX::Base {
namespace {
void LogError(const char* message) { QXLogger::LogError("QXBaseUIS", message); }
}  // namespace

std::optional<std::string> QXBaseUIS::GetForcedRegionUrl(QXBaseRegion region) {
  const auto& endpoints = QXBase::Instance().RuntimeCoreData.gameInformationData.regionsEndpoints;
  if (endpoints.empty()) {
    LogError("No regionsEndpoints data!! please check backend data.");
    return std::nullopt;
  }
  // The names must match exactly, including case. If a region is listed twice, the first entry
  // wins.
  for (auto& endpoint : endpoints) if (endpoint.region == NameOf(region)) return endpoint.url;
  return "";
}

std::optional<std::string> QXBaseUIS::GetRegionBasedUrl() {
  const auto region = QXBase::Instance().RuntimeCoreData.gameInformationData.region;
  if (region != QXBaseRegion::Unknown) return GetForcedRegionUrl(region);
  LogError("No region data!! please check backend data.");
  return "";
}

std::optional<std::string> QXBaseUIS::GetUrlBasedOnAccountType() {
  const std::string type = QXBaseAccountProxyManager::Instance().GetUserAccountType();
  if (type == "PhoneNumber") return GetForcedRegionUrl(QXBaseRegion::China);
  if (type == "Email") return GetForcedRegionUrl(QXBaseRegion::Global);
  LogError("No region data!! please check backend data.");
  return "";
}

}  // namespace QX::Base
