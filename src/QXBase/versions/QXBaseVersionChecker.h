#pragma once
#include <string>

#include "common/Prelude.h"

/// Compares versions like 2.10.1 part by part. What is no version is logged and answered with no.
class QXBaseVersionChecker {
 public:
  static bool IsVersionEqualOrHigher(const std::string& currentVersion, const std::string& targetVersion);
  static bool IsVersionHigher(const std::string& currentVersion, const std::string& targetVersion);
  /// Of the system; never on other systems than the one it asks for.
  static bool IsEqualOrHigheriOSVersionThan(const std::string& targetVersion);
};
