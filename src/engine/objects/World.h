#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "engine/objects/Scenes.h"

namespace engine {

/// The inside of the object model: who lives, who is called when, who goes. Loaders and the loop use it;
/// games have Scenes, SceneObject and Component.
class World {
 public:
  // Building in two phases: make everything detached, fill in the fields, then let it join and wake.
  static SceneObject* CreateDetached(std::string name);
  static Component* AddDetached(SceneObject* to, const ClassInfo& info);
  static void AddChild(SceneObject* parent, SceneObject* child);  ///< keeps the local placement, wakes nobody
  static void Join(SceneObject* root, Scene* scene);              ///< wakes nobody either
  /// Runs Awake and OnEnable of all that is active in these trees, in tree order.
  static void Wake(const std::vector<SceneObject*>& roots);
  static void FreeDetached(SceneObject* root);

  static Scene* CreateScene(std::string name);
  static void RemoveScene(Scene* scene);  ///< destroys what is in it, at once
  static std::vector<Scene*>& AllScenes();
  static Scene* Kept();                   ///< the home of objects kept across scenes
  static Scene*& ActiveScene();

  // The loop's phases.
  static void RunStarts();
  static void Run(Component::Callback phase);
  static void Tell(Component::Callback call, bool argument);  ///< pause and focus
  static void DestroyPending();
  /// Frees the memory of the destroyed. Only where no call of theirs can be on the stack.
  static void FreeDestroyed();
  static void Reset();

  /// Calls f; an exception is logged with the component's path and the name of the call.
  template <class F> static void Guard(const Component& c, const char* call, F&& f) {
    try { f(); }
    catch (...) { LogException(c, call); }
  }
  static void LogException(const Component& c, const char* call);

 private:
  friend class SceneObject;
  friend class Component;
  friend void Destroy(Object*);
  friend void DestroyNow(Object*);
  static void RefreshActive(SceneObject* root);
  static void RefreshRunning(Component* c);
  static void SetRunning(Component* c, bool on);
  static void MarkGone(Object* o);
  static void MarkTreeGone(SceneObject* o);
  static void EndComponent(Component* c);
  static void EndTree(SceneObject* o);
  static void EndNow(Object* o);
  static void Leave(SceneObject* o);
};

}  // namespace engine
