#pragma once
#include <algorithm>
#include <array>
#include <cstdint>

namespace engine {

/// Removes the click where a looped sound starts again. The end of a compressed sound doesn't quite fit its beginning. Spreads this
/// difference over the first milliseconds of each round.
class LoopSeam {
 public:
  void BeginRound() { left = Frames; }  ///< call this when the sound starts again, before the next Smooth()
  /// Must be called for all samples in the order in which they are played. Changes only the first ones after BeginRound().
  void Smooth(std::int16_t* samples, std::int64_t frames, int channels) {
    const int sides = std::min(channels, 2);
    for (std::int64_t f = 0; f < frames; ++f) {
      if (left == 0) f = std::max(f, frames - 2);  // nothing to change: only remembers the last two samples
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
  static constexpr int Frames = 240;  // number of samples that are changed, 5 ms at 48 kHz
  int left = 0;
  std::array<float, 2> before{}, last{}, step{};
};

}  // namespace engine
