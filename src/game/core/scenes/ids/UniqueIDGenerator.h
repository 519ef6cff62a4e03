#pragma once
#include <string>

namespace QX::Vesk::Core {

class SaveDatabase;

/// Creates random ids for new things. Never returns an id that is in the save or was used since the program started.
class UniqueIDGenerator {
 public:
  static std::string GenerateUniqueID();
  /// Marks the running pack's ids in the save as used. Called whenever the save is read.
  static void Initialize(const SaveDatabase& db);
  static std::string GenerateID();  ///< returns 8 random characters, which may be in use already
  static void ResetStatics();
};

}  // namespace QX::Vesk::Core
