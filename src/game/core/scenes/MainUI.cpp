#include "game/core/scenes/MainUI.h"

#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "game/core/scenes/MainUIButton.h"
#include "game/core/scenes/VeskAnalyticsHelper.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskLocalizationHelper.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/ids/SceneNames.h"
#include "game/core/scenes/portals/ScenePortal.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/title/SaveNotice.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

/// True for scenes outside of play, such as the title. They have no back button.
bool IsOuterScene(const std::string& name) {
  return name == "CheckWritePermissionAndroidScene" || name == VeskLoader::sceneStart || name == "QXStarter";
}

void Toggle(MainUIButton* button, bool on) {
  if (!button) return;
  button->Toggle(on);
  button->Reset();
}

void Tell(const std::string& message) {
  QXGenericPopupManager::ShowPopup(QXGenericPopupConfiguration(message, VeskLocalizationHelper::LocalizedOk(), HeaderIcons::Brollo_Wave, "", true, false));
}

void StartAllOver() {
  if (!SaveDataManager::DeleteSaveData()) return Tell(SaveNotice::Text());
  VeskPlayerPrefsHelper::Instance().SaveFirstRunEver(true);
  // Writes a new save, so that other open games of the family notice the change. Otherwise, they would write the old state back.
  SaveDataManager::SaveData(SaveDataManager::LoadData(true));
  Tell(VeskLocalizationHelper::GetLocalizedMessage("Everything is deleted. All the games begin anew."));
}

}  // namespace

void MainUI::Describe(Description& d) {
  Component::Describe(d);
  d("backButton", backButton)("homeButton", homeButton)("resetButton", resetButton)("sharedOstrelButton", sharedOstrelButton);
}

MainUI& MainUI::Instance() {
  if (instance) return *instance;
  if (const auto overlay = ResourceManager::GetObject(prefabPath)) Copy(*overlay);
  // If the template is missing, the child can still play without the buttons.
  if (!instance) SceneObject::Create("MainUI")->Add<MainUI>();
  instance->Initialize();
  return *instance;
}

void MainUI::Awake() {
  if (instance) {
    Log::Info("Duplicate MainUI, destroying this one.");
    return Destroy(&Owner());
  }
  instance = this;
  Owner().KeepAcrossScenes();
}

void MainUI::Initialize() {
  backButtonSceneName = ItemTypeHelper::GetSceneName(VeskGameName::MainSceneID());
  InitializeButtons();
}

void MainUI::InitializeButtons() {
  const auto initialize = [this](MainUIButton* button, void (MainUI::*action)()) {
    if (!button) return;
    button->Initialize();
    button->OnButtonConfirmed.AddOnce(this, action);
  };
  initialize(backButton, &MainUI::OnBackButtonConfirmed);
  initialize(homeButton, &MainUI::OnHomeButtonConfirmed);
  initialize(resetButton, &MainUI::OnResetButtonConfirmed);
  initialize(sharedOstrelButton, &MainUI::OnSharedOstrelButtonConfirmed);
}

void MainUI::UpdateButtons() {
  const std::string scene = LocationTypeHelper::GetCurrentSceneName();
  const bool isOuter = IsOuterScene(scene), isMain = scene == backButtonSceneName;
  Toggle(backButton, !isOuter && !isMain);
  Toggle(homeButton, isMain);
  Toggle(resetButton, isOuter);
  Toggle(sharedOstrelButton, !isOuter && scene != VeskLoader::sceneSharedOstrel);
}

void MainUI::Hide() {
  for (auto* button : {&backButton, &homeButton, &resetButton, &sharedOstrelButton}) if (*button) (*button)->Toggle(false);
}

void MainUI::OnBackButtonConfirmed() {
  const std::string scene = LocationTypeHelper::GetCurrentSceneName();
  // From the deep sea, the button leads back to the beach, where the child dived.
  if (scene == "DeepSea") VeskLoader::LoadSceneWithId(int(Games::Belvane) + int(BelvaneScenes::Beach));
  else if (scene == VeskLoader::sceneSharedOstrel) VeskLoader::LoadPreviousScene();
  else {
    // The main place then opens at the door to this place.
    ScenePortal::SwitchScenePortalID = LocationTypeHelper::GetCurrentLocationId();
    VeskLoader::LoadSceneWithId(VeskGameName::MainSceneID());
  }
  if (LocationTypeHelper::GetCurrentSceneName() == VeskLoader::sceneSharedOstrel) VeskAnalyticsHelper::LogSharedMapExit();
}

void MainUI::OnHomeButtonConfirmed() { VeskLoader::LoadStartScene(); }

/// Deletes the save of all games once a grown-up has confirmed it. Small children may easily press the button twice by accident.
void MainUI::OnResetButtonConfirmed() {
  QXGenericPopupConfiguration question(
      VeskLocalizationHelper::GetLocalizedMessage("Start all over? Everything that was moved, dressed up or found will be lost, in all the games."),
      VeskLocalizationHelper::GetLocalizedMessage("Delete everything"), VeskLocalizationHelper::LocalizedCancel(),
      HeaderIcons::Brollo_PointAt, "", true, false);
  question.IsLeftPreferred = true;
  QXGenericPopupManager::ShowPopup(question, [](bool yes) {
    if (yes) QXParentsLockManager::Show([](bool passed) { if (passed) StartAllOver(); });
  });
}

void MainUI::OnSharedOstrelButtonConfirmed() { VeskLoader::LoadSharedOstrel(); }

}  // namespace QX::Vesk::Core
