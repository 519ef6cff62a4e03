#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/objects/Event.h"
#include "engine/objects/SceneObject.h"

namespace engine {

/// A loaded scene with its root objects, in order.
class Scene {
 public:
  const std::string& Name() const { return name; }
  const std::vector<SceneObject*>& Roots() const { return roots; }

 private:
  friend class World;
  friend class SceneObject;
  std::string name;
  std::vector<SceneObject*> roots;
  bool open = false;  // False while the scene is built or removed. No object in it becomes active then.
};

/// The progress of Scenes::LoadSoon. Loading goes on even if nobody keeps this object.
struct SceneLoad {
  std::string name;
  float progress = 0;
  bool done = false;
  bool failed = false;
};

/// Loads and unloads the scenes in assets/scenes. Their names are case-sensitive.
class Scenes {
 public:
  /// Loads a scene immediately, including its Awake calls. It replaces all loaded scenes and becomes the active one. With `added`,
  /// the others stay and the active scene doesn't change. If the file is missing or broken, logs an error, returns false and
  /// changes nothing.
  static bool Load(std::string_view name, bool added = false);
  /// Reads the file on another thread and builds the scene a few steps later.
  static std::shared_ptr<SceneLoad> LoadSoon(std::string_view name, bool added = false);
  static void Unload(std::string_view name);
  static bool Exists(std::string_view name);

  static Scene* Active();                       ///< the scene that new objects join
  static bool SetActive(std::string_view name);  ///< false if the scene isn't loaded
  static Scene* Find(std::string_view name);
  static std::vector<Scene*> All();
  /// Returns the scenes that follow each other when the game starts, from assets/scenes/order.json.
  static const std::vector<std::string>& BuildOrder();

  /// Finds an object in any scene by its path, such as "/House/Door", or by its name at any depth.
  static SceneObject* FindObject(std::string_view pathOrName, Inactive inactive = Inactive::Skip);
  static SceneObject* FindTagged(std::string_view tag);
  static std::vector<SceneObject*> Roots();     ///< root objects of all scenes; those of KeepAcrossScenes are last
  template <class T> static T* FindAny(Inactive inactive = Inactive::Skip) {
    for (auto* r : Roots()) if (T* t = r->GetBelow<T>(inactive)) return t;
    return nullptr;
  }
  template <class T> static std::vector<T*> FindAll(Inactive inactive = Inactive::Skip) {
    std::vector<T*> found;
    for (auto* r : Roots()) for (T* t : r->GetAllBelow<T>(inactive)) found.push_back(t);
    return found;
  }

  static Event<Scene*, bool> OnLoaded;  ///< raised after all Awake calls, with the scene and Load's argument `added`
};

}  // namespace engine
