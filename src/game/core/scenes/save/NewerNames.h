#pragma once
#include <optional>
#include <string>

namespace QX::Vesk::Core {

/// Gives numbers to names of enum members that only newer editions know. Fields hold these numbers until the names are saved again.
/// For example, a friend's newer costume isn't shown, but stays in the save.
struct NewerNames {
  static int Keep(const std::string& name);
  static std::optional<std::string> Find(int number);
};

}  // namespace QX::Vesk::Core
