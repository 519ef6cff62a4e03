#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Generates the list of all doors between places. With it, friends who leave through a door arrive at the door that leads back.
class DoorAuthor {
 public:
  static constexpr const char* fileName = "templates/places/Doors.json";
  static std::string MakeDoors();  ///< returns the text of that file
};

}  // namespace QX::Vesk::Core
