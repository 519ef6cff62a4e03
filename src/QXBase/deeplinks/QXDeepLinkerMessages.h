#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

struct QXDeepLinkerMessages {
  static constexpr const char *Yes = "Yes", *No = "No",
                              *MessageNewVersionAvailable = "A new version is available. Do you want to update now?";
  /// Translates one of the texts above. Other texts are returned unchanged.
  static std::string GetLocalizedMessage(const std::string& targetMessage);
};

}  // namespace QX::Base
