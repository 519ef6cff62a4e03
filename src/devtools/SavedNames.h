#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class SaveableObject;

/// Lists what saves refer to, except what AreaNumbers.json lists: furniture, kinds of things, their areas, and the names in records.
/// With these two lists, the tests and `vesk check` notice if something was renamed or removed that is in saves.
class SavedNames {
 public:
  static constexpr const char* location = "SavedNames";
  static constexpr const char* things = "things";  ///< group of all kinds of things
  /// Group of the classes and enums in records. Each entry lists the fields or members, as in "WrapperType": "Box Paper". Each other
  /// group has the name of its place.
  static constexpr const char* records = "records";
  /// Names by their id in saves, such as "S-0DOSIC89": "Upstairs/BathLamp" or "10126": "Ostrel/House1/Broom". An area's id is that of
  /// its owner, a space, and the area's path.
  using Names = std::map<std::string, std::string>;
  static Names In(const std::string& group);
  static std::vector<std::string> AreasOf(SaveableObject& owner);  ///< returns the paths of the owner's areas in the list

  /// Returns true if the list contains all furniture, things and areas. Ignores groups in which something is missing, as something
  /// new may be the missing one, renamed.
  static bool IsComplete();
  static void Complete();  ///< adds what IsComplete() misses
};

}  // namespace QX::Vesk::Core
