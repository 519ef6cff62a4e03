/*
 * Moves poop between areas while the shovel is dragged. Each drag step calls Scoop(), which looks
 * below the shovel and fills `poopSlot`, and hovering over a litter area empties the slot into it.
 * The slot holds one poop at a time.
 */
#include "game/content/Quorra/PetStore/ItemPetShopShovel.h"

#include "game/core/pets/ItemPetPoop.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/SortedRaycaster.h"

namespace QX::Vesk::Quorra {
namespace {

// Both ways compare an area's object name with this one, so renaming that object would stop the
// tipping and let the shovel take poop out again.
constexpr const char* LitterName = "PoopLinker";

}  // namespace

void ItemPetShopShovel::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("poopSlot", poopSlot);
}

void ItemPetShopShovel::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  if (!IsOnlyTouched()) Scoop();
}

void ItemPetShopShovel::Scoop() {
  if (!poopSlot || poopSlot->IsSlotTaken()) return;
  // This search finds areas, not things. Each poop owns an area.
  std::vector<ActionArea*> areas;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(raycastTransform->Position().XY(), raycastMask, areas);
  for (auto* area : areas) {
    auto* poop = ThingAs<ItemPetPoop>(area->Owner());
    // Checked again for each area, because an earlier one in this search may have filled the slot.
    if (!poop || poopSlot->IsSlotTaken()) continue;
    if (auto* from = poop->CurrentArea()) {
      if (from->Transform().Name() == LitterName) continue;  // leaves the poop in the litter box, where the shovel puts it
      from->InterruptAction(poop);
    }
    poopSlot->TriggerAction(poop, true);
  }
}

void ItemPetShopShovel::OnHoveringOverArea(ActionArea* area) {
  ItemDraggable::OnHoveringOverArea(area);
  auto* poop = area->Transform().Name() == LitterName ? FirstHeld(poopSlot) : nullptr;
  if (!poop) return;
  // The slot must let go first, so that the poop belongs to one area at a time and the shovel is
  // free for the next.
  poopSlot->InterruptAction(poop);
  area->TriggerAction(poop, true);
  poop->ToggleObject(ObjectState::InActive, true);
}

}  // namespace QX::Vesk::Quorra
