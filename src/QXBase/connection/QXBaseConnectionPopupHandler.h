#pragma once
#include <functional>
#include <string>

#include "QXBase/connection/ConnectionPopupConfig.h"

namespace QX::Base {

/// What the start tells people about the connection, and asks them.
class QXBaseConnectionPopupHandler {
 public:
  void Initialize() {}
  /// Without a connection screen nobody is asked: it tries again at once.
  void TryShowTryAgainPopup(const std::string& popupRequesterId, const TryAgainConnectionPopupConfig& popupConfig);
  void ClearPendingPopups(const std::string& popupRequesterId);
  void ShowAppMustClosePopup();
  void ShowPartiallyOnlinePopup(std::function<void()> onPopupClosedAction);
};

}  // namespace QX::Base
