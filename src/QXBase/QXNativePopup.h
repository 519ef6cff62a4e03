#pragma once
#include <functional>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Messages in the device's own windows.
class QXNativePopup {
 public:
  static void DisplayMessage(const std::string& title, const std::string& message, const std::string& answer,
                             std::function<void()> onClosed = {});
  /// True for the yes button.
  static void DisplayDialog(const std::string& title, const std::string& message, const std::string& yes,
                            const std::string& no, std::function<void(bool)> onResult = {});
};

}  // namespace QX::Base
