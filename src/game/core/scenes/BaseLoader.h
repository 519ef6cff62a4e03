#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace engine { struct SceneLoad; }

namespace SceneLoader {
using namespace engine;

/// Changes from one scene to another. An empty scene is loaded in between, so that two places are never in memory together. Belongs
/// to the loading screen, which stays until the new scene is ready.
class BaseLoader : public Component {
  NAMED(BaseLoader, Component, "SceneLoader.BaseLoader")
 public:
  using BaseLoaderHandler = Event<>;
  using BaseLoaderProgressHandler = Event<float>;
  static constexpr const char* sceneEmpty = "Empty";
  static constexpr const char* sceneLoader = "Loader";

  BaseLoaderHandler OnLoadSequenceComplete;
  BaseLoaderProgressHandler OnLoadingInProgress;  ///< called in each step while the new scene loads, with the progress from 0 to 1

  /// Opens the loading screen over the old scene. Once the screen is white, StartLoading() loads `sceneName`. The returned SceneLoad
  /// is that of the loading screen, not of `sceneName`.
  static std::shared_ptr<SceneLoad> LoadScene(const std::string& sceneName);
  /// Sets the scene that StartLoading() will load.
  static void Expect(const std::string& sceneName);
  static bool IsLoading() { return isLoading; }
  static const std::string& GetSceneName() { return sceneName; }

  void StartLoading();
  void CompleteLoading();  ///< destroys the loading screen
  void RaiseOnLoadSequenceComplete() { OnLoadSequenceComplete(); }

  void Start() override;
  static void ResetStatics();

 private:
  Routine LoadSteps();
  static std::string sceneName;
  static bool isLoading;
};

}  // namespace SceneLoader
