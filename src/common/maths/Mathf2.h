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

  /// Both ends can come out, half as often as what lies between.
  static int BetterRandomInt(int min, int max);
  static bool Between(float value, float a, float b) { return a <= value && value <= b; }
  static std::vector<int> createNumberList(int amount);  ///< 0, 1, 2 ...
  /// A point of the smooth line through p1 (t = 0) and p2 (t = 1).
  static Vec2 GetSplinePoint(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t);
};

}  // namespace QXCommon
