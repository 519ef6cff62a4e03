/*
 * Takes the player, and friends if there are any, from one place to another and points the camera
 * at the matching portal there. SwitchScene either starts loading the target or has Land put the
 * friend down here. Before loading, the portal leaves a mark in the static SwitchScenePortalID,
 * which outlives the scene. In the new place, each portal with camera focus compares itself with
 * the mark once the scene is initialized, and the one that matches moves the camera and clears it.
 */
#include "game/core/scenes/portals/ScenePortal.h"

#include "game/core/items/ActionAreaDoorPortal.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/LooseItems.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/portals/PortalInfo.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {

void PortalInfo::Describe(Description& d) { d("sceneId", sceneId)("zoomInPoint", zoomInPoint); }

void ScenePortal::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("targetSceneID", targetSceneID)("sceneIDSuffix", sceneIDSuffix)("landPoint", landPoint);
  d("cameraFocusWhenUsePortal", cameraFocusWhenUsePortal);
}

void ScenePortal::Initialize() {
  SaveableObjectStatic::Initialize();
  auto* place = LocalSceneManager::Find();
  if (cameraFocusWhenUsePortal && place) place->OnSceneInitialized.AddOnce(this, &ScenePortal::CheckCameraInitPosition);
}

void ScenePortal::RefreshStaticID(bool force) { SaveableObjectStatic::RefreshStaticID(force); }

void ScenePortal::CheckCameraInitPosition() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &ScenePortal::CheckCameraInitPosition);
  // Example: a portal with suffix 2 is used in place 10100, so the mark is 10102. Here, the portal
  // with target 10100 and suffix 2 gives the same sum.
  if (GetSceneIDWithSuffix(targetSceneID) != SwitchScenePortalID) return;
  FocusCameraOnMe();
  ClearUsePortalMark();
}

void ScenePortal::FocusCameraOnMe() {
  auto* place = LocalSceneManager::Find();
  if (place && place->CameraController()) place->CameraController()->SetCameraPosition(Position().XY());
}

std::string ScenePortal::TryGetTargetSceneAreaID() {
  auto* place = LocalSceneManager::Find();
  // The portal's own helper takes precedence over the one of the place.
  SceneUidHelper* ids = uidHelper ? uidHelper.Get() : place ? place->uidHelper.Get() : nullptr;
  std::string id;
  // The key is built from the current place, not the target, because the door that is sought over
  // there leads back here.
  if (ids) ids->TryGetDoorAreaUID(GetSceneIDWithSuffix(LocationTypeHelper::GetCurrentLocationId()), targetSceneID, id);
  return id;
}

PortalData ScenePortal::GetPortalData(ItemDraggable* animal) { return {targetSceneID, TryGetTargetSceneAreaID(), animal}; }

bool ScenePortal::LeadsSomewhere() const {
  // The target must belong to the running game and also be among the places that the linker
  // manager has.
  return ItemTypeHelper::GetGame(targetSceneID) == VeskGameName::GameName() && QXApplicationLinkerManager::HasPlace(targetSceneID);
}

bool ScenePortal::SwitchScene(const PortalData& data, ActionAreaAttach* area) {
  if (VeskLoader::IsLoading() || !LeadsSomewhere()) {
    // After a tap on the doorway there is neither friend nor area, and Land then ends without
    // doing anything.
    StartRoutine(Land(data.targetAnimal, area));
    return false;
  }
  SwitchScene(std::vector{data});
  return true;
}

void ScenePortal::SwitchScene(const std::vector<PortalData>& travellers) {
  // Friends are announced while their place still exists, so this must come before loading.
  // Entries without a friend are skipped.
  if (auto* place = LocalSceneManager::Find())
    for (auto& traveller : travellers) if (traveller.targetAnimal) place->NotifyAnimalTriggeredPortal(traveller);
  MarkUsePortal();
  VeskLoader::LoadSceneWithId(targetSceneID);
}

void ScenePortal::MarkUsePortal() { SwitchScenePortalID = GetSceneIDWithSuffix(LocationTypeHelper::GetCurrentLocationId()); }

/// Puts down a friend who has just arrived at the door, or who can't go through it.
Routine ScenePortal::Land(Ref<ItemDraggable> animal, Ref<ActionAreaAttach> area) {
  // Both references are tested after the wait, as the friend or the area may be gone by the next
  // frame.
  co_await NextFrame();
  if (!animal || !area) co_return;
  // Ends the friend's action in the doorway before she is put somewhere else.
  area->InterruptAction(animal);
  const Vec2 at = (landPoint ? landPoint->Position() : animal->Position()).XY();
  // The floor comes first, as a seat beside the door may belong to somebody else.
  auto* place = LocalSceneManager::Find();
  if (!place || !PutOnNearestFloor(*place, *animal, true, at)) animal->TryToAttach({&ActionAreaDoorPortal::Info()}, at, true);
  ItemTweener::ScaleDownItemDraggable(animal);
}

}  // namespace QX::Vesk::Core
