#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "engine/objects/Scenes.h"

namespace engine {

/// Creates, activates, calls and destroys objects. Only for loaders and the main loop. The game uses Scenes, SceneObject and
/// Component.
class World {
 public:
  // Objects are built in two steps: first create them all with their fields, then call Wake.
  static SceneObject* CreateDetached(std::string name);
  static Component* AddComponent(SceneObject* to, const ClassInfo& info);
  static void RemoveComponent(Component* c);                      ///< removes it from its object; the caller must delete it
  static void AddChild(SceneObject* parent, SceneObject* child);  ///< keeps the child's local position; doesn't call Wake
  static void Join(SceneObject* root, Scene* scene);              ///< adds a root object to the scene; doesn't call Wake
  static void Leave(SceneObject* object);  ///< takes the object out of its parent or scene, without calling OnDisable
  static void SetActiveFlag(SceneObject* object, bool active);    ///< only sets the flag, without OnEnable or OnDisable
  /// Updates which objects in these trees are active. Calls Awake, OnEnable and OnDisable of their components where needed.
  static void Wake(const std::vector<SceneObject*>& roots);
  static void FreeDetached(SceneObject* root);
  /// Call this after changing the fields of a component in a scene, as `enabled` may have changed.
  static void FieldsChanged(Component* c) { RefreshRunning(c); }

  static Scene* CreateScene(std::string name);  ///< objects in it stay inactive until OpenScene
  static void OpenScene(Scene* scene);          ///< activates the scene's objects
  static void RemoveScene(Scene* scene);        ///< destroys the scene's objects immediately
  static std::vector<Scene*>& AllScenes();
  static Scene* Kept();                         ///< the scene of objects that stay when others are loaded
  static Scene*& ActiveScene();

  /// Rises in each step, and whenever an object is moved, added, removed, activated or deactivated, so that caches of what is
  /// visible notice it.
  static inline unsigned changes = 0;

  // Functions for the main loop
  static void RunStarts();
  static void Run(Component::Callback phase);
  static void Tell(Component::Callback call, bool argument);  ///< calls OnPause or OnFocus
  static void DestroyPending();
  /// Frees the memory of destroyed objects. Call it only when none of their functions can be running.
  static void FreeDestroyed();
  static void Reset();
  static bool IsEmpty();

  /// Calls `f`. An exception is logged with the component's path and the name `call`.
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
