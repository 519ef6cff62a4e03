#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// A placeholder for the app's page in the settings of iOS. Other systems have no such page, so it does nothing.
struct QXBaseIOSSettings {
  static bool GetBoolValue(const std::string&) { return false; }
  static void SetBoolValue(const std::string&, bool) {}
};

}  // namespace QX::Base
