#pragma once
#include "QXBase/connection/IConnectionInterface.h"

namespace QX::Base {

/// The fetch of the backend's configuration, as a service that must come online. When it fails it asks people
/// whether to try again, or, where nobody is to be asked, tries six more times by itself.
class QXBaseDataFetchingConnectionInterface : public IConnectionInterface {
 public:
  static constexpr int MaxDataFetchingAttempts = 6;
  QXBaseDataFetchingConnectionInterface();
  ~QXBaseDataFetchingConnectionInterface() override { Unsubscribe(); }

  Event<> OnDataFetchingStarted;  ///< the first time only
  int TryAgainPopupShowCount = 0;
  std::string TargetModuleKey() const override { return "QXBase"; }

 private:
  void Unsubscribe();
  void HandleOnDataFetchStarted();
  void HandleOnDataFetchFailure(int code);
  void HandleOnDataFetched();
  void HandleOnDataFetchNotAllowed();
  void RetryInBackground();
  void RequestTryAgainPopup(int code);
  void HandleOnPopupClosed(bool tryAgain);
  void GiveUp(const std::string& reason);

  bool isConnectionScreenShown = false, isTracking = false;
  int silentAttempts = 0;
};

}  // namespace QX::Base
