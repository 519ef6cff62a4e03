/*
 * Takes the game from its start to an open scene in a chain of routines, and runs the update
 * question as a chain of callbacks. Boot() prepares what places need, then LoadNextScene() goes to
 * the starter scene or, if another game has left a request, through the framework to the requested
 * place. When that place's loader has finished, CheckUpdate() switches touches off and may ask
 * about an update. Touches come back on each way out: no question, a refusal, or an answer to the
 * parents' check.
 */
#include "game/core/scenes/LinkerGameGlobalManager.h"

#include "QXBase/QXParentsLockManager.h"
#include "QXWeChat/QXWeChat.h"
#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/RemoteSettingsHelper.h"
#include "game/core/scenes/UpdateChecker.h"
#include "game/core/scenes/VeskAnalyticsHelper.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskQXFrameworkInitializer.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/world/QualityHelper.h"

// This part of the global manager starts the game, opens places that other games send the child to, and offers updates. Saving is
// in GameSaving.cpp.
namespace QX::Vesk::Core {

VeskQXFrameworkInitializer& LinkerGameGlobalManager::FrameworkInitializer() {
  // Added on first use and then kept, so later calls share one initializer.
  if (!frameworkInitializer) frameworkInitializer = Owner().Add<VeskQXFrameworkInitializer>();
  return *frameworkInitializer;
}

void LinkerGameGlobalManager::Initialize() { StartRoutine(Boot()); }

Routine LinkerGameGlobalManager::Boot() {
  QualityHelper::SelectQuality();
  // The pool and the platform come before LoadNextScene(), as a place uses the pool while it is
  // set up, and the shop link needs TargetPlatform.
  ItemDraggablePoolManager::Instance().Initialize();
  co_await NextFrame();
  DetectTargetPlatform();
  UpdateBelvaneAtlantisAndDesertState();
  co_await LoadNextScene();
}

Routine LinkerGameGlobalManager::LoadNextScene() {
  int target = 0;
  // Asking deletes the request, so the answer is kept in locals during the waits below and not
  // asked for again.
  const bool hasPortal = HasUsedPortal(target);
  // Set before the first wait and cleared in LoadTargetScene(), so it covers the whole start
  // through a portal.
  isLoadingFramework = hasPortal;
  co_await Seconds(0.5f);
  // Must come before ReadSharedSave(), as the other game may still be writing the save.
  co_await WaitForOtherGameToSave();
  ReadSharedSave();
  if (!hasPortal) {
    LoadQXStarter();
    co_return;
  }
  IsFirstWeChatPopUp = false;
  QXWeChat::Instance().AnimateOutWeChatPopup();
  // `target` is copied into the callback, because this routine may have ended by the time the
  // framework is loaded.
  FrameworkInitializer().LoadFramework([this, target] { LoadTargetScene(target); });
}

bool LinkerGameGlobalManager::HasUsedPortal(int& targetSceneID) {
  int source = 0;
  const bool used = QXApplicationLinkerManager::HasPortal(source, targetSceneID);
  // The request holds a small index, and ids in Games are compared after multiplying it: 2 becomes
  // 20000. An index without a matching game is only left out of the analytics; the place is still
  // opened.
  const int game = source * 10000;
  Log::Info("LInkerGameGlobalManager: portal game index is " + std::to_string(game));
  if (used && EnumOf(Games{}).Has(game)) {
    const std::string name = NameOf(static_cast<Games>(game));
    Log::Info("LInkerGameGlobalManager: portal game name is " + name);
    VeskAnalyticsHelper::LogOpenFromPortal(name);
  }
  return used;
}

void LinkerGameGlobalManager::LoadQXStarter() { Scenes::LoadSoon(QXSTARTER_SCENE_NAME); }

void LinkerGameGlobalManager::LoadScene(int targetSceneID, bool reloadData) {
  if (targetSceneID == 0) targetSceneID = MainSceneId();
  Log::Info("LinkerGameGlobalManager: load scene " + std::to_string(targetSceneID) + (reloadData ? ", reload save data." : ", ."));
  VeskGameSettings::Setup();
  // Must happen before the loader starts, because the new place is built from LoadData(false),
  // which doesn't ask for a fresh read.
  if (reloadData) SaveDataManager::LoadData(true);
  VeskLoader::LoadSceneWithId(targetSceneID);
}

void LinkerGameGlobalManager::LoadTargetScene(int targetSceneID) {
  isLoadingFramework = false;
  Log::Info("global start LoadTargetScene " + std::to_string(targetSceneID));
  LoadScene(targetSceneID, false);
  // Added for one use only, so later changes of place don't come back here.
  VeskLoader::OnLoaderCompleted.AddOnce(this, &LinkerGameGlobalManager::OnLoadingAnimationOutComplete);
}

void LinkerGameGlobalManager::OnLoadingAnimationOutComplete() {
  VeskLoader::OnLoaderCompleted.Remove(this, &LinkerGameGlobalManager::OnLoadingAnimationOutComplete);
  // Waits for the next step, as ToggleInput() does nothing until the loader has finished.
  CallLater(&LinkerGameGlobalManager::CheckUpdate, 0);
}

void LinkerGameGlobalManager::ToggleInput(bool enable) {
  if (!VeskLoader::IsLoading()) VeskGameSettings::ToggleInput(enable);
}

void LinkerGameGlobalManager::CheckUpdate() {
  if (!std::exchange(shouldCheckUpdate, false)) return;
  // The answer may come after this object is gone, so the callbacks hold a Ref and test it.
  Ref<LinkerGameGlobalManager> self(this);
  // Touches are switched off first, as the question may be answered before the call returns.
  ToggleInput(false);
  const bool asks = UpdateChecker::CheckForUpdate([self](bool update) { if (self) self->OnUpdateMessageClosed(update); });
  // Without a question no answer follows, so touches must be switched on here.
  if (!asks) ToggleInput(true);
}

void LinkerGameGlobalManager::OnUpdateMessageClosed(bool update) {
  if (!update) return ToggleInput(true);
  parentLockShown = true;
  Ref<LinkerGameGlobalManager> self(this);
  QXParentsLockManager::Show([self](bool passed) { if (self) self->TryOpenStore(passed); });
}

void LinkerGameGlobalManager::TryOpenStore(bool passed) {
  parentLockShown = false;
  // Comes before the test of `passed`, so a failed check doesn't leave the game without touches.
  ToggleInput(true);
  if (!passed) return;
  std::string link;
  const bool found = RemoteSettingsHelper::TryGetAppStoreLink(GameName(), TargetPlatform, link);
  Log::Info("LinkerGameGlobalManager: Trying to get remote store link for game " + NameOf(GameName()) + ", received : " + link);
  // If the remote settings have no link, the child simply stays in the game.
  if (found) QXApplicationLinkerManager::TryOpenAppstore(link);
}

}  // namespace QX::Vesk::Core
