#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Makes the list of all doors between places from the doors in the scenes, so that who leaves by one steps out of
/// the one that leads back.
class DoorAuthor {
 public:
  static constexpr const char* fileName = "templates/places/Doors.json";
  static std::string MakeDoors();  ///< the text of that file
};

}  // namespace QX::Vesk::Core
