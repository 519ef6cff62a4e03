#pragma once
#include <string>

#include "common/Prelude.h"

/// Compares versions such as 2.10.1 part by part. If a version is invalid, the error is logged and the result is false.
class QXBaseVersionChecker {
 public:
  static bool IsVersionEqualOrHigher(const std::string& currentVersion, const std::string& targetVersion);
  static bool IsVersionHigher(const std::string& currentVersion, const std::string& targetVersion);
  /// Always false on other systems than iOS.
  static bool IsEqualOrHigheriOSVersionThan(const std::string& targetVersion);
};
