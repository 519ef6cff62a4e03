#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Generates assets from the scenes: the list of all doors, and each edition's save data for a new game. These files aren't in the
/// repository.
class AuthoredFiles {
 public:
  /// Generates all files, even if they are up to date. Returns a message for each mistake that it found in the places.
  static std::vector<std::string> Write();
  /// Generates the files if one of their sources or the program itself has changed. Called when the program starts.
  static void BringUpToDate();
};

}  // namespace QX::Vesk::Core
