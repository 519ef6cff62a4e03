#pragma once
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// Returns the pairs of msgid and msgstr of a gettext catalogue, in the order of the file. Escape sequences such as \n are replaced
/// only in the msgstr. A pair that can't be read is logged and left out.
std::vector<std::pair<std::string, std::string>> ReadCatalogue(std::string_view text);

}  // namespace QX::Base
