#include "engine/objects/World.h"

#include <algorithm>
#include <stdexcept>

#include "engine/data/Log.h"
#include "engine/time/Routines.h"

namespace engine {
namespace {

/// Components called in one phase, by update order and then by age. Those who leave during a run leave a
/// gap, which closes afterwards; those who come wait for the next run.
struct CallList {
  Component::Callback callback;
  std::vector<Component*> members;
  int running = 0;
  bool gaps = false;
  bool sorted = true;

  void Add(Component* c) {
    if (!members.empty() && members.back() && Order(members.back()) > Order(c)) sorted = false;
    members.push_back(c);
  }
  void Remove(Component* c) {
    auto at = std::ranges::find(members, c);
    if (at == members.end()) return;
    *at = nullptr;
    gaps = true;
  }
  void Tidy() {
    if (running) return;
    if (gaps) std::erase(members, nullptr);
    gaps = false;
    if (!sorted) std::ranges::stable_sort(members, {}, &Order);
    sorted = true;
  }
  static int Order(Component* c) { return c->GetClass().updateOrder; }
  template <class F> void Each(F&& f) {
    Tidy();
    ++running;
    for (size_t i = 0, n = members.size(); i < n; ++i) if (members[i]) f(members[i]);
    --running;
  }
};

struct State {
  std::vector<std::unique_ptr<Scene>> scenes;
  std::vector<Scene*> loaded;
  Scene* kept = nullptr;
  Scene* active = nullptr;
  std::vector<Component*> starting;
  CallList lists[6]{{Component::HasFixedUpdate}, {Component::HasUpdate}, {Component::HasLateUpdate},
                    {Component::HasPause}, {Component::HasFocus}, {Component::HasQuit}};
  std::vector<Object*> pending;   // asked to go at the end of the frame
  std::vector<Object*> gone;      // ended; only the memory is left
};
State& S() {
  static State state;
  return state;
}

}  // namespace

void World::LogException(const Component& c, const char* call) {
  std::string what = "unknown exception";
  try { throw; }
  catch (const std::exception& e) { what = e.what(); }
  catch (...) {}
  Log::Error(c.Path() + ": " + std::string(c.GetClass().ShortName()) + "." + call + ": " + what);
}

SceneObject* World::CreateDetached(std::string name) { return new SceneObject(std::move(name)); }

Component* World::AddDetached(SceneObject* to, const ClassInfo& info) {
  if (!info.create || !info.IsKindOf(Component::Info()))
    throw std::invalid_argument("not a component that can be made: " + std::string(info.name));
  auto* c = static_cast<Component*>(info.create());
  c->owner = to;
  to->components.push_back(c);
  return c;
}

void World::AddChild(SceneObject* parent, SceneObject* child) {
  child->parent = parent;
  parent->children.push_back(child);
  child->PlacementChanged();
}

void World::Join(SceneObject* root, Scene* scene) {
  root->scene = scene;
  if (scene) scene->roots.push_back(root);
}

void World::Leave(SceneObject* o) {
  if (o->parent) std::erase(o->parent->children, o);
  if (o->scene) std::erase(o->scene->roots, o);
  o->parent = nullptr;
  o->scene = nullptr;
}

void World::Wake(const std::vector<SceneObject*>& roots) {
  for (auto* r : roots) RefreshActive(r);
}

void World::FreeDetached(SceneObject* root) { delete root; }

void World::RefreshActive(SceneObject* root) {
  // Switches for the whole tree come first: whoever is called must see the others as they will be.
  std::vector<Component*> changed;  // memory is never freed within a call
  auto visit = [&](auto& self, SceneObject* o, bool above) -> void {
    const bool now = above && o->active;
    if (now == o->activeInTree) return;
    o->activeInTree = now;
    for (auto* c : o->components) changed.push_back(c);
    for (auto* c : o->children) self(self, c, now);
  };
  visit(visit, root, root->parent ? root->parent->activeInTree : root->scene != nullptr);
  for (auto* c : changed) if (!c->ended) RefreshRunning(c);
}

void World::RefreshRunning(Component* c) {
  if (!c->owner->activeInTree) {
    SetRunning(c, false);
    Routines::StopAll(*c);
    return;
  }
  if (!c->awake && c->Exists()) {
    c->awake = true;
    Guard(*c, "Awake", [&] { c->Awake(); });
  }
  SetRunning(c, c->owner->activeInTree && c->enabled && c->Exists());  // Awake may have changed any of it
}

void World::SetRunning(Component* c, bool on) {
  if (c->running == on) return;
  c->running = on;
  const unsigned callbacks = c->GetClass().callbacks;
  for (auto& list : S().lists) if (callbacks & list.callback) on ? list.Add(c) : list.Remove(c);
  if (on && !c->started) S().starting.push_back(c);
  if (!on && !c->started) std::ranges::replace(S().starting, c, static_cast<Component*>(nullptr));
  if (on) Guard(*c, "OnEnable", [&] { c->OnEnable(); });
  else Guard(*c, "OnDisable", [&] { c->OnDisable(); });
}

void World::RunStarts() {
  auto& starting = S().starting;
  // A Start may wake others; they start in the same round.
  for (size_t i = 0; i < starting.size(); ++i) {
    Component* c = starting[i];
    if (!c || c->started) continue;
    starting[i] = nullptr;
    c->started = true;
    Guard(*c, "Start", [&] { c->Start(); });
  }
  starting.clear();
}

void World::Run(Component::Callback phase) {
  for (auto& list : S().lists) {
    if (list.callback != phase) continue;
    list.Each([&](Component* c) {
      if (!c->started) return;
      switch (phase) {
        case Component::HasFixedUpdate: return Guard(*c, "FixedUpdate", [&] { c->FixedUpdate(); });
        case Component::HasUpdate: return Guard(*c, "Update", [&] { c->Update(); });
        case Component::HasLateUpdate: return Guard(*c, "LateUpdate", [&] { c->LateUpdate(); });
        default: return Guard(*c, "OnQuit", [&] { c->OnQuit(); });
      }
    });
  }
}

void World::Tell(Component::Callback call, bool argument) {
  for (auto& list : S().lists)
    if (list.callback == call)
      list.Each([&](Component* c) {
        if (call == Component::HasPause) Guard(*c, "OnPause", [&] { c->OnPause(argument); });
        else Guard(*c, "OnFocus", [&] { c->OnFocus(argument); });
      });
}

void World::MarkGone(Object* o) { LifeOf(o)->exists = false; }

void World::MarkTreeGone(SceneObject* o) {
  MarkGone(o);
  for (auto* c : o->components) MarkGone(c);
  for (auto* c : o->children) MarkTreeGone(c);
}

void World::EndComponent(Component* c) {
  if (std::exchange(c->ended, true)) return;
  SetRunning(c, false);
  Routines::StopAll(*c);
  if (c->awake) Guard(*c, "OnDestroy", [&] { c->OnDestroy(); });
  MarkGone(c);
}

void World::EndTree(SceneObject* o) {
  if (std::exchange(o->ended, true)) return;
  // Over copies: an OnDestroy may still add or remove something.
  for (auto* c : std::vector(o->components)) EndComponent(c);
  for (auto* c : std::vector(o->children)) EndTree(c);
  o->activeInTree = false;
  MarkGone(o);
}

void Destroy(Object* object) {
  if (!object || !object->Exists()) return;
  if (auto* o = dynamic_cast<SceneObject*>(object)) World::MarkTreeGone(o);
  else World::MarkGone(object);
  S().pending.push_back(object);
}

void DestroyNow(Object* object) { World::EndNow(object); }

void World::EndNow(Object* object) {
  if (!object || object->ended) return;
  if (auto* o = dynamic_cast<SceneObject*>(object)) {
    EndTree(o);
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
  for (size_t i = 0; i < pending.size(); ++i) DestroyNow(pending[i]);
  pending.clear();
}

void World::FreeDestroyed() {
  DestroyPending();  // nothing may still wait there when memory goes
  for (auto* o : std::exchange(S().gone, {})) delete o;
}

Scene* World::CreateScene(std::string name) {
  auto& s = S();
  s.scenes.push_back(std::make_unique<Scene>());
  Scene* scene = s.scenes.back().get();
  scene->name = std::move(name);
  s.loaded.push_back(scene);
  return scene;
}

void World::RemoveScene(Scene* scene) {
  auto& s = S();
  while (!scene->roots.empty()) {
    SceneObject* root = scene->roots.front();
    EndTree(root);
    Leave(root);
    s.gone.push_back(root);
  }
  std::erase(s.loaded, scene);
  if (s.active == scene) s.active = s.loaded.empty() ? nullptr : s.loaded.front();
  std::erase_if(s.scenes, [&](auto& p) { return p.get() == scene; });
}

std::vector<Scene*>& World::AllScenes() { return S().loaded; }

Scene* World::Kept() {
  auto& s = S();
  if (!s.kept) {
    s.scenes.push_back(std::make_unique<Scene>());
    s.kept = s.scenes.back().get();
  }
  return s.kept;
}

Scene*& World::ActiveScene() {
  if (!S().active) S().active = S().loaded.empty() ? CreateScene("") : S().loaded.front();
  return S().active;
}

void World::Reset() {
  auto& s = S();
  while (!s.loaded.empty()) RemoveScene(s.loaded.back());
  if (s.kept) RemoveScene(s.kept);
  DestroyPending();
  FreeDestroyed();
  s = State();
}

}  // namespace engine
