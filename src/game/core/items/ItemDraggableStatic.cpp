/*
 * Brings a tool back to its home when a drag ends, and locks the camera in the meantime. The home
 * has two halves that arrive separately: the position comes from the save record, the area from
 * the first OnItemTriggeredArea call. Nothing is moved home until both are known. Where HasHome is
 * false, the drag handlers leave the work to ItemDraggable.
 */
#include "game/core/items/ItemDraggableStatic.h"

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundInfo.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

CameraController* PlaceCamera() {
  auto* place = LocalSceneManager::Find();
  return place ? place->cameraController.Get() : nullptr;
}

}  // namespace

void ItemDraggableStatic::Initialize() {
  ItemDraggable::Initialize();
  if (auto* camera = PlaceCamera())
    camera->OnTryingToMoveCameraFloor.AddOnce(this, &ItemDraggableStatic::OnCameraMoveToOtherFloor);
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &ItemDraggableStatic::OnSceneInitialized);
}

void ItemDraggableStatic::OnSceneInitialized() {
  // Unsubscribes first, so that one Initialize leads to one placement.
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.Remove(this, &ItemDraggableStatic::OnSceneInitialized);
  // Puts this tool into its home, without a movement or sound.
  if (HasHome() && defaultPosition && parentArea) parentArea->TriggerAction(this, false, defaultPosition->position.XY());
}

void ItemDraggableStatic::MoveBackToInitialPlace() {
  if (defaultPosition && parentArea) parentArea->TriggerAction(this, true, defaultPosition->position.XY());
}

void ItemDraggableStatic::OnCameraMoveToOtherFloor() {
  if (!HasHome()) return;
  // Lifts the lock from the drag start right here, so the change of floor doesn't depend on the
  // drag end handler, which unlocks too.
  if (auto* camera = PlaceCamera()) camera->UnlockCameraMovement();
  if (drag) drag->ForceStopDragging();
}

void ItemDraggableStatic::OnTaken() {
  if (!HasHome()) ItemDraggable::OnTaken();
}

void ItemDraggableStatic::HandleOnDragStartSpecificActions() {
  if (!HasHome()) return ItemDraggable::HandleOnDragStartSpecificActions();
  Owner().SetRotation({});
  if (auto* camera = PlaceCamera()) camera->LockCameraMovement();
  if (auto* sounds = ItemSoundManager::Instance()) {
    if (onDragStartSound) sounds->PlayCustomItemSound(onDragStartSound->Name(), &Owner(), true);
    else sounds->PlayGeneralPickUp(&Owner());
  }
}

void ItemDraggableStatic::HandleOnDragEndSpecificActions() {
  if (!HasHome()) return ItemDraggable::HandleOnDragEndSpecificActions();
  // A mere touch doesn't send the tool home. The check for a holding area has to come after this
  // attempt, since it tells whether the home took the tool.
  if (!IsOnlyTouched()) MoveBackToInitialPlace();
  if (parentArea && !HoldingArea()) TryToAttach();  // finds another area if the tool's home is occupied
  if (auto* camera = PlaceCamera()) camera->UnlockCameraMovement();
  ToggleDraggingSound(false);
}

void ItemDraggableStatic::OnItemTriggeredArea(ActionArea* area) {
  // Later areas don't replace the home. Only Reset clears it, and then the next area can become
  // the home.
  if (!parentArea) parentArea = area;
}

void ItemDraggableStatic::Reset() {
  ItemDraggable::Reset();
  if (auto* camera = PlaceCamera())
    camera->OnTryingToMoveCameraFloor.Remove(this, &ItemDraggableStatic::OnCameraMoveToOtherFloor);
  // A pooled tool can be reused in another place, so it must not keep the home of the old one.
  defaultPosition.reset();
  parentArea = nullptr;
}

void ItemDraggableStatic::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemDraggable::ApplySaveData(data);
  if (auto* record = dynamic_cast<ItemSaveData*>(data.get())) defaultPosition = record->Position;
}

std::shared_ptr<SaveData> ItemDraggableStatic::GetSaveData() {
  auto data = ItemDraggable::GetSaveData();
  // ApplySaveData reads this field back as the home. If the current position stayed in it, a tool
  // saved away from its home would get a new home on loading.
  if (auto* record = dynamic_cast<ItemSaveData*>(data.get()); record && defaultPosition && HasHome()) record->Position = *defaultPosition;
  return data;
}

}  // namespace QX::Vesk::Core
