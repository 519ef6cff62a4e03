#pragma once
#include "engine/objects/Enums.h"

namespace engine {

enum class Ease {
  Default, Linear,
  InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic,
  InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint, InExpo, OutExpo, InOutExpo,
  InCirc, OutCirc, InOutCirc, InElastic, OutElastic, InOutElastic, InBack, OutBack, InOutBack,
  InBounce, OutBounce, InOutBounce,
};
const EnumInfo& EnumOf(Ease);

/// The ease that Ease::Default stands for.
constexpr Ease DefaultEase = Ease::OutQuad;
constexpr float BackOvershoot = 1.70158f;

/// Returns how much of the way is done, from 0 to 1, at a time from 0 to 1. Back and elastic eases leave this range on the way.
float Apply(Ease ease, float time, float overshoot = BackOvershoot);

}  // namespace engine
