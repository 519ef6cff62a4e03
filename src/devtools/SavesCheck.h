#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class LocalSceneManager;
class SaveableObject;

/// Reports areas that saves refer to but the owner no longer has, and areas that saves can't distinguish.
std::vector<std::string> AreasLostToSaves(SaveableObject& owner);
/// Calls AreasLostToSaves for all furniture of an open place. Also reports missing furniture that saves refer to, and pieces with
/// the same path.
std::vector<std::string> PiecesLostToSaves(const LocalSceneManager& place);
/// Reports places that saves contain, but that were removed or renamed.
std::vector<std::string> PlacesLostToSaves();
/// Reports things that saves contain, but whose template was removed, or whose number now belongs to another thing.
std::vector<std::string> ThingsLostToSaves();
/// Reports classes of records, their fields and enum members that saves contain, but that were renamed or removed in the code.
std::vector<std::string> RecordsLostToSaves();
/// Saves refer to looks, such as hats and colours, by index. Reports lists in which an entry's index has changed.
std::vector<std::string> LooksLostToSaves();

}  // namespace QX::Vesk::Core
