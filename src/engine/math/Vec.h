/*
 * Provides the vectors and small number functions on which the other math types build. Vectors are
 * plain values: operators return new ones, and only the assigning forms change their left side.
 * Angles are in degrees, so multiply by `DegToRad` before calling functions such as std::sin.
 */
#pragma once
#include <cmath>

namespace engine {

constexpr float Pi = 3.14159265358979f;
constexpr float DegToRad = Pi / 180;
constexpr float RadToDeg = 180 / Pi;

struct Vec2 {
  float x = 0, y = 0;
  constexpr Vec2() = default;
  constexpr Vec2(float x, float y) : x(x), y(y) {}
  constexpr Vec2 operator-() const { return {-x, -y}; }
  constexpr Vec2& operator+=(Vec2 o) { x += o.x; y += o.y; return *this; }
  constexpr Vec2& operator-=(Vec2 o) { x -= o.x; y -= o.y; return *this; }
  constexpr Vec2& operator*=(float f) { x *= f; y *= f; return *this; }
  // Compares exactly, so two results that differ only by rounding aren't equal.
  constexpr bool operator==(const Vec2&) const = default;
  float Length() const { return std::sqrt(x * x + y * y); }
  // Saves the square root, which is enough to compare lengths; compare with the square of the
  // limit.
  constexpr float LengthSquared() const { return x * x + y * y; }
  /// Returns zero if the vector is too short to have a direction.
  Vec2 Normalized() const { float l = Length(); return l > 1e-5f ? Vec2{x / l, y / l} : Vec2{}; }
};
constexpr Vec2 operator+(Vec2 a, Vec2 b) { return {a.x + b.x, a.y + b.y}; }
constexpr Vec2 operator-(Vec2 a, Vec2 b) { return {a.x - b.x, a.y - b.y}; }
constexpr Vec2 operator*(Vec2 a, float f) { return {a.x * f, a.y * f}; }
constexpr Vec2 operator*(float f, Vec2 a) { return a * f; }
// Multiplies x by x and y by y, as for a scale. `Dot` returns the sum of these products.
constexpr Vec2 operator*(Vec2 a, Vec2 b) { return {a.x * b.x, a.y * b.y}; }
// Doesn't check for 0, so the caller must.
constexpr Vec2 operator/(Vec2 a, float f) { return {a.x / f, a.y / f}; }
constexpr float Dot(Vec2 a, Vec2 b) { return a.x * b.x + a.y * b.y; }
// The z part of the 3D cross product. It is positive if `b` lies counterclockwise from `a`: (1, 0)
// and (0, 1) give 1.
constexpr float Cross(Vec2 a, Vec2 b) { return a.x * b.y - a.y * b.x; }
inline float Distance(Vec2 a, Vec2 b) { return (a - b).Length(); }

struct Vec3 {
  float x = 0, y = 0, z = 0;
  constexpr Vec3() = default;
  constexpr Vec3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
  // Not explicit, so a Vec2 can be passed where a Vec3 is expected. The way back needs `XY`, as it
  // drops z.
  constexpr Vec3(Vec2 v, float z = 0) : x(v.x), y(v.y), z(z) {}
  constexpr Vec2 XY() const { return {x, y}; }
  constexpr Vec3 operator-() const { return {-x, -y, -z}; }
  constexpr Vec3& operator+=(Vec3 o) { x += o.x; y += o.y; z += o.z; return *this; }
  constexpr Vec3& operator-=(Vec3 o) { x -= o.x; y -= o.y; z -= o.z; return *this; }
  constexpr Vec3& operator*=(float f) { x *= f; y *= f; z *= f; return *this; }
  constexpr bool operator==(const Vec3&) const = default;
  float Length() const { return std::sqrt(x * x + y * y + z * z); }
  constexpr float LengthSquared() const { return x * x + y * y + z * z; }
  // The result has length 1 or is zero, so callers that need a direction must handle zero.
  Vec3 Normalized() const { float l = Length(); return l > 1e-5f ? Vec3{x / l, y / l, z / l} : Vec3{}; }
};
constexpr Vec3 operator+(Vec3 a, Vec3 b) { return {a.x + b.x, a.y + b.y, a.z + b.z}; }
constexpr Vec3 operator-(Vec3 a, Vec3 b) { return {a.x - b.x, a.y - b.y, a.z - b.z}; }
constexpr Vec3 operator*(Vec3 a, float f) { return {a.x * f, a.y * f, a.z * f}; }
constexpr Vec3 operator*(float f, Vec3 a) { return a * f; }
constexpr Vec3 operator*(Vec3 a, Vec3 b) { return {a.x * b.x, a.y * b.y, a.z * b.z}; }
constexpr Vec3 operator/(Vec3 a, float f) { return {a.x / f, a.y / f, a.z / f}; }
constexpr float Dot(Vec3 a, Vec3 b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
// The result is perpendicular to both: x and y give z. Swapping the arguments reverses its sign.
constexpr Vec3 Cross(Vec3 a, Vec3 b) {
  return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}
inline float Distance(Vec3 a, Vec3 b) { return (a - b).Length(); }

// `lo` must not exceed `hi`. NaN passes through unchanged, as both comparisons are false.
constexpr float Clamp(float v, float lo, float hi) { return v < lo ? lo : v > hi ? hi : v; }
constexpr float Clamp01(float v) { return Clamp(v, 0, 1); }
/// `t` isn't limited to 0..1: other values lead to results beyond `a` and `b`.
constexpr float Lerp(float a, float b, float t) { return a + (b - a) * t; }
// As with numbers, `t` isn't limited: 1.5 leads half the distance beyond `b`.
constexpr Vec2 Lerp(Vec2 a, Vec2 b, float t) { return a + (b - a) * t; }
constexpr Vec3 Lerp(Vec3 a, Vec3 b, float t) { return a + (b - a) * t; }
/// Returns the smallest turn from one angle to the other, -180 to 180 degrees.
inline float AngleBetween(float from, float to) { return std::remainder(to - from, 360.0f); }

}  // namespace engine
