#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"

namespace QX::Vesk::Core {

/// Reports incomplete lists of an object's components, areas or pictures in a scene or template. Empty lists are allowed.
std::vector<std::string> LeftOutOfLists(const SceneObject& root);
/// Reports furniture that was never set up, because none of its parents in the object tree is a floor.
std::vector<std::string> PiecesOnNoFloor(const SceneObject& place);

}  // namespace QX::Vesk::Core
