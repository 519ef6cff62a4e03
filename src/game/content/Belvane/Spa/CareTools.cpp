#include "game/content/Belvane/Spa/CareTools.h"

#include "engine/time/Time.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Belvane {
namespace {

Animal* OwnerOf(const ActionArea* area) {
  auto* owner = dynamic_cast<ItemDraggable*>(area->Owner());
  return owner ? owner->AsAnimal() : nullptr;
}

/// The frontmost friend of whom an area of that kind lies there; the one for glasses is the whole face.
template <class Area> Animal* FriendAt(Vec2 point) {
  std::vector<Area*> areas;
  std::vector<Hit2D> hits;
  SortedRaycaster<Area>::RaycastAllTargets(point, {}, LayerMask{}, false, areas, hits);
  SortedRaycasts::Sort(hits);  // only now: not all that lies there has a place in the order
  for (auto& hit : hits)
    if (auto* animal = OwnerOf(hit.collider->Get<Area>()); animal && !animal->IsWrapped()) return animal;
  return nullptr;
}

}  // namespace

// The mask

void FacialMaskStick::Describe(Description& d) {
  SpaColorItem::Describe(d);
  d("tip", tip)("bowlItemId", bowlItemId);
}

void FacialMaskStick::HandleOnDraggingSpecificActions() {
  SpaColorItem::HandleOnDraggingSpecificActions();
  if (!tip || IsWrapped()) return;
  Dip(tip->Position().XY());
  Paint(tip->Position().XY());
}

void FacialMaskStick::Dip(Vec2 at) {
  std::vector<ActionArea*> areas;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(at, LayerMask{}, areas);
  for (auto* area : areas) {
    auto* bowl = dynamic_cast<SpaColorItem*>(area->Owner());
    if (!bowl || bowl->ItemId() != bowlItemId || bowl->IsWrapped() || bowl->ColorIndex() == ColorIndex()) continue;
    ShowColor(bowl->ColorIndex());
    return PlayTapSound();
  }
}

void FacialMaskStick::Paint(Vec2 at) {
  auto* animal = FriendAt<ActionAreaGlasses>(at);
  if (!animal || !animal->AnimalVisual() || !animal->AnimalVisual()->TrySetFaceMaskColor(CurrentColor())) return;
  PlayTapSound();
  Smile(*animal);
}

// The shower

void ShowerPlace::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("water", water);
}

void ShowerPlace::Update() {
  const bool isRunning = water && water->isOpen;
  const auto held = isRunning ? PossessedObjects() : std::vector<SaveableObject*>{};
  auto* washed = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  time = washed ? time + Time::Delta() : 0;
  if (time < WashTime) return;
  time = 0;
  WashOff(*washed);
}

// The mud

void MudBathSeat::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (auto* muddy = dynamic_cast<IMudVisual*>(item)) muddy->LetItemMud();
}

}  // namespace QX::Vesk::Belvane
