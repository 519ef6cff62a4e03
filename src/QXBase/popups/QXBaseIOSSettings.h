#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Replaces the app's page in the settings of iOS, which doesn't exist on this system.
struct QXBaseIOSSettings {
  static bool GetBoolValue(const std::string&) { return false; }
  static void SetBoolValue(const std::string&, bool) {}
};

}  // namespace QX::Base
