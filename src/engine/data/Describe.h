#pragma once
#include <functional>
#include <string>

#include "engine/data/Json.h"
#include "engine/objects/ClassInfo.h"

namespace engine {

class SceneObject;

/// The described fields of an object as JSON, for scripts, tests and scene files. References become paths.
Json ToJson(Described& object);
/// Writes the members of `json` into the fields. What it says nothing of stays as it is. Every unknown
/// member, wrong kind of value or missing file goes to `complain` with its line; the rest is still read.
/// `resolve` finds what a reference names, `from` the object it stands on.
using Complain = std::function<void(int line, const std::string& what)>;
void FromJson(Described& object, const Json& json, const Complain& complain);
/// "components"-style reference: "/House/Door", "../Lamp", "." with "#BoxCollider2D" for a component.
/// Null when nothing is there.
class Object;
Object* ResolveReference(SceneObject* from, std::string_view path, const ClassInfo* wanted);
std::string ReferencePath(const Object* to);

}  // namespace engine
