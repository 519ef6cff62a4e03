/*
 * Takes requests for another scene, finds the scene's name, and starts the loading screen or hands
 * the name to one that is already waiting. The public functions share one pattern: they do not
 * start a second load while one is running, and they record names only after Request() has
 * accepted the scene. Static flags carry pauses, reloads and the wish to leave over to the loading
 * screen object, which may not exist yet when a request is made.
 */
#include "game/core/scenes/VeskLoader.h"

#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/TimeRecorder.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"

// This part of the loader handles requests for another scene. The loading screen is in LoadingScreen.cpp.
namespace QX::Vesk::Core {

using SceneLoader::BaseLoader;

VeskLoader::OstrelLoaderHandler VeskLoader::OnLoadingAnimationInStart, VeskLoader::OnLoadingAnimationInComplete,
    VeskLoader::OnLoadingAnimationOutComplete, VeskLoader::OnLoadProcessComplete, VeskLoader::OnLoaderCompleted;
Event<std::string> VeskLoader::OnSceneSwitch;
std::string VeskLoader::CurrentSceneName = sceneStart, VeskLoader::PreviousSceneName;
Ref<VeskLoader> VeskLoader::instance;
std::function<void()> VeskLoader::leaving;
bool VeskLoader::isPaused = false, VeskLoader::canRealLoading = true, VeskLoader::isReload = false;
int VeskLoader::recorderID = -1;

namespace {

/// Returns the scene name of a place of this edition. Empty for any other number.
std::string PlaceName(int sceneId) {
  // The place must belong to the running edition, have a known type, and have a scene that exists.
  if (ItemTypeHelper::GetGame(sceneId) != VeskGameName::GameName() || !ItemTypeHelper::GetSceneType(sceneId)) return "";
  const std::string name = ItemTypeHelper::GetSceneName(sceneId);
  return !name.empty() && Scenes::Exists(name) ? name : "";
}

// Tries the wanted place, then the main place, then the first place of this game whose scene
// exists. If all fail, the main place's name is returned unproved, or an empty text if its type is
// unknown; Request() checks the result again.
std::string PlaceOrMainPlace(int sceneId) {
  if (const std::string name = PlaceName(sceneId); !name.empty()) return name;
  Log::Warning("VeskLoader: there is no place " + std::to_string(sceneId) + " in this edition; going to its main place");
  const int main = VeskGameName::MainSceneID();
  if (const std::string name = PlaceName(main); !name.empty()) return name;
  if (const auto* places = ItemTypeHelper::GetSceneType(static_cast<int>(VeskGameName::GameName())))
    for (auto& place : places->members) if (Scenes::Exists(place.name)) return std::string(place.name);
  return ItemTypeHelper::GetSceneType(main) ? ItemTypeHelper::GetSceneName(main) : "";
}

}  // namespace

bool VeskLoader::Request(const std::string& sceneName) {
  if (!Scenes::Exists(sceneName)) {
    Log::Error("VeskLoader: there is no scene \"" + sceneName + "\" to go to");
    return false;
  }
  // Cleared for every accepted request. ReloadCurrentScene() sets it again from the result, after
  // this call.
  isReload = false;
  // A loading screen left over from another game is already visible, so it goes on with this scene
  // and no second one is loaded.
  if (instance && instance->waitsForRequest) return instance->GoOn(sceneName), true;
  LinkerGameGlobalManager::Instance().StartRoutine(AssureLoadingScreen(BaseLoader::LoadScene(sceneName)));
  return true;
}

/// Creates a plain loading screen if the usual one can't be loaded, as loading would never end without one.
Routine VeskLoader::AssureLoadingScreen(std::shared_ptr<SceneLoad> screen) {
  while (!screen->done) co_await NextFrame();
  // A loader has registered itself, so the usual screen is there.
  if (instance) co_return;
  Log::Error("VeskLoader: the loading screen can't be shown");
  auto* object = SceneObject::Create("Loader");
  // The object stays inactive until its parts and references are in place, so it is complete when
  // it is switched on.
  object->SetActive(false);
  auto* loader = object->Add<VeskLoader>();
  loader->baseLoader = object->Add<BaseLoader>();
  loader->loaderBackground = object->Add<PictureRenderer>();
  object->SetActive(true);
}

void VeskLoader::LoadSceneWithId(int sceneId) {
  // Set before the check for a running load: even a request that is then ignored ends the hold of
  // PauseLoadWhiteScene().
  canRealLoading = true;
  if (IsLoading()) return;
  const std::string name = PlaceOrMainPlace(sceneId);
  if (!Request(name)) return;
  recorderID = TimeRecorder::StartRecord("load " + name);
  SetSceneName(name);
}

void VeskLoader::LoadStartScene() {
  canRealLoading = true;
  if (!IsLoading() && Request(sceneStart)) SetSceneName(sceneStart);
}

void VeskLoader::LoadSharedOstrel() {
  canRealLoading = true;
  if (IsLoading() || !Request(sceneSharedOstrel)) return;
  // SetSceneName() moves this name to PreviousSceneName, so LoadPreviousScene() later returns to
  // the place that LocationTypeHelper reports.
  CurrentSceneName = LocationTypeHelper::GetCurrentSceneName();
  SetSceneName(sceneSharedOstrel);
}

void VeskLoader::LoadPreviousScene() {
  canRealLoading = true;
  if (IsLoading()) return;
  // Before the first change of place there is nothing to go back to, so the main place opens.
  if (PreviousSceneName.empty()) return LoadSceneWithId(VeskGameName::MainSceneID());
  if (!Request(PreviousSceneName)) return;
  recorderID = TimeRecorder::StartRecord("load " + PreviousSceneName);
  // This swaps the two names: after going from A to B, repeated calls lead to A, then to B again.
  SetSceneName(PreviousSceneName);
}

void VeskLoader::LoadParentsPageLandscape() {
  canRealLoading = true;
  // The names aren't updated, so the parents' page never counts as the current or previous scene.
  if (!IsLoading()) Request(sceneParentsPage);
}

void VeskLoader::ReloadCurrentScene(bool force) {
  if (!IsLoading()) isReload = Request(CurrentSceneName);
  else if (force && instance) instance->loadAgain = true;
}

void VeskLoader::Leave(std::function<void()> then) {
  canRealLoading = true;
  leaving = std::move(then);
  // During a load, only `leaving` is stored, and no second request is made.
  if (!IsLoading()) Request(BaseLoader::sceneEmpty);
}

bool VeskLoader::IsLoading() { return BaseLoader::IsLoading(); }

void VeskLoader::Pause() {
  canRealLoading = true;
  // Has no effect outside a load, so a pause can't be set in advance.
  if (IsLoading()) isPaused = true;
}
void VeskLoader::Resume() {
  canRealLoading = true;
  if (IsLoading()) isPaused = false;
}
// Unlike Pause(), this works at any time. But the Load functions, Leave(), Pause() and Resume()
// set the flag to true, so a hold must be set after them.
void VeskLoader::PauseLoadWhiteScene() { canRealLoading = false; }
void VeskLoader::ResumeLoadWhiteScene() { canRealLoading = true; }

void VeskLoader::SetSceneName(std::string name) {
  // From the initial state, going to A makes "start" the previous scene and A the current one.
  PreviousSceneName = std::exchange(CurrentSceneName, std::move(name));
}

void VeskLoader::ResetStatics() {
  for (auto* event : {&OnLoadingAnimationInStart, &OnLoadingAnimationInComplete, &OnLoadingAnimationOutComplete,
                      &OnLoadProcessComplete, &OnLoaderCompleted})
    event->Clear();
  OnSceneSwitch.Clear();
  CurrentSceneName = sceneStart;
  PreviousSceneName.clear();
  instance = nullptr;
  leaving = nullptr;
  isPaused = isReload = false;
  canRealLoading = true;
  recorderID = -1;
  BaseLoader::ResetStatics();
}

}  // namespace QX::Vesk::Core
