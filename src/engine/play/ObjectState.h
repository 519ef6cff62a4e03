#pragma once
#include "engine/data/Json.h"

namespace engine {

class SceneObject;

/// Returns the current state of an object and its children as JSON: names, positions, flags and the described fields of all
/// components.
Json StateOf(SceneObject& object);

/// Returns one value of an object's state, such as "active", "position", "Door.open" for a component's field, or "Path.points.0"
/// for a list's element. Throws if there is no such value.
Json ValueOf(SceneObject& object, const std::string& field);

}  // namespace engine
