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
  /// At `t` of `duration`, for a value that goes from `b` on by `change`. An unknown type gives 0.
  static float GetEasingFactor(QXTweenEaseType easeType, float t, float b, float change, float duration);
};

}  // namespace QX::Base::Tween
