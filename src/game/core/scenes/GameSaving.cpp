#include <exception>

#include "engine/data/Log.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/save/DiskWatch.h"
#include "game/core/scenes/save/SaveDataManager.h"

// These functions of LinkerGameGlobalManager decide when to save. Several editions may run at the same time, and share one save
// file. Each edition saves when its window loses the focus.
namespace QX::Vesk::Core {
namespace {

/// Saves the place. Errors are only logged, so that play goes on.
void Save(LocalSceneManager& place) {
  try {
    place.SaveSceneData();
  } catch (const std::exception& e) {
    Log::Error(std::string("LinkerGameGlobalManager: the place couldn't be saved: ") + e.what());
  }
}

/// True if another game has saved changes that the open place doesn't show yet. IsDataModifiedOutside() misses them if this game
/// has saved since then.
bool HasOtherGameSaved() { return SaveDataManager::IsDataModifiedOutside() || SaveDataManager::IsMemoryBehind(); }

}  // namespace

void LinkerGameGlobalManager::HandleSwitchingScene(const std::string&, const std::string&) {
  if (std::exchange(isReloadingSaveData, false)) {
    if (auto* place = LocalSceneManager::Find()) place->CleanDynamicItems();
    return;
  }
  auto* place = LocalSceneManager::Find();
  if (!place) return SaveDataManager::CatchUp();
  Save(*place);
  place->CleanDynamicItems();
}

void LinkerGameGlobalManager::TrySaveGameState() {
  auto* place = LocalSceneManager::Find();
  if (!place || place->SandBoxMode() || !place->CanSave()) return;
  // Doesn't overwrite another game's newer save while that is loaded. During other loads, the place is saved here, as the game may
  // end before the loader has saved it.
  if (VeskLoader::IsLoading() && isReloadingSaveData) return;
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataStartState);
  Save(*place);
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataEndState);
}

void LinkerGameGlobalManager::OnFocus(bool focused) {
  hasFocus = focused;
  if (isLoadingFramework) return;
  // If Resume() is still running when the focus is lost, there is nothing new to save.
  if (focused && !resuming.Running()) resuming = StartRoutine(Resume());
  else if (!focused && !resuming.Running()) TrySaveGameState();
}

void LinkerGameGlobalManager::OnQuit() {
  const DiskWatch watch;
  ResetItemsLog();
  // Doesn't overwrite what another game has saved since this one lost the focus. While Resume() runs, the game has only just got the
  // focus back.
  if ((!hasFocus || resuming.Running()) && SaveDataManager::IsDataModifiedOutside()) return;
  TrySaveGameState();
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataEndState);
}

Routine LinkerGameGlobalManager::Resume() {
  // Switches touches off only if another game has saved, as the place will be loaded again. Usually, the click that activates the
  // window may already pick up a thing.
  const bool changes = HasOtherGameSaved();
  if (changes) ToggleInput(false);
  co_await RealSeconds(0.1f);
  if (changes && !parentLockShown) ToggleInput(true);
  // The loader ignores requests while it is loading.
  co_await Until([] { return !VeskLoader::IsLoading(); });

  int target = 0;
  if (HasUsedPortal(target)) {
    ToggleInput(false);
    co_await WaitForOtherGameToSave();
    ToggleInput(true);
    ResetItemsLog();
    isReloadingSaveData = true;
    LoadScene(target, true);
    co_return;
  }
  if (!HasOtherGameSaved()) co_return;
  const bool isTitle = VeskLoader::CurrentSceneName == VeskLoader::sceneStart;
  const bool mustWait = !isTitle && !SaveDataManager::IsFinishSaveData();
  if (mustWait) {
    isReloadingSaveData = true;
    VeskLoader::PauseLoadWhiteScene();  // keeps the screen white until the other game has saved
    VeskLoader::ReloadCurrentScene(false);
    co_await WaitForOtherGameToSave();
    // If the flag is false, another request to the loader has ended the pause early. The paused load must then finish before the
    // place is loaded again below.
    if (!isReloadingSaveData) co_await Until([] { return !VeskLoader::IsLoading(); });
    VeskLoader::ResumeLoadWhiteScene();
  }
  ResetItemsLog();
  ReloadCurrentScene();
}

Routine LinkerGameGlobalManager::WaitForOtherGameToSave() {
  for (int tenths = 0; tenths <= 50; ++tenths) {
    if (!SaveDataManager::IsDataModifiedOutside() || SaveDataManager::IsFinishSaveData()) co_return;
    co_await RealSeconds(0.1f);
  }
  Log::Warning("LinkerGameGlobalManager: another game began to save and never finished");
}

/// Reads the save file. IsDataModifiedOutside() is then false until another game saves.
void LinkerGameGlobalManager::ReadSharedSave() {
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataStartState);
  SaveDataManager::LoadData(true);
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataEndState);
}

void LinkerGameGlobalManager::ReloadCurrentScene() {
  ReadSharedSave();
  isReloadingSaveData = true;
  if (VeskLoader::CurrentSceneName == VeskLoader::sceneStart) return;
  Log::Info("LinkerGameGlobalManager: Data modified from other game, reloading scene.");
  if (VeskLoader::CurrentSceneName == VeskLoader::sceneSharedOstrel) VeskLoader::LoadSceneWithId(MainSceneId());
  else VeskLoader::ReloadCurrentScene(false);
}

}  // namespace QX::Vesk::Core
