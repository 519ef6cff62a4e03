#pragma once
#include <string>
#include <string_view>

#include "common/Prelude.h"

// Text on its way into web addresses and out of them.
namespace QX::Base {

/// For one value: all but letters, digits and "-_.~" becomes %XX.
std::string EscapeData(std::string_view text);
/// For a whole address: what separates its parts stays.
std::string EscapeAddress(std::string_view text);
/// As forms write values: a blank becomes "+".
std::string FormEncoded(std::string_view text);
/// "+" is a blank, %XX a byte. A "%" without two digits behind it stays as it is.
std::string FormDecoded(std::string_view text);

/// Whether tokens may go there: only over https, or to this machine.
bool MayCarryTokens(std::string_view address);

}  // namespace QX::Base
