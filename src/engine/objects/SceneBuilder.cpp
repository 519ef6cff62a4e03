/*
 * Builds object trees from JSON in two passes. The first creates the structure: BuildList and
 * BuildObject make objects, Apply changes them, and ApplyComponents only queues each component
 * with its JSON in `fields`. ReadFields then works through that queue. The queue holds plain
 * pointers, so the JSON and the source names must stay alive until it has run. `source` and `file`
 * follow the file being read, so that messages name the right one, and removed parts are kept
 * until the builder itself is destroyed.
 */
#include "engine/objects/SceneBuilder.h"

#include <algorithm>
#include <utility>

#include "engine/data/FieldReader.h"
#include "engine/data/Log.h"
#include "engine/objects/FieldCopier.h"
#include "engine/objects/Layers.h"
#include "engine/objects/Registry.h"
#include "engine/objects/Template.h"
#include "engine/objects/TreeCopy.h"
#include "engine/objects/World.h"

namespace engine {

// Removed components are no longer in their object's list, so freeing the objects doesn't delete
// them a second time.
SceneBuilder::~SceneBuilder() {
  for (auto* c : removedComponents) delete c;
  for (auto* o : removedObjects) World::FreeDetached(o);
}

void SceneBuilder::Problem(const Json& at, const SceneObject* object, const std::string& what) const {
  Log::Error(*source + ":" + std::to_string(at.Line()) + ": " + (object ? object->Path() + ": " : "") + what);
}

void SceneBuilder::Build(const SceneFile& from, Scene* scene) {
  source = &from.shownName;
  file = &from;
  BuildList(from.json["objects"], nullptr, scene);
  ReadFields();
}

// `file` stays null in a new builder, so an "include" among the children is reported by Include
// instead of being followed.
SceneObject* SceneBuilder::BuildOne(const Json& json, const std::string& from, SceneObject* parent, Scene* scene) {
  source = &from;
  SceneObject* made = BuildObject(json, parent, scene);
  ReadFields();
  return made;
}

void SceneBuilder::BuildList(const Json& list, SceneObject* parent, Scene* scene) {
  if (!list.IsList()) return Problem(list, parent, "expected a list of objects");
  for (auto& item : list.Items()) {
    if (!item.IsObject()) Problem(item, parent, "expected an object");
    else if (item.Has("include")) Include(item["include"], parent, scene);
    else BuildObject(item, parent, scene);
  }
}

// Puts the objects of the included file directly below `parent`, or among the scene's roots; the
// include gets no object of its own.
void SceneBuilder::Include(const Json& name, SceneObject* parent, Scene* scene) {
  const auto* outerFile = file;
  const auto* outerSource = source;
  if (!file) return Problem(name, parent, "only scene files can include other files");
  const auto part = file->included.find(name.Text());
  if (part == file->included.end() || !part->second) return;  // already reported in SceneFile::problems
  file = part->second.get();
  source = &file->shownName;
  BuildList(file->json["objects"], parent, scene);
  // The list that contained the include goes on after this, so its later messages and includes
  // need the outer file again.
  file = outerFile;
  source = outerSource;
}

// Creates one object with everything below it. It calls itself through Apply and BuildList when
// the JSON has "children".
SceneObject* SceneBuilder::BuildObject(const Json& json, SceneObject* parent, Scene* scene) {
  SceneObject* object = nullptr;
  if (const Json& name = json["template"]; !name.IsNull()) {
    std::string problem = "\"template\" must be the name of a template";
    const auto original = name.IsText() ? std::static_pointer_cast<Template>(Resources::Load(Template::Info(), name.Text(), &problem)) : nullptr;
    if (original) object = CopyTree(original->Root());
    else Problem(name, parent, problem);
  }
  // A template that can't be loaded still gives an empty object, so that its children and
  // components are built and checked too.
  if (!object) object = World::CreateDetached(json["name"].Text("Object"));
  // The object joins the tree before Apply, so that messages about it show its full path.
  if (parent) World::AddChild(parent, object);
  else World::Join(object, scene);
  // Objects built for "children" pass through here as well. Each call gets its own map, so that
  // its pairs are applied only to its own tree, and the outer pairs come back afterwards.
  auto outerHeirs = std::exchange(replacements, {});
  Apply(object, json);
  // This waits until Apply is done because "below" can add pairs from deep inside the copy. It
  // comes before ReadFields, so values in the file still win over redirected references.
  if (!replacements.empty()) RedirectReferences(object);
  replacements = std::move(outerHeirs);
  return object;
}

void SceneBuilder::Apply(SceneObject* object, const Json& json) {
  if (!json.IsObject()) return Problem(json, object, "expected an object");
  // Must be a copy, as the members applied next change the object's own list.
  const std::vector<Component*> before = object->Components();
  for (auto& [member, value] : json.Members())
    if (!ApplyBasics(object, member, value)) ApplyComponents(object, member, value);
  // Runs after all members, so a removal and the addition that replaces it may stand in either
  // order. Fields are inherited before BuildObject redirects references, so copied references are
  // redirected too.
  FindReplacements(before, object->Components());
  InheritFields(before);
}

// Looks for the closest relative: first a new component of the removed one's own class or a
// derived one, then of its base class, and so on, stopping before Component, which would match
// everything. If Door and Gate both derive from Barrier, a new Gate replaces a removed Door. Among
// equals, the first in `after` wins, and one component may replace several.
void SceneBuilder::FindReplacements(const std::vector<Component*>& before, const std::vector<Component*>& after) {
  // True if `c` isn't in the list. Comparing addresses works because removed components aren't
  // freed yet, so a new one can't get the address of an old one.
  const auto isNew = [](auto& list, Component* c) { return std::ranges::find(list, c) == list.end(); };
  for (auto* gone : before) {
    if (!isNew(after, gone)) continue;
    for (auto* kind = &gone->GetClass(); kind && kind != &Component::Info() && !replacements.contains(gone); kind = kind->parent)
      for (auto* c : after)
        if (isNew(before, c) && c->GetClass().IsKindOf(*kind)) replacements.emplace(gone, c);
  }
}

// Only a class derived from the removed one has all its fields. A mere relative, such as a Gate
// for a Door, keeps its own values.
void SceneBuilder::InheritFields(const std::vector<Component*>& before) {
  FieldCopier copier([](Object* to) { return to; });
  for (auto* gone : before) {
    const auto heir = replacements.find(gone);
    if (heir == replacements.end() || !heir->second->GetClass().IsKindOf(gone->GetClass())) continue;
    World::Guard(*heir->second, "Describe", [&] { copier.Copy(*gone, *heir->second); });
  }
}

// Copies each component onto itself. Nothing changes but the references, which pass through the
// function below. Inactive objects must be included, as `activeInTree` starts as false.
void SceneBuilder::RedirectReferences(SceneObject* copy) {
  FieldCopier copier([this](Object* to) {
    const auto heir = replacements.find(to);
    return heir == replacements.end() ? to : heir->second;
  });
  for (auto* c : copy->GetAllBelow<Component>(Inactive::Include)) World::Guard(*c, "Describe", [&] { copier.Copy(*c, *c); });
}

// Returns false only for an unknown member, which Apply then takes for the name of a component
// class. A bad value still counts as handled. "template" counts too, as BuildObject has used it
// already. A single number as "scale" applies to x and y only: 2 gives 2, 2, 1.
bool SceneBuilder::ApplyBasics(SceneObject* object, const std::string& member, const Json& value) {
  const Complain complain = [&](int, const std::string& what) { Problem(value, object, member + what); };
  // Starts from the current value, so whatever ReadValue leaves untouched stays as it was.
  auto read = [&](auto v) {
    FieldReader(complain).ReadValue(v, value);
    return v;
  };
  if (member == "name") object->SetName(read(object->Name()));
  else if (member == "at") object->SetLocalPosition(read(object->LocalPosition()));
  else if (member == "turn") object->SetLocalRotation(read(object->LocalRotation()));
  else if (member == "scale" && value.IsNumber()) object->SetLocalScale({float(value.Number()), float(value.Number()), 1});
  else if (member == "scale") object->SetLocalScale(read(object->LocalScale()));
  else if (member == "tag") object->SetTag(read(object->Tag()));
  else if (member == "active") World::SetActiveFlag(object, read(object->ActiveSelf()));
  else if (member == "layer") {
    const int layer = Layers::Find(value.Text());
    if (layer >= 0) object->SetLayer(layer);
    else Problem(value, object, "there is no layer \"" + value.Text() + "\"");
  }
  else if (member == "children") BuildList(value, object, nullptr);
  else if (member == "below") ApplyBelow(object, value);
  else return member == "template";
  return true;
}

// Each path is looked up when its turn comes, so it must fit the tree as earlier changes have left
// it.
void SceneBuilder::ApplyBelow(SceneObject* object, const Json& changes) {
  if (!changes.IsObject()) return Problem(changes, object, "\"below\" must be a JSON object that lists changes by the paths of the changed objects");
  for (auto& [path, change] : changes.Members()) {
    SceneObject* target = object->Find(path);
    if (!target) {
      Problem(change, object, "there is no object \"" + path + "\" below this one");
    } else if (change.IsNull()) {
      World::Leave(target);
      removedObjects.push_back(target);  // freed in the destructor, as `fields` may still refer to its components
    } else {
      // Calls Apply and not BuildObject, so that replacements found here go into the map of the
      // enclosing object, whose whole tree is then redirected.
      Apply(target, change);
    }
  }
}

void SceneBuilder::ApplyComponents(SceneObject* object, const std::string& className, const Json& value) {
  const ClassInfo* info = Registry::Find(className);
  if (!info || !info->create || !info->IsKindOf(Component::Info()))
    return Problem(value, object, "\"" + className + "\" is neither the class of a component nor a property of objects");
  // Components that the template already has are changed, others are added.
  std::vector<Component*> there;
  // Compares the exact class. A component of a derived class is neither changed nor removed under
  // its base's name.
  std::ranges::copy_if(object->Components(), std::back_inserter(there), [&](auto* c) { return &c->GetClass() == info; });
  if (value.IsNull()) {
    if (there.empty()) Problem(value, object, "has no " + className + " that could be removed");
    for (auto* c : there) World::RemoveComponent(c);
    removedComponents.insert(removedComponents.end(), there.begin(), there.end());
    return;
  }
  // Pairs JSON with components by position. If the object has two of this class and the list has
  // three entries, the first two are changed and the third is added. A shorter list leaves the
  // remaining ones as they are.
  auto add = [&](size_t index, const Json& json) {
    Component* c = index < there.size() ? there[index] : World::AddComponent(object, *info);
    fields.push_back({c, &json, source});
  };
  if (!value.IsList()) return add(0, value);
  for (size_t i = 0; i < value.Items().size(); ++i) add(i, value.Items()[i]);
}

// Runs when the whole structure exists. `source` and `owner` are set anew for each entry because
// entries can come from different files, and `complain` reads both when a mistake turns up.
void SceneBuilder::ReadFields() {
  SceneObject* owner = nullptr;
  const Complain complain = [&](int line, const std::string& what) {
    Log::Error(*source + ":" + std::to_string(line) + ": " + owner->Path() + ": " + what);
  };
  FieldReader reader(complain);
  for (auto& f : fields) {
    source = f.source;
    owner = &f.component->Owner();
    reader.SetFrom(owner);
    reader.Read(*f.component, *f.json);
  }
  fields.clear();
}

}  // namespace engine
