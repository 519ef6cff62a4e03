#pragma once
#include <string>

namespace QX::Vesk::Core {

class SaveDatabase;

/// Creates random ids for new things. Never returns an id that is in the save or was used since the program started.
class UniqueIDGenerator {
 public:
  static std::string GenerateUniqueID();
  /// Excludes the ids that the save contains for the running pack. Called whenever the save is read.
  static void Initialize(const SaveDatabase& db);
  static std::string GenerateID();  ///< returns 8 random characters, which may be in use already
  static void ResetStatics();
};

}  // namespace QX::Vesk::Core
