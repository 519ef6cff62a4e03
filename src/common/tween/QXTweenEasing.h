#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Base::Tween {

enum class QXTweenEaseType {
  LinearNone, LinearEaseIn, LinearEaseOut, LinearEaseInOut,
  BounceIn, BounceOut, BounceInOut,
  BackIn, BackOut, BackInOut,
  CircularIn, CircularOut, CircularInOut,
  CubicIn, CubicOut, CubicInOut,
  ElasticIn, ElasticOut, ElasticInOut,
  ExpoIn, ExpoOut, ExpoInOut,
  QuadIn, QuadOut, QuadInOut,
  QuartIn, QuartOut, QuartInOut,
  QuintIn, QuintOut, QuintInOut,
  SineIn, SineOut, SineInOut,
  StrongIn, StrongOut, StrongInOut,
};
const EnumInfo& EnumOf(QXTweenEaseType);

class QXTweenEasing {
 public:
  /// Returns the value at time `t` of a change from `b` to `b + change`. Returns 0 for an unknown type.
  static float GetEasingFactor(QXTweenEaseType easeType, float t, float b, float change, float duration);
};

}  // namespace QX::Base::Tween
