#pragma once
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "QXBase/connection/IConnectionInterface.h"
#include "QXBase/connection/QXBaseConnectionLoadingOverlay.h"
#include "QXBase/connection/QXBaseConnectionPopupHandler.h"
#include "QXBase/connection/QXBaseConnectionTime.h"
#include "common/NamedEnum.h"

namespace QX::Base {

class QXBaseDataFetchingConnectionInterface;

NAMED_ENUM(QXBaseConnectionState, Pending, AllServicesOnline, PartiallyOnline, Offline)

/// Decides once whether the game is online, partly online or offline, or must close. It waits for the backend's configuration and
/// for the reports of all registered services.
class QXBaseConnectionManager {
 public:
  static QXBaseConnectionManager& Instance();
  QXBaseConnectionManager();
  ~QXBaseConnectionManager();
  void Initialize();

  /// Raised once. The modules may not have received their data from the backend yet.
  Event<QXBaseConnectionState> OnConnectionStatusUpdated;
  Event<> OnBackendDataFetchingFailed;
  QXBaseConnectionState ConnectionState() const { return state; }
  bool IsModuleOnline(const std::string& moduleKey) const;  ///< always false until all services have reported

  /// Adds a service that helps to decide whether the game is online. Ignored after this decision.
  void RegisterConnectionInterface(std::shared_ptr<IConnectionInterface> service);
  void ShowTryAgainPopup(const std::string& popupRequesterId, const TryAgainConnectionPopupConfig& config);
  void ClearPendingPopups(const std::string& popupRequesterId);

 private:
  bool IsPending() const { return state == QXBaseConnectionState::Pending && !isDecided; }
  void HandleOnDataFetchingStarted();
  void HandleOnDataFetchingReady(IConnectionInterface*);
  void HandleOnDataFetchingFailed(IConnectionInterface*, std::string reason);
  void HandleOnReadyToGoOnline(IConnectionInterface* service);
  void HandleOnFailedToConnectOnline(IConnectionInterface* service, std::string reason);
  void HandleOnConnectionErrorOccurred(std::string error);
  void HandleOnTryAgainPopupRequested(IConnectionInterface* service, const TryAgainConnectionPopupConfig& config);
  void HandleOnDurationEventRequested(std::string eventName);

  void NoteOnlineState(IConnectionInterface* service, bool isOnline);
  void DecideWhenAllReported();
  void DecideConnectionState();
  void GoOnline(QXBaseConnectionState to);
  void GoOffline();
  void PrepareToCloseApp();
  void SetState(QXBaseConnectionState to);
  void SendPopupCount();

  QXBaseConnectionState state = QXBaseConnectionState::Pending;
  bool isInitialized = false, canGamePlayOffline = false, hasBackendData = false;
  bool isDecided = false;  // true: the outcome is clear, and later reports are ignored; `state` may still wait for a popup
  QXBaseConnectionTime time;
  QXBaseConnectionPopupHandler popups;
  QXBaseConnectionLoadingOverlay overlay{time};
  std::unique_ptr<QXBaseDataFetchingConnectionInterface> dataFetching;
  std::vector<std::shared_ptr<IConnectionInterface>> services;
  std::map<IConnectionInterface*, bool> onlineStates;  // the reports so far; true: the service is online
  std::vector<std::string> onlineModules;
};

}  // namespace QX::Base
