#pragma once
#include <functional>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

struct ConnectionPopupConfig {
  std::string Message;      ///< empty: a general message is shown
  std::string Watermark;    ///< a small code that tells the maker's support what went wrong
  std::string PopupReason;
};

struct TryAgainConnectionPopupConfig : ConnectionPopupConfig {
  std::function<void(bool)> TryAgainCallback;  ///< gets true if the connection should be tried again
  std::function<void()> PopupShownCallback;
  std::string CancelButtonText;
};

}  // namespace QX::Base
