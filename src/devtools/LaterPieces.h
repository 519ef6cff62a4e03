#pragma once
#include <map>
#include <string>

namespace QX::Vesk::Core {

/// Lists the furniture that isn't in AreaNumbers.json, the older list. `vesk check` reports if such a piece was renamed or removed.
class LaterPieces {
 public:
  static constexpr const char* location = "LaterPieces";
  using Pieces = std::map<std::string, std::string>;  ///< by id: each piece's path in the object tree of its place
  static Pieces In(const std::string& place);
  /// Adds new furniture to LaterPieces.json. Skips places where a listed piece is missing, as a new piece may be the missing one,
  /// renamed.
  static void Note();
};

}  // namespace QX::Vesk::Core
