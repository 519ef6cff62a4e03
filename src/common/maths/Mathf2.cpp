/*
 * Provides random whole numbers, number lists and spline points.
 */
#include "common/maths/Mathf2.h"

#include <algorithm>
#include <numeric>

#include "engine/math/Random.h"

namespace QXCommon {

int Mathf2::BetterRandomInt(int min, int max) {
  // From 1 to 3, the scaled value runs from 0 to 2: below 0.5 gives 1, and above 1.5 gives 3.
  // Subtracting as double avoids integer overflow.
  return min + static_cast<int>(std::nearbyint(Random::Range(0.0f, 1000.0f) * (static_cast<double>(max) - min) / 1000));
}

std::vector<int> Mathf2::createNumberList(int amount) {
  // A negative amount gives an empty list.
  std::vector<int> numbers(std::max(amount, 0));
  std::iota(numbers.begin(), numbers.end(), 0);
  return numbers;
}

Vec2 Mathf2::GetSplinePoint(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t) {
  return 0.5f * (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * (t * t) +
                 (3 * p1 - p0 - 3 * p2 + p3) * (t * t * t));
}

}  // namespace QXCommon
