#pragma once
#include <string_view>

#include "common/Prelude.h"

namespace QX::Base {

class QXBaseBoolConverter {
 public:
  /// Returns true for "true", "t" and "1", and false for "false", "f", "0" and "". Upper case is allowed, too. Throws for any other
  /// text.
  static bool ToBoolean(std::string_view value);
};

}  // namespace QX::Base
