#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class SaveableObject;

/// Lists what saves refer to, except what AreaNumbers.json lists: furniture, kinds of things, their areas, the names in records, and
/// the order of looks. With these two lists, the tests and `vesk check` notice if something that is in saves was renamed or removed.
class SavedNames {
 public:
  static constexpr const char* location = "SavedNames";
  // Groups of names. The other groups contain the furniture of places, and are named after these places.
  static constexpr const char* things = "things";    ///< all kinds of things
  static constexpr const char* records = "records";  ///< classes of records with their fields, and enums with their members
  static constexpr const char* looks = "looks";      ///< lists of looks, such as all hats. Saves contain positions in these lists
  /// Names by their id in saves, such as "S-0DOSIC89": "Upstairs/BathLamp" or "10126": "Ostrel/House1/Broom". An area's id is that of
  /// its owner, a space, and the area's path.
  using Names = std::map<std::string, std::string>;
  static Names In(const std::string& group);
  static std::vector<std::string> Places();  ///< returns the names of all places in the list
  static std::vector<std::string> AreasOf(SaveableObject& owner);  ///< returns the paths of the owner's areas in the list

  /// Returns true if the list contains everything new. Ignores groups from which the game lacks something, as something new may be
  /// the missing one, renamed.
  static bool IsComplete();
  static void Complete();  ///< adds what IsComplete() misses
};

}  // namespace QX::Vesk::Core
