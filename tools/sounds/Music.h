#pragma once
#include "Players.h"

/// A piece of music as its recipe orders it, ready for its room. What rings over its end is heard at its beginning.
struct Piece {
  Mix mix;
  std::vector<double> parts;  ///< seconds at which each part begins
};
Piece Perform(const Players& players, const Recipe& recipe);
