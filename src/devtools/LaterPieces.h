#pragma once
#include <map>
#include <string>

namespace QX::Vesk::Core {

/// Furniture that has come since the numbers in AreaNumbers.json were given. Saves know it by an id made from its path, so vesk check
/// writes down which there were, and notices when one gets another name.
class LaterPieces {
 public:
  static constexpr const char* location = "LaterPieces";
  using Pieces = std::map<std::string, std::string>;  ///< by id, with their paths below the place
  static Pieces In(const std::string& place);
  /// Adds what is new in places that have lost nothing.
  static void Note();
};

}  // namespace QX::Vesk::Core
