/*
 * Copies object trees and resets existing copies in two passes: the first pairs originals with
 * their counterparts, the second copies component fields and uses the pairs to redirect
 * references. CopyObjects creates the counterparts, while RestoreObjects looks for them in a tree
 * that already exists. A new copy is attached to its parent or the active scene and only then
 * woken, so Awake finds its fields and references filled in.
 */
#include "engine/objects/Template.h"

#include <filesystem>
#include <unordered_map>

#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/objects/FieldCopier.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/TreeCopy.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

using Twins = std::unordered_map<const Object*, Object*>;

SceneObject* CopyObjects(const SceneObject& from, Twins& twins, std::vector<std::pair<Component*, Component*>>& pairs) {
  SceneObject* to = World::CreateDetached(from.Name());
  to->SetTag(from.Tag());
  to->SetLayer(from.Layer());
  World::SetActiveFlag(to, from.ActiveSelf());
  to->SetLocalPosition(from.LocalPosition());
  to->SetLocalRotation(from.LocalRotation());
  to->SetLocalScale(from.LocalScale());
  twins.emplace(&from, to);
  for (auto* c : from.Components()) {
    // Destroyed components get no twin, so positions in the copy count only existing ones.
    // CopyOwnerOf relies on this.
    if (!c->Exists()) continue;
    Component* twin = World::AddComponent(to, c->GetClass());
    twins.emplace(c, twin);
    pairs.emplace_back(c, twin);
  }
  for (auto* c : from.Children()) if (c->Exists()) World::AddChild(to, CopyObjects(*c, twins, pairs));
  return to;
}

// Attaches the copy without waking it, so that callers can still place it first. ActiveScene
// creates a scene if none is loaded.
SceneObject* Settle(SceneObject* copy, SceneObject* parent) {
  if (parent) World::AddChild(parent, copy);
  else World::Join(copy, World::ActiveScene());
  return copy;
}

/// Matches the object's components and children with those of an existing copy. Children are matched by name, then by order. Resets
/// the positions and settings of the copy's children.
void RestoreObjects(const SceneObject& from, SceneObject& to, Twins& twins,
               std::vector<std::pair<Component*, Component*>>& pairs) {
  twins.emplace(&from, &to);
  std::unordered_map<const ClassInfo*, size_t> met;
  for (auto* c : from.Components()) {
    const auto& info = c->GetClass();
    // Pairs components of the same class by order: for the second one, skip is 1, so the first
    // match is passed over and the next is taken. Without a match, nothing is created.
    size_t skip = met[&info]++;
    for (auto* other : to.Components()) {
      if (!other->Exists() || &other->GetClass() != &info || skip-- > 0) continue;
      twins.emplace(c, other);
      pairs.emplace_back(c, other);
      break;
    }
  }
  std::unordered_map<std::string_view, size_t> named;
  for (auto* child : from.Children()) {
    size_t skip = named[child->Name()]++;
    for (auto* other : to.Children()) {
      if (!other->Exists() || other->Name() != child->Name() || skip-- > 0) continue;
      other->SetTag(child->Tag());
      other->SetLayer(child->Layer());
      other->SetActive(child->ActiveSelf());
      other->SetLocalPosition(child->LocalPosition());
      other->SetLocalRotation(child->LocalRotation());
      other->SetLocalScale(child->LocalScale());
      RestoreObjects(*child, *other, twins, pairs);
      break;
    }
  }
}

}  // namespace

SceneObject* CopyTree(const SceneObject& original) {
  Twins twins;
  std::vector<std::pair<Component*, Component*>> pairs;
  SceneObject* copy = CopyObjects(original, twins, pairs);
  // Fields are copied only once the whole tree exists, since a component may refer to an object
  // created after it.
  FieldCopier copier([&](Object* to) {
    const auto twin = twins.find(to);
    return twin == twins.end() ? to : twin->second;
  });
  for (auto& [from, to] : pairs) World::Guard(*from, "Describe", [&, from = from, to = to] { copier.Copy(*from, *to); });
  return copy;
}

SceneObject* Copy(const SceneObject& original, SceneObject* parent) {
  SceneObject* copy = CopyTree(original);
  // Without a parent, local values are world values. If the original is at local x = 2 under an
  // unrotated, unscaled parent at x = 10, the copy gets x = 12.
  if (!parent && original.Parent()) {
    copy->SetLocalPosition(original.Position());
    copy->SetLocalRotation(original.Rotation());
    copy->SetLocalScale(original.WorldScale());
  }
  World::Wake({Settle(copy, parent)});
  return copy;
}

SceneObject* Copy(const Template& original, SceneObject* parent) { return Copy(original.Root(), parent); }

SceneObject* Copy(const SceneObject& original, Vec3 position, const Quaternion& rotation, SceneObject* parent) {
  SceneObject* copy = Settle(CopyTree(original), parent);
  // These are world values, so the parent must already be set. Wake comes last so that Awake sees
  // the final place.
  copy->SetRotation(rotation);
  copy->SetPosition(position);
  World::Wake({copy});
  return copy;
}

Component* CopyOwnerOf(const Component& component, SceneObject* parent) {
  // With components A, a destroyed B, and C, the index for C is 1, as the copy is built with just
  // A and C.
  size_t index = 0;
  for (auto* c : component.Owner().Components()) {
    if (c == &component) break;
    index += c->Exists();
  }
  return Copy(component.Owner(), parent)->Components().at(index);
}

void Restore(SceneObject& copy, const SceneObject& original) {
  Twins twins;
  std::vector<std::pair<Component*, Component*>> pairs;
  RestoreObjects(original, copy, twins, pairs);
  FieldCopier copier(
      [&](Object* to) {
        const auto twin = twins.find(to);
        return twin == twins.end() ? to : twin->second;
      },
      true);
  for (auto& [from, to] : pairs) {
    World::Guard(*to, "Restore", [&, from = from, to = to] { copier.Copy(*from, *to); });
    World::FieldsChanged(to);
  }
}

Template::~Template() {
  if (root) World::FreeDetached(root);
}

std::shared_ptr<Asset> TemplateLoader::Read(const std::string& file) {
  std::string error;
  auto json = Json::ReadFile(file, &error);
  // Valid JSON that is, say, an array ends like an unreadable file: with a logged error and null.
  if (json && !json->IsObject()) json.reset(), error = file + ": the file contains no JSON object";
  if (!json) return Log::Error(Resources::ShownName(error)), nullptr;
  // A name in the file wins; otherwise, Tree.json gives "Tree".
  if (!json->Has("name")) json->Set("name", std::filesystem::path(file).stem().string());
  auto made = std::make_shared<Template>();
  made->root = SceneBuilder().BuildOne(*json, Resources::ShownName(file), nullptr, nullptr);
  return made;
}

}  // namespace engine
