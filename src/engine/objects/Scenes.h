#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/objects/Event.h"
#include "engine/objects/SceneObject.h"

namespace engine {

/// A loaded place: a name and its root objects, in order.
class Scene {
 public:
  const std::string& Name() const { return name; }
  const std::vector<SceneObject*>& Roots() const { return roots; }

 private:
  friend class World;
  friend class SceneObject;
  std::string name;
  std::vector<SceneObject*> roots;
  bool open = false;  // while it is built and while it goes, nothing in it wakes
};

/// A load under way. Keep it to watch the progress; dropping it changes nothing.
struct SceneLoad {
  std::string name;
  float progress = 0;
  bool done = false;
  bool failed = false;
};

/// Loads and unloads the scenes in assets/scenes. Names count exactly, upper and lower case included.
class Scenes {
 public:
  /// At once: leaves all scenes but the kept objects, unless `added`. False, with a log line, when there
  /// is no such scene; the old ones then stay. Every Awake has run when it returns. An added scene
  /// doesn't become the active one.
  static bool Load(std::string_view name, bool added = false);
  /// Reads the file off the main thread and builds the scene at the end of a later frame.
  static std::shared_ptr<SceneLoad> LoadSoon(std::string_view name, bool added = false);
  static void Unload(std::string_view name);
  static bool Exists(std::string_view name);

  static Scene* Active();                       ///< new objects go there
  static bool SetActive(std::string_view name); ///< false when it isn't loaded
  static Scene* Find(std::string_view name);
  static std::vector<Scene*> All();
  /// The scenes through which the game starts, in order, from assets/scenes/order.json.
  static const std::vector<std::string>& BuildOrder();

  /// An object by path, "/House/Door", or by bare name at any depth; kept objects included.
  static SceneObject* FindObject(std::string_view pathOrName, Inactive inactive = Inactive::Skip);
  static SceneObject* FindTagged(std::string_view tag);
  static std::vector<SceneObject*> Roots();     ///< of all scenes, the kept ones last
  template <class T> static T* FindAny(Inactive inactive = Inactive::Skip) {
    for (auto* r : Roots()) if (T* t = r->GetBelow<T>(inactive)) return t;
    return nullptr;
  }
  template <class T> static std::vector<T*> FindAll(Inactive inactive = Inactive::Skip) {
    std::vector<T*> found;
    for (auto* r : Roots()) for (T* t : r->GetAllBelow<T>(inactive)) found.push_back(t);
    return found;
  }

  static Event<Scene*, bool> OnLoaded;  ///< the scene, and whether it was added; after every Awake
};

}  // namespace engine
