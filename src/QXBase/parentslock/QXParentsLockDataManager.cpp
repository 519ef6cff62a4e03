/*
 * Keeps the backend's settings for parents' locks and uses them to choose a lock for an access
 * point. The JSON text arrives through an event, is parsed into Data, and the result is announced
 * as a status. GenerateShowData combines Data with the country code and the kill switch, which are
 * read from QXBase anew for each request.
 */
#include "QXBase/parentslock/QXParentsLockDataManager.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/data/SectionText.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/utilities/IsBlank.h"

namespace QX::Base {
namespace { constexpr const char* Tag = "QXParentsLockDataManager"; }

void QXParentsLockAccessPointConfig::Describe(Description& d) { d("accessPoint", accessPoint)("easyModeEnabled", easyModeEnabled); }
void QXParentsLockData::Describe(Description& d) { d("cmsDataVersion", cmsDataVersion)("accessPointConfigs", accessPointConfigs); }

using Manager = QXParentsLockDataManager;

void Manager::Initialize() {
  QXParentsLockLogger::Log(Tag, "Initializing");
  QXBaseEventAggregator::GetEvent<OnParentsLockDataEvent>().Subscribe(this, &Manager::OnDataReceived);
}
// Without this, the event could still call a manager that no longer exists.
Manager::~QXParentsLockDataManager() { QXBaseEventAggregator::GetEvent<OnParentsLockDataEvent>().Unsubscribe(this, &Manager::OnDataReceived); }

void Manager::OnDataReceived(std::string json) {
  QXParentsLockLogger::Log(Tag, "Data received:\n" + json);
  if (IsBlank(json)) {
    QXParentsLockLogger::Log(Tag, "No data was found from the backend.");
    return SetStatus(QXParentsLockDataStatus::Corrupted);
  }
  QXParentsLockLogger::Log(Tag, "Processing data.");
  std::string error;
  // Data is filled before the status changes, so listeners can already read the new version from
  // it.
  if (FromText(Data, json, "parentsLockData", error)) return SetStatus(QXParentsLockDataStatus::Received);
  QXParentsLockLogger::LogError(Tag, "parentsLockData: " + error);
  SetStatus(QXParentsLockDataStatus::Corrupted);
}

void Manager::SetStatus(QXParentsLockDataStatus to) {
  dataStatus = to;
  OnDataStatusChanged(to);
}

QXBaseCountryCode Manager::CountryCode() const { return QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode; }
bool Manager::IsKilled() const { return QXBase::Instance().RuntimeCoreData.baseInformationData.killParentsLock; }

bool Manager::IsEasyModeEnabled(const std::string& accessPoint) const {
  const auto found = std::ranges::find(Data.accessPointConfigs, accessPoint, &QXParentsLockAccessPointConfig::accessPoint);
  // An empty or unlisted access point counts as not easy. If one is listed twice, the first entry
  // wins.
  return !accessPoint.empty() && found != Data.accessPointConfigs.end() && found->easyModeEnabled;
}

// A forced request ignores the kill switch. In China, an access point with easy mode gets the
// slider and others get the question; elsewhere the setting has no effect.
Manager::ShowData Manager::GenerateShowData(const std::string& accessPoint, bool forceShow) const {
  if (!forceShow && IsKilled()) return {true, IsKilledType, accessPoint};
  const char* type = CountryCode() != QXBaseCountryCode::CN ? GlobalLock : IsEasyModeEnabled(accessPoint) ? EasyLock : HardLock;
  return {false, type, accessPoint};
}

}  // namespace QX::Base
