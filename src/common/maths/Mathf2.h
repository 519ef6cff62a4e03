#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QXCommon {

class Mathf2 {
 public:
  struct Range {
    Vec2 start, end;
    Range(Vec2 start, Vec2 end) : start(start), end(end) {}
  };

  /// Returns a random number from `min` to `max`. These two are half as likely as each number between them.
  static int BetterRandomInt(int min, int max);
  static bool Between(float value, float a, float b) { return a <= value && value <= b; }
  static std::vector<int> createNumberList(int amount);  ///< returns the numbers from 0 to amount - 1
  /// Returns a point on a smooth curve (Catmull-Rom) from `p1` at t = 0 to `p2` at t = 1. `p0` and `p3` are the points before and
  /// after.
  static Vec2 GetSplinePoint(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t);
};

}  // namespace QXCommon
