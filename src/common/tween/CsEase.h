/*
 * Declares the ease curves as static functions, so callers need no object. Most of them have
 * exactly the form of EaseDelegate and can be stored as a plain pointer. Those of CsBack and
 * CsElastic take further parameters, so they need a wrapper for that.
 */
#pragma once
#include "common/Prelude.h"

namespace QX::Base::Tween {

/// Ease curves, one class for each family. `t` is the elapsed time, `b` the start value, `c` the change, and `d` the duration.
class CsEase {
 public:
  using EaseDelegate = double (*)(double t, double b, double c, double d);
  static constexpr double TWO_PI = 6.283185307179586;
  static constexpr double HALF_PI = 1.5707963267948966;

  // Makes the class abstract. The destructor still needs a body, which CsEase.cpp has, because the
  // destructors of the derived structs call it.
  virtual ~CsEase() = 0;
};

// Constant speed. The three further names give it the same form as the other families, so that
// templates over a family accept it too.
struct CsLinear : CsEase {
  static double EaseNone(double t, double b, double c, double d);
  static double EaseIn(double t, double b, double c, double d) { return EaseNone(t, b, c, d); }
  static double EaseOut(double t, double b, double c, double d) { return EaseNone(t, b, c, d); }
  static double EaseInOut(double t, double b, double c, double d) { return EaseNone(t, b, c, d); }
};
// At half time, EaseIn has done 0.25 of the change and EaseOut 0.75.
struct CsQuad : CsEase {
  static double EaseIn(double t, double b, double c, double d);
  static double EaseOut(double t, double b, double c, double d);
  static double EaseInOut(double t, double b, double c, double d);
};
// At half time, EaseIn has done 0.125 of the change and EaseOut 0.875.
struct CsCubic : CsEase {
  static double EaseIn(double t, double b, double c, double d);
  static double EaseOut(double t, double b, double c, double d);
  static double EaseInOut(double t, double b, double c, double d);
};
// At half time, EaseIn has done 0.0625 of the change and EaseOut 0.9375.
struct CsQuart : CsEase {
  static double EaseIn(double t, double b, double c, double d);
  static double EaseOut(double t, double b, double c, double d);
  static double EaseInOut(double t, double b, double c, double d);
};
// The steepest of the power curves: at half time, EaseIn has done about 0.031 of the change.
// CsStrong is the same type, so a change here alters both.
struct CsQuint : CsEase {
  static double EaseIn(double t, double b, double c, double d);
  static double EaseOut(double t, double b, double c, double d);
  static double EaseInOut(double t, double b, double c, double d);
};
using CsStrong = CsQuint;
// The gentlest start and end after CsLinear: at half time, EaseIn has done about 0.29 of the
// change and EaseOut 0.71.
struct CsSine : CsEase {
  static double EaseIn(double t, double b, double c, double d);
  static double EaseOut(double t, double b, double c, double d);
  static double EaseInOut(double t, double b, double c, double d);
};
/// Exponential curves. EaseIn only reaches 99.9 % of the change.
struct CsExpo : CsEase {
  static double EaseIn(double t, double b, double c, double d);
  static double EaseOut(double t, double b, double c, double d);
  static double EaseInOut(double t, double b, double c, double d);
};
// Quarter circles, which are defined only while `t` is from 0 to `d`.
struct CsCirc : CsEase {
  static double EaseIn(double t, double b, double c, double d);
  static double EaseOut(double t, double b, double c, double d);
  static double EaseInOut(double t, double b, double c, double d);
};
struct CsBack : CsEase {
  // Makes the curves go about 10 % of the change too far. With 0 instead, EaseIn is the same as
  // that of CsCubic.
  static constexpr double Overshoot = 1.70158;
  static double EaseIn(double t, double b, double c, double d, double s = Overshoot);
  static double EaseOut(double t, double b, double c, double d, double s = Overshoot);
  static double EaseInOut(double t, double b, double c, double d, double s = Overshoot);
};
/// `a` is the amplitude and `p` the period of the swinging. 0 means the default.
struct CsElastic : CsEase {
  // An amplitude smaller than the size of `c` has the same effect as 0.
  static double EaseIn(double t, double b, double c, double d, double a = 0, double p = 0);
  static double EaseOut(double t, double b, double c, double d, double a = 0, double p = 0);
  static double EaseInOut(double t, double b, double c, double d, double a = 0, double p = 0);
};
// The value never leaves the range from `b` to b + c. EaseOut touches the end value at about 0.36,
// 0.73 and 0.91 of the duration, and then stops there.
struct CsBounce : CsEase {
  static double EaseIn(double t, double b, double c, double d);
  static double EaseOut(double t, double b, double c, double d);
  static double EaseInOut(double t, double b, double c, double d);
};

}  // namespace QX::Base::Tween
