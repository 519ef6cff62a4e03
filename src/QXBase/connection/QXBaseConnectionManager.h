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

/// Decides once a run whether the game plays online, partly online or offline, or must close: from the fetch of
/// the backend's configuration and from every service that has registered before that arrived.
class QXBaseConnectionManager {
 public:
  static QXBaseConnectionManager& Instance();
  QXBaseConnectionManager();
  ~QXBaseConnectionManager();
  void Initialize();

  Event<QXBaseConnectionState> OnConnectionStatusUpdated;  ///< told once; sections of the configuration follow later
  Event<> OnBackendDataFetchingFailed;
  QXBaseConnectionState ConnectionState() const { return state; }
  bool IsModuleOnline(const std::string& moduleKey) const;  ///< known only once that is decided

  /// Ignored when it comes too late.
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

  void Report(IConnectionInterface* service, bool isOnline);
  void EvaluateWhenAllReported();
  void Evaluate();
  void GoOnline(QXBaseConnectionState to);
  void GoOffline();
  void PrepareToCloseApp();
  void SetState(QXBaseConnectionState to);
  void SendPopupCount();

  QXBaseConnectionState state = QXBaseConnectionState::Pending;
  bool isInitialized = false, canGamePlayOffline = false, hasBackendData = false;
  bool isDecided = false;  // though a popup may still stand between that and the new state
  QXBaseConnectionTime time;
  QXBaseConnectionPopupHandler popups;
  QXBaseConnectionLoadingOverlay overlay{time};
  std::unique_ptr<QXBaseDataFetchingConnectionInterface> dataFetching;
  std::vector<std::shared_ptr<IConnectionInterface>> services;
  std::map<IConnectionInterface*, bool> onlineStates;  // of those that have reported
  std::vector<std::string> onlineModules;
};

}  // namespace QX::Base
