/*
 * Runs the map: Start sets up the camera first, then the portals, signs and icons below this
 * object. Taps on portals and icons all end in OnPortalTouch, which enters a place of this game,
 * opens another installed game or leads to the shop. `currentPortalState` blocks further taps from
 * the start of a zoom until Release or OnPause frees it. Signs for hidden monsters wait in
 * `newSigns` until the loader has finished.
 */
#include "game/core/scenes/map/SharedOstrel.h"

#include <algorithm>
#include <utility>

#include "QXBase/QXParentsLockManager.h"
#include "common/sound/SoundPlayer.h"
#include "engine/data/Log.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/RemoteSettingsHelper.h"
#include "game/core/scenes/VeskAnalyticsHelper.h"
#include "game/core/scenes/VeskApplicationLinkerHelper.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskRemoteConfig.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/map/ComingSoonSign.h"
#include "game/core/scenes/map/IconLinkToAppStoreDownload.h"
#include "game/core/scenes/map/NewIslandInShareMap.h"
#include "game/core/scenes/map/SharedOstrelCamera.h"
#include "game/core/scenes/map/SharedOstrelPortal.h"
#include "game/core/scenes/portals/ScenePortal.h"
#include "game/core/scenes/props/TreeAnimation.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/title/StartSceneLogoLocalizator.h"
#include "game/core/world/SecretAnimalSign.h"

