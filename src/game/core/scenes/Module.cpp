#include "game/core/scenes/Module.h"

#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/EditionContent.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/ObjectSortable.h"
#include "game/core/scenes/RemoteSettingsChangeSceneDecoration.h"
#include "game/core/scenes/SceneBuilder.h"
#include "game/core/scenes/TimeRecorder.h"
#include "game/core/scenes/UpdateMessages.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/VeskGlobalStart.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskLoaderAnimation.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/VeskQXFrameworkInitializer.h"
#include "game/core/scenes/title/StartSceneAnimatorLogo.h"
#include "game/core/scenes/title/StartSceneAnimatorPlayButton.h"
#include "game/core/scenes/title/StartSceneFlash.h"
#include "game/core/scenes/title/StartSceneLogoLocalizator.h"
#include "game/core/scenes/title/StartSceneManager.h"
#include "game/core/scenes/title/StartSceneOpeningAnimator.h"
#include "game/core/scenes/title/StartScenePlayButton.h"
#include "game/core/scenes/title/StartSceneSoundHelper.h"

namespace QX::Vesk::Core {
namespace {

void Reset() {
  VeskLoader::ResetStatics();
  LinkerGameGlobalManager::ResetStatics();
  LocalSceneManager::ResetStatics();
  MainUI::ResetStatics();
  StartSceneManager::ResetStatics();
  VeskGameSettings::ResetStatics();
  VeskPlayerPrefsHelper::ResetStatics();
  TimeRecorder::ResetStatics();
  VeskGameName::ResetStatics();
}

}  // namespace

void RegisterScenes() {
  Registry::Add<VeskGlobalStart, LinkerGameGlobalManager, VeskQXFrameworkInitializer, SceneLoader::BaseLoader, VeskLoader>();
  Registry::Add<VeskLoaderFrameAnimation, VeskLoaderMultipleAnimation, EditionContent, UpdateMessages>();
  Registry::Add<ObjectInitializer, SaveableObjectStatic, ObjectSortable>();
  Registry::Add<LocalSceneManager, SceneBuilder, MainUI, RemoteSettingsChangeSceneDecoration>();
  Registry::Add<StartSceneManager, StartScenePlayButton, StartSceneSoundHelper, StartSceneLogoLocalizator, StartSceneFlash>();
  Registry::Add<StartSceneGlobalAnimator, StartSceneOpeningAnimator, StartSceneAnimatorLogo, StartSceneAnimatorPlayButton>();
  Loop::HookReset(&Reset);
}

}  // namespace QX::Vesk::Core
