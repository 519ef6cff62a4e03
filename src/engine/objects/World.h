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
  // Building in two phases: make everything, with its fields, while nothing is awake; then wake it.
  static SceneObject* CreateDetached(std::string name);
  static Component* AddDetached(SceneObject* to, const ClassInfo& info);
  static void RemoveDetached(Component* c);                       ///< from its object; the caller deletes it
  static void AddChild(SceneObject* parent, SceneObject* child);  ///< keeps the local placement, wakes nobody
  static void Join(SceneObject* root, Scene* scene);              ///< wakes nobody either
  static void Leave(SceneObject* object);                         ///< its parent or scene; calls nobody
  static void SetActiveFlag(SceneObject* object, bool active);    ///< likewise
  /// Runs Awake and OnEnable of all that is active in these trees, in tree order.
  static void Wake(const std::vector<SceneObject*>& roots);
  static void FreeDetached(SceneObject* root);
  /// After fields were written into a live component from outside.
  static void FieldsChanged(Component* c) { RefreshRunning(c); }

  static Scene* CreateScene(std::string name);  ///< asleep until OpenScene
  static void OpenScene(Scene* scene);          ///< wakes what is in it
  static void RemoveScene(Scene* scene);        ///< destroys what is in it, at once
  static std::vector<Scene*>& AllScenes();
  static Scene* Kept();                         ///< the home of objects kept across scenes
  static Scene*& ActiveScene();

  /// Goes up with each step, and whenever anything is placed, hung elsewhere, switched or removed: for caches of what is seen.
  static inline unsigned changes = 0;

  // The loop's phases.
  static void RunStarts();
  static void Run(Component::Callback phase);
  static void Tell(Component::Callback call, bool argument);  ///< pause and focus
  static void DestroyPending();
  /// Frees the memory of the destroyed. Only where no call of theirs can be on the stack.
  static void FreeDestroyed();
  static void Reset();
  static bool IsEmpty();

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
  static void RefreshActive(SceneObject* root) { Wake({root}); }
  static void RefreshRunning(Component* c);
  static void SetRunning(Component* c, bool on);
  static void MarkGone(Object* o);
  static void MarkTreeGone(SceneObject* o);
  static void EndComponent(Component* c);
  static void EndTrees(const std::vector<SceneObject*>& roots);
  static void EndNow(Object* o);
  static void AddPending(Object* o);
};

}  // namespace engine
