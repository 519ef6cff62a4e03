#pragma once
#include <functional>
#include <string>

#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/BaseLoader.h"

namespace engine { class ClipPlayer; }

namespace QX::Vesk::Core {

/// The way from place to place. The static calls ask for a trip; the rest is the loading screen, which fades
/// to white, has the old place saved, waits for the new one to be built and fades away. Input and sounds are
/// off meanwhile, and whoever asks for another trip is not heard.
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
  static OstrelLoaderHandler OnLoadingAnimationInComplete;   ///< the old place is saved and about to go
  static OstrelLoaderHandler OnLoadingAnimationOutComplete;  ///< never raised
  static OstrelLoaderHandler OnLoadProcessComplete;          ///< the new scene is there, not yet set up
  static OstrelLoaderHandler OnLoaderCompleted;              ///< all is done and to be seen
  static Event<std::string> OnSceneSwitch;                   ///< the name of the new scene

  static std::string CurrentSceneName, PreviousSceneName;

  /// A place that doesn't exist leads to this edition's main place.
  static void LoadSceneWithId(int sceneId);
  static void LoadStartScene();
  static void LoadSharedOstrel();
  static void LoadPreviousScene();
  static void LoadParentsPageLandscape();
  /// With `force` while a load runs: that load begins its second half anew, and nothing is saved.
  static void ReloadCurrentScene(bool force);
  static bool IsLoading();

  /// A trip out of this game: `then` comes when all is white and the old place is saved. It takes the place of another trip.
  static void Leave(std::function<void()> then);
  static bool IsLeaving() { return bool(leaving); }
  /// The loading screen as the game before has left it, for the first moments of this one: until a place is asked for and
  /// there, or the framework's start.
  static void ShowAgain();

  /// The scene is, or is about to be, the one before it anew.
  static bool IsReload() { return isReload; }

  static void Pause();   ///< holds a running load before it fades out
  static void Resume();
  static void PauseLoadWhiteScene();  ///< holds it while all is white, before the old place goes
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
  void StandIn();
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

  void WhenWhite();
  Routine PrepareSwitch();
  void StartLoading();
  void HandleOnSequenceComplete();
  void OnAnimateLoaderAnimationOutFinish();
  void LoadAgain();
  void OnSceneManagerInitialized();
  Routine FinishWhenResumed();
  void OnBackgroundGone();

  engine::Tween loaderTweener;
  bool loadAgain = false;  // the place can't be shown as it was built
  bool standsIn = false;   // in view since the game before; nothing is asked for yet

  static Ref<VeskLoader> instance;
  static std::function<void()> leaving;
  static bool isPaused, canRealLoading, isReload;
  static int recorderID;
};

}  // namespace QX::Vesk::Core
