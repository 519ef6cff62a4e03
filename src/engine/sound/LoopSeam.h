#pragma once
#include <algorithm>
#include <array>
#include <cstdint>

namespace engine {

/// Lets a loop go on from where it ended. Coded sound ends and begins a little beside itself, and that step would click
/// in each round.
class LoopSeam {
 public:
  void Join() { left = Frames; }  ///< what comes next is the beginning again
  /// All that is played goes through here, in its order.
  void Pass(std::int16_t* samples, std::int64_t frames, int channels) {
    const int sides = std::min(channels, 2);
    for (std::int64_t f = 0; f < frames; ++f) {
      if (left == 0) f = std::max(f, frames - 2);  // only how it ends
      for (int side = 0; side < sides; ++side) {
        auto& sample = samples[f * channels + side];
        if (left == Frames) step[side] = 2 * last[side] - before[side] - sample;
        const float share = float(left) / Frames;
        sample = static_cast<std::int16_t>(std::clamp(sample + step[side] * share * share, -32768.0f, 32767.0f));
        before[side] = last[side];
        last[side] = sample;
      }
      left = std::max(left - 1, 0);
    }
  }

 private:
  static constexpr int Frames = 240;  // 5 ms
  int left = 0;
  std::array<float, 2> before{}, last{}, step{};
};

}  // namespace engine
