#pragma once
#include <string>
#include <vector>

namespace QX::Vesk::Core {

class ActionAreaAttach;
class Animal;

/// For checks that try every seat of the loaded place. Nobody sits where he sat afterwards.
struct Guests {
  static Animal* Somebody(bool isChild);
  static std::vector<ActionAreaAttach*> Seats(bool alsoBeds = false);
  /// At once, and alone. False where he can't sit, or is off on a ride.
  static bool Seat(Animal* guest, ActionAreaAttach* seat);
};

/// Seats a child and an adult on each seat of the loaded place, one after the other, and holds food to their mouths.
/// One line for each whom the table keeps from eating.
std::vector<std::string> HungryGuests();

}  // namespace QX::Vesk::Core
