#pragma once
#include <string>

namespace QX::Vesk::Core {

class SaveDatabase;

/// Draws ids for new things that no other thing of the running pack has or had since the program began.
class UniqueIDGenerator {
 public:
  static std::string GenerateUniqueID();
  /// Learns the ids in use. Every read of the save does this, so that no id is drawn before.
  static void Initialize(const SaveDatabase& db);
  static std::string GenerateID();  ///< 8 characters, A to Z and 0 to 9
  static void ResetStatics();       ///< back to how it was at program start
};

}  // namespace QX::Vesk::Core
