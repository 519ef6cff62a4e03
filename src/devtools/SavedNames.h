#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class SaveableObject;

/// Lists the names that saves contain: those of furniture, kinds of things, areas, records and looks. Furniture and areas that are
/// in AreaNumbers.json aren't listed again. With these two lists, the tests and `vesk check` notice if something that is in saves was
/// renamed or removed.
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

  /// Returns true if the list contains all names. Doesn't check a group while the game lacks one of its names: a new name may be
  /// that of a renamed thing, which must get its old name again.
  static bool IsComplete();
  static void Complete();  ///< adds what IsComplete() misses
};

}  // namespace QX::Vesk::Core
