#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace engine { struct SceneLoad; }

namespace QXCommon {

/// Goes from one scene to another behind a curtain: Loader::LoadScene("Meadow").
///
/// The curtain is a scene of its own. Its root has this component and a ClipPlayer, whose default clip covers the
/// screen, calls OnAnimatedIn, uncovers it and calls OnAnimatedOut.
class Loader : public Component {
  DESCRIBED(Loader, Component, "QXCommon.Loader")
 public:
  enum class State { AnimatingIn, LoadingEmpty, LoadingScene, LoadingAtlases, LoadingAdditional, AnimatingOut };
  using EventHandler = Event<Loader*>;

  // In this order, once each.
  static inline EventHandler OnStartLoadSequence, OnLoadAnimationInComplete;
  static inline EventHandler OnLoadAdditionalScenes;  ///< the moment to load more beside the new scene
  static inline EventHandler OnLoadSequenceComplete, OnLoadAnimationOutComplete;
  static inline bool useASync = true;
  static inline std::string loadingSceneName = "loader";

  /// Ignored while another one is under way.
  static void LoadScene(const std::string& sceneName);
  static bool IsLoading() { return loading; }
  static const std::string& GetLoadingScene() { return nextScene; }  ///< also after the arrival
  static void ResetStatics();

  // From the clip.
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
