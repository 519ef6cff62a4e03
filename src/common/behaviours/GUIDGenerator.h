#pragma once
#include <string>

namespace QXCommon {

class GUIDGenerator {
 public:
  /// Returns three hexadecimal numbers, such as "65A1B2C3-1F-4D2E9A71": the date and time in seconds, the game time in seconds, and
  /// a random number.
  static std::string GetUniqueID();
};

}  // namespace QXCommon
