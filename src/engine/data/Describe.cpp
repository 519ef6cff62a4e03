/*
 * Converts objects to and from JSON, and refers to them by paths such as "/Tree/Leaf:2#Label".
 * ReferencePath builds a path from the object up to its root, and ResolveReference follows it down
 * again. Both must count items of the same name alike: in list order, from 1, and only those that
 * exist. ToJson collects values through FieldWriter, and FromJson applies them through
 * FieldReader.
 */
#include "engine/data/Describe.h"

#include <charconv>

#include "engine/data/FieldReader.h"
#include "engine/data/FieldWriter.h"
#include "engine/objects/Layers.h"
#include "engine/objects/Registry.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/Scenes.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

/// Removes and returns the number of a name such as "Leaf:2", which means the second Leaf in a list.
std::string_view SplitNumber(std::string_view& name) {
  // The last colon counts: "a:b:2" gives "a:b" and "2". Without a colon, the name stays whole and
  // the result is empty.
  const auto colon = name.rfind(':');
  if (colon == name.npos) return {};
  const auto number = name.substr(colon + 1);
  name = name.substr(0, colon);
  return number;
}

// The whole name is tried first, so an object really called "Leaf:2" wins over the second Leaf.
// Otherwise the number counts down: the first Leaf makes it 1, the second 0, which is the match. A
// missing number, or 0, gives null.
template <class List, class Name>
auto FindNamed(const List& list, std::string_view wanted, Name nameOf) -> std::decay_t<decltype(*list.begin())> {
  for (auto* o : list) if (o->Exists() && nameOf(o) == wanted) return o;
  const auto digits = SplitNumber(wanted);
  int number = 0;
  if (std::from_chars(digits.data(), digits.data() + digits.size(), number).ec != std::errc()) return nullptr;
  for (auto* o : list) if (o->Exists() && nameOf(o) == wanted && --number == 0) return o;
  return nullptr;
}

// Counts the items with this name up to `one`. The first keeps its plain name, as FindNamed picks
// the first one anyway, and the second gets ":2".
template <class List, class Name, class T> std::string NumberedName(const List& list, const T* one, Name nameOf) {
  int number = 0;
  const std::string name(nameOf(one));
  for (auto* o : list) {
    if (o->Exists()) number += nameOf(o) == name;
    if (o == one) break;
  }
  return number > 1 ? name + ":" + std::to_string(number) : name;
}

const std::string& NameOfObject(const SceneObject* o) { return o->Name(); }
std::string_view NameOfClass(const Component* c) { return c->GetClass().ShortName(); }

// A path with a leading slash starts at the scene's roots, or at the topmost object if that is in
// no scene. Other paths start at `from`, and an empty one returns it. A name that isn't found ends
// the walk with null.
SceneObject* FindObject(SceneObject* from, std::string_view path) {
  if (path.starts_with('/')) {
    SceneObject* top = from;
    while (top->Parent()) top = top->Parent();
    path.remove_prefix(1);
    const auto first = path.substr(0, path.find('/'));
    Scene* scene = top->InScene();
    from = scene ? FindNamed(scene->Roots(), first, NameOfObject) : FindNamed(std::vector{top}, first, NameOfObject);
    path.remove_prefix(std::min(path.size(), first.size() + 1));
  }
  while (from && !path.empty()) {
    const auto name = path.substr(0, path.find('/'));
    // The 1 is for the slash, which the last name lacks, hence the minimum. "House/Door" first
    // loses 6 characters, then the remaining 4.
    path.remove_prefix(std::min(path.size(), name.size() + 1));
    if (name == "..") from = from->Parent();
    else if (name != ".") from = FindNamed(from->Children(), name, NameOfObject);
  }
  return from;
}

Component* FindComponent(const SceneObject& on, std::string_view name) {
  // An exact class name goes first, so that a subclass earlier in the list isn't taken instead.
  if (auto* c = FindNamed(on.Components(), name, NameOfClass)) return c;
  const ClassInfo* info = Registry::Find(name);  // `name` may also be a full class name or a base class
  if (info) for (auto* c : on.Components()) if (c->Exists() && c->GetClass().IsKindOf(*info)) return c;
  return nullptr;
}

}  // namespace

