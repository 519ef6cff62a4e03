#pragma once
#include <memory>
#include <vector>

#include "engine/objects/SceneObject.h"

namespace engine {

struct SceneFile;

/// Builds a scene only to examine its objects. They never become active, and are freed with this object.
class SleepingScene {
 public:
  explicit SleepingScene(const SceneFile& file);
  SleepingScene(const SleepingScene&) = delete;
  ~SleepingScene();
  const std::vector<SceneObject*>& Roots() const;
  /// Finds an object by its path, such as "/House/Door". Null if there is none.
  SceneObject* Find(std::string_view path) const;
  template <class T> std::vector<T*> FindAll() const {
    std::vector<T*> found;
    for (auto* root : Roots()) for (T* t : root->GetAllBelow<T>(Inactive::Include)) found.push_back(t);
    return found;
  }

 private:
  std::unique_ptr<Scene> scene;
};

}  // namespace engine
