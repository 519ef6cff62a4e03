#pragma once
#include <optional>
#include <string>

namespace QX::Vesk::Core {

/// Members of enums that only newer editions know, as numbers that this one can carry about: it shows a friend without his
/// newest costume, and writes its name back.
struct NewerNames {
  static int Keep(const std::string& name);
  static std::optional<std::string> Find(int number);
};

}  // namespace QX::Vesk::Core
