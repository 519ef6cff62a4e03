/*
 * Calculates the ease curves. Most of them work out a share of the change from t / d, multiply it
 * by `c` and add `b`. The helpers at the top give that share for the power and back families, and
 * Wave gives the swinging of the elastic one. Nothing is kept between calls. `d` must not be 0,
 * because the curves divide by it.
 */
#include "common/tween/CsEase.h"

#include <cmath>

namespace QX::Base::Tween {
namespace {

/// Three curves of the power `n`: slow at the start, at the end, or at both.
double PowerIn(double x, int n) { return std::pow(x, n); }
// PowerIn turned by half a turn: for x = 0.5 and n = 2 it gives 0.75, where PowerIn gives 0.25.
double PowerOut(double x, int n) { return 1 - std::pow(1 - x, n); }
// Each half is a whole curve at double speed and half height. For n = 2, x = 0.25 gives 0.125 and
// x = 0.75 gives 0.875. The halves meet at 0.5.
double PowerInOut(double x, int n) { return x < 0.5 ? PowerIn(2 * x, n) / 2 : (1 + PowerOut(2 * x - 1, n)) / 2; }

// Below x = s / (s + 1) the result is negative, so the motion first goes backwards. At x = 1 it is
// 1 for any `s`.
double BackPart(double x, double s) { return x * x * ((s + 1) * x - s); }

/// A sine wave for a motion by `c` in the time `d`: its amplitude, period and shift in time.
struct Wave {
  double a, p, s;
  Wave(double c, double d, double amplitude, double period, double usual) : a(amplitude), p(period ? period : d * usual) {
    // asin needs a value from -1 to 1, so an amplitude smaller than the change is replaced by the
    // change. The shift is then p / 4, just what the other branch would give for c / a = 1.
    if (a == 0 || a < std::abs(c)) {
      a = c;
      s = p / 4;
    } else {
      s = p / CsEase::TWO_PI * std::asin(c / a);
    }
  }
  // The strength is 1 at exponent 0 and 1/1024 at exponent -1. At exponent and time 0 the result
  // is -c, which lets the elastic curves meet their end points.
  double At(double exponent, double time) const {
    return a * std::exp2(10 * exponent) * std::sin((time - s) * CsEase::TWO_PI / p);
  }
};

}  // namespace

CsEase::~CsEase() = default;

double CsLinear::EaseNone(double t, double b, double c, double d) { return c * t / d + b; }

double CsQuad::EaseIn(double t, double b, double c, double d) { return c * PowerIn(t / d, 2) + b; }
double CsQuad::EaseOut(double t, double b, double c, double d) { return c * PowerOut(t / d, 2) + b; }
double CsQuad::EaseInOut(double t, double b, double c, double d) { return c * PowerInOut(t / d, 2) + b; }
double CsCubic::EaseIn(double t, double b, double c, double d) { return c * PowerIn(t / d, 3) + b; }
double CsCubic::EaseOut(double t, double b, double c, double d) { return c * PowerOut(t / d, 3) + b; }
double CsCubic::EaseInOut(double t, double b, double c, double d) { return c * PowerInOut(t / d, 3) + b; }
double CsQuart::EaseIn(double t, double b, double c, double d) { return c * PowerIn(t / d, 4) + b; }
double CsQuart::EaseOut(double t, double b, double c, double d) { return c * PowerOut(t / d, 4) + b; }
double CsQuart::EaseInOut(double t, double b, double c, double d) { return c * PowerInOut(t / d, 4) + b; }
double CsQuint::EaseIn(double t, double b, double c, double d) { return c * PowerIn(t / d, 5) + b; }
double CsQuint::EaseOut(double t, double b, double c, double d) { return c * PowerOut(t / d, 5) + b; }
double CsQuint::EaseInOut(double t, double b, double c, double d) { return c * PowerInOut(t / d, 5) + b; }

double CsSine::EaseIn(double t, double b, double c, double d) { return -c * std::cos(t / d * HALF_PI) + c + b; }
double CsSine::EaseOut(double t, double b, double c, double d) { return c * std::sin(t / d * HALF_PI) + b; }
double CsSine::EaseInOut(double t, double b, double c, double d) {
  return -c / 2 * (std::cos(t / d * 2 * HALF_PI) - 1) + b;
}

double CsExpo::EaseIn(double t, double b, double c, double d) {
  // Just after the start the power is about 0.00098, and subtracting 0.001 brings the curve close
  // to `b`.
  return t == 0 ? b : c * std::exp2(10 * (t / d - 1)) + b - 0.001 * c;
}
double CsExpo::EaseOut(double t, double b, double c, double d) {
  // The power never gets to 0: at t = d it would still leave 1/1024 of the change undone. The
  // exact end is therefore returned separately.
  return t == d ? b + c : c * (1 - std::exp2(-10 * t / d)) + b;
}
double CsExpo::EaseInOut(double t, double b, double c, double d) {
  if (t == 0) return b;
  if (t == d) return b + c;
  const double u = t / (d / 2);
  return u < 1 ? c / 2 * std::exp2(10 * (u - 1)) + b : c / 2 * (2 - std::exp2(-10 * (u - 1))) + b;
}

double CsCirc::EaseIn(double t, double b, double c, double d) {
  const double x = t / d;
  // A quarter circle: t / d = 0.6 gives 1 - 0.8 = 0.2 of the change. Beyond `d`, the root of a
  // negative number would give NaN.
  return -c * (std::sqrt(1 - x * x) - 1) + b;
}
double CsCirc::EaseOut(double t, double b, double c, double d) {
  const double q = t / d - 1;
  return c * std::sqrt(1 - q * q) + b;
}
double CsCirc::EaseInOut(double t, double b, double c, double d) {
  const double u = t / (d / 2), q = u - 2;
  return u < 1 ? -c / 2 * (std::sqrt(1 - u * u) - 1) + b : c / 2 * (std::sqrt(1 - q * q) + 1) + b;
}

double CsBack::EaseIn(double t, double b, double c, double d, double s) { return c * BackPart(t / d, s) + b; }
double CsBack::EaseOut(double t, double b, double c, double d, double s) { return c * (1 - BackPart(1 - t / d, s)) + b; }
double CsBack::EaseInOut(double t, double b, double c, double d, double s) {
  const double u = t / (d / 2);
  // With 1.70158 a curve swings back by about 10 % of its height, which would be only 5 % of the
  // change in a half-height curve. The larger value, about 2.595, brings it to 10 % again.
  s *= 1.525;
  return u < 1 ? c / 2 * BackPart(u, s) + b : c / 2 * (2 - BackPart(2 - u, s)) + b;
}

double CsElastic::EaseIn(double t, double b, double c, double d, double a, double p) {
  if (t == 0) return b;
  if (t == d) return b + c;
  const double q = t / d - 1;
  // `q` runs from -1 to 0, so the swinging grows towards the end.
  return b - Wave(c, d, a, p, 0.3).At(q, q * d);
}
double CsElastic::EaseOut(double t, double b, double c, double d, double a, double p) {
  if (t == 0) return b;
  if (t == d) return b + c;
  return Wave(c, d, a, p, 0.3).At(-t / d, t) + c + b;
}
double CsElastic::EaseInOut(double t, double b, double c, double d, double a, double p) {
  if (t == 0) return b;
  if (t == d) return b + c;
  const Wave wave(c, d, a, p, 0.45);
  const double q = t / (d / 2) - 1;
  // `q` is 0 at half time, where both formulas give b + c / 2, so the curve has no jump there.
  return q < 0 ? b - 0.5 * wave.At(q, q * d) : 0.5 * wave.At(-q, q * d) + c + b;
}

// EaseOut played backwards and upside down. It gets 0 as the start value, so that `b` is added
// once only.
double CsBounce::EaseIn(double t, double b, double c, double d) { return c - EaseOut(d - t, 0, c, d) + b; }
double CsBounce::EaseOut(double t, double b, double c, double d) {
  const double x = t / d;
  auto arc = [&](double middle, double height) {
    // 7.5625 is 2.75 squared, so an arc gets back to 1 at its edges. For the second one, at x = 1
    // / 2.75, that is 0.5 * 0.5 + 0.75 = 1.
    const double q = x - middle / 2.75;
    return c * (7.5625 * q * q + height) + b;
  };
  if (x < 1 / 2.75) return arc(0, 0);
  if (x < 2 / 2.75) return arc(1.5, 0.75);
  if (x < 2.5 / 2.75) return arc(2.25, 0.9375);
  return arc(2.625, 0.984375);
}
double CsBounce::EaseInOut(double t, double b, double c, double d) {
  return t < d / 2 ? EaseIn(2 * t, 0, c, d) * 0.5 + b : EaseOut(2 * t - d, 0, c, d) * 0.5 + c * 0.5 + b;
}

}  // namespace QX::Base::Tween
