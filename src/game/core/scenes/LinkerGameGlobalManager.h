#pragma once
#include <string>

#include "engine/objects/Component.h"
#include "game/core/scenes/PlatformType.h"

namespace QX::Vesk::Core {

enum class Games;
enum class VeskSeason;
class VeskQXFrameworkInitializer;

/// Exists as long as the game runs. Opens the title, or the place that another game of the family has sent the child to. Saves when
/// the game goes to the background, and loads what other games have saved when it comes back.
class LinkerGameGlobalManager : public Component {
  NAMED(LinkerGameGlobalManager, Component, "QX.Vesk.Core.LinkerGameGlobalManager")
 public:
  static constexpr const char* QXSTARTER_SCENE_NAME = "QXStarter";

  static PlatformType TargetPlatform;
  static VeskSeason CurrentSeason;
  static int CurrentSeasonVersion;
  static bool ShowAtlantisAndDesert;
  static int ShowAtlantisAndDesertVersion;
  static bool IsFirstWeChatPopUp;

  static Games GameName();
  static int MainSceneId();
  static int GameIndex();  ///< 1 for Ostrel, 2 for Quorra, 3 for Belvane, 4 for Lurra
  static void DetectTargetPlatform();
  static void UpdateBelvaneAtlantisAndDesertState() { ShowAtlantisAndDesert = true; }
  static void UpdateSeasonState() {}  ///< it is always the normal season
  static void ResetItemsLog();

  static LinkerGameGlobalManager& Instance();

  VeskQXFrameworkInitializer& FrameworkInitializer();
  void Initialize();
  /// Opens a place. 0 stands for this edition's main place. With `reloadData`, the save file is read first.
  void LoadScene(int targetSceneID, bool reloadData);
  void LoadTargetScene(int targetSceneID);
  void CheckUpdate();  ///< offers an update if there is one; only the first call does anything
  void ToggleInput(bool enable);
  /// Called when the loader is about to leave the old place. Saves that place, unless a newer save is being loaded, and returns its
  /// items to the pool.
  void HandleSwitchingScene(const std::string& oldScene, const std::string& newScene);
  void TrySaveGameState();
  /// Reads what another game has saved, and loads the open place again.
  void ReloadCurrentScene();
  /// True if another game has asked this one to open a place. Stores the place's id in `targetSceneID`, and deletes the request.
  bool HasUsedPortal(int& targetSceneID);
  void LoadQXStarter();

  void OnFocus(bool focused) override;
  void OnQuit() override;
  static void ResetStatics();

 private:
  Routine Boot();
  Routine LoadNextScene();
  Routine Resume();
  /// Waits until another game has finished writing the save, but at most 5 seconds.
  Routine WaitForOtherGameToSave();
  void ReadSharedSave();
  void OnLoadingAnimationOutComplete();
  void OnUpdateMessageClosed(bool update);
  void TryOpenStore(bool passed);

  bool isLoadingFramework = false;
  bool isReloadingSaveData = false;  // true while a newer save is loaded, which the old place must not overwrite
  bool shouldCheckUpdate = true;
  bool parentLockShown = false;
  bool hasFocus = true;
  RoutineHandle resuming;
  Ref<VeskQXFrameworkInitializer> frameworkInitializer;

  static Ref<LinkerGameGlobalManager> instance;
};

}  // namespace QX::Vesk::Core
