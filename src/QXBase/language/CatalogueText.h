#pragma once
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// The pairs of msgid and msgstr of a gettext catalogue, in their order. A msgid stays as it is written; in a
/// msgstr \n and its kin become what they stand for. A line that can't be read is logged and left out.
std::vector<std::pair<std::string, std::string>> ReadCatalogue(std::string_view text);

}  // namespace QX::Base
