#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class LocalSceneManager;
class SaveableObject;

/// What saved games know and this thing or piece of furniture hasn't got any more, and areas that they can't tell apart.
std::vector<std::string> AreasLostToSaves(const SaveableObject& owner);
/// The same for all furniture of a place that is open, and for the pieces themselves.
std::vector<std::string> PiecesLostToSaves(const LocalSceneManager& place);
/// Lists of looks in which something else stands now where saves point to.
std::vector<std::string> LooksLostToSaves();

}  // namespace QX::Vesk::Core
