/*
 * Connects the data fetcher to the rest of the framework. A fetch starts in TryFetchData or, when
 * somebody asks for fresh data, in HandleOnDataReFetchRequested, and both go through FetchData,
 * which decides whether traffic is allowed. The fetcher later answers through one of the two
 * handlers that InitializeDataFetcher registers, so that has to run before the first fetch. Each
 * outcome is published as an event, and a successful answer is also passed on to the modules.
 */
#include "QXBase/QXBase.h"
#include "QXBase/backend/QXBaseDataFetcher.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/backend/QXModulesDataServices.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "common/logging/QXLogger.h"

// The functions of QXBase that fetch the backend's configuration.
namespace QX::Base {
namespace {
void LogLine(const std::string& message) { QXLogger::Log("<color=orange>QXBase</color>", message); }
}  // namespace

void QXBase::InitializeDataFetcher() {
  QXBaseDataFetcher::Instance().OnDataFetchComplete.Add(this, &QXBase::HandleOnDataFetchComplete);
  QXBaseDataFetcher::Instance().OnDataFetchFailure.Add(this, &QXBase::HandleOnDataFetchFailure);
}

void QXBase::TryFetchData() {
  LogLine("Trying to fetch the data.");
  const auto& fetcher = QXBaseDataFetcher::Instance();
  // Keeps a second call from starting another fetch. A refetch request skips this check and forces
  // the fetch.
  if (fetcher.IsCompleted() || fetcher.IsFetching()) return LogLine("Data is already present or is being fetched now.");
  FetchData(false);
}

void QXBase::HandleOnDataReFetchRequested() {
  LogLine("Refetch data request received.");
  FetchData(true);
}

void QXBase::FetchData(bool isForced) {
  if (RuntimeCoreData.baseInformationData.killOutgoingTraffic || !QXBaseDataFetcherUrlManager::HasBackend()) {
    LogLine("Outgoing traffic is not allowed. Data fetching will not start.");
    return QXBaseEventAggregator::GetEvent<OnDataFetchNotAllowedEvent>().Publish();
  }
  LogLine("Starting the data fetch.");
  QXBaseEventAggregator::GetEvent<OnDataFetchStartedEvent>().Publish();
  QXBaseDataFetcher::Instance().FetchData(isForced);
}

void QXBase::HandleOnDataFetchComplete(std::string json) {
  // The answer is stored and announced before the modules receive their data.
  dataFetcherJson = json;
  LogLine("Fetching the data complete.\n" + json);
  QXBaseEventAggregator::GetEvent<OnDataFetchedEvent>().Publish();
  QXModulesDataServices::ParseAndSendToModules(json);
}

void QXBase::HandleOnDataFetchFailure(int errorCode) {
  LogLine("Announcing the data fetch failure.");
  QXBaseEventAggregator::GetEvent<OnDataFetchFailureEvent>().Publish(errorCode);
}

}  // namespace QX::Base
