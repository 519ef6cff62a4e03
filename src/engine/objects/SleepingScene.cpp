/*
 * Builds a scene that is never opened here, so its objects can be examined without becoming
 * active, and frees them at the end.
 */
#include "engine/objects/SleepingScene.h"

#include "engine/objects/SceneBuilder.h"
#include "engine/objects/Scenes.h"
#include "engine/objects/World.h"

namespace engine {

SleepingScene::SleepingScene(const SceneFile& file) : scene(std::make_unique<Scene>()) { SceneBuilder().Build(file, scene.get()); }

SleepingScene::~SleepingScene() {
  // Loops over a copy, as Leave erases the root from the scene's own list.
  for (auto* root : std::vector(scene->Roots())) {
    World::Leave(root);
    World::FreeDetached(root);
  }
}

const std::vector<SceneObject*>& SleepingScene::Roots() const { return scene->Roots(); }

SceneObject* SleepingScene::Find(std::string_view path) const {
  if (path.starts_with('/')) path.remove_prefix(1);
  const size_t slash = path.find('/');
  for (auto* root : Roots()) {
    if (root->Name() != path.substr(0, slash)) continue;
    if (slash == path.npos) return root;
    // Several roots may share a name, so a miss goes on to the next.
    if (auto* found = root->Find(path.substr(slash + 1))) return found;
  }
  return nullptr;
}

}  // namespace engine
