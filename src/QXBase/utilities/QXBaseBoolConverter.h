#pragma once
#include <string_view>

#include "common/Prelude.h"

namespace QX::Base {

class QXBaseBoolConverter {
 public:
  /// "true", "t" and "1" in any case; "false", "f", "0" and nothing are false. Throws at anything else.
  static bool ToBoolean(std::string_view value);
};

}  // namespace QX::Base
