/*
 * Collects the result of the backend fetch and the reports of the registered services, and turns
 * them into one connection state. The fetch starts the clock and the loading overlay. Service
 * reports may arrive before or after the backend's data, but they are evaluated only once the data
 * is there and each service has reported. The outcome then goes through SetState, which closes the
 * overlay and informs listeners, or through PrepareToCloseApp if the game can't run offline.
 * Initialize must run first, as it creates the data fetching interface and connects its events.
 */
#include "QXBase/connection/QXBaseConnectionManager.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/Single.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/connection/QXBaseConnectionAnalyticsLogger.h"
#include "QXBase/connection/QXBaseConnectionLogger.h"
#include "QXBase/connection/QXBaseDataFetchingConnectionInterface.h"

namespace QX::Base {
namespace {

using Manager = QXBaseConnectionManager;
using Analytics = QXBaseConnectionAnalyticsLogger;
void LogLine(const std::string& message) { QXBaseConnectionLogger::Log("QXBaseConnectionManager", message); }
std::string InSeconds(int seconds) { return std::to_string(seconds) + " seconds."; }

}  // namespace

Manager::QXBaseConnectionManager() = default;
Manager::~QXBaseConnectionManager() = default;
Manager& Manager::Instance() { return Single<Manager>::Get(); }

// Only the first call has an effect. A second one would replace the data fetching interface and
// subscribe its handlers again.
void Manager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  time.Initialize();
  // A game without a backend can always be played offline.
  canGamePlayOffline = QXBase::Instance().RuntimeCoreData.baseInformationData.canPlayOffline || !QXBaseDataFetcherUrlManager::HasBackend();
  dataFetching = std::make_unique<QXBaseDataFetchingConnectionInterface>();
  dataFetching->OnDataFetchingStarted.Add(this, &Manager::HandleOnDataFetchingStarted);
  dataFetching->OnReadyToGoOnline.Add(this, &Manager::HandleOnDataFetchingReady);
  dataFetching->OnTryAgainPopupRequested.Add(this, &Manager::HandleOnTryAgainPopupRequested);
  dataFetching->OnFailedToConnectOnline.Add(this, &Manager::HandleOnDataFetchingFailed);
  popups.Initialize();
  overlay.Initialize();
}

bool Manager::IsModuleOnline(const std::string& moduleKey) const {
  return std::ranges::find(onlineModules, moduleKey) != onlineModules.end();
}

// Register each service once: reports are stored per pointer, so a second entry for the same
// object would leave the counts in DecideWhenAllReported unequal. The shared pointer in `services`
// keeps the object alive, which also keeps the raw pointers in `onlineStates` valid.
void Manager::RegisterConnectionInterface(std::shared_ptr<IConnectionInterface> service) {
  if (!IsPending()) return;
  service->OnReadyToGoOnline.Add(this, &Manager::HandleOnReadyToGoOnline);
  service->OnConnectionErrorOccurred.Add(this, &Manager::HandleOnConnectionErrorOccurred);
  service->OnTryAgainPopupRequested.Add(this, &Manager::HandleOnTryAgainPopupRequested);
  service->OnFailedToConnectOnline.Add(this, &Manager::HandleOnFailedToConnectOnline);
  service->OnConnectionDurationAfterBackendDataEventRequested.Add(this, &Manager::HandleOnDurationEventRequested);
  services.push_back(std::move(service));
}

void Manager::ShowTryAgainPopup(const std::string& popupRequesterId, const TryAgainConnectionPopupConfig& config) {
  popups.TryShowTryAgainPopup(popupRequesterId, config);
}
void Manager::ClearPendingPopups(const std::string& popupRequesterId) { popups.ClearPendingPopups(popupRequesterId); }

void Manager::HandleOnDataFetchingStarted() {
  time.StartTrackingConnection();
  overlay.ShowConnectionLoadingOverlay();
}

void Manager::HandleOnDataFetchingReady(IConnectionInterface*) {
  time.HandleOnBackendDataFetched();
  LogLine("Data Fetching Succeeded after " + InSeconds(time.BackendDataFetchingDuration()));
  Analytics::LogConnectionToQXBackendDuration(time.BackendDataFetchingDuration());
  hasBackendData = true;
  // Without services there is nothing to wait for. Otherwise, the services may all have reported
  // already, so this has to check as well as NoteOnlineState.
  if (services.empty()) GoOnline(QXBaseConnectionState::AllServicesOnline);
  else DecideWhenAllReported();
}

