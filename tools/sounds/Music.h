#pragma once
#include "Players.h"

/// A finished piece of music, without the echoes of its room. Notes that go on after its end are heard at its beginning.
struct Piece {
  Mix mix;
  std::vector<double> parts;  ///< seconds at which each part begins
};
Piece Perform(const Players& players, const Recipe& recipe);
