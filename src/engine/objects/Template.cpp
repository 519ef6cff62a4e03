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
    if (!c->Exists()) continue;
    Component* twin = World::AddDetached(to, c->GetClass());
    twins.emplace(c, twin);
    pairs.emplace_back(c, twin);
  }
  for (auto* c : from.Children()) if (c->Exists()) World::AddChild(to, CopyObjects(*c, twins, pairs));
  return to;
}

SceneObject* Settle(SceneObject* copy, SceneObject* parent) {
  if (parent) World::AddChild(parent, copy);
  else World::Join(copy, World::ActiveScene());
  return copy;
}

}  // namespace

SceneObject* CopyTree(const SceneObject& original) {
  Twins twins;
  std::vector<std::pair<Component*, Component*>> pairs;
  SceneObject* copy = CopyObjects(original, twins, pairs);
  FieldCopier copier([&](Object* to) {
    const auto twin = twins.find(to);
    return twin == twins.end() ? to : twin->second;
  });
  for (auto& [from, to] : pairs) World::Guard(*from, "Describe", [&, from = from, to = to] { copier.Copy(*from, *to); });
  return copy;
}

SceneObject* Copy(const SceneObject& original, SceneObject* parent) {
  SceneObject* copy = CopyTree(original);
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
  copy->SetRotation(rotation);
  copy->SetPosition(position);
  World::Wake({copy});
  return copy;
}

Component* CopyWithTwin(const Component& component, SceneObject* parent) {
  size_t index = 0;
  for (auto* c : component.Owner().Components()) {
    if (c == &component) break;
    index += c->Exists();
  }
  return Copy(component.Owner(), parent)->Components().at(index);
}

Template::~Template() {
  if (root) World::FreeDetached(root);
}

std::shared_ptr<Asset> TemplateLoader::Read(const std::string& file) {
  std::string error;
  auto json = Json::ReadFile(file, &error);
  if (json && !json->IsObject()) json.reset(), error = file + ": not an object";
  if (!json) return Log::Error(Resources::ShownName(error)), nullptr;
  if (!json->Has("name")) json->Set("name", std::filesystem::path(file).stem().string());
  auto made = std::make_shared<Template>();
  made->root = SceneBuilder().BuildOne(*json, Resources::ShownName(file), nullptr, nullptr);
  return made;
}

}  // namespace engine
