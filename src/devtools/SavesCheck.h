#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class LocalSceneManager;
class SaveableObject;

/// Reports areas that saves refer to but the owner no longer has, and areas that saves can't distinguish.
std::vector<std::string> AreasLostToSaves(const SaveableObject& owner);
/// Calls AreasLostToSaves for all furniture of an open place. Also reports furniture that saves refer to but that no longer exists.
std::vector<std::string> PiecesLostToSaves(const LocalSceneManager& place);
/// Reports lists of looks in which an entry has moved, as saves refer to looks by index.
std::vector<std::string> LooksLostToSaves();

}  // namespace QX::Vesk::Core
