#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// The assets that are made from the scenes and not by hand: the list of doors, and how each edition's places are
/// when the game is new.
class AuthoredFiles {
 public:
  /// Text by file. Opens every place; a save must not be at hand. What is wrong with the places goes into the log.
  static std::map<std::string, std::string> Make();
  /// Makes and writes all of them. After an error none, and false.
  static bool Write();
  /// Those that aren't as the scenes would have them.
  static std::vector<std::string> OutOfDate();
};

}  // namespace QX::Vesk::Core
