#pragma once
#include <cstdint>

#include "engine/data/Json.h"

namespace engine {

/// A struct that a reader is filling, and how far it has come in the JSON for it.
struct ReadFrame {
  const Json* json = nullptr;  ///< null: there is nothing to read, and every field keeps its default
  int next = 0;                ///< the member or item to try first
  std::uint64_t used = 0;      ///< of the first 64 members

  /// Null when it isn't there.
  const Json* Member(const char* name);
  template <class F> void EachUnusedMember(F&& call) const {
    auto& members = json->Members();
    for (size_t i = 0; i < members.size() && i < 64; ++i)
      if (!(used >> i & 1)) call(members[i]);
  }
};

/// "a whole number", for complaints.
const char* KindName(const Json& json);

}  // namespace engine
