/*
 * Builds the open place from the save and keeps lists of its items: those in use, those without a
 * parent, and those used up. Initialize() empties the lists, prepares the parts and helpers,
 * builds the saved state and only then sets `initialized`, which CanSave() requires. Items report
 * changes through the Notify methods, which keep the lists free of duplicates. If building fails
 * in a shop installation, the place is reset in the save and loaded again; if that keeps failing,
 * it is shown as designed and not saved.
 */
#include "game/core/scenes/LocalSceneManager.h"

#include <algorithm>
#include <exception>

#include "common/drag/QXPlane.h"
#include "common/sound/SoundPlayer.h"
#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/Platform.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableFrontPlan.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/Belongings.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/RegularSaving.h"
#include "game/core/scenes/SceneBuilder.h"
#include "game/core/scenes/VeskAnalyticsHelper.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/DayNightController.h"
#include "game/core/world/IMusicPlayer.h"
#include "game/core/world/OpeningView.h"
#include "game/core/world/ResourceManager.h"

// This part sets up the place and keeps track of its items. Saving is in PlaceSaving.cpp.
namespace QX::Vesk::Core {
namespace {

Ref<LocalSceneManager> instance;

/// Counts how often in a row a place couldn't be built from its save. After the second time, it is shown as it was designed.
struct Recovery {
  // Kept outside the manager, because the count must survive the reload that replaces it. It
  // belongs to this one place; a failure in another place starts from 0.
  std::string place;
  int failures = 0;
} recovery;

}  // namespace

void LocalSceneManager::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("sandboxMode", sandboxMode)("dontLoadData", dontLoadData)("logEnterEvent", logEnterEvent)("dragPlane", dragPlane);
  d("animalDock", animalDock)("frontPlan", frontPlan)("sceneBuilder", sceneBuilder)("cameraController", cameraController);
  d("dayNightController", dayNightController)("soundPlayer", soundPlayer);
}

LocalSceneManager* LocalSceneManager::Find() {
  // Searches again once the remembered place is gone. The result is null if the scene has no
  // manager.
  if (!instance) instance = Scenes::FindAny<LocalSceneManager>();
  return instance;
}

void LocalSceneManager::Show(Vec2 spot) {
  auto* place = Find();
  if (place && place->Initialized() && place->CameraController()) place->CameraController()->Show(spot);
}

bool IsPlaceOpening() {
  const auto* place = LocalSceneManager::Find();
  // False if there is no place at all. True again after CleanDynamicItems(), which clears
  // `initialized`.
  return place && !place->Initialized();
}

LocalSceneManager* LocalSceneManager::Instance() {
  // Differs from Find() only in the log entry, so callers must still expect null.
  auto* found = Find();
  if (!found) Log::Error("No LocalSceneManager found in scene!");
  return found;
}

void LocalSceneManager::ResetStatics() {
  instance = nullptr;
  recovery = {};
}

void LocalSceneManager::Start() {
  // Meant for a place that is opened without the loader. During a load, VeskLoader calls
  // Initialize() itself once its animation has faded, and starting here would build the place too
  // early.
  if (!initialized && !curruptedScene && !VeskLoader::IsLoading()) Initialize();
}

void LocalSceneManager::OnDestroy() {
  OnSceneInitialized.Clear();
  OnScenePreparingSave.Clear();
}

