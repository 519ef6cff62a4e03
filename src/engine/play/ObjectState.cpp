/*
 * Builds JSON from a live object, either the whole tree below it or a single value. Both functions
 * start from `PlaceOf`, so a name such as "active" means the same in both. Components and children
 * that no longer exist are left out.
 */
#include "engine/play/ObjectState.h"

#include <stdexcept>

#include "engine/data/Describe.h"
#include "engine/objects/Layers.h"
#include "engine/objects/SceneObject.h"
#include "engine/play/ScriptWords.h"

namespace engine {
namespace {

Json ListOf(Vec3 v) {
  Json list = Json::List();
  for (float value : {v.x, v.y, v.z}) list.Add(value);
  return list;
}

Json PlaceOf(const SceneObject& object) {
  Json place = Json::Object();
  place.Set("name", object.Name());
  place.Set("active", object.IsActive());
  place.Set("position", ListOf(object.Position()));
  place.Set("angle", object.Angle());
  place.Set("scale", ListOf(object.WorldScale()));
  place.Set("layer", Layers::NameOf(object.Layer()));
  place.Set("tag", object.Tag());
  place.Set("parent", object.Parent() ? object.Parent()->Path() : std::string());
  return place;
}

// Returns the whole text if `end` isn't in it: "Door.open" gives "Door", and "active" stays
// "active".
std::string Before(std::string_view text, char end) { return std::string(text.substr(0, text.find(end))); }

}  // namespace

Json StateOf(SceneObject& object) {
  Json state = PlaceOf(object);
  Json components = Json::List();
  for (auto* c : object.Components()) {
    if (!c->Exists()) continue;
    Json fields = Json::Object();
    fields.Set("type", std::string(c->GetClass().ShortName()));
    const Json described = ToJson(*c);
    for (auto& [name, value] : described.Members()) fields.Set(name, value);
    components.Add(std::move(fields));
  }
  state.Set("components", std::move(components));
  Json children = Json::List();
  for (auto* child : object.Children()) if (child->Exists()) children.Add(StateOf(*child));
  state.Set("children", std::move(children));
  return state;
}

// Follows the dots one step at a time. For "Path.points.0", the component `Path` becomes the
// value, then its member "points", then element 0 of that list. If no component has the first
// name, the search starts in the object's own values with the whole field.
Json ValueOf(SceneObject& object, const std::string& field) {
  const std::string first = Before(field, '.');
  std::string_view rest = field;
  Json value = PlaceOf(object);
  for (auto* c : object.Components()) {
    if (!c->Exists() || c->GetClass().ShortName() != first) continue;
    value = ToJson(*c);
    // Without a dot, the name plus one is longer than the field. The limit then leaves nothing,
    // and the whole component is returned.
    rest.remove_prefix(std::min(rest.size(), first.size() + 1));
    break;
  }
  while (!rest.empty()) {
    const std::string step = Before(rest, '.');
    rest.remove_prefix(std::min(rest.size(), step.size() + 1));
    const auto index = ScriptWords::Number(step);
    const Json* next = value.Find(step);
    if (!next && value.IsList() && index && *index >= 0 && *index < value.Count()) next = &value.Items()[size_t(*index)];
    if (!next) throw std::runtime_error(object.Path() + " has no " + field);
    // Copies first, because `next` points into the value that is being replaced.
    value = Json(*next);
  }
  return value;
}

}  // namespace engine
