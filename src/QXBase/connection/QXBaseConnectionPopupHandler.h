#pragma once
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "QXBase/connection/ConnectionPopupConfig.h"

namespace QX::Base {

/// What the start tells people about the connection, and asks them.
class QXBaseConnectionPopupHandler {
 public:
  void Initialize();
  /// Without a connection screen nobody is asked: it tries again at once.
  void TryShowTryAgainPopup(const std::string& popupRequesterId, const TryAgainConnectionPopupConfig& popupConfig);
  void ClearPendingPopups(const std::string& popupRequesterId);  ///< shown or waiting, without a word to who asked
  void ShowAppMustClosePopup();
  void ShowPartiallyOnlinePopup(std::function<void()> onPopupClosedAction);

 private:
  bool connectionScreenEnabled = false, canGamePlayOffline = false;
  std::map<std::string, std::vector<long long>> popupIds;  // not yet closed, by who asked
};

}  // namespace QX::Base
