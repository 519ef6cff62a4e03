#pragma once
#include <chrono>
#include <optional>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Returns the time in the local time zone, such as "2024-05-01T10:20:30.1234567+02:00".
std::string DateText(std::chrono::system_clock::time_point time);
/// Parses a text in the form of DateText, in any time zone. Returns nothing if that fails.
std::optional<std::chrono::system_clock::time_point> ParseDate(const std::string& text);

}  // namespace QX::Base
