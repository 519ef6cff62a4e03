/*
 * Wears sand away layer by layer until the things beneath can be reached, and holds a temple door
 * open while its hollows are filled. Tools that hover over a heap add to its progress, a full
 * measure removes a layer, and the count of removed layers drives the picture, the marker, the
 * hollow and the save. Both classes wait for the scene's OnSceneInitialized before they bring what
 * is seen in line with their state.
 */
#include "game/content/Belvane/Desert/DigSite.h"

#include <algorithm>

#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {

// Heaps of sand

constexpr float LayerTime = 0.45f;  // seconds after which a tool removes a layer of sand even if it isn't moved
constexpr double StillViewTime = 2;        // for so many seconds after a find, the held tool doesn't scroll the view

void SandHeapSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("layersGone", layersGone);
}

void SandHeap::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("brushed", brushed)("hollow", hollow)("sand", sand)("mark", mark)("dust", dust)("found", found)("wayOfLayer", wayOfLayer);
  d("layersGone", layersGone);
}

// With 4 frames, the heap is dug once layersGone is 3, the index of the last frame. Without `sand`
// it never counts as dug.
bool SandHeap::IsDug() const { return sand && layersGone + 1 >= static_cast<int>(sand->Frames().size()); }

void SandHeap::Initialize() {
  SaveableObjectStatic::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &SandHeap::OnSceneInitialized);
}

void SandHeap::OnSceneInitialized() { Show(); }

void SandHeap::Show() {
  if (sand) sand->UpdateFrame(layersGone);
  if (mark) mark->SetActive(!IsDug());
  if (hollow) hollow->ToggleArea(IsDug() ? ObjectState::Active : ObjectState::InActiveAndHiding, true);
}

void SandHeap::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemHoveringInOwnedArea(area, item);
  if (area != brushed) return;
  // Keeps the view still while the child looks at the find.
  if (Time::Now() < foundUntil) CameraControllerNavigationItem::KeepViewStill(*item);
  // Stops layersGone from passing the last frame. The check of foundUntil has to come first, as
  // the heap is already dug whenever that time is running.
  if (IsDug()) return;
  if (!item->CheckIfMeantFor(*area)) {
    wiped = wayOfLayer;  // enough to remove a layer as soon as the child means this heap
    return;
  }
  CameraControllerNavigationItem::KeepViewStill(*item);
  const Vec2 at = item->Component::Owner().Position().XY();
  // Only counts a step that follows another within 2 frames, so the way from where the tool last
  // left the sand isn't taken for wiping. The first step just records place and frame. With 2.2
  // units per layer, a tool that is held still needs 0.45 s, and one that also moves 1.1 units
  // needs half of that.
  if (Time::Frame() - lastStep <= 2) wiped += (at - lastPlace).Length() + wayOfLayer * Time::Delta() / LayerTime;
  lastPlace = at;
  lastStep = Time::Frame();
  if (wiped >= wayOfLayer) TakeLayer();
}

// Any surplus in `wiped` is dropped, so a step removes one layer at most. The count must rise
// before Show() and IsDug() read it.
void SandHeap::TakeLayer() {
  wiped = 0;
  ++layersGone;
  Show();
  if (dust) dust->Play();
  PlaceSounds::Play(IsDug() ? "Desert_Found" : "Desert_Dig", Owner());
  if (!IsDug()) return;
  foundUntil = Time::Now() + StillViewTime;
  if (found) found->Play();
  LocalSceneManager::Show(Owner().Position().XY());
}

void SandHeap::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  // Leaves the count as it is if the record has another type or there is no `sand` to give the
  // number of frames. Nothing is redrawn here, as OnSceneInitialized() calls Show().
  if (auto* record = dynamic_cast<SandHeapSaveData*>(data.get()); record && sand)
    layersGone = SavedIndex(record->layersGone, sand->Frames().size(), *this);
}

std::shared_ptr<SaveData> SandHeap::GetSaveData() {
  auto record = std::make_shared<SandHeapSaveData>(*SaveableObjectStatic::GetSaveData());
  record->layersGone = layersGone;
  return record;
}

// Temple

void GemTemple::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("door", door)("hollows", hollows);
}

void GemTemple::Initialize() {
  // OnSceneInitialized must set the door's `isOpen` before the door's own callback, registered below, reads it.
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &GemTemple::OnSceneInitialized);
  SaveableObjectStatic::Initialize();
}

void GemTemple::OnSceneInitialized() {
  // Until this is set, UpdateDoor() does nothing, so gems that are put in place earlier don't move
  // the door.
  ready = true;
  if (door) door->isOpen = HasAllGems();
}

bool GemTemple::HasAllGems() const {
  // A null hollow counts as empty, and any object fills a hollow, as its kind isn't checked here.
  // With no hollows at all the result is true.
  return std::ranges::all_of(hollows, [](auto& hollow) { return hollow && !hollow->PossessedObjects().empty(); });
}

void GemTemple::UpdateDoor() {
  // Toggles only on a difference, so the second of three gems leaves a closed door alone and the
  // third opens it.
  if (ready && door && door->IsOpen() != HasAllGems()) door->ToggleDoor(HasAllGems(), true);
}

void GemTemple::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  UpdateDoor();
}

void GemTemple::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemDetachedFromOwnedArea(area, item);
  UpdateDoor();
}

}  // namespace QX::Vesk::Belvane
