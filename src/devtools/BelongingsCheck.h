#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"

namespace QX::Vesk::Core {

/// What the lists of pieces and things leave out of their Belongings, here and below: a door that stays dead, a shelf that
/// forgets what lies on it, a picture behind its piece.
std::vector<std::string> LeftOutOfLists(const SceneObject& root);
/// Furniture in the open place that nobody has set up, as it stands on no floor.
std::vector<std::string> PiecesOnNoFloor(const SceneObject& place);

}  // namespace QX::Vesk::Core
