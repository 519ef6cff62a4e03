#pragma once
#include <map>
#include <string>

namespace QX::Vesk::Core {

/// Lists the furniture that was added after AreaNumbers.json was made, by the ids that saves use for it. With this list, `vesk
/// check` notices if a piece is renamed or removed.
class LaterPieces {
 public:
  static constexpr const char* location = "LaterPieces";
  using Pieces = std::map<std::string, std::string>;  ///< the pieces' paths below their place, by id
  static Pieces In(const std::string& place);
  /// Adds new furniture to the list. Leaves out places where a listed piece is missing, as it may just have been renamed.
  static void Note();
};

}  // namespace QX::Vesk::Core
