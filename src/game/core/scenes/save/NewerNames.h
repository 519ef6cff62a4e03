#pragma once
#include <optional>
#include <string>

namespace QX::Vesk::Core {

/// Gives numbers to enum members that only newer editions know, so that fields can hold them. For example, a friend with a newer
/// costume is shown without it, but keeps it in the save.
struct NewerNames {
  static int Keep(const std::string& name);
  static std::optional<std::string> Find(int number);
};

}  // namespace QX::Vesk::Core
