#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// The assets that are made from the scenes and not by hand: the list of doors, and how each edition's places are
/// when the game is new. No repository keeps them; the game makes them whenever a scene is newer.
class AuthoredFiles {
 public:
  /// Makes all of them, whatever is there. Each line it returns is a mistake in the places.
  static std::vector<std::string> Write();
  /// Makes them if anything that they come from has changed, the program included. For the program's start.
  static void BringUpToDate();
};

}  // namespace QX::Vesk::Core
