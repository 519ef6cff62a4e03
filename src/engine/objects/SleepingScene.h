#pragma once
#include <memory>
#include <vector>

#include "engine/objects/SceneObject.h"

namespace engine {

struct SceneFile;

/// A scene to look into: nobody else knows of it, nothing in it wakes, and it goes with this.
class SleepingScene {
 public:
  explicit SleepingScene(const SceneFile& file);
  SleepingScene(const SleepingScene&) = delete;
  ~SleepingScene();
  const std::vector<SceneObject*>& Roots() const;
  /// By path: "/House/Door". Null when there is none.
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
