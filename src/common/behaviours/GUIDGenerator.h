#pragma once
#include <string>

namespace QXCommon {

class GUIDGenerator {
 public:
  /// Three numbers, "65A1B2C3-1F-4D2E9A71": the time of day, the time in the game and one by chance.
  static std::string GetUniqueID();
};

}  // namespace QXCommon
