#pragma once
#include <string>
#include <vector>

namespace QX::Vesk::Core {

/// Seats a child and an adult on each seat of the loaded place, one after the other, and holds food to their mouths.
/// One line for each whom the table keeps from eating. Nobody sits where he sat afterwards.
std::vector<std::string> HungryGuests();

}  // namespace QX::Vesk::Core
