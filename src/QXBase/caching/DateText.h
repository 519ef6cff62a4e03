#pragma once
#include <chrono>
#include <optional>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// A moment as "2024-05-01T10:20:30.1234567+02:00", in local time.
std::string DateText(std::chrono::system_clock::time_point time);
/// Understands any offset, and "Z".
std::optional<std::chrono::system_clock::time_point> ParseDate(const std::string& text);

}  // namespace QX::Base
