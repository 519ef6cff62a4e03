#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

struct QXDeepLinkerMessages {
  static constexpr const char *Yes = "Yes", *No = "No",
                              *MessageNewVersionAvailable = "A new version is available. Do you want to update now?";
  /// In the language that was there when it was first asked. A text that isn't one of these stays as it is.
  static std::string GetLocalizedMessage(const std::string& targetMessage);
};

}  // namespace QX::Base
