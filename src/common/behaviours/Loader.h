#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace engine { struct SceneLoad; }

namespace QXCommon {

/// Changes the scene behind a curtain: Loader::LoadScene("Meadow").
///
/// The curtain is a scene of its own. Its root has this component and a ClipPlayer. The player's default clip covers the screen,
/// calls OnAnimatedIn, uncovers the screen and calls OnAnimatedOut.
class Loader : public Component {
  DESCRIBED(Loader, Component, "QXCommon.Loader")
 public:
  enum class State { AnimatingIn, LoadingEmpty, LoadingScene, LoadingAtlases, LoadingAdditional, AnimatingOut };
  using EventHandler = Event<Loader*>;

  // These events are raised once for each change of scenes, in this order.
  static inline EventHandler OnStartLoadSequence, OnLoadAnimationInComplete;
  static inline EventHandler OnLoadAdditionalScenes;  ///< the new scene is open; listeners can load more scenes in addition
  static inline EventHandler OnLoadSequenceComplete, OnLoadAnimationOutComplete;
  static inline bool useASync = true;
  static inline std::string loadingSceneName = "loader";

  /// Does nothing while another scene is being loaded.
  static void LoadScene(const std::string& sceneName);
  static bool IsLoading() { return loading; }
  /// Returns the scene of the last LoadScene call, even after it has been loaded.
  static const std::string& GetLoadingScene() { return nextScene; }
  static void ResetStatics();

  // The animation that covers the screen calls the next two functions.
  void OnAnimatedIn();
  void OnAnimatedOut();
  void Start() override;
  void Update() override;

 private:
  void SetSpeed(float speed);
  static bool IsBusy();

  static inline std::string nextScene;
  static inline bool loading = false;
  static inline std::shared_ptr<SceneLoad> loadingOperation;
  State state = State::AnimatingIn;
};

}  // namespace QXCommon
