#include "game/core/items/food/ServedMeal.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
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

bool IsPacked(const ItemDraggable& thing) {
  const auto* holder = thing.HoldingArea();
  const auto* packing = dynamic_cast<const ActionAreaAttachRedirect*>(holder);
  const auto* below = holder ? dynamic_cast<const ItemDraggable*>(holder->Owner()) : nullptr;
  return (packing && packing->KeepsFoodsApart()) || (below && IsPacked(*below));
}

}  // namespace QX::Vesk::Core
