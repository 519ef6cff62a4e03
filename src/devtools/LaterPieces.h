#pragma once
#include <map>
#include <string>

namespace QX::Vesk::Core {

/// Lists furniture that is newer than AreaNumbers.json. `vesk check` reports if such a piece was renamed or removed.
class LaterPieces {
 public:
  static constexpr const char* location = "LaterPieces";
  using Pieces = std::map<std::string, std::string>;  ///< the pieces' paths below their place, by id
  static Pieces In(const std::string& place);
  /// Adds new furniture, except in places where a known piece is missing: the new one may be the same piece with another name.
  static void Note();
};

}  // namespace QX::Vesk::Core
