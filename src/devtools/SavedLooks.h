#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Returns the names of all looks in a list, separated by spaces, such as "Castle Deep_sea Space". `list` consists of a file and the
/// list's name there, as in "templates/toystore/Stage backgrounds". For the pictures of a food, write the food's name, as in
/// "data/Managers/FoodManager Apple".
std::string LooksIn(const std::string& list);

}  // namespace QX::Vesk::Core