// Service reports don't matter here: without the backend's data the game goes offline or has to
// close, even if some services are online.
void Manager::HandleOnDataFetchingFailed(IConnectionInterface*, std::string reason) {
  if (!IsPending()) return;
  LogLine("Data Fetching Failed - " + reason);
  OnBackendDataFetchingFailed();
  canGamePlayOffline ? GoOffline() : PrepareToCloseApp();
}

void Manager::HandleOnReadyToGoOnline(IConnectionInterface* service) {
  if (!IsPending()) return;
  const int seconds = time.TimeSinceBackendDataReceived();
  LogLine("Connection Interface for " + service->TargetModuleKey() + " connected online after: " + InSeconds(seconds));
  Analytics::LogModuleConnectionDuration(service->TargetModuleKey(), seconds);
  NoteOnlineState(service, true);
}

void Manager::HandleOnFailedToConnectOnline(IConnectionInterface* service, std::string reason) {
  if (!IsPending()) return;
  LogLine("Connection interface for " + service->TargetModuleKey() + " failed to connect online after: " +
          InSeconds(time.TimeSinceBackendDataReceived()));
  Analytics::LogConnectionModuleFailedToLaunchOnline(reason);
  NoteOnlineState(service, false);
}

// A repeated report overwrites the earlier one, so a service counts once and its last report
// before the decision wins. Its open popups are closed because their question is settled.
void Manager::NoteOnlineState(IConnectionInterface* service, bool isOnline) {
  onlineStates[service] = isOnline;
  popups.ClearPendingPopups(service->TargetModuleKey());
  if (hasBackendData) DecideWhenAllReported();
}

void Manager::HandleOnConnectionErrorOccurred(std::string error) {
  if (IsPending()) Analytics::LogConnectionGenericError(error);
}
void Manager::HandleOnTryAgainPopupRequested(IConnectionInterface* service, const TryAgainConnectionPopupConfig& config) {
  if (IsPending()) popups.TryShowTryAgainPopup(service->TargetModuleKey(), config);
}
void Manager::HandleOnDurationEventRequested(std::string eventName) {
  Analytics::LogDuration(eventName, time.TimeSinceBackendDataReceived());
}

void Manager::DecideWhenAllReported() {
  // With three services and two reports, this does nothing. The third report brings the decision,
  // whether it is a success or a failure.
  if (onlineStates.size() == services.size()) DecideConnectionState();
}

// With three services of which two are online, a game that can be played offline shows the message
// about partial service, and one that can't has to close. With none online, the first goes offline
// without a message.
void Manager::DecideConnectionState() {
  // Set before any popup opens, because `state` stays Pending until the message about partial
  // service is closed. Reports in the meantime must not start a second decision.
  isDecided = true;
  // Stops the clock before the popup, so that the time the player takes to close it isn't part of
  // the total duration.
  time.StopTrackingConnection();
  for (auto& service : services) if (onlineStates[service.get()]) onlineModules.push_back(service->TargetModuleKey());
  if (onlineModules.size() == services.size()) GoOnline(QXBaseConnectionState::AllServicesOnline);
  else if (!canGamePlayOffline) PrepareToCloseApp();
  else if (onlineModules.empty()) GoOffline();
  else popups.ShowPartiallyOnlinePopup([this] { GoOnline(QXBaseConnectionState::PartiallyOnline); });
}

// The total is read before SetState, so the work of listeners isn't counted. If the total is 12
// seconds and the backend took 7, the overhead sent is 5.
void Manager::GoOnline(QXBaseConnectionState to) {
  const int total = time.ConnectionDuration();
  LogLine("Total Connection Duration: " + InSeconds(total));
  SetState(to);
  Analytics::LogConnectionDurationOverhead(total - time.BackendDataFetchingDuration());
  Analytics::LogConnectionDuration(total);
}

void Manager::GoOffline() { SetState(QXBaseConnectionState::Offline); }

void Manager::SetState(QXBaseConnectionState to) {
  LogLine("Setting Global Connection State To: " + NameOf(to));
  isDecided = true;
  // The new state is stored before the event is raised, so listeners that ask ConnectionState()
  // already see it.
  state = to;
  overlay.CloseConnectionLoadingOverlay();
  OnConnectionStatusUpdated(state);
  SendPopupCount();
}

void Manager::PrepareToCloseApp() {
  // Sent before the popup because closing that popup quits the program.
  SendPopupCount();
  popups.ShowAppMustClosePopup();
}

void Manager::SendPopupCount() {
  Analytics::LogConnectionToQXBackendFailedPopupPerSession(dataFetching->TryAgainPopupShowCount);
}

}  // namespace QX::Base
