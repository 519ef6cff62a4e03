#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Covers the screen while the player has to wait. Each caller has a name, and the popup stays open until all callers have closed
/// it.
class QXLoadingPopup {
 public:
  /// `isBackgroundEnabled` is ignored if the popup is already open.
  static void ShowPopup(const std::string& accessPoint, bool isBackgroundEnabled = true);
  static void ClosePopup(const std::string& accessPoint);
  static bool IsShowing();
};

}  // namespace QX::Base
