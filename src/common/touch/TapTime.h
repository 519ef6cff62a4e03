#pragma once
#include <algorithm>

namespace QXCommon {

/// How many seconds a touch may last to be a tap. Whoever lifts a finger where it came down has tapped: small children
/// take a good second for that. One that moves on must be quicker, and each thing says how much.
constexpr double TapTime(bool hasStayed, double onTheMove) {
  constexpr double atRest = 1.1;
  return hasStayed ? std::max(atRest, onTheMove) : onTheMove;
}

}  // namespace QXCommon
