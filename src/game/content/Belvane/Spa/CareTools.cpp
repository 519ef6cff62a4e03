/*
 * Changes how friends and pets look through three kinds of care. A mask stick takes its colour
 * index from a bowl while it is dragged, and Treat puts that colour on a face. A shower passes its
 * first occupant to the washing helper, frame by frame, while the water runs. A mud seat makes its
 * occupant muddy on arrival.
 */
#include "game/content/Belvane/Spa/CareTools.h"

#include "game/core/items/SortedRaycaster.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Belvane {

// Face masks

void FacialMaskStick::Describe(Description& d) {
  SpaColorItem::Describe(d);
  d("tip", tip)("bowlItemId", bowlItemId);
}

void FacialMaskStick::HandleOnDraggingSpecificActions() {
  SpaColorItem::HandleOnDraggingSpecificActions();
  if (tip) Dip(tip->Position().XY());
}

void FacialMaskStick::Dip(Vec2 at) {
  std::vector<ActionArea*> areas;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(at, LayerMask{}, areas);
  for (auto* area : areas) {
    auto* bowl = ThingAs<SpaColorItem>(area->Owner());
    // Skipping a bowl with the stick's present colour keeps the sound from repeating at each step
    // of a drag. Only the index is taken over, so both colour lists need the same order.
    if (!bowl || bowl->ItemId() != bowlItemId || bowl->ColorIndex() == ColorIndex()) continue;
    ShowColor(bowl->ColorIndex());
    return PlayTapSound();
  }
}

void FacialMaskStick::Treat(ItemDraggable& who) {
  auto* animal = who.AsAnimal();
  if (!animal || !animal->AnimalVisual() || !animal->AnimalVisual()->TrySetFaceMaskColor(CurrentColor())) return;
  PlayTapSound();
  Smile(who);
}

// Showers

void ShowerPlace::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("water", water);
}

void ShowerPlace::Update() {
  const bool isRunning = water && water->isOpen;
  const auto held = isRunning ? PossessedObjects() : std::vector<SaveableObject*>{};
  auto* washed = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  // Without running water or an occupant, the helper still gets its call, with null.
  if (washing.WashOneStep(washed)) WashOff(*washed);
}

// Mud baths

void MudBathSeat::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (auto* muddy = ThingAs<IMudVisual>(item)) muddy->LetItemMud();
}

}  // namespace QX::Vesk::Belvane