// After a "#", the name alone picks the component, and `wanted` isn't used. Without it, the object
// itself is returned if it fits, or else its first component that does. "#Label" has an empty
// object path and so means a component of `from`.
Object* ResolveReference(SceneObject* from, std::string_view path, const ClassInfo* wanted) {
  const auto hash = path.find('#');
  const auto objectPath = path.substr(0, hash);
  SceneObject* on = nullptr;
  if (from) on = FindObject(from, objectPath);
  else if (!objectPath.empty()) on = Scenes::FindObject(objectPath, Inactive::Include);
  if (!on) return nullptr;
  if (hash != path.npos) return FindComponent(*on, path.substr(hash + 1));
  if (!wanted || on->GetClass().IsKindOf(*wanted)) return on;
  for (auto* c : on->Components()) if (c->Exists() && c->GetClass().IsKindOf(*wanted)) return c;
  return nullptr;
}

std::string ReferencePath(const Object* to) {
  if (!to) return {};
  if (auto* c = dynamic_cast<const Component*>(to))
    return ReferencePath(&c->Owner()) + "#" + NumberedName(c->Owner().Components(), c, NameOfClass);
  auto* o = static_cast<const SceneObject*>(to);
  if (auto* parent = o->Parent()) return ReferencePath(parent) + "/" + NumberedName(parent->Children(), o, NameOfObject);
  // An object outside any scene has no list of roots to be counted in, so its plain name is
  // enough. FindObject treats it as the only root.
  return "/" + (o->InScene() ? NumberedName(o->InScene()->Roots(), o, NameOfObject) : o->Name());
}

namespace {

Json ObjectToJson(SceneObject& o) {
  Json json;
  FieldWriter writer;
  auto field = [&](const char* name, auto value) { json.Set(name, writer.WriteValue(value)); };
  field("name", o.Name());
  if (o.LocalPosition() != Vec3()) field("at", o.LocalPosition());
  if (o.LocalRotation() != Quaternion()) field("turn", o.LocalRotation());
  if (o.LocalScale() != Vec3(1, 1, 1)) field("scale", o.LocalScale());
  if (o.Layer() != 0) field("layer", Layers::NameOf(o.Layer()));
  if (!o.Tag().empty()) field("tag", o.Tag());
  if (!o.ActiveSelf()) field("active", false);
  for (auto* c : o.Components()) {
    if (!c->Exists()) continue;
    Json fields = writer.Write(*c);
    // The short name is written only if the registry can find a class by it.
    const std::string name(Registry::Find(NameOfClass(c)) ? NameOfClass(c) : c->GetClass().name);
    Json* others = json.Find(name);
    if (!others) {
      json.Set(name, std::move(fields));
      continue;
    }
    // The second component with the same name turns the single entry into a list, and later ones
    // are added to it. The first must be moved out before its place is overwritten.
    if (!others->IsList()) {
      Json first = std::move(*others);
      *others = Json::List();
      others->Add(std::move(first));
    }
    others->Add(std::move(fields));
  }
  for (auto* c : o.Children()) {
    if (!c->Exists()) continue;
    // The list is made for the first child that exists, so an object without any gets no
    // "children".
    Json* children = json.Find("children");
    (children ? *children : json.Set("children", Json::List())).Add(ObjectToJson(*c));
  }
  return json;
}

}  // namespace

Json ToJson(Described& object) {
  if (auto* o = dynamic_cast<SceneObject*>(&object)) return ObjectToJson(*o);
  return FieldWriter().Write(object);
}

void FromJson(Described& object, const Json& json, const Complain& complain) {
  auto* component = dynamic_cast<Component*>(&object);
  FieldReader(complain, component ? &component->Owner() : nullptr).Read(object, json);
  // Comes after Read, so that the world sees the new values.
  if (component) World::FieldsChanged(component);
}

SceneObject* MakeObject(const Json& json, SceneObject* parent, const std::string& source) {
  SceneBuilder builder;
  // The builder gets either a parent or the active scene, not both.
  SceneObject* made = builder.BuildOne(json, source, parent, parent ? nullptr : World::ActiveScene());
  World::Wake({made});
  return made;
}

}  // namespace engine
