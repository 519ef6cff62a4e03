#pragma once
#include <functional>
#include <string>

#include "engine/data/Json.h"
#include "engine/objects/ClassInfo.h"

namespace engine {

class SceneObject;

class Object;

/// The described fields of an object as JSON, for scripts, tests and scene files. References become paths.
/// A scene object comes with its components and all below it, as scene files write it.
Json ToJson(Described& object);
/// Writes the members of `json` into the fields. What it says nothing of stays as it is. Every unknown
/// member, wrong kind of value or missing file goes to `complain` with its line; the rest is still read.
using Complain = std::function<void(int line, const std::string& what)>;
void FromJson(Described& object, const Json& json, const Complain& complain);

/// Makes an object as docs/scenes.md describes it, in the active scene or below `parent`. Its Awake calls have
/// run when this returns. `source` is named in complaints, which go to the log.
SceneObject* MakeObject(const Json& json, SceneObject* parent = nullptr, const std::string& source = "object");

/// What "/House/Door", "../Lamp" or "." means to the object `from`; with "#BoxCollider2D" behind, that component
/// of it. Without `from` all scenes are searched. An object's component is found by `wanted` as well. Null when
/// there is none.
Object* ResolveReference(SceneObject* from, std::string_view path, const ClassInfo* wanted = nullptr);
std::string ReferencePath(const Object* to);

}  // namespace engine
