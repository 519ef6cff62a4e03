#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// The settings page of another system, which this one hasn't got.
struct QXBaseIOSSettings {
  static bool GetBoolValue(const std::string&) { return false; }
  static void SetBoolValue(const std::string&, bool) {}
};

}  // namespace QX::Base
