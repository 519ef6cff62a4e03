#pragma once
#include <functional>
#include <string>

#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/BaseLoader.h"

namespace engine { class ClipPlayer; }

namespace QX::Vesk::Core {

/// Changes the scene. The static functions request a scene. The object is the loading screen: it turns white, saves the old place,
/// waits until the new one is built, and fades out. Meanwhile, touches and sounds are off, and other requests are ignored.
///
///     VeskLoader::LoadSceneWithId(10100);
class VeskLoader : public Component {
  DESCRIBED(VeskLoader, Component, "QX.Vesk.Core.VeskLoader")
 public:
  using OstrelLoaderHandler = Event<>;
  static constexpr const char* sceneStart = "start";
  static constexpr const char* sceneParentsPage = "CsParentsPageLandscape";
  static constexpr const char* sceneSharedOstrel = "SharedOstrel";

  static OstrelLoaderHandler OnLoadingAnimationInStart;
  static OstrelLoaderHandler OnLoadingAnimationInComplete;   ///< the old place is saved and about to be left
  static OstrelLoaderHandler OnLoadingAnimationOutComplete;  ///< never raised
  static OstrelLoaderHandler OnLoadProcessComplete;          ///< the new scene is loaded, but not yet set up
  static OstrelLoaderHandler OnLoaderCompleted;              ///< the loading screen has disappeared
  static Event<std::string> OnSceneSwitch;                   ///< raised with the new scene's name, before the old place is saved

  static std::string CurrentSceneName, PreviousSceneName;

  /// Opens a place of this edition, or the main place if there is no such place.
  static void LoadSceneWithId(int sceneId);
  static void LoadStartScene();
  static void LoadSharedOstrel();
  static void LoadPreviousScene();
  static void LoadParentsPageLandscape();
  /// Loads the open scene again. During a load, only works with `force`: the new scene is then loaded a second time, without being
  /// saved.
  static void ReloadCurrentScene(bool force);
  static bool IsLoading();

  /// Leaves this game. May first wait for a running load. Calls `then` once the screen is white and the open place is saved.
  static void Leave(std::function<void()> then);
  static bool IsLeaving() { return bool(leaving); }
  /// Called when a game begins because the child has left another one. Keeps the old game's loading screen until a place or the
  /// framework's start screen is ready.
  static void ShowAgain();

  /// True if the last request was to load the open scene again.
  static bool IsReload() { return isReload; }

  static void Pause();   ///< keeps the loading screen from fading out
  static void Resume();
  /// Keeps the screen white and the old place open until ResumeLoadWhiteScene() or a request for another scene.
  static void PauseLoadWhiteScene();
  static void ResumeLoadWhiteScene();
  static void SetSceneName(std::string name);

  Ref<SceneLoader::BaseLoader> baseLoader;
  Ref<PictureRenderer> loaderBackground;
  Ref<PictureRenderer> mainAnimation, secondryAnimation, thirdAnimation;
  Ref<ClipPlayer> animation;

  void Awake() override;
  void OnDestroy() override;
  static void ResetStatics();

 private:
  static bool Request(const std::string& sceneName);
  static Routine AssureLoadingScreen(std::shared_ptr<SceneLoad> screen);
  void ShowAnimation();
  void Hide();
  void ShowUntilRequest();
  void GoOn(const std::string& sceneName);
  void FadeAway();
  void Vanish();
  void AnimateBackgroundIn();
  void AnimateBackgroundOut();
  void SetAnimationColor(const Color& color);
  void Fade(float from, float to, float delay, void (VeskLoader::*set)(float), void (VeskLoader::*then)());
  void SetBackgroundAlpha(float alpha);
  void SetAnimationAlpha(float alpha) { SetAnimationColor({1, 1, 1, alpha}); }
  void SetAlpha(float alpha);

  void OnBackgroundWhite();
  Routine PrepareSwitch();
  void StartLoading();
  void HandleOnSequenceComplete();
  void OnAnimateLoaderAnimationOutFinish();
  void LoadAgain();
  void OnSceneManagerInitialized();
  Routine FinishWhenResumed();
  void OnBackgroundGone();

  engine::Tween loaderTweener;
  bool loadAgain = false;  // the new scene is loaded a second time, as its save was broken
  bool waitsForRequest = false;   // another game was left: its loading screen is shown, and no scene was requested yet

  static Ref<VeskLoader> instance;
  static std::function<void()> leaving;
  static bool isPaused, canRealLoading, isReload;
  static int recorderID;
};

}  // namespace QX::Vesk::Core
