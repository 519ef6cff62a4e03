#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Makes the default save data of the running edition from its authored places: what lies where when the game
/// is new stands in assets/scenes/PLACEItems.json, see docs/places.md.
class DefaultDataAuthor {
 public:
  static bool WriteDefaultData();  ///< false when the edition has no places
};

}  // namespace QX::Vesk::Core
