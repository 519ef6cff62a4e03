#pragma once
#include <string>
#include <string_view>

#include "common/Prelude.h"

namespace QX::Base {

/// Encodes a single value: everything except letters, digits and "-_.~" becomes %XX.
std::string EscapeData(std::string_view text);
/// Encodes a whole address. Characters that separate its parts, such as "/" and "?", stay.
std::string EscapeAddress(std::string_view text);
/// Encodes a value of a form. A space becomes "+".
std::string FormEncoded(std::string_view text);
/// Decodes a value of a form: "+" is a space, %XX a byte. A "%" without two hexadecimal digits stays.
std::string FormDecoded(std::string_view text);

/// True if secret tokens may be sent to this address: over https, or to this machine.
bool IsSafeForTokens(std::string_view address);

}  // namespace QX::Base
