#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Compares versions by their first two numbers: "1.9" is lower than "1.10.3".
class VersionCompareHelper {
 public:
  /// False if one of the versions can't be read.
  bool LowerThanLiveVersion(const std::string& currentVersion, const std::string& liveVersion) const;
  /// Reads the first `numberCount` numbers of a version. Missing ones are 0.
  bool GetVersionNumber(const std::string& version, int numberCount, std::vector<int>& numberArray) const;
};

}  // namespace QX::Vesk::Core
