/*
 * Works on the pots that lie in one area, either when Shape, Bake or Revert is called or when a
 * lump arrives. For arrivals, Initialize() waits for the scene if shapesLumps is set,
 * OnSceneInitialized() then listens to the area, and OnItemArrived() shapes the lump and raises
 * OnLumpArrived.
 */
#include "game/content/Belvane/Desert/PotteryWorkplace.h"

#include "game/content/Belvane/Desert/BelvaneDesertPotteryPot.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Belvane {
namespace {

// Passes over objects that aren't pots, and does nothing if there is no area.
template <class Work> void ForEachPot(const ActionAreaAttach* place, Work work) {
  if (!place) return;
  for (auto* object : place->PossessedObjects())
    if (auto* pot = ThingAs<BelvaneDesertPotteryPot>(object)) work(*pot);
}

}  // namespace

void PotteryWorkplace::Describe(Description& d) {
  Component::Describe(d);
  d("place", place)("shapesLumps", shapesLumps)("door", door)("bakingTime", bakingTime)("OnLumpArrived", OnLumpArrived);
  d("Shape", &PotteryWorkplace::Shape)("Bake", &PotteryWorkplace::Bake)("Revert", &PotteryWorkplace::Revert);
}

void PotteryWorkplace::Shape() {
  ForEachPot(place, [](auto& pot) { pot.ChangeShape(); });
}

void PotteryWorkplace::Bake() {
  ForEachPot(place, [](auto& pot) { if (!pot.IsBaked()) pot.Bake(); });
  // The time runs from this call and not from the pots, so the door opens even if there was
  // nothing to bake.
  if (door) InvokeHelper::Invoke(door.Get(), &DoorMechanism::OpenDoor, bakingTime);
}

void PotteryWorkplace::Revert() {
  ForEachPot(place, [](auto& pot) { if (!pot.IsFinished()) pot.Revert(); });
}

void PotteryWorkplace::Initialize() {
  if (auto* scene = LocalSceneManager::Find(); scene && shapesLumps)
    scene->OnSceneInitialized.AddOnce(this, &PotteryWorkplace::OnSceneInitialized);
}

// Only listens for lumps after loading, so that those from the save aren't shaped.
void PotteryWorkplace::OnSceneInitialized() {
  if (place) place->OnItemInPosition.AddOnce(this, &PotteryWorkplace::OnItemArrived);
}

void PotteryWorkplace::OnItemArrived(ActionAreaAttach*, ItemDraggable* item) {
  auto* pot = ThingAs<BelvaneDesertPotteryPot>(item);
  // The order matters: ChangeShape() is only tried on a lump, and the event is only raised if it
  // returns true.
  if (pot && pot->IsInClayState() && pot->ChangeShape()) OnLumpArrived();
}

}  // namespace QX::Vesk::Belvane
