#pragma once
#include <string_view>

#include "common/Prelude.h"

namespace QX::Base {

/// True if the text is empty or has only white space.
inline bool IsBlank(std::string_view text) { return text.find_first_not_of(" \t\r\n\v\f") == text.npos; }

}  // namespace QX::Base
