#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/data/Json.h"

namespace QX::Base {

/// What grown-ups choose for all games of the family at once, in a small file of its shared folder.
class FamilySettings {
 public:
  static Json Get(const std::string& key);  ///< null when nobody has chosen yet
  static void Set(const std::string& key, Json value);
  static void Remove(const std::string& key);
  /// Another one after each change, whichever game made it.
  static std::string Version();
};

}  // namespace QX::Base
