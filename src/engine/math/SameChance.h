#pragma once
#include <cstdint>

namespace engine {

/// Whatever is drawn by lot during its life, the game goes on as if nothing had been.
class SameChance {
 public:
  SameChance();
  ~SameChance();
  SameChance(const SameChance&) = delete;

 private:
  std::uint64_t state;
};

}  // namespace engine
