#include "game/core/items/food/ServedMeal.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/Seen.h"
#include "game/core/items/areas/FirstHeld.h"

namespace QX::Vesk::Core {
namespace {

constexpr float AtLips = 0.3f;

}  // namespace

bool IsServed(const ItemDraggable& thing, const ActionArea& mouth) {
  for (auto* area : thing.GetSaveableAreas())
    if (auto* first = area->HidesLowerEnds() ? FirstHeld(area) : nullptr)
      return mouth.AreaCollider() && Distance(Seen::MiddleOf(*first), mouth.AreaCollider()->WorldBounds().Center().XY()) < AtLips;
  return true;
}

}  // namespace QX::Vesk::Core
