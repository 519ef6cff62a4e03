#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/data/Json.h"

namespace QX::Base {

/// Settings that grown-ups choose for all games of the family at once, in one shared file.
class FamilySettings {
 public:
  static Json Get(const std::string& key);  ///< null if nothing was chosen for this key
  static void Set(const std::string& key, Json value);
  static void Remove(const std::string& key);
  /// Returns a different text after each change, whichever game made it.
  static std::string Version();
};

}  // namespace QX::Base
