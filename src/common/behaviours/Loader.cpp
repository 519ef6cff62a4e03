/*
 * Changes scenes in a chain of states, driven by the curtain's animation and by Update in turn.
 * LoadScene adds the curtain scene, and Start plays its clip. OnAnimatedIn halts the clip and
 * opens the empty scene; Update then opens the wanted scene, lets listeners add more, and resumes
 * the clip, until OnAnimatedOut destroys the curtain. The static `loading` turns away other
 * LoadScene calls meanwhile.
 */
#include "common/behaviours/Loader.h"

#include "common/behaviours/AnimationHelper.h"
#include "common/behaviours/EngineLoader.h"
#include "engine/data/Log.h"
#include "engine/drawing/Animation.h"

namespace QXCommon {
namespace {

constexpr const char* EmptyScene = "empty";

}  // namespace

void Loader::Describe(Description& d) {
  Component::Describe(d);
  d("OnAnimatedIn", &Loader::OnAnimatedIn)("OnAnimatedOut", &Loader::OnAnimatedOut);
}

void Loader::ResetStatics() {
  // The events are static and outlive every scene, so their listeners stay until they are cleared
  // here.
  for (auto* event : {&OnStartLoadSequence, &OnLoadAnimationInComplete, &OnLoadAdditionalScenes, &OnLoadSequenceComplete,
                      &OnLoadAnimationOutComplete})
    event->Clear();
  useASync = true;
  loadingSceneName = "loader";
  nextScene.clear();
  loading = false;
  loadingOperation = nullptr;
}

bool Loader::IsBusy() { return loadingOperation && !loadingOperation->done; }

void Loader::LoadScene(const std::string& sceneName) {
  if (loading) return;
  // If a scene were missing, loading would never end, and no other scene could be loaded.
  for (auto& needed : {sceneName, loadingSceneName})
    if (!Scenes::Exists(needed)) return Log::Error("Loader: there is no scene " + needed);
  nextScene = sceneName;
  loading = true;
  if (!useASync) EngineLoader::LoadLevelAdditive(loadingSceneName);
  else if (!IsBusy()) loadingOperation = EngineLoader::LoadLevelAdditiveAsync(loadingSceneName);
}

void Loader::SetSpeed(float speed) {
  if (auto* animation = Get<ClipPlayer>()) AnimationHelper::SetPlaySpeed(*animation, speed);
}

void Loader::Start() {
  Log::Info("Start loader");
  OnStartLoadSequence(this);
  // Opening the next scenes closes the curtain's own scene, which would otherwise take this object
  // with it halfway through.
  Owner().KeepAcrossScenes();
  state = State::AnimatingIn;
  auto* animation = Get<ClipPlayer>();
  if (!animation || !animation->Play()) return Log::Error(Path() + ": the loader has no clip to play");
  animation->Sample();
}

void Loader::OnAnimatedIn() {
  // Holds the clip at the moment when it covers the screen. Update sets the speed back to 1 once
  // the new scene is there.
  SetSpeed(0);
  state = State::LoadingEmpty;
  OnLoadAnimationInComplete(this);
  // The empty scene takes the place of the old ones first, so the old and the new scene aren't
  // open together.
  EngineLoader::LoadLevel(EmptyScene);
}

void Loader::Update() {
  const bool waits = state == State::LoadingEmpty || state == State::LoadingScene || state == State::LoadingAdditional;
  // The animated states wait for calls from the clip, the others for the background load. Each
  // Update advances by one state at most.
  if (!waits || IsBusy()) return;
  if (state == State::LoadingEmpty) {
    state = State::LoadingScene;
    if (useASync) loadingOperation = EngineLoader::LoadLevelAsync(nextScene);
    else EngineLoader::LoadLevel(nextScene);
  } else if (state == State::LoadingScene) {
    state = State::LoadingAdditional;
    // The curtain stays closed until a later Update, so listeners can act before the new scene is
    // seen.
    OnLoadAdditionalScenes(this);
  } else {
    state = State::AnimatingOut;
    SetSpeed(1);
    OnLoadSequenceComplete(this);
  }
}

void Loader::OnAnimatedOut() {
  // Cleared before the event, so that a listener can call LoadScene at once.
  loading = false;
  OnLoadAnimationOutComplete(this);
  Destroy(&Owner());
}

}  // namespace QXCommon
