#pragma once
#include "engine/data/Json.h"

namespace engine {

class SceneObject;

/// All that data knows of an object at this moment: its place, switches and the described fields of its
/// components, and the same of all below it.
Json StateOf(SceneObject& object);

/// One value out of it: "active", "position", "Door.open" for a component's field, "Path.points.0" in lists.
/// Throws when there is no such thing.
Json ValueOf(SceneObject& object, const std::string& field);

}  // namespace engine
