/*
 * Hides the change from one place to the next behind a white screen with an animation. Awake()
 * fades the white in, PrepareSwitch() stops tweens and touches and shows the animation, and
 * StartLoading() leaves the old place and begins the load. When the load is done, the animation
 * fades out, the new place is initialized behind the white, and then the white fades and touches
 * return. Each stage starts the next, mostly as the follow-up of Fade(). A screen made by
 * ShowAgain() is white from the beginning and waits for GoOn() or for the starter scene.
 */
#include <map>
#include <utility>

#include "QXBase/QXStarter.h"
#include "common/touch/QXInput.h"
#include "engine/data/Asset.h"
#include "engine/data/Log.h"
#include "engine/drawing/Animation.h"
#include "engine/objects/Description.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/Input.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/TimeRecorder.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskLoaderAnimation.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {
LoaderAnimationData lastAnimation;  // shown again if the child goes to another game, so that the screen stays the same
// True only while ShowAgain() loads the loader's scene. It tells Awake() which kind of screen to
// become.
bool isShownAgain = false;
constexpr float WhiteSeconds = 0.5f;  // seconds that the screen stays white before the new place begins to show through

/// Handles fingers that come down while the new place already shows through the white screen. Once touches are switched on, such a
/// finger is reported again from where it came down.
Routine RepeatEarlyTouches() {
  std::map<int, Vec2> early;
  // The same time as the delay in AnimateBackgroundOut(), so collecting begins when the white
  // starts to thin out.
  co_await Seconds(WhiteSeconds);
  for (; VeskLoader::IsLoading(); co_await NextFrame())
    for (const Touch& touch : Input::Touches())
      if (touch.phase == TouchPhase::Began) early[touch.finger] = touch.position;
  // If touches are still switched off after the loading, nothing is repeated.
  if (!QXInput::Instance().IsInputEnabled()) co_return;
  for (const Touch& touch : Input::Touches()) {
    // Fingers that came down earlier, or that are just being lifted, are left out.
    if (!early.contains(touch.finger) || touch.phase == TouchPhase::Ended || touch.phase == TouchPhase::Canceled) continue;
    // Begins at the old spot, so a drag takes hold of what the child touched. A finger that came
    // down at (100, 200) and is now at (140, 200) begins at the first and moves to the second.
    Input::Finger(touch.finger, TouchPhase::Began, early[touch.finger]);
    Input::Finger(touch.finger, TouchPhase::Moved, touch.position);
  }
}
}  // namespace

void VeskLoader::Describe(Description& d) {
  Component::Describe(d);
  d("baseLoader", baseLoader)("loaderBackground", loaderBackground)("mainAnimation", mainAnimation);
  d("secondryAnimation", secondryAnimation)("thirdAnimation", thirdAnimation)("animation", animation);
}

void VeskLoader::Awake() {
  if (!baseLoader || !loaderBackground) return;  // the scene is damaged; AssureLoadingScreen() creates a simple screen
  instance = this;
  isPaused = false;
  // Added before the early return, because a screen that waits for GoOn() later goes through the
  // same load.
  baseLoader->OnLoadSequenceComplete.Add(this, &VeskLoader::HandleOnSequenceComplete);
  if (isShownAgain) return ShowUntilRequest();
  lastAnimation = VeskLoaderAnimation::GetAnimationData();
  ShowAnimation();
  Hide();
  AnimateBackgroundIn();
  OnLoadingAnimationInStart();
  VeskGameSettings::ToggleSound(false);
}

void VeskLoader::OnDestroy() { loaderTweener.Kill(); }

void VeskLoader::ShowAgain() {
  // The flag is cleared right after the call, so this relies on Awake() running inside
  // Scenes::Load().
  isShownAgain = true;
  Scenes::Load(SceneLoader::BaseLoader::sceneLoader, true);
  isShownAgain = false;
}

void VeskLoader::ShowUntilRequest() {
  waitsForRequest = true;
  // The screen must outlast the scene that is loaded behind it. For this reason, Vanish() has to
  // destroy it explicitly.
  Owner().KeepAcrossScenes();
  ShowAnimation();
  SetAlpha(1);
  QXStarter::OnStarterLoaded.AddOnce(this, &VeskLoader::FadeAway);
}

void VeskLoader::GoOn(const std::string& sceneName) {
  SceneLoader::BaseLoader::Expect(sceneName);
  OnLoadingAnimationInStart();
  VeskGameSettings::ToggleSound(false);
  // Joins the normal course after the fade-in, as the screen is already white.
  OnBackgroundWhite();
}

void VeskLoader::FadeAway() {
  waitsForRequest = false;
  Fade(1, 0, 0, &VeskLoader::SetAlpha, &VeskLoader::Vanish);
}
void VeskLoader::Vanish() { Destroy(&Owner()); }

void VeskLoader::ShowAnimation() {
  const LoaderAnimationData& data = lastAnimation;
  auto show = [](PictureRenderer* renderer, const LoaderAnimationData::Frames& frames) {
    // A renderer without frames keeps the picture it has.
    if (!renderer || frames.empty()) return;
    renderer->picture = frames.front();
    if (auto* animator = renderer->Get<OstrelSVGAnimator>()) animator->SetFrames(frames);
  };
  show(mainAnimation, data.MainAnimation);
  show(secondryAnimation, data.SecondryAnimation);
  show(thirdAnimation, data.ThirdAnimation);
  if (!animation || !data.Clip) return;
  animation->AddClip(data.Clip, data.Clip->Name());
  animation->Play(data.Clip->Name());
}

void VeskLoader::Hide() {
  SetBackgroundAlpha(0);
  SetAnimationColor(loaderBackground->color);
}

