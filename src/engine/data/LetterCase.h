#pragma once
#include <string>
#include <string_view>

namespace engine {

// In all scripts that have capitals, whatever the user's language.
std::string UpperCase(std::string_view text);
std::string LowerCase(std::string_view text);

}  // namespace engine
