#pragma once
#include <random>

namespace QXCommon {

/// Random numbers for sounds that nobody asked for. They are separate from the game's Random, so that such a sound doesn't change
/// what happens in the game.
class SoundChance {
 public:
  static float Range(float min, float max) { return min + (max - min) * static_cast<float>(any() - any.min()) / static_cast<float>(any.max()); }
  static int Below(int count) { return static_cast<int>(any() % static_cast<unsigned>(count)); }

  static void Reset() { any.seed(); }  ///< called when a game ends, so that all games get the same numbers

 private:
  static inline std::minstd_rand any;
};

}  // namespace QXCommon
