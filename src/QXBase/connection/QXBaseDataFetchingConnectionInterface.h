#pragma once
#include "QXBase/connection/IConnectionInterface.h"

namespace QX::Base {

/// Reports whether the backend's configuration could be fetched. After a failure, a message asks whether to try again. Builds
/// without a connection screen try again up to six times instead.
class QXBaseDataFetchingConnectionInterface : public IConnectionInterface {
 public:
  static constexpr int MaxDataFetchingAttempts = 6;
  QXBaseDataFetchingConnectionInterface();
  ~QXBaseDataFetchingConnectionInterface() override { Unsubscribe(); }

  Event<> OnDataFetchingStarted;  ///< raised only for the first attempt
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

  bool isConnectionScreenShown = false, hasReportedStart = false;
  int silentAttempts = 0;
};

}  // namespace QX::Base
