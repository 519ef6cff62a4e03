#pragma once
#include <cstdint>

#include "engine/data/Json.h"

namespace engine {

/// A struct that is being read from JSON, and how far the reader has come.
struct ReadFrame {
  const Json* json = nullptr;  ///< null if there is nothing to read; the fields then keep their values
  int next = 0;                ///< index after the last member or list item that was read
  std::uint64_t used = 0;      ///< one bit for each of the first 64 members: 1 if it was read

  /// Returns the member and marks it as read. Null if there is none.
  const Json* Member(const char* name);
  template <class F> void EachUnusedMember(F&& call) const {
    auto& members = json->Members();
    for (size_t i = 0; i < members.size() && i < 64; ++i)
      if (!(used >> i & 1)) call(members[i]);
  }
};

/// Returns the kind of a JSON value in words, such as "a whole number", for error messages.
const char* KindName(const Json& json);

}  // namespace engine
