/*
 * Turns linear progress into eased progress. Apply settles the ends, Default and Linear itself,
 * and splits any other ease into a family and one of three forms. In knows one form per family,
 * and Apply mirrors it for the other two. This relies on the order of the enum, which the names in
 * EnumOf must follow as well.
 */
#include "engine/time/Ease.h"

#include <cmath>

#include "engine/math/Vec.h"

namespace engine {
namespace {

float OutBounce(float t) {
  constexpr float steep = 7.5625f, span = 2.75f;
  // The parabolas meet at height 1: at t = 1 / 2.75, this one gives 7.5625 / 7.5625 = 1.
  if (t < 1 / span) return steep * t * t;
  if (t < 2 / span) return t -= 1.5f / span, steep * t * t + 0.75f;
  if (t < 2.5f / span) return t -= 2.25f / span, steep * t * t + 0.9375f;
  return t -= 2.625f / span, steep * t * t + 0.984375f;
}

/// The `In` form of each family of eases, such as InSine, in the order of the enum. The other forms mirror it.
float In(int family, float t, float overshoot, float period) {
  switch (family) {
    case 0: return 1 - std::cos(t * Pi / 2);
    case 1: return t * t;
    case 2: return t * t * t;
    case 3: return t * t * t * t;
    case 4: return t * t * t * t * t;
    case 5: return std::exp2(10 * (t - 1));
    case 6: return 1 - std::sqrt(1 - t * t);
    case 7: return -std::exp2(10 * (t - 1)) * std::sin((t - 1 - period / 4) * 2 * Pi / period);
    case 8: return t * t * ((overshoot + 1) * t - overshoot);
    // Bounce is written in its `Out` form, so it is mirrored here, and Apply mirrors it back for
    // OutBounce.
    default: return 1 - OutBounce(1 - t);
  }
}

}  // namespace

float Apply(Ease ease, float t, float overshoot) {
  // Also catches NaN. The exact ends matter, as the exponential form would start at 2^-10 instead
  // of 0.
  if (!(t > 0)) return 0;
  if (t >= 1) return 1;
  if (ease == Ease::Default) ease = DefaultEase;
  if (ease == Ease::Linear) return t;
  // For example, InOutCubic comes 8 places after InSine: family 2, form 2.
  const int index = static_cast<int>(ease) - static_cast<int>(Ease::InSine), family = index / 3;
  switch (index % 3) {
    case 0: return In(family, t, overshoot, 0.3f);
    case 1: return 1 - In(family, 1 - t, overshoot, 0.3f);
    default: break;
  }
  // Each half of an `InOut` ease is short. A larger overshoot and a longer period make up for that.
  const float half = In(family, t < 0.5f ? 2 * t : 2 - 2 * t, overshoot * 1.525f, 0.45f) / 2;
  // With InOutQuad at 0.75, In gets 0.5 and returns 0.25, `half` is 0.125, and the result is
  // 0.875.
  return t < 0.5f ? half : 1 - half;
}

const EnumInfo& EnumOf(Ease) {
  static constexpr const char* names[] = {
      "Default", "Linear",
      "InSine", "OutSine", "InOutSine", "InQuad", "OutQuad", "InOutQuad", "InCubic", "OutCubic", "InOutCubic",
      "InQuart", "OutQuart", "InOutQuart", "InQuint", "OutQuint", "InOutQuint", "InExpo", "OutExpo", "InOutExpo",
      "InCirc", "OutCirc", "InOutCirc", "InElastic", "OutElastic", "InOutElastic", "InBack", "OutBack", "InOutBack",
      "InBounce", "OutBounce", "InOutBounce"};
  static const EnumInfo info = [] {
    EnumInfo all("Ease", {});
    for (int i = 0; i < static_cast<int>(std::size(names)); ++i) all.members.push_back({names[i], i});
    return all;
  }();
  return info;
}

}  // namespace engine
