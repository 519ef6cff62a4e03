#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"

namespace QX::Vesk::Core {

/// A scene or template can list the components, areas and pictures of an object. Reports what such a list leaves out.
std::vector<std::string> LeftOutOfLists(const SceneObject& root);
/// Reports furniture that was never set up, because none of its parents in the object tree is a floor.
std::vector<std::string> PiecesOnNoFloor(const SceneObject& place);

}  // namespace QX::Vesk::Core
