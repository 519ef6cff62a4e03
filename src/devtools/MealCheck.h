#pragma once
#include <string>
#include <vector>

namespace QX::Vesk::Core {

class ActionAreaAttach;
class Animal;

/// For checks that try every seat of the loaded place. Friends don't return to their old seats afterwards.
struct Guests {
  static Animal* Somebody(bool isChild);
  static std::vector<ActionAreaAttach*> Seats(bool alsoBeds = false);
  /// Puts the friend on the seat immediately and removes others. Returns false if he can't sit there, or if a ride begins.
  static bool Seat(Animal* guest, ActionAreaAttach* seat);
};

/// Puts a young and a grown-up friend on each seat of the loaded place and holds food to their mouths. Reports seats where
/// something else, such as a table, takes the food. Also reports seats whose collider doesn't contain a sitting friend's feet.
std::vector<std::string> FaultySeats();

}  // namespace QX::Vesk::Core
