#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// The texts of all popups about the connection, in the framework's language.
class QXBaseConnectionLocalizedMessages {
 public:
  static std::string ConnectToQXBackendFailedPopupMessage();
  static std::string ConnectToQXBackendFailedPopupOpenSettingsMessage();
  static std::string GenericTryAgainPopupMessage();
  static std::string AppMustCloseMessage();
  static std::string ServicesPartiallyOnlineMessage();
  static std::string TryAgain();
  static std::string PlayOffline();
  static std::string Cancel();
  static std::string OK();
};

}  // namespace QX::Base
