/*
 * Calculates rotations, conversions between spaces, colour texts, curves and random numbers.
 * Rotations are quaternions of length 1, and `Affine::Place` turns them into axes, with a shorter
 * way for turns about z. The random functions share one state, which `Random::Seed` sets and
 * SameChance saves and restores; the rest depends only on its arguments and fields.
 */
#include <algorithm>
#include <cstdio>
#include <cstdlib>

#include "engine/math/Affine.h"
#include "engine/math/Color.h"
#include "engine/math/Curve.h"
#include "engine/math/Random.h"
#include "engine/math/SameChance.h"
#include "engine/math/Shapes.h"
#include "engine/objects/Description.h"

namespace engine {

// The product turns by `b` first, then by `a`, so the order matters.
Quaternion operator*(const Quaternion& a, const Quaternion& b) {
  return {a.w * b.x + a.x * b.w + a.y * b.z - a.z * b.y, a.w * b.y - a.x * b.z + a.y * b.w + a.z * b.x,
          a.w * b.z + a.x * b.y - a.y * b.x + a.z * b.w, a.w * b.w - a.x * b.x - a.y * b.y - a.z * b.z};
}

// Expects length 1. For a turn of 90 degrees about z and v = (1, 0, 0), t is (0, 1.41, 0). The
// last two terms are then (0, 1, 0) and (-1, 0, 0), and the sum is (0, 1, 0).
Vec3 operator*(const Quaternion& q, Vec3 v) {
  const Vec3 u{q.x, q.y, q.z};
  const Vec3 t = Cross(u, v) * 2;
  return v + t * q.w + Cross(u, t);
}

Quaternion Quaternion::AngleAxis(float degrees, Vec3 axis) {
  axis = axis.Normalized();
  const float half = degrees * DegToRad / 2, s = std::sin(half);
  return {axis.x * s, axis.y * s, axis.z * s, std::cos(half)};
}
// x and y are exactly 0 and stay so when such turns are multiplied. `Angle` and `Affine::Place`
// check this to choose their shorter way.
Quaternion Quaternion::Turn(float degrees) {
  const float half = degrees * DegToRad / 2;
  return {0, 0, std::sin(half), std::cos(half)};
}
Quaternion Quaternion::Euler(Vec3 d) {
  return AngleAxis(d.y, {0, 1, 0}) * AngleAxis(d.x, {1, 0, 0}) * AngleAxis(d.z, {0, 0, 1});
}
Quaternion Quaternion::Normalized() const {
  const float l = std::sqrt(x * x + y * y + z * z + w * w);
  // A length near 0 gives no direction, so the result is the rotation that changes nothing.
  return l > 1e-9f ? Quaternion{x / l, y / l, z / l, w / l} : Quaternion{};
}
Vec3 Quaternion::ToEuler() const {
  auto positive = [](float degrees) { return degrees < 0 ? degrees + 360 : degrees; };
  // Rounding can lead to values slightly beyond 1, for which asin would return NaN.
  const float sinX = std::clamp(2 * (w * x - y * z), -1.0f, 1.0f);
  if (std::abs(sinX) > 0.99999f)  // at 90 degrees about x, turns about y and z have the same effect, so z is 0
    return {positive(std::copysign(90.0f, sinX)), positive(2 * std::atan2(y, w) * RadToDeg), 0};
  return {positive(std::asin(sinX) * RadToDeg), positive(std::atan2(2 * (w * y + x * z), 1 - 2 * (x * x + y * y)) * RadToDeg),
          positive(std::atan2(2 * (w * z + x * y), 1 - 2 * (x * x + z * z)) * RadToDeg)};
}
float Quaternion::Angle() const {
  if (x == 0 && y == 0) {
    // Twice the result of atan2 lies between -360 and 360, so one correction is enough: -90
    // becomes 270.
    const float degrees = 2 * std::atan2(z, w) * RadToDeg;
    return degrees < 0 ? degrees + 360 : degrees >= 360 ? degrees - 360 : degrees;
  }
  return ToEuler().z;
}
float AngleBetween(const Quaternion& a, const Quaternion& b) {
  // A quaternion and its negative are the same rotation, hence the absolute value. Rounding can
  // push it above 1, where acos would fail.
  const float dot = std::abs(a.x * b.x + a.y * b.y + a.z * b.z + a.w * b.w);
  return dot >= 1 ? 0 : 2 * std::acos(dot) * RadToDeg;
}

Affine Affine::Place(Vec3 position, const Quaternion& q, Vec3 scale) {
  const float sz = scale.z == 0 ? 1 : scale.z;
  if (q.x == 0 && q.y == 0) {
    // The cosine and sine of the whole angle, from those of half the angle. For 90 degrees, z and
    // w are 0.707, so c is 0 and s is 1.
    const float c = 1 - 2 * q.z * q.z, s = 2 * q.z * q.w;
    return {{c * scale.x, s * scale.x, 0}, {-s * scale.y, c * scale.y, 0}, {0, 0, sz}, position};
  }
  return {q * Vec3{scale.x, 0, 0}, q * Vec3{0, scale.y, 0}, q * Vec3{0, 0, sz}, position};
}
Affine operator*(const Affine& a, const Affine& b) {
  // Axes are directions, so the outer origin must not be added to them; only the inner origin is a
  // point.
  return {a.Direction(b.x), a.Direction(b.y), a.Direction(b.z), a.Point(b.origin)};
}

bool Color::Parse(std::string_view text, Color& color) {
  // The length is checked first, so text[0] exists. Checking the digits keeps strtoul from
  // accepting a sign or stopping early.
  if ((text.size() != 7 && text.size() != 9) || text[0] != '#' ||
      text.find_first_not_of("0123456789abcdefABCDEF", 1) != text.npos)
    return false;
  unsigned long v = std::strtoul(std::string(text.substr(1)).c_str(), nullptr, 16);
  // Without an opacity the colour is opaque: "#ff8000" becomes 0xff8000ff.
  if (text.size() == 7) v = v << 8 | 0xff;
  color = {(v >> 24 & 255) / 255.0f, (v >> 16 & 255) / 255.0f, (v >> 8 & 255) / 255.0f, (v & 255) / 255.0f};
  return true;
}
std::string Color::ToText() const {
  // Adding 0.5 rounds to the nearest byte: 0.5 becomes 128, or "80".
  auto byte = [](float v) { return static_cast<unsigned>(std::clamp(v, 0.0f, 1.0f) * 255 + 0.5f); };
  // Room for "#", eight digits and the final zero.
  char text[10];
  std::snprintf(text, sizeof text, a < 1 ? "#%02x%02x%02x%02x" : "#%02x%02x%02x", byte(r), byte(g), byte(b), byte(a));
  return text;
}

void Rect::Describe(Description& d) { d("x", x)("y", y)("width", width)("height", height); }

void Curve::Key::Describe(Description& d) { d("time", time)("value", value)("slopeIn", slopeIn)("slopeOut", slopeOut); }
void Curve::Describe(Description& d) { d("keys", keys); }
float Curve::At(float time) const {
  if (keys.empty()) return 0;
  if (time <= keys.front().time) return keys.front().value;
  if (time >= keys.back().time) return keys.back().value;
  // Keys must be sorted by time. The checks above ensure that `b` exists and isn't the first key.
  // As its time is strictly greater, `span` can't be 0, even if two keys share a time.
  auto b = std::ranges::find_if(keys, [&](auto& k) { return k.time > time; });
  auto a = b - 1;
  const float span = b->time - a->time, t = (time - a->time) / span, t2 = t * t, t3 = t2 * t;
  // A cubic Hermite curve. Slopes are per unit of time, but t runs from 0 to 1 between the keys,
  // hence the factor `span`. `Line(0, 10)` at 0.25 gives 1.406 + 1.563 - 0.469 = 2.5.
  return (2 * t3 - 3 * t2 + 1) * a->value + (t3 - 2 * t2 + t) * span * a->slopeOut + (3 * t2 - 2 * t3) * b->value +
         (t3 - t2) * span * b->slopeIn;
}

namespace {
// Without a call of `Seed`, each run of the program starts with this same state.
std::uint64_t randomState = 0x9e3779b97f4a7c15;
std::uint64_t NextRandom() {  // the splitmix64 algorithm
  std::uint64_t z = randomState += 0x9e3779b97f4a7c15;
  z = (z ^ z >> 30) * 0xbf58476d1ce4e5b9;
  z = (z ^ z >> 27) * 0x94d049bb133111eb;
  return z ^ z >> 31;
}
}  // namespace
void Random::Seed(std::uint64_t seed) { randomState = seed; }

SameChance::SameChance() : state(randomState) {}
SameChance::~SameChance() { randomState = state; }
// Keeps 24 bits, which a float holds exactly, so the result can't round up to 1.
float Random::Value() { return static_cast<float>(NextRandom() >> 40) / (1 << 24); }
float Random::Range(float min, float max) { return min + (max - min) * Value(); }
int Random::Range(int min, int below) {
  // The unsigned subtraction also works for a negative `min`: from -2 to below 3 there are 5
  // values, so the remainder 0 to 4 leads to -2 to 2.
  return below <= min ? min : min + static_cast<int>(NextRandom() % (static_cast<std::uint64_t>(below) - min));
}

}  // namespace engine
