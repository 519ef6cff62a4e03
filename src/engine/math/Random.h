#pragma once
#include <cstdint>

namespace engine {

/// Random numbers for the game. The same seed leads to the same numbers.
class Random {
 public:
  static void Seed(std::uint64_t seed);
  static float Value();                       ///< from 0 to just below 1
  static float Range(float min, float max);
  static int Range(int min, int below);       ///< from `min` to `below` - 1; an empty range returns `min`
};

}  // namespace engine
