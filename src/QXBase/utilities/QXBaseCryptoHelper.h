#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

class QXBaseCryptoHelper {
 public:
  /// Returns 32 lower-case hexadecimal digits. MD5 isn't secure: use it only for names, and for services that require it.
  static std::string MD5Hash(const std::string& text);
};

}  // namespace QX::Base
