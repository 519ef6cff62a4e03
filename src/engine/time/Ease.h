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

/// What Ease::Default means everywhere.
constexpr Ease DefaultEase = Ease::OutQuad;
constexpr float BackOvershoot = 1.70158f;

/// How far along the way, for a time from 0 to 1. Back and elastic eases leave 0..1 in between.
float Apply(Ease ease, float time, float overshoot = BackOvershoot);

}  // namespace engine
