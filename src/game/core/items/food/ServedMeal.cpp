/*
 * Decides what a mouth can eat from a container, whether that food is near enough, and whether a
 * thing is stored where foods stay apart. Reachability uses the same choice of food as eating
 * does, so the piece that is measured is also the piece that is eaten.
 */
#include "game/core/items/food/ServedMeal.h"

#include <algorithm>

#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/Seen.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"

namespace QX::Vesk::Core {
namespace {

constexpr float AtLips = 0.3f;

bool KeepsApart(const ActionAreaAttach& area) {
  const auto* packing = dynamic_cast<const ActionAreaAttachRedirect*>(&area);
  return packing && packing->KeepsFoodsApart();
}

// Measures to the middle of the mouth's collider, or to the mouth's position if it has none.
float WayToLips(const ItemDraggable& food, const ActionArea& mouth) {
  return Distance(Seen::MiddleOf(food), (mouth.AreaCollider() ? mouth.AreaCollider()->WorldBounds().Center() : mouth.Position()).XY());
}

}  // namespace

std::vector<ItemDraggable*> ThingsToEatFrom(const ActionAreaAttach& area, const ActionArea& mouth) {
  std::vector<ItemDraggable*> things;
  for (auto* object : area.PossessedObjects())
    if (auto* thing = dynamic_cast<ItemDraggable*>(object); thing && !thing->IsWrapped()) things.push_back(thing);
  if (!area.HidesLowerEnds() && !KeepsApart(area)) return things;
  // Things without food are removed first, or an empty cup near the lips could be chosen instead
  // of the food behind it.
  std::erase_if(things, [](auto* thing) { return !ActionAreaAnimalMouth::ContainsConsumables(thing); });
  if (things.empty()) return {};
  // With distances of 0.5, 0.2 and 0.4, only the second thing is returned. The list must not be
  // empty here, as there would be no smallest element.
  return {*std::ranges::min_element(things, {}, [&](auto* thing) { return WayToLips(*thing, mouth); })};
}

bool IsFoodReachable(const ItemDraggable& thing, const ActionArea& mouth) {
  for (auto* area : thing.GetSaveableAreas()) {
    // Nobody eats out of a huge container, such as a trolley.
    if (thing.Size() == ItemDraggableSize::ItemHuge && KeepsApart(*area)) return false;
    if (!area->HidesLowerEnds()) continue;
    // The first such area with food decides, and later ones aren't looked at. Empty areas are
    // passed over.
    if (const auto bite = ThingsToEatFrom(*area, mouth); !bite.empty()) return WayToLips(*bite.front(), mouth) < AtLips;
  }
  return true;
}

// Climbs from holder to holder, so a cake on a plate in a basket counts too. It ends at a thing
// that nothing holds or whose holder isn't an ItemDraggable.
bool IsStoredApart(const ItemDraggable& thing) {
  const auto* holder = thing.HoldingArea();
  const auto* below = holder ? dynamic_cast<const ItemDraggable*>(holder->Owner()) : nullptr;
  return (holder && KeepsApart(*holder)) || (below && IsStoredApart(*below));
}

}  // namespace QX::Vesk::Core
