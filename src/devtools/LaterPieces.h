#pragma once
#include <map>
#include <string>

namespace QX::Vesk::Core {

/// Lists furniture that is newer than the list in AreaNumbers.json. `vesk check` reports if such a piece was renamed or removed.
class LaterPieces {
 public:
  static constexpr const char* location = "LaterPieces";
  using Pieces = std::map<std::string, std::string>;  ///< by id: each piece's path in the object tree of its place
  static Pieces In(const std::string& place);
  /// Adds new furniture to this list, except in places where a piece from either list is missing: the new piece may be that one with
  /// another name.
  static void Note();
};

}  // namespace QX::Vesk::Core
