#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

class QXBaseCryptoHelper {
 public:
  /// 32 small hexadecimal digits. For services that want requests signed so; it protects nothing.
  static std::string MD5Hash(const std::string& text);
};

}  // namespace QX::Base
