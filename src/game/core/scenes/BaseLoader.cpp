/*
 * Changes scenes in two loads that run as one routine on the loading screen. The wanted name waits
 * in a static member, from the request until LoadSteps() reads it.
 */
#include "game/core/scenes/BaseLoader.h"

#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"

namespace SceneLoader {

std::string BaseLoader::sceneName;
bool BaseLoader::isLoading = false;

void BaseLoader::Expect(const std::string& name) {
  sceneName = name;
  isLoading = true;
}

std::shared_ptr<SceneLoad> BaseLoader::LoadScene(const std::string& name) {
  Expect(name);
  return Scenes::LoadSoon(sceneLoader, true);
}

void BaseLoader::Start() { Owner().KeepAcrossScenes(); }
void BaseLoader::StartLoading() { StartRoutine(LoadSteps()); }

Routine BaseLoader::LoadSteps() {
  const auto empty = Scenes::LoadSoon(sceneEmpty);
  while (!empty->done) co_await NextFrame();
  // The name is read only now, so an Expect() call made while the empty scene was loading still
  // changes the target.
  const auto target = Scenes::LoadSoon(sceneName);
  while (!target->done) {
    OnLoadingInProgress(target->progress);
    co_await NextFrame();
  }
  // A failure is only logged. The event below is raised anyway, and IsLoading() stays true until
  // CompleteLoading().
  if (target->failed) Log::Error("BaseLoader: the scene " + sceneName + " can't be loaded");
  RaiseOnLoadSequenceComplete();
}

void BaseLoader::CompleteLoading() {
  isLoading = false;
  Destroy(&Owner());
}

void BaseLoader::ResetStatics() {
  sceneName.clear();
  isLoading = false;
}

}  // namespace SceneLoader
