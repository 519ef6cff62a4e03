#pragma once
#include <functional>
#include <string>

#include "engine/data/Json.h"
#include "engine/objects/ClassInfo.h"

namespace engine {

class SceneObject;

class Object;

/// Returns an object's described fields as JSON, in the form of scene files. For a SceneObject, this includes its components and
/// children.
Json ToJson(Described& object);
/// Called for each mistake in the JSON.
using Complain = std::function<void(int line, const std::string& what)>;
/// Writes the members of `json` into the object's fields. Fields that `json` doesn't contain keep their values. Reading goes on
/// after a mistake.
void FromJson(Described& object, const Json& json, const Complain& complain);

/// Creates an object from JSON as in a scene file, in the active scene or as a child of `parent`. If it is active, its Awake calls
/// run before this returns. Mistakes are logged with `source` as the name of the JSON.
SceneObject* MakeObject(const Json& json, SceneObject* parent = nullptr, const std::string& source = "object");

/// Returns the object that a path such as "/House/Door" or "../Lamp" means, as seen from `from`, or null. If `from` is null, all
/// scenes are searched. "../Lamp#BoxCollider2D" means a component of the object. Without "#", `wanted` can choose a component by
/// its class.
Object* ResolveReference(SceneObject* from, std::string_view path, const ClassInfo* wanted = nullptr);
std::string ReferencePath(const Object* to);

}  // namespace engine
