#pragma once
#include <memory>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class SaveDatabase;

/// Makes the default save data of the running edition from its authored places: what lies where when the game
/// is new stands in assets/scenes/PLACEItems.json, see docs/places.md.
class DefaultDataAuthor {
 public:
  static std::shared_ptr<SaveDatabase> MakeDefaultData();  ///< null when the edition has no places
  static bool WriteDefaultData();
  /// Places are being opened for this, and must stay as they were designed.
  static bool AtWork() { return atWork; }

 private:
  static inline bool atWork = false;
};

}  // namespace QX::Vesk::Core
