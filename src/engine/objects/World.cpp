#include "engine/objects/World.h"

#include <algorithm>
#include <stdexcept>

#include "engine/data/Log.h"
#include "engine/objects/Arrangement.h"
#include "engine/time/Routines.h"

namespace engine {
namespace {

constexpr unsigned Starting = 1u << 31;  // a flag in Component::listed: Start must still be called

struct State {
  std::vector<std::unique_ptr<Scene>> scenes;
  std::vector<Scene*> loaded;
  Scene* kept = nullptr;
  Scene* active = nullptr;
  std::vector<Object*> pending;                 // destroyed, but OnDisable and OnDestroy must still be called
  std::vector<Object*> gone;                    // OnDestroy has been called; only the memory must be freed
  std::vector<std::unique_ptr<Scene>> goneScenes;
};
State& S() {
  static State& state = *new State;  // on the heap, so that no destructors run at the end of the program
  return state;
}

}  // namespace

/// The components that get one kind of frame call, such as Update, in the order of the calls. Inactive components are skipped, and
/// removed before the next pass through the list. Components that are added during a pass wait for the next one.
struct CallList {
  Component::Callback callback;
  std::vector<Component*> members;
  int runs = 0;  // nested loops over `members` that are running
  bool untidy = false;

  void Add(Component* c) {
    if (c->listed & callback) return;
    c->listed |= callback;
    untidy |= !members.empty() && members.back() && Order(members.back()) > Order(c);
    members.push_back(c);
  }
  void Tidy() {
    if (runs || !std::exchange(untidy, false)) return;
    std::erase_if(members, [&](Component* c) {
      if (c && c->running) return false;
      if (c) c->listed &= ~callback;
      return true;
    });
    std::ranges::stable_sort(members, {}, &Order);
  }
  /// Forgets destroyed components before their memory is freed.
  void RemoveDestroyed() {
    for (auto& c : members) if (c && c->ended) c = nullptr;
    untidy = true;
  }
  static int Order(Component* c) { return c->GetClass().updateOrder; }
  template <class F> void Each(F&& f) {
    Tidy();
    ++runs;
    for (size_t i = 0, n = members.size(); i < n; ++i)
      if (Component* c = members[i]; c && c->running) f(c);
    --runs;
  }
};

namespace {
CallList lists[]{{Component::HasFixedUpdate}, {Component::HasUpdate}, {Component::HasLateUpdate},
                 {Component::HasPause}, {Component::HasFocus}, {Component::HasQuit}};
std::vector<Component*> starting;

CallList& ListOf(Component::Callback callback) {
  return *std::ranges::find(lists, callback, &CallList::callback);
}
}  // namespace

void World::LogException(const Component& c, const char* call) {
  Log::Error(c.Path() + ": " + std::string(c.GetClass().ShortName()) + "." + call + ": " + Log::Caught());
}

void LogListenerException(const Object* listener) {
  std::string path;
  if (auto* object = dynamic_cast<const SceneObject*>(listener)) path = object->Path() + ": ";
  else if (auto* component = dynamic_cast<const Component*>(listener))
    path = component->Path() + ": " + std::string(component->GetClass().ShortName()) + ": ";
  Log::Error(path + "a function that listens to an event has failed: " + Log::Caught());
}

SceneObject* World::CreateDetached(std::string name) { return new SceneObject(std::move(name)); }

Component* World::AddComponent(SceneObject* to, const ClassInfo& info) {
  if (!info.create || !info.IsKindOf(Component::Info()))
    throw std::invalid_argument("no component of this class can be created: " + std::string(info.name));
  auto* c = static_cast<Component*>(info.create());
  c->owner = to;
  to->components.push_back(c);
  return c;
}

void World::RemoveComponent(Component* c) { std::erase(c->owner->components, c); }

void World::AddChild(SceneObject* parent, SceneObject* child) {
  ++Arrangement::number;
  child->parent = parent;
  parent->children.push_back(child);
  child->PlacementChanged();
}

void World::Join(SceneObject* root, Scene* scene) {
  ++changes;
  ++Arrangement::number;
  root->scene = scene;
  if (scene) scene->roots.push_back(root);
}

void World::Leave(SceneObject* o) {
  ++changes;
  ++Arrangement::number;
  if (o->parent) std::erase(o->parent->children, o);
  if (o->scene) std::erase(o->scene->roots, o);
  o->parent = nullptr;
  o->scene = nullptr;
}

void World::SetActiveFlag(SceneObject* o, bool active) { o->active = active; }

void World::FreeDetached(SceneObject* root) { delete root; }

void World::Wake(const std::vector<SceneObject*>& roots) {
  // First updates the active flags in all trees, as the components that are called next may look at other objects.
  std::vector<Component*> changed;  // raw pointers are safe, as destroyed components are only freed later
  auto visit = [&](auto& self, SceneObject* o, bool above) -> void {
    const bool now = above && o->active && !o->ended;
    if (now == o->activeInTree) return;
    o->activeInTree = now;
    changed.insert(changed.end(), o->components.begin(), o->components.end());
    for (auto* c : o->children) self(self, c, now);
  };
  for (auto* r : roots) visit(visit, r, r->parent ? r->parent->activeInTree : r->scene && r->scene->open);
  for (auto* c : changed) if (!c->ended) RefreshRunning(c);
}

void World::RefreshRunning(Component* c) {
  if (!c->owner->activeInTree) {
    SetRunning(c, false);
    if (c->awake) Routines::StopAll(*c);
    return;
  }
  if (!c->awake && c->Exists()) {
    c->awake = true;
    Guard(*c, "Awake", [&] { c->Awake(); });
  }
  // Awake may have deactivated or destroyed the component.
  SetRunning(c, c->owner->activeInTree && c->enabled && c->Exists());
}

void World::SetRunning(Component* c, bool on) {
  if (c->running == on) return;
  ++changes;
  ++Arrangement::number;
  c->running = on;
  const unsigned callbacks = c->GetClass().callbacks;
  for (auto& list : lists) {
    if (!(callbacks & list.callback)) continue;
    if (on) list.Add(c);
    else list.untidy = true;
  }
  if (on && !c->started && !(c->listed & Starting)) {
    c->listed |= Starting;
    starting.push_back(c);
  }
  if (on) Guard(*c, "OnEnable", [&] { c->OnEnable(); });
  else Guard(*c, "OnDisable", [&] { c->OnDisable(); });
}

void World::RunStarts() {
  // A Start call may activate other components, which are added to this list.
  for (size_t i = 0; i < starting.size(); ++i) {
    Component* c = starting[i];
    if (!c) continue;
    c->listed &= ~Starting;
    if (!c->running || std::exchange(c->started, true)) continue;
    Guard(*c, "Start", [&] { c->Start(); });
  }
  starting.clear();
}

void World::Run(Component::Callback phase) {
  ListOf(phase).Each([&](Component* c) {
    if (!c->started) return;
    switch (phase) {
      case Component::HasFixedUpdate: return Guard(*c, "FixedUpdate", [&] { c->FixedUpdate(); });
      case Component::HasUpdate: return Guard(*c, "Update", [&] { c->Update(); });
      case Component::HasLateUpdate: return Guard(*c, "LateUpdate", [&] { c->LateUpdate(); });
      default: return Guard(*c, "OnQuit", [&] { c->OnQuit(); });
    }
  });
}

void World::Tell(Component::Callback call, bool argument) {
  ListOf(call).Each([&](Component* c) {
    if (call == Component::HasPause) Guard(*c, "OnPause", [&] { c->OnPause(argument); });
    else Guard(*c, "OnFocus", [&] { c->OnFocus(argument); });
  });
}

void World::MarkGone(Object* o) {
  o->exists = false;
  if (o->life) o->life->exists = false;
}

void World::MarkTreeGone(SceneObject* o) {
  MarkGone(o);
  for (auto* c : o->components) MarkGone(c);
  for (auto* c : o->children) MarkTreeGone(c);
}

void World::EndComponent(Component* c) {
  if (std::exchange(c->ended, true)) return;
  MarkGone(c);
  SetRunning(c, false);
  if (!c->awake) return;
  Routines::StopAll(*c);
  Guard(*c, "OnDestroy", [&] { c->OnDestroy(); });
}

void World::EndTrees(const std::vector<SceneObject*>& roots) {
  // First, MarkTreeGone makes references to the objects null. Then all components get OnDisable, then all get OnDestroy.
  std::vector<SceneObject*> ending;
  auto visit = [&](auto& self, SceneObject* o) -> void {
    if (!std::exchange(o->ended, true)) ending.push_back(o);
    for (auto* c : o->children) self(self, c);
  };
  for (auto* r : roots) {
    MarkTreeGone(r);
    visit(visit, r);
  }
  Wake(roots);  // deactivates the objects, as they are marked as ended, and calls OnDisable
  // A copy, as components may destroy each other.
  for (auto* o : ending) for (auto* c : std::vector(o->components)) EndComponent(c);
}

void Destroy(Object* object) {
  if (!object || !object->Exists()) return;
  if (auto* o = dynamic_cast<SceneObject*>(object)) World::MarkTreeGone(o);
  else World::MarkGone(object);
  World::AddPending(object);
}
void World::AddPending(Object* o) { S().pending.push_back(o); }

void DestroyNow(Object* object) { World::EndNow(object); }

void World::EndNow(Object* object) {
  if (!object || object->ended) return;
  if (auto* o = dynamic_cast<SceneObject*>(object)) {
    EndTrees({o});
    Leave(o);
  } else {
    auto* c = static_cast<Component*>(object);
    EndComponent(c);
    std::erase(c->owner->components, c);
  }
  S().gone.push_back(object);
}

void World::DestroyPending() {
  auto& pending = S().pending;
  for (size_t i = 0; i < pending.size(); ++i) EndNow(pending[i]);
  pending.clear();
}

void World::FreeDestroyed() {
  auto& s = S();
  DestroyPending();  // otherwise, DestroyPending could later find objects that are freed here
  if (s.gone.empty()) return;
  ++changes;
  // Objects that were added to a tree after its destruction must be destroyed, too.
  for (size_t i = 0; i < s.gone.size(); ++i)
    if (auto* o = dynamic_cast<SceneObject*>(s.gone[i])) EndTrees({o});
  for (auto& list : lists) list.RemoveDestroyed();
  for (auto& c : starting) if (c && c->ended) c = nullptr;
  for (auto* o : std::exchange(s.gone, {})) delete o;
  s.goneScenes.clear();
}

Scene* World::CreateScene(std::string name) {
  auto& s = S();
  s.scenes.push_back(std::make_unique<Scene>());
  Scene* scene = s.scenes.back().get();
  scene->name = std::move(name);
  s.loaded.push_back(scene);
  return scene;
}

void World::OpenScene(Scene* scene) {
  scene->open = true;
  Wake(std::vector(scene->roots));
}

void World::RemoveScene(Scene* scene) {
  auto& s = S();
  scene->open = false;
  while (!scene->roots.empty()) {  // an OnDestroy call may create new objects, which are destroyed, too, and never become active
    const auto roots = scene->roots;
    EndTrees(roots);
    for (auto* r : std::exchange(scene->roots, {})) {
      r->scene = nullptr;
      s.gone.push_back(r);
    }
  }
  std::erase(s.loaded, scene);
  if (s.active == scene) s.active = s.loaded.empty() ? nullptr : s.loaded.front();
  if (s.kept == scene) s.kept = nullptr;
  auto at = std::ranges::find(s.scenes, scene, &std::unique_ptr<Scene>::get);
  s.goneScenes.push_back(std::move(*at));  // a function that is still running may use the scene
  s.scenes.erase(at);
}

std::vector<Scene*>& World::AllScenes() { return S().loaded; }

Scene* World::Kept() {
  auto& s = S();
  if (!s.kept) {
    s.scenes.push_back(std::make_unique<Scene>());
    s.kept = s.scenes.back().get();
    s.kept->open = true;
  }
  return s.kept;
}

Scene*& World::ActiveScene() {
  auto& s = S();
  if (!s.active && !s.loaded.empty()) s.active = s.loaded.front();
  if (!s.active) OpenScene(s.active = CreateScene(""));
  return s.active;
}

void World::Reset() {
  auto& s = S();
  while (!s.loaded.empty()) RemoveScene(s.loaded.back());
  if (s.kept) RemoveScene(s.kept);
  FreeDestroyed();
  s.goneScenes.clear();
  starting.clear();
}

bool World::IsEmpty() { return S().loaded.empty() && !S().kept; }

}  // namespace engine
