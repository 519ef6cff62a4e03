#pragma once
#include <random>

namespace QXCommon {

/// What sounds leave to chance when nobody asked for them. It takes nothing from the game's, so that a bird changes nothing
/// of what is played.
class SoundChance {
 public:
  static float Range(float min, float max) { return min + (max - min) * static_cast<float>(any() - any.min()) / static_cast<float>(any.max()); }
  static int Below(int count) { return static_cast<int>(any() % static_cast<unsigned>(count)); }

 private:
  static inline std::minstd_rand any;
};

}  // namespace QXCommon
