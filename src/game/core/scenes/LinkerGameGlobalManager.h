#pragma once
#include <string>

#include "engine/objects/Component.h"
#include "game/core/scenes/PlatformType.h"

namespace QX::Vesk::Core {

enum class Games;
enum class VeskSeason;
class VeskQXFrameworkInitializer;

/// Lives as long as the program. It leads from the boot scene to the title or to where a sibling game sent
/// the child, saves when the program goes to the background, and takes over what a sibling game has saved
/// when it comes back. What holds for the whole run and is asked everywhere is static here.
class LinkerGameGlobalManager : public Component {
  NAMED(LinkerGameGlobalManager, Component, "QX.Vesk.Core.LinkerGameGlobalManager")
 public:
  static constexpr const char* QXSTARTER_SCENE_NAME = "QXStarter";

  // The state of the run.
  static PlatformType TargetPlatform;
  static VeskSeason CurrentSeason;
  static int CurrentSeasonVersion;
  static bool ShowAtlantisAndDesert;
  static int ShowAtlantisAndDesertVersion;
  static bool IsFirstWeChatPopUp;

  static Games GameName();
  static int MainSceneId();
  static int GameIndex();  ///< 1 for Ostrel to 4 for Lurra, as sibling games know each other
  static void DetectTargetPlatform();
  static void UpdateBelvaneAtlantisAndDesertState() { ShowAtlantisAndDesert = true; }
  static void UpdateSeasonState() {}  ///< it is always the normal season
  static void ResetItemsLog();

  /// Made at first use.
  static LinkerGameGlobalManager& Instance();

  VeskQXFrameworkInitializer& FrameworkInitializer();
  void Initialize();
  /// 0 is this edition's main place.
  void LoadScene(int targetSceneID, bool reloadData);
  void LoadTargetScene(int targetSceneID);
  void CheckUpdate();  ///< once a run
  void ToggleInput(bool enable);
  /// The loader is about to leave the old place: saves it and takes back its items.
  void HandleSwitchingScene(const std::string& oldScene, const std::string& newScene);
  void TrySaveGameState();
  /// Takes over what a sibling game has saved.
  void ReloadCurrentScene();
  /// Whether a sibling game sent the child here, and where to. Asking forgets it.
  bool HasUsedPortal(int& targetSceneID);
  void LoadQXStarter();

  void OnFocus(bool focused) override;
  void OnQuit() override;
  static void ResetStatics();

 private:
  Routine Boot();
  Routine LoadNextScene();
  Routine Resume();
  /// Until the sibling that writes the save has finished, or for 5 seconds.
  Routine WaitForSibling();
  void ReadSharedSave();
  void OnLoadingAnimationOutComplete();
  void OnUpdateMessageClosed(bool update);
  void TryOpenStore(bool passed);

  bool isLoadingFramework = false;
  bool isReloadingSaveData = false;  // the old place must not be saved over what was just read
  bool shouldCheckUpdate = true;
  bool parentLockShown = false;
  bool hasFocus = true;
  RoutineHandle resuming;
  Ref<VeskQXFrameworkInitializer> frameworkInitializer;

  static Ref<LinkerGameGlobalManager> instance;
};

}  // namespace QX::Vesk::Core
