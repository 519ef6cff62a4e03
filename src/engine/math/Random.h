#pragma once
#include <cstdint>

namespace engine {

/// The game's one source of chance. The same seed gives the same run.
class Random {
 public:
  static void Seed(std::uint64_t seed);
  static float Value();                       ///< 0 to below 1
  static float Range(float min, float max);
  static int Range(int min, int below);       ///< min when the range is empty
};

}  // namespace engine
