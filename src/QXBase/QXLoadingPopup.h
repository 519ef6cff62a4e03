#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Covers the screen and shows that something takes a while, as long as anybody holds it. Holders have a name each.
class QXLoadingPopup {
 public:
  static void ShowPopup(const std::string& accessPoint, bool isBackgroundEnabled = true);  ///< the first one decides on the background
  static void ClosePopup(const std::string& accessPoint);
  static bool IsShowing();
};

}  // namespace QX::Base
