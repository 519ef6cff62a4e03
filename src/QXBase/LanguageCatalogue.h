#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Reads a translation file (gettext PO): pairs of one-line msgid and msgstr. Anything else is passed over,
/// empty translations too.
std::map<std::string, std::string> ReadLanguageCatalogue(const std::string& text);

}  // namespace QX::Base
