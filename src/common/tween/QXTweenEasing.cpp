/*
 * Finds the curve for an ease type and calculates its value. The number of the type is the index
 * in `curves` and also stands beside its name in EnumOf. The enum, the table and the names must
 * therefore change together.
 */
#include "common/tween/QXTweenEasing.h"

#include "common/tween/CsEase.h"

namespace QX::Base::Tween {
namespace {

// These wrappers give all families the form of EaseDelegate. A function pointer can't carry
// default arguments, so the overshoot, amplitude and period are filled in by the call in here.
template <class Family> double In(double t, double b, double c, double d) { return Family::EaseIn(t, b, c, d); }
template <class Family> double Out(double t, double b, double c, double d) { return Family::EaseOut(t, b, c, d); }
template <class Family> double InOut(double t, double b, double c, double d) { return Family::EaseInOut(t, b, c, d); }

/// In the order of QXTweenEaseType.
constexpr CsEase::EaseDelegate curves[] = {
    CsLinear::EaseNone, In<CsLinear>, Out<CsLinear>, InOut<CsLinear>,
    In<CsBounce>, Out<CsBounce>, InOut<CsBounce>,
    In<CsBack>, Out<CsBack>, InOut<CsBack>,
    In<CsCirc>, Out<CsCirc>, InOut<CsCirc>,
    In<CsCubic>, Out<CsCubic>, InOut<CsCubic>,
    In<CsElastic>, Out<CsElastic>, InOut<CsElastic>,
    In<CsExpo>, Out<CsExpo>, InOut<CsExpo>,
    In<CsQuad>, Out<CsQuad>, InOut<CsQuad>,
    In<CsQuart>, Out<CsQuart>, InOut<CsQuart>,
    In<CsQuint>, Out<CsQuint>, InOut<CsQuint>,
    In<CsSine>, Out<CsSine>, InOut<CsSine>,
    In<CsStrong>, Out<CsStrong>, InOut<CsStrong>,
};
// Compares the count only. Two curves in the wrong order would still compile, so check the order
// by hand.
static_assert(std::size(curves) == static_cast<size_t>(QXTweenEaseType::StrongInOut) + 1);

}  // namespace

const EnumInfo& EnumOf(QXTweenEaseType) {
  // Built at the first call and then kept, so the returned reference stays valid. The numbers are
  // written out: ElasticIn, for example, is 16 here, in the enum and in `curves`.
  static const EnumInfo info("QXTweenEaseType", {
      {"LinearNone", 0}, {"LinearEaseIn", 1}, {"LinearEaseOut", 2}, {"LinearEaseInOut", 3},
      {"BounceIn", 4}, {"BounceOut", 5}, {"BounceInOut", 6},
      {"BackIn", 7}, {"BackOut", 8}, {"BackInOut", 9},
      {"CircularIn", 10}, {"CircularOut", 11}, {"CircularInOut", 12},
      {"CubicIn", 13}, {"CubicOut", 14}, {"CubicInOut", 15},
      {"ElasticIn", 16}, {"ElasticOut", 17}, {"ElasticInOut", 18},
      {"ExpoIn", 19}, {"ExpoOut", 20}, {"ExpoInOut", 21},
      {"QuadIn", 22}, {"QuadOut", 23}, {"QuadInOut", 24},
      {"QuartIn", 25}, {"QuartOut", 26}, {"QuartInOut", 27},
      {"QuintIn", 28}, {"QuintOut", 29}, {"QuintInOut", 30},
      {"SineIn", 31}, {"SineOut", 32}, {"SineInOut", 33},
      {"StrongIn", 34}, {"StrongOut", 35}, {"StrongInOut", 36}});
  return info;
}

float QXTweenEasing::GetEasingFactor(QXTweenEaseType easeType, float t, float b, float change, float duration) {
  // A negative value becomes a huge one in this cast, so the single comparison below catches both
  // ends of the range.
  const auto type = static_cast<size_t>(easeType);
  return type < std::size(curves) ? static_cast<float>(curves[type](t, b, change, duration)) : 0;
}

}  // namespace QX::Base::Tween