namespace QX::Vesk::Core {
namespace {

bool IsInstalled(Games game) {
  return QXApplicationLinkerManager::HasApplicationInstalled(VeskApplicationLinkerHelper::GetAppURL(game));
}

// The running game counts as having a link without a lookup, so it never gets a "Coming soon"
// sign.
bool HasStoreLink(Games game) {
  std::string link;
  return game == LinkerGameGlobalManager::GameName() ||
         RemoteSettingsHelper::TryGetAppStoreLink(game, LinkerGameGlobalManager::TargetPlatform, link);
}

/// If the place's game is installed: true if the place exists. Otherwise: true if a tap can open the game's page in the shop.
bool CanVisit(int place) {
  const Games game = ItemTypeHelper::GetGame(place);
  if (IsInstalled(game)) return QXApplicationLinkerManager::HasPlace(place);
  return VeskRemoteConfig::IsLinkToStoreEnabled() && HasStoreLink(game);
}

}  // namespace

bool SharedOstrel::firstTimeOpen = true;
Ref<SoundPlayer> SharedOstrel::soundPlayr;

void SharedOstrel::Describe(Description& d) { Component::Describe(d); }

// Static members outlast a single map, so they need a reset of their own.
void SharedOstrel::ResetStatics() {
  firstTimeOpen = true;
  soundPlayr = nullptr;
}

void SharedOstrel::Start() {
  soundPlayr = Owner().GetBelow<SoundPlayer>();
  camera = Owner().GetBelow<SharedOstrelCamera>();
  // Without a camera the setup ends here. No portal or icon gets its callback, so their taps can't
  // start a zoom.
  if (!camera) return Log::Error(Path() + ": the map has no SharedOstrelCamera");
  camera->Initialize(LinkerGameGlobalManager::GameIndex());
  InitializePortals();
  InitializeComingSoonSigns();
  for (auto* title : Owner().GetAllBelow<StartSceneLogoLocalizator>()) title->Initialize();
  InitializeDownloadIcons();
  InitializeSecretAnimalSigns();
  if (auto* trees = Owner().GetBelow<TreeAnimation>()) trees->PlayIdleAnimation();
  MainUI::Instance().Show();
}

void SharedOstrel::InitializePortals() {
  for (auto* portal : Owner().GetAllBelow<SharedOstrelPortal>()) {
    if (CanVisit(portal->portalInfo.SceneID())) portal->Initialize([this](const PortalInfo& info) { OnPortalTouch(info); });
    else portal->Disable();
  }
}

void SharedOstrel::InitializeComingSoonSigns() {
  // The sign needs a missing store link and the download icon an existing one, so a game never
  // shows both.
  for (auto* sign : Owner().GetAllBelow<ComingSoonSign>())
    sign->ToggleEnable(!IsInstalled(sign->GameName()) && !HasStoreLink(sign->GameName()));
}

void SharedOstrel::InitializeDownloadIcons() {
  for (auto* icon : Owner().GetAllBelow<IconLinkToAppStoreDownload>()) {
    // The icon also depends on the platform. On others it stays hidden, even if there is a link.
    icon->ToggleEnable(!IsInstalled(icon->GameName()) && HasStoreLink(icon->GameName()) &&
                       LinkerGameGlobalManager::TargetPlatform == PlatformType::GOOGLE);
    icon->Init([this](const PortalInfo& info) { OnPortalTouch(info); });
  }
}

void SharedOstrel::InitializeSecretAnimalSigns() {
  const auto save = SaveDataManager::LoadData(false);
  const SceneObject* island = nullptr;
  float delay = 0;
  // Signs with the same parent must follow each other in this list. Three on one island get the
  // delays 0.01, 0.21 and 0.41, and the next island starts at 0.01 again. Signs without a monster
  // count too, so they leave gaps.
  for (auto* sign : Owner().GetAllBelow<SecretAnimalSign>(Inactive::Include)) {
    // The delay starts anew for each island, as only one is in view.
    if (std::exchange(island, sign->Owner().Parent()) != sign->Owner().Parent()) delay = 0.01f;
    const bool isThere = save->HidesMonster(sign->sceneId, SaveDataManager::WhoHidesIn(sign->sceneId));
    // On later visits the sign pulses at once. On the first visit even a sign with a monster is
    // hidden here, to appear later from `newSigns`.
    if (isThere && !firstTimeOpen) sign->Pulse();
    else sign->Disappear();
    if (isThere && firstTimeOpen) newSigns.push_back({sign, delay});
    delay += 0.2f;
  }
  // This comes after the loop, as each sign in it must see the same value.
  firstTimeOpen = false;
  if (VeskLoader::IsLoading()) VeskLoader::OnLoaderCompleted.AddOnce(this, &SharedOstrel::LetSignsAppear);
  else LetSignsAppear();
}

/// Shows the signs for places where monsters hide, one after another. If a new place pops up on the map, its sign appears after
/// that.
void SharedOstrel::LetSignsAppear() {
  VeskLoader::OnLoaderCompleted.Remove(this, &SharedOstrel::LetSignsAppear);
  // The list is emptied before the loop, so a second call has no signs left to show.
  for (auto& [sign, delay] : std::exchange(newSigns, {})) {
    if (!sign) continue;
    const auto* islands = sign->Owner().Parent()->Get<NewIslandInShareMap>();
    // The longer wait wins: with a delay of 0.21 and a place that needs another 1.5 seconds, the
    // sign appears after 1.5.
    sign->Appear(std::max(delay, islands ? islands->SecondsUntilThere(sign->sceneId) : 0));
  }
}

void SharedOstrel::OnPortalTouch(const PortalInfo& info) {
  // A second tap during the zoom would otherwise start another trip.
  if (currentPortalState == PortalStateEnum::ZoomIn || VeskLoader::IsLoading()) return;
  const Games game = ItemTypeHelper::GetGame(info.SceneID());
  // The running game is checked first, as its places are loaded here and not through a link to an
  // application.
  if (game == LinkerGameGlobalManager::GameName()) EnterPlace(info);
  else if (IsInstalled(game)) OpenOtherGame(info);
  else OpenStore(info);
}

void SharedOstrel::EnterPlace(const PortalInfo& info) {
  currentPortalState = PortalStateEnum::ZoomIn;
  ScenePortal::ClearUsePortalMark();  // the place doesn't open at a door, even if an earlier trip has left its mark
  MainUI::Instance().Hide();
  // The place is copied, as `info` is a reference and the callback runs only after the zoom.
  camera->ZoomIn(info.ZoomInPosition(), [place = info.SceneID()] {
    VeskAnalyticsHelper::LogTapGamePortal(ItemTypeHelper::GetSceneName(place), true);
    VeskLoader::LoadSceneWithId(place);
  });
}

void SharedOstrel::OpenOtherGame(const PortalInfo& info) {
  currentPortalState = PortalStateEnum::ZoomIn;
  MainUI::Instance().Hide();
  camera->ZoomIn(info.ZoomInPosition(), [this, place = info.SceneID()] {
    VeskAnalyticsHelper::LogTapGamePortal(ItemTypeHelper::GetSceneName(place), true);
    // If the other game can't be opened, nothing else would bring the map back, so Release undoes
    // the zoom.
    if (!QXApplicationLinkerManager::TryOpenApplication(VeskApplicationLinkerHelper::GetAppURL(place), place)) Release();
  });
}

void SharedOstrel::OpenStore(const PortalInfo& info) {
  VeskAnalyticsHelper::LogTapGamePortal(ItemTypeHelper::GetSceneName(info.SceneID()), false);
  // There is no zoom here, so the state stays free. The link is looked up only after the lock is
  // passed, and if there is none, nothing opens.
  QXParentsLockManager::Show([game = ItemTypeHelper::GetGame(info.SceneID())](bool passed) {
    std::string link;
    if (passed && RemoteSettingsHelper::TryGetAppStoreLink(game, LinkerGameGlobalManager::TargetPlatform, link))
      QXApplicationLinkerManager::TryOpenAppstore(link);
  });
}

void SharedOstrel::Release() {
  currentPortalState = PortalStateEnum::Free;
  // While a scene is loading, only the state is freed. The camera and the buttons stay as they
  // are, as the map is about to be left.
  if (VeskLoader::IsLoading()) return;
  camera->ToggleCameraFunction(true);
  camera->ResetZoomInState();
  MainUI::Instance().Show();
}

void SharedOstrel::OnPause(bool paused) {
  // The camera stops its zoom on a pause, so the state can't wait for the end of that zoom. The
  // view and the buttons return when the program resumes.
  if (paused) currentPortalState = PortalStateEnum::Free;
  else Release();
}

void SharedOstrel::PlaySound(const std::string& soundName, SceneObject* at) {
  // Without a sound player the call does nothing, so toys may call it at any time.
  if (soundPlayr) soundPlayr->Play(soundName, at);
}

}  // namespace QX::Vesk::Core
