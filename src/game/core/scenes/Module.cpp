/*
 * Connects the classes of this folder to the engine. RegisterScenes() hands the component types to
 * the Registry, gives the remote settings their source and hooks up the cleanup. RemoteValue() and
 * Reset() are not called here: only their addresses are passed on, so they run when RemoteSettings
 * or the Loop calls them. Reset() works on the static state that the classes keep between scenes;
 * it undoes neither the registrations nor the link to the remote settings.
 */
#include "game/core/scenes/Module.h"

#include "QXBase/remote/RemoteSettings.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/CheckWritePermissionAndroid.h"
#include "game/core/scenes/EditionContent.h"
#include "game/core/scenes/LinkPopOut.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/MainUIButton.h"
#include "game/core/scenes/ObjectBase.h"
#include "game/core/scenes/ObjectSortable.h"
#include "game/core/scenes/ObjectSortingLink.h"
#include "game/core/scenes/ObjectTappable.h"
#include "game/core/scenes/QASpawnedItem.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/QuitGameConfirmWindow.h"
#include "game/core/scenes/RegularSaving.h"
#include "game/core/scenes/RemoteSettingsChangeItemVisual.h"
#include "game/core/scenes/RemoteSettingsChangeSceneDecoration.h"
#include "game/core/scenes/RemoteValues.h"
#include "game/core/scenes/SceneBuilder.h"
#include "game/core/scenes/TimeRecorder.h"
#include "game/core/scenes/UpdateMessages.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/VeskGlobalStart.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskLoaderAnimation.h"
#include "game/core/scenes/VeskLocalizationHelper.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/VeskQXFrameworkInitializer.h"
#include "game/core/scenes/VeskRemoteConfig.h"
#include "game/core/scenes/helpers/Module.h"
#include "game/core/scenes/map/ComingSoonSign.h"
#include "game/core/scenes/map/IconLinkToAppStoreDownload.h"
#include "game/core/scenes/map/MapTitle.h"
#include "game/core/scenes/map/MapToy.h"
#include "game/core/scenes/map/NewIslandInShareMap.h"
#include "game/core/scenes/map/PortraitSpot.h"
#include "game/core/scenes/map/SharedOstrel.h"
#include "game/core/scenes/map/SharedOstrelCamera.h"
#include "game/core/scenes/map/SharedOstrelPortal.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"
#include "game/core/scenes/portals/SceneDoorByTweener.h"
#include "game/core/scenes/props/Module.h"
#include "game/core/scenes/texts/AndroidPermissionLocalizedText.h"
#include "game/core/scenes/texts/LocalizedText.h"
#include "game/core/scenes/texts/VeskTextSnippet.h"
#include "game/core/scenes/title/SaveNotice.h"
#include "game/core/scenes/title/StartSceneAnimatorLogo.h"
#include "game/core/scenes/title/StartSceneAnimatorPlayButton.h"
#include "game/core/scenes/title/StartSceneCamera.h"
#include "game/core/scenes/title/StartSceneFlash.h"
#include "game/core/scenes/title/StartSceneLogoLocalizator.h"
#include "game/core/scenes/title/StartSceneManager.h"
#include "game/core/scenes/title/StartSceneOpeningAnimator.h"
#include "game/core/scenes/title/StartScenePlayButton.h"
#include "game/core/scenes/title/StartSceneSoundHelper.h"

namespace QX::Vesk::Core {
namespace {

// Looks up a remote setting and tells a missing key from one with a value. GetText() hands back
// its second argument if it has no text for the key, so a lone line break serves as the mark for
// "missing". A key with the text "3" gives "3", and an unknown key gives nullopt. A key whose text
// is empty still counts as set, but one whose text is exactly a line break would count as missing.
std::optional<std::string> RemoteValue(const std::string& key) {
  const std::string none = "\n", text = RemoteValues::GetText(key, none);
  return text == none ? std::nullopt : std::optional(text);
}

// Lets the static state go, class by class, so that nothing of the finished run is found by the
// next. A class that gains static state of this kind needs a line here.
void Reset() {
  VeskLoader::ResetStatics();
  LinkerGameGlobalManager::ResetStatics();
  QXApplicationLinkerManager::ResetStatics();
  LocalSceneManager::ResetStatics();
  // Forgets the old buttons, so that the next MainUI::Instance() creates new ones. If the old
  // instance were still set, MainUI::Awake() would take the new one for a duplicate and destroy
  // it.
  MainUI::ResetStatics();
  LinkPopOut::ResetStatics();
  SharedOstrel::ResetStatics();
  ScenePortal::ClearUsePortalMark();
  VeskRemoteConfig::DestroySingleton();
  RemoteValues::Unload();
  VeskLocalizationHelper::ResetStatics();
  StartSceneManager::ResetStatics();
  VeskGameSettings::ResetStatics();
  VeskPlayerPrefsHelper::ResetStatics();
  TimeRecorder::ResetStatics();
  VeskGameName::ResetStatics();
}

}  // namespace

void RegisterScenes() {
  // From here on, RemoteSettings can ask RemoteValue(), which reads RemoteValues at the time of
  // each call. Nothing is looked up during registration.
  RemoteSettings::source = &RemoteValue;
  // These lists hold component types. Plain helpers with static functions only, such as
  // ObjectSorter, are not components and don't belong here.
  Registry::Add<VeskGlobalStart, CheckWritePermissionAndroid, LinkerGameGlobalManager, VeskQXFrameworkInitializer, SceneLoader::BaseLoader, VeskLoader>();
  Registry::Add<VeskLoaderFrameAnimation, VeskLoaderMultipleAnimation, EditionContent, UpdateMessages>();
  Registry::Add<ObjectInitializer, SaveableObjectStatic, ObjectSortable>();
  Registry::Add<LocalSceneManager, RegularSaving, SceneBuilder, MainUI, RemoteSettingsChangeSceneDecoration>();
  Registry::Add<StartSceneManager, StartScenePlayButton, StartSceneSoundHelper, StartSceneLogoLocalizator, StartSceneFlash, SaveNotice>();
  Registry::Add<StartSceneCamera>();
  Registry::Add<StartSceneGlobalAnimator, StartSceneOpeningAnimator, StartSceneAnimatorLogo, StartSceneAnimatorPlayButton>();
  // ObjectBase is deprecated but still registered. Its Initialize() reports the objects that carry
  // it.
  Registry::Add<ObjectBase, ObjectTappable, ObjectSortingLink, QASpawnedItem>();
  Registry::Add<SceneDoorByAnimator, SceneDoorByTweener>();
  Registry::Add<SharedOstrel, SharedOstrelCamera, SharedOstrelPortal, ComingSoonSign, IconLinkToAppStoreDownload, NewIslandInShareMap, MapTitle, MapToy, PortraitSpot>();
  Registry::Add<MainUIButton, LinkPopOut, QuitGameConfirmWindow, RemoteSettingsChangeItemVisual>();
  Registry::Add<VeskTextSnippet, LocalizedText, QuitConfirmLocalization, AndroidPermissionLocalizedText>();
  // Props and helpers have registration functions of their own, so a new class from those folders
  // belongs there.
  RegisterProps();
  RegisterHelpers();
  Loop::HookReset(&Reset);
}

}  // namespace QX::Vesk::Core