void LocalSceneManager::Initialize() {
  instance = this;
  activeItems.clear();
  orphanItems.clear();
  usedUp.clear();
  portalData.clear();
  // The cast to a reference throws std::bad_cast for a part that isn't an IInitializeable, so
  // PartsBelow() must return only such parts.
  for (auto& part : Belongings::PartsBelow(*this)) dynamic_cast<IInitializeable&>(*part).Initialize();
  if (cameraController) cameraController->Initialize();
  if (animalDock) animalDock->Initialize();
  if (frontPlan) frontPlan->Initialize();
  if (soundPlayer) soundPlayer->Initialize();
  MainUI::Instance().UpdateButtons();
  LinkerGameGlobalManager::Instance();  // creates the manager if the place was opened without the boot scene
  InstantiateMusicPlayer();

  SaveableObjectStatic::Initialize();
  SortOwnedAreas();
  // Comes after the camera and the front plan are set up, because NotifyItemActivated() hands both
  // to the items.
  if (!dontLoadData) LoadLocalSaveData();
  else if (dayNightController) dayNightController->SetTimeState(dayNightController->GetTimeState());
  ShowSomebody(*this);
  if (logEnterEvent) VeskAnalyticsHelper::LogEnterArea(LocationTypeHelper::GetCurrentSceneName());
  ItemDraggablePoolManager::Instance().RefreshItemSoundList();
  OnSceneInitialized();
  // Set last, so a place that is half built, or whose setup threw an exception, fails CanSave()
  // and can't overwrite the save. Listeners of OnSceneInitialized still find it false.
  initialized = true;
  // GetOrAdd keeps it to one component if Initialize() runs again.
  if (!sandboxMode) Owner().GetOrAdd<RegularSaving>();
}

void LocalSceneManager::LoadLocalSaveData() {
  const std::string place = LocationTypeHelper::GetCurrentSceneName();
  if (!sceneBuilder) {
    Log::Error("LocalSceneManager : " + place + " has no SceneBuilder, so nothing of it is loaded or saved. Is its template damaged?");
    // Blocks saving, so that an empty place doesn't replace what the child has built.
    curruptedScene = true;
    return;
  }
  // Reached on the third try: the first two failures raise the count to 2. Clearing it lets a
  // later visit try the save again.
  if (recovery.place == place && recovery.failures > 1) {
    Log::Error("LocalSceneManager : " + place + " can't be built from any data, so it is shown as it was designed.");
    recovery = {};
    curruptedScene = true;
    return;
  }
  const auto build = [this] {
    sceneBuilder->Initialize();
    sceneBuilder->SetUpSceneFromDataBase(*SaveDataManager::LoadData(false));
  };
  // In other installations, an exception leaves this method and the save isn't reset. During a
  // load, VeskLoader catches and logs it.
  if (Platform::Current().InstallationKind() != Installation::Store) return build();
  try {
    build();
    // A success ends the row of failures, so only failures that follow each other count.
    recovery = {};
  } catch (const std::exception& e) {
    RecoverFromBrokenSave(e.what());
  }
}

void LocalSceneManager::RecoverFromBrokenSave(const std::string& error) {
  Log::Error("LocalSceneManager : Something went wrong when loading in user save data, resetting to default data. " + error);
  VeskAnalyticsHelper::LogUserExperiencedError("BrokenSceneBuilder", error);
  // Set before the reload, so the broken place isn't saved on the way out.
  curruptedScene = true;
  const std::string place = LocationTypeHelper::GetCurrentSceneName();
  if (recovery.place != place) recovery = {place, 0};
  ++recovery.failures;
  // Resets only this place in the save.
  SaveDataManager::LoadData(false)->ResetScene(LocationTypeHelper::GetCurrentLocationId(), *SaveDataManager::LoadDefaultData(false));
  // Must follow the reset, so that the next try builds from the default data of this place.
  VeskLoader::ReloadCurrentScene(true);
}

void InstantiateMusicPlayer() {
  // The resource must be named after the game, such as "OstrelMusicPlayer" for Ostrel.
  const std::string name = NameOf(LinkerGameGlobalManager::GameName()) + "MusicPlayer";
  if (auto* player = ResourceManager::GetObject<IMusicPlayer>(name)) player->Instantiate();
  else Log::Error("No MusicPlayer found inside Resources/" + name + " !");
}

bool LocalSceneManager::CanSave() const { return initialized && !curruptedScene && LocationTypeHelper::IsPlace(); }

