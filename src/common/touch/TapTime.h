#pragma once
#include <algorithm>

namespace QXCommon {

/// Returns how many seconds a touch may last to count as a tap. If the finger stays at its spot, that is at least 1.1 seconds, as
/// small children are slow. If it moves, `onTheMove` is the limit.
constexpr double TapTime(bool hasStayed, double onTheMove) {
  constexpr double atRest = 1.1;
  return hasStayed ? std::max(atRest, onTheMove) : onTheMove;
}

}  // namespace QXCommon
