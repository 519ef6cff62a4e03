#pragma once
#include "engine/data/Json.h"

namespace engine {

class SceneObject;

/// Returns the state of an object and its children as JSON: names, positions, flags and all component fields that `Describe` lists.
Json StateOf(SceneObject& object);

/// Returns one value of an object's state, such as "active", "position", "Door.open" for a component's field, or "Path.points.0"
/// for a list's element. Throws if there is no such value.
Json ValueOf(SceneObject& object, const std::string& field);

}  // namespace engine
