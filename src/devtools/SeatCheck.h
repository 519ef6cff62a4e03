#pragma once
#include <string>
#include <vector>

namespace QX::Vesk::Core {

/// Seats a child and an adult on each seat of the loaded place, one after the other, holds food to their mouths, and
/// lets them go again where they sat. One line for each whom the seat doesn't take back, and for each whom the table
/// or somebody else keeps from eating. Nobody sits where he sat afterwards.
std::vector<std::string> BadSeats();

}  // namespace QX::Vesk::Core
