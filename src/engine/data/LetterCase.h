#pragma once
#include <string>
#include <string_view>

namespace engine {

// Both functions convert the letters of all scripts, not only English ones. The text is UTF-8.
std::string UpperCase(std::string_view text);
std::string LowerCase(std::string_view text);

}  // namespace engine