void VeskLoader::SetBackgroundAlpha(float alpha) { loaderBackground->color.a = alpha; }
void VeskLoader::SetAlpha(float alpha) {
  SetBackgroundAlpha(alpha);
  SetAnimationAlpha(alpha);
}
void VeskLoader::SetAnimationColor(const Color& color) {
  for (auto* renderer : {&mainAnimation, &secondryAnimation, &thirdAnimation}) if (*renderer) (*renderer)->color = color;
}

// Sets `from` at once, even if there is a delay. For example, AnimateBackgroundOut() holds alpha 1
// for 0.5 seconds and reaches 0 after 1 second. Since all fades share loaderTweener, only one can
// run at a time, so the animation and the background can't be faded separately at once. `then` may
// be null.
void VeskLoader::Fade(float from, float to, float delay, void (VeskLoader::*set)(float), void (VeskLoader::*then)()) {
  loaderTweener.Kill();
  (this->*set)(from);
  loaderTweener = tween::Value([from] { return from; }, [=, this](float alpha) { (this->*set)(alpha); }, to, 0.5f)
                      .SetTarget(this)
                      .SetDelay(delay)
                      .OnComplete([=, this] { if (then) (this->*then)(); });
}

void VeskLoader::AnimateBackgroundIn() {
  loaderBackground->color = White;
  Fade(0, 1, 0, &VeskLoader::SetBackgroundAlpha, &VeskLoader::OnBackgroundWhite);
}
void VeskLoader::AnimateBackgroundOut() {
  // Runs on the global manager and not on this loader, because the routine still has work to do
  // after the loading has ended.
  LinkerGameGlobalManager::Instance().StartRoutine(RepeatEarlyTouches());
  Fade(1, 0, WhiteSeconds, &VeskLoader::SetBackgroundAlpha, &VeskLoader::OnBackgroundGone);
}

void VeskLoader::OnBackgroundWhite() { StartRoutine(PrepareSwitch()); }

Routine VeskLoader::PrepareSwitch() {
  // Tweens are brought to their end before they are removed, so the old place isn't saved in the
  // middle of a movement.
  tween::CompleteAll();
  tween::KillAll();
  VeskGameSettings::ToggleInput(false);
  MainUI::Instance().Hide();
  // A screen that was waiting already shows its animation, so one frame is enough. Taking the flag
  // also ends the waiting.
  if (std::exchange(waitsForRequest, false)) {
    co_await NextFrame();
  } else {
    InvokeExtensions::InvokeFrame(this, [this] { Fade(0, 1, 0, &VeskLoader::SetAnimationAlpha, nullptr); }, 1);
    co_await Until([] { return canRealLoading; });
    // As long as Fade() takes, so the animation has had time to appear.
    co_await Seconds(0.5f);
  }
  StartLoading();
}

void VeskLoader::StartLoading() {
  const std::string target = SceneLoader::BaseLoader::GetSceneName();
  OnSceneSwitch(target);
  // Must come before the load, as it saves the old place and returns its items to the pool.
  LinkerGameGlobalManager::Instance().HandleSwitchingScene(LocationTypeHelper::GetCurrentSceneName(), target);
  OnLoadingAnimationInComplete();
  // If something waits to leave, it runs in place of the load. It is taken out first, so it can't
  // run twice.
  if (leaving) return std::exchange(leaving, {})();
  loadAgain = false;
  baseLoader->StartLoading();
}

void VeskLoader::HandleOnSequenceComplete() {
  Fade(1, 0, 0, &VeskLoader::SetAnimationAlpha, &VeskLoader::OnAnimateLoaderAnimationOutFinish);
  OnLoadProcessComplete();
}

// Runs while the background is still fully white, so the child doesn't see the place being built.
void VeskLoader::OnAnimateLoaderAnimationOutFinish() {
  auto* place = LocalSceneManager::Find();
  if (place) {
    try {
      place->Initialize();
    } catch (const std::exception& e) {
      // The place is shown as far as it was set up, and isn't saved.
      Log::Error("VeskLoader: " + LocationTypeHelper::GetCurrentSceneName() + " couldn't be set up: " + e.what());
    }
  }
  // Tested after Initialize(), because a place with a broken save asks for a reload while it is
  // being set up.
  if (loadAgain) return LoadAgain();
  OnSceneManagerInitialized();
  Resources::Trim();
}

void VeskLoader::LoadAgain() {
  loadAgain = false;
  // Returns the items of the abandoned place and, by clearing its `initialized`, keeps it from
  // being saved.
  if (auto* place = LocalSceneManager::Find()) place->CleanDynamicItems();
  Fade(0, 1, 0, &VeskLoader::SetAnimationAlpha, nullptr);
  baseLoader->StartLoading();
}

void VeskLoader::OnSceneManagerInitialized() {
  TimeRecorder::StopRecord(recorderID);
  StartRoutine(FinishWhenResumed());
}

Routine VeskLoader::FinishWhenResumed() {
  // The screen stays white as long as the game is paused, so the place isn't revealed meanwhile.
  co_await Until([] { return !isPaused; });
  AnimateBackgroundOut();
}

void VeskLoader::OnBackgroundGone() {
  VeskGameSettings::ToggleInput(true);
  VeskGameSettings::ToggleSound(true);
  OnLoaderCompleted();
  baseLoader->CompleteLoading();
  // Handles a wish to leave that came after StartLoading() had tested for it. The new request
  // leads to StartLoading() once more.
  if (leaving) Request(SceneLoader::BaseLoader::sceneEmpty);
}

}  // namespace QX::Vesk::Core
