#include "game/content/Lurra/EnchantedCafe/CafeScoop.h"

#include <algorithm>

#include "engine/time/Time.h"
#include "game/content/Lurra/EnchantedCafe/IceCream.h"
#include "game/core/items/areas/FirstHeld.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr double Gap = 0.5;  // seconds that a cone must be away from the ice cream before it gets another ball

/// Returns the slot for the ball: on the cone itself, or on the uppermost ball of its tower. A friend gets the ball on the cone in
/// her hand, or else in a free hand. Null if there is none.
ActionAreaAttach* PlaceFor(ItemDraggable& ball, ItemDraggable& holder) {
  ActionAreaAttach* free = nullptr;
  for (auto* area : holder.GetSaveableAreas()) {
    if (!area->IsSlot() || (holder.AsAnimal() && !area->IsAnimalHand())) continue;
    auto* held = FirstHeld(area);
    if (!held) {
      if (!free && area->WouldTake(&ball)) free = area;
    } else if (area->IsAnimalHand() || ThingAs<CafeIcecreamBall>(held)) {
      if (auto* place = PlaceFor(ball, *held)) return place;
    }
  }
  return free;
}

}  // namespace

void CafeScoop::Describe(Description& d) {
  ActionArea::Describe(d);
  d("stock", stock);
}

ItemDraggable* CafeScoop::NextBall() const {
  if (stock) return FirstHeld(stock.Get());
  auto* ball = dynamic_cast<CafeIcecreamBall*>(Owner());
  const auto* holder = ball ? ball->HoldingArea() : nullptr;  // null while a finger holds the ball
  const bool isServed = holder && dynamic_cast<ItemDraggable*>(holder->Owner());
  return holder && !isServed ? ball : nullptr;
}

void CafeScoop::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  std::erase_if(served, [](auto& each) { return Time::Now() - each.lastHeld >= Gap; });
  const auto known = std::ranges::find(served, item, [](auto& each) { return each.cone.Get(); });
  const bool hasItsBall = known != served.end();
  if (hasItsBall) known->lastHeld = Time::Now();
  auto* ball = NextBall();
  if (hasItsBall || !ball || ball == item || ThingAs<CafeIcecreamBall>(item) || !item->CheckIfMeantFor(*this)) return;
  auto* place = PlaceFor(*ball, *item);
  if (!place) return;
  if (auto* holder = ball->HoldingArea()) holder->InterruptAction(ball);
  ball->Owner().SetActive(true);
  ball->ToggleObject(ObjectState::Active, true);
  place->TriggerAction(ball, false);
  served.push_back({item, Time::Now()});
}

}  // namespace QX::Vesk::Lurra
