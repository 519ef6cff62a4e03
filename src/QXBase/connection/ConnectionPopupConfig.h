#pragma once
#include <functional>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

struct ConnectionPopupConfig {
  std::string Message;      ///< empty: the general one
  std::string Watermark;    ///< a small code for whoever helps the grown-ups
  std::string PopupReason;
};

struct TryAgainConnectionPopupConfig : ConnectionPopupConfig {
  std::function<void(bool)> TryAgainCallback;  ///< true: try again
  std::function<void()> PopupShownCallback;
  std::string CancelButtonText;
};

}  // namespace QX::Base
