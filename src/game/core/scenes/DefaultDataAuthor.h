#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Makes the default save data of the running edition from its authored places: what lies where when the game
/// is new stands in assets/scenes/PLACEItems.json, see docs/places.md.
class DefaultDataAuthor {
 public:
  static bool WriteDefaultData();  ///< false when the edition has no places
  /// Places are being opened for this, and must stay as they were designed.
  static bool AtWork() { return atWork; }

 private:
  static inline bool atWork = false;
};

}  // namespace QX::Vesk::Core
