#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Stands in for the app's page in the settings of iOS. Does nothing, as this system has no such page.
struct QXBaseIOSSettings {
  static bool GetBoolValue(const std::string&) { return false; }
  static void SetBoolValue(const std::string&, bool) {}
};

}  // namespace QX::Base
