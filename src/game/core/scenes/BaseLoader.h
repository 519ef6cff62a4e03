#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace engine { struct SceneLoad; }

namespace SceneLoader {
using namespace engine;

/// Goes from scene to scene over an empty one, so that two places are never in memory together. It sits in
/// the scene "Loader", which comes on top of the old place and survives it.
class BaseLoader : public Component {
  NAMED(BaseLoader, Component, "SceneLoader.BaseLoader")
 public:
  using BaseLoaderHandler = Event<>;
  using BaseLoaderProgressHandler = Event<float>;
  static constexpr const char* sceneEmpty = "Empty";
  static constexpr const char* sceneLoader = "Loader";

  BaseLoaderHandler OnLoadSequenceComplete;
  BaseLoaderProgressHandler OnLoadingInProgress;  ///< every step while the new place loads, 0 to 1

  /// Opens the loading screen, which then calls StartLoading.
  static std::shared_ptr<SceneLoad> LoadScene(const std::string& sceneName);
  static void Expect(const std::string& sceneName);  ///< the same with the screen that is open
  static bool IsLoading() { return isLoading; }
  static const std::string& GetSceneName() { return sceneName; }

  void StartLoading();
  void CompleteLoading();  ///< ends the loading screen
  void RaiseOnLoadSequenceComplete() { OnLoadSequenceComplete(); }

  void Start() override;
  static void ResetStatics();

 private:
  Routine LoadSteps();
  static std::string sceneName;
  static bool isLoading;
};

}  // namespace SceneLoader
