/*
 * Converts a hue, saturation and brightness to RGB. The brightness is the middle between the
 * largest and smallest channel, the saturation sets their distance, and the hue decides which
 * channel gets which value.
 */
#include "common/maths/HSBColorModel.h"

#include <cmath>
#include <stdexcept>
#include <string>

#include "engine/data/Numbers.h"

namespace QXCommon {
namespace {

void CheckRange(const char* name, float value, int max) {
  // Written as a test for valid values, so that NaN fails it and throws too.
  if (value >= 0 && value <= max) return;
  throw std::out_of_range(std::string(name) + " " + engine::Numbers::Write(value) + ": Value must be within a range of 0 - " +
                          std::to_string(max) + ".");
}

}  // namespace

Color HSBColorModel::FromAhsb(int alpha, float hue, float saturation, float brightness) {
  CheckRange("alpha", alpha, 255);
  CheckRange("hue", hue, 360);
  CheckRange("saturation", saturation, 1);
  CheckRange("brightness", brightness, 1);
  const auto channel = [](float value) { return std::floor(value * 255) / 255; };
  const float opacity = alpha / 255.0f;
  if (saturation == 0) return {channel(brightness), channel(brightness), channel(brightness), opacity};

  // The spread shrinks towards black and white, which keeps both channels within 0 to 1.
  const float spread = saturation * (brightness <= 0.5f ? brightness : 1 - brightness);
  const float max = channel(brightness + spread), min = channel(brightness - spread);
  const int sextant = static_cast<int>(hue / 60);
  // x is the distance in sextants from the nearest of red, green and blue, negative in odd
  // sextants. Hue 90 gives 1.5 - 2 = -0.5, so at full saturation and brightness 0.5, mid is 0.5,
  // rounded down to 127/255.
  const float x = (hue >= 300 ? hue - 360 : hue) / 60 - 2 * ((sextant + 1) % 6 / 2);
  const float way = 2 * spread * x;
  const float mid = channel(brightness - spread + (sextant % 2 ? -way : way));
  switch (sextant) {
    case 1: return {mid, max, min, opacity};
    case 2: return {min, max, mid, opacity};
    case 3: return {min, mid, max, opacity};
    case 4: return {mid, min, max, opacity};
    case 5: return {max, min, mid, opacity};
    // Sextant 0, and also 6 for a hue of exactly 360, which gives the same red as 0.
    default: return {max, mid, min, opacity};
  }
}

}  // namespace QXCommon
