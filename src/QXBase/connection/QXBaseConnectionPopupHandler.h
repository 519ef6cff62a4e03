#pragma once
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "QXBase/connection/ConnectionPopupConfig.h"

namespace QX::Base {

/// Shows the messages and questions about the connection while the program starts.
class QXBaseConnectionPopupHandler {
 public:
  void Initialize();
  /// Asks whether to connect again. If the build has no connection screen, TryAgainCallback gets true immediately.
  void TryShowTryAgainPopup(const std::string& popupRequesterId, const TryAgainConnectionPopupConfig& popupConfig);
  /// Closes the open and waiting popups of this requester, without calling their callbacks.
  void ClearPendingPopups(const std::string& popupRequesterId);
  void ShowAppMustClosePopup();
  void ShowPartiallyOnlinePopup(std::function<void()> onPopupClosedAction);

 private:
  bool connectionScreenEnabled = false, canGamePlayOffline = false;
  std::map<std::string, std::vector<long long>> popupIds;  // the popups of each requester that aren't closed yet
};

}  // namespace QX::Base