void LocalSceneManager::CleanDynamicItems() {
  initialized = false;  // prevents saving, as the place is empty from now on
  // Goes through a copy, because a returned item may report to NotifyItemPooled(), which erases it
  // from activeItems.
  for (auto& item : std::vector(activeItems))
    if (auto* draggable = dynamic_cast<ItemDraggable*>(item.Get())) ItemDraggablePoolManager::Instance().ReturnItem(draggable);
}

void LocalSceneManager::CleanOrphanItems() {
  // Also a copy, for the same reason. An entry may have become empty while earlier items were
  // returned.
  for (auto& item : std::vector(orphanItems)) if (item) ItemDraggablePoolManager::Instance().ReturnItem(item);
}

void LocalSceneManager::NotifyItemActivated(ItemBase* item) {
  auto* draggable = dynamic_cast<ItemDraggable*>(item);
  if (draggable && draggable->IsBlot()) return;  // stains aren't part of the place and are never saved
  // An item may report more than once, but is listed and prepared only the first time.
  if (std::ranges::find(activeItems, item, &Ref<ItemBase>::Get) != activeItems.end()) return;
  activeItems.push_back(item);
  // Other kinds of items are listed too, but have no use for the drag settings below.
  if (!draggable) return;
  draggable->SetDragPlane(dragPlane);
  if (cameraController) draggable->SetDragCamera(cameraController->MainCamera);
  if (frontPlan) frontPlan->RegisterItemDraggable(draggable);
}

// Tries to send the item home if asked to and if it belongs to this place. If that works, neither
// it nor the things on it become orphans. Otherwise it is listed once, together with everything
// stacked on it.
void LocalSceneManager::NotifyOrphanItem(ItemDraggable* orphan, bool returnImmediately) {
  const bool isHere = orphan->OwnSaveData()->DefaultLocationId == LocationTypeHelper::GetCurrentLocationId();
  if (returnImmediately && isHere && sceneBuilder && sceneBuilder->ReturnOrphanToParent(*orphan, true)) return;
  if (std::ranges::find(orphanItems, orphan, &Ref<ItemDraggable>::Get) == orphanItems.end()) orphanItems.push_back(orphan);
  // Passes false, so things on top stay with their carrier and aren't sent home one by one.
  for (auto* onTop : ThingsOn(*orphan)) NotifyOrphanItem(onTop, false);
}

void LocalSceneManager::NotifyCancelledOrphanItem(ItemDraggable* orphan) {
  std::erase_if(orphanItems, [=](auto& item) { return item.Get() == orphan; });
  // Mirrors NotifyOrphanItem(): the things on top were listed with the item, so they must leave
  // the list with it.
  for (auto* onTop : ThingsOn(*orphan)) NotifyCancelledOrphanItem(onTop);
}

void LocalSceneManager::NotifyItemPooled(ItemDraggable* item) {
  std::erase_if(activeItems, [=](auto& active) { return active.Get() == item; });
  // Only an orphan counts as used up. Other items just leave the active list.
  if (std::ranges::find(orphanItems, item, &Ref<ItemDraggable>::Get) == orphanItems.end()) return;
  usedUp.push_back(item->GetSaveData());
  // There is no RegularSaving in sandbox mode or before the first setup has finished, hence the
  // test.
  if (auto* saving = Get<RegularSaving>()) saving->NoteUsedUp(usedUp.back());
  std::erase_if(orphanItems, [=](auto& orphan) { return orphan.Get() == item; });
}

void LocalSceneManager::NotifyAnimalTriggeredPortal(const PortalData& trip) {
  // Each animal has at most one trip in the list. If it triggers a second portal, the first trip
  // stays.
  const bool known = std::ranges::any_of(portalData, [&](auto& t) { return t.targetAnimal.Get() == trip.targetAnimal.Get(); });
  if (!known) portalData.push_back(trip);
}

}  // namespace QX::Vesk::Core
