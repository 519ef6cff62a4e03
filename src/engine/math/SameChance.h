#pragma once
#include <cstdint>

namespace engine {

/// Random numbers that are drawn while this object exists don't influence the rest of the game. The destructor restores the old
/// state.
class SameChance {
 public:
  SameChance();
  ~SameChance();
  SameChance(const SameChance&) = delete;

 private:
  std::uint64_t state;
};

}  // namespace engine
