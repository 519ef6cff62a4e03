#pragma once
#include <memory>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class SaveDatabase;

/// Generates the save data of a new game for the running edition. The things and their positions come from the files
/// assets/scenes/PLACEItems.json; see docs/places.md.
class DefaultDataAuthor {
 public:
  static std::shared_ptr<SaveDatabase> MakeDefaultData();  ///< returns null if the edition has no places
  static bool WriteDefaultData();
  /// True while places are opened to generate the save data of a new game. Don't change a place then, for example by adding random
  /// things.
  static bool AtWork() { return atWork; }

 private:
  static inline bool atWork = false;
};

}  // namespace QX::Vesk::Core
