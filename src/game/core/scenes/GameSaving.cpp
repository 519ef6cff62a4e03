#include <exception>

#include "engine/data/Log.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/save/DiskWatch.h"
#include "game/core/scenes/save/SaveDataManager.h"

// When the global manager saves, and how it shares the save file with the sibling games that may run at the
// same time. Only the one in front plays; the others have saved when they went to the back.
namespace QX::Vesk::Core {
namespace {

/// Whatever goes wrong with a save, play goes on.
void Save(LocalSceneManager& place) {
  try {
    place.SaveSceneData();
  } catch (const std::exception& e) {
    Log::Error(std::string("LinkerGameGlobalManager: the place couldn't be saved: ") + e.what());
  }
}

/// This one may have written last all the same, from behind: then it took over what the place that it shows lacks.
bool HasSiblingPlayed() { return SaveDataManager::IsDataModifiedOutside() || SaveDataManager::IsBehind(); }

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
  // A load has saved the old place only when all is white. Until then the game may end.
  if (VeskLoader::IsLoading() && isReloadingSaveData) return;
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataStartState);
  Save(*place);
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataEndState);
}

void LinkerGameGlobalManager::OnFocus(bool focused) {
  hasFocus = focused;
  if (isLoadingFramework) return;
  // While it still looks whether a sibling has saved, there is nothing new to save.
  if (focused && !resuming.Running()) resuming = StartRoutine(Resume());
  else if (!focused && !resuming.Running()) TrySaveGameState();
}

void LinkerGameGlobalManager::OnQuit() {
  const DiskWatch watch;
  ResetItemsLog();
  // Closed from behind, where the click on the close button brings it to the front for a moment: all is saved, and a
  // sibling may have played on since.
  if ((!hasFocus || resuming.Running()) && SaveDataManager::IsDataModifiedOutside()) return;
  TrySaveGameState();
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataEndState);
}

Routine LinkerGameGlobalManager::Resume() {
  // Where a sibling has played, the place is about to change. Else the press that brings the window back takes things.
  const bool changes = HasSiblingPlayed();
  if (changes) ToggleInput(false);
  co_await RealSeconds(0.1f);
  if (changes && !parentLockShown) ToggleInput(true);
  // A running load would not hear of another place.
  co_await Until([] { return !VeskLoader::IsLoading(); });

  int target = 0;
  if (HasUsedPortal(target)) {
    ToggleInput(false);
    co_await WaitForSibling();
    ToggleInput(true);
    ResetItemsLog();
    isReloadingSaveData = true;
    LoadScene(target, true);
    co_return;
  }
  if (!HasSiblingPlayed()) co_return;
  const bool isTitle = VeskLoader::CurrentSceneName == VeskLoader::sceneStart;
  const bool mustWait = !isTitle && !SaveDataManager::IsFinishSaveData();
  if (mustWait) {
    isReloadingSaveData = true;
    VeskLoader::PauseLoadWhiteScene();  // the loading screen covers the wait
    VeskLoader::ReloadCurrentScene(false);
    co_await WaitForSibling();
    // Any other call to the loader lets it go on early. What it shows then is old, and must be read anew.
    if (!isReloadingSaveData) co_await Until([] { return !VeskLoader::IsLoading(); });
    VeskLoader::ResumeLoadWhiteScene();
  }
  ResetItemsLog();
  ReloadCurrentScene();
}

Routine LinkerGameGlobalManager::WaitForSibling() {
  for (int tenths = 0; tenths <= 50; ++tenths) {
    if (!SaveDataManager::IsDataModifiedOutside() || SaveDataManager::IsFinishSaveData()) co_return;
    co_await RealSeconds(0.1f);
  }
  Log::Warning("LinkerGameGlobalManager: another game began to save and never finished");
}

/// From here on the save counts as this game's, until a sibling writes again.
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
