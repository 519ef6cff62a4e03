/*
 * Finds places for items that no area holds, and ends movements early. The floors are gathered
 * from below the scene's manager, sorted by distance and offered the item one after another until
 * one accepts it. HandOut tries a free spot on a tray first and falls back to the floors.
 * SettleLooseItems does the same search for each loose item, then calls FinishAllMovements to end
 * the movements that this has started. The areas hold the items; nothing is remembered here
 * between calls.
 */
#include "game/core/items/LooseItems.h"

#include <algorithm>
#include <array>
#include <utility>

#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/pets/ItemPetPoop.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {
namespace {

/// Sorts the floors by their distance from `at`. Those more than one unit above it come last, as nothing falls upwards.
void SortByDistance(std::vector<ActionAreaAttach*>& floors, Vec2 at) {
  constexpr float Step = 1;
  std::ranges::stable_sort(floors, {}, [at](auto* floor) {
    auto* region = floor->AreaCollider();
    const Vec2 there = region ? region->ClosestPoint(at) : floor->Position().XY();
    // False sorts before true, so the height test outweighs the distance. For an item at height 0,
    // a floor whose closest point is at 1.5 comes after one that is 10 units below.
    return std::pair(there.y > at.y + Step, Distance(at, there));
  });
}

bool PutOnFloor(ItemDraggable& item, std::vector<ActionAreaAttach*> floors, bool useTween, Vec2 at) {
  SortByDistance(floors, at);
  // Stops at the first floor that accepts the item. The calls place the item, so the order of the
  // floors decides where it ends up.
  return std::ranges::any_of(floors, [&](auto* floor) {
    return useTween ? floor->TriggerAction(&item, true, at) : floor->ForceTriggerAction(&item, at);
  });
}

std::vector<ActionAreaAttach*> Floors(LocalSceneManager& place) {
  auto floors = place.Owner().GetAllBelow<ActionAreaAttach>();
  std::erase_if(floors, [](auto* area) { return !area->IsFloorArea(); });
  return floors;
}

std::vector<Ref<ItemDraggable>> Things(const LocalSceneManager& place) {
  std::vector<Ref<ItemDraggable>> things;
  for (ItemBase* item : place.ActiveItems()) if (auto* thing = dynamic_cast<ItemDraggable*>(item)) things.push_back(thing);
  return things;
}

// Without an effects manager, the box has no size. HardlyOverlap then returns true for it, so such
// an item never blocks a spot.
Bounds BoxAt(const ItemDraggable& item, Vec2 at) {
  const Bounds own = item.EffectManager() ? item.EffectManager()->ItemBounds() : Bounds{{}, {}};
  return {own.min + Vec3(at), own.max + Vec3(at)};
}

/// True if the boxes don't overlap, or only a little.
bool HardlyOverlap(const Bounds& one, const Bounds& other) {
  constexpr float Overlap = 0.2f;  // share of the smaller box's width or height
  const auto isApart = [&](auto side) {
    const float shared = std::min(one.max.*side, other.max.*side) - std::max(one.min.*side, other.min.*side);
    return shared <= Overlap * std::min(one.Size().*side, other.Size().*side);
  };
  // One direction is enough. Boxes that are 1 and 3 wide may share 0.2 of their width, and if they
  // share more, they still pass when their heights overlap by no more than a fifth of the smaller
  // one.
  return isApart(&Vec3::x) || isApart(&Vec3::y);
}

/// Returns the free spot on the tray that is nearest to `from`. No value if the tray is full.
std::optional<Vec2> FreeSpotOn(ActionAreaAttach& tray, ItemDraggable& item, Vec2 from) {
  constexpr Vec2 Far{1000, 1000};
  constexpr int Steps = 20;
  // Asking for points far away in both directions gives the two ends of the range in which the
  // item can rest on this tray.
  const Vec2 lowest = tray.RestingPointOf(item, from - Far), room = tray.RestingPointOf(item, from + Far) - lowest;
  std::vector<Vec2> spots{tray.RestingPointOf(item, from)};
  if (tray.PossessedObjects().empty()) return spots.front();
  // Adds a grid of 21 by 21 spots over that range, including both ends. The spot nearest to the
  // wanted point is already in the list.
  for (int i = 0; i <= Steps; ++i)
    for (int j = 0; j <= Steps; ++j) spots.push_back(lowest + room * Vec2{float(i) / Steps, float(j) / Steps});
  std::ranges::stable_sort(spots, {}, [from](Vec2 spot) { return Distance(spot, from); });
  const auto isFree = [&](Vec2 spot) {
    return std::ranges::none_of(tray.PossessedObjects(), [&](auto* object) {
      const auto* other = dynamic_cast<ItemDraggable*>(object);
      return other && !HardlyOverlap(BoxAt(item, spot), BoxAt(*other, other->Position().XY()));
    });
  };
  const auto found = std::ranges::find_if(spots, isFree);
  return found == spots.end() ? std::nullopt : std::optional(*found);
}

}  // namespace

bool PutOnNearestFloor(LocalSceneManager& place, ItemDraggable& item, bool useTween, std::optional<Vec2> at) {
  return PutOnFloor(item, Floors(place), useTween, at.value_or(item.Position().XY()));
}

ActionAreaAttach* FindNearestFloor(LocalSceneManager& place, ItemDraggable& item) {
  auto floors = Floors(place);
  SortByDistance(floors, item.Position().XY());
  // Only asks whether the floor would take the item, so nothing is moved, unlike in PutOnFloor.
  const auto found = std::ranges::find_if(floors, [&](auto* floor) { return floor->CanItemTriggerArea(&item, true); });
  return found == floors.end() ? nullptr : *found;
}

bool HandOut(ItemDraggable& item, ActionAreaAttach* tray, std::optional<Vec2> at) {
  item.ToggleObject(ObjectState::Active, true);
  const auto spot = tray ? FreeSpotOn(*tray, item, at.value_or(item.Position().XY())) : std::nullopt;
  // A spot only exists if there is a tray, so the pointer needs no further test. If the tray
  // refuses the item despite a free spot, the floors are tried as well.
  if (spot && tray->TriggerAction(&item, true, spot)) return true;
  auto* place = LocalSceneManager::Find();
  if (!place || !PutOnNearestFloor(*place, item, true)) item.TryToAttach();
  return false;
}

bool NeedsNoArea(const LocalSceneManager& place, const ItemDraggable& item) {
  const auto& usedUp = place.OrphanItems();
  return item.IsBlot() || dynamic_cast<const ItemPetPoop*>(&item) || std::ranges::find(usedUp, &item, &Ref<ItemDraggable>::Get) != usedUp.end();
}

std::vector<ItemDraggable*> LooseItems(const LocalSceneManager& place) {
  std::vector<ItemDraggable*> loose;
  for (ItemDraggable* item : Things(place))
    if (item && item->Owner().IsActive() && !item->HoldingArea() && !NeedsNoArea(place, *item)) loose.push_back(item);
  return loose;
}

std::vector<ItemDraggable*> SettleLooseItems(LocalSceneManager& place) {
  auto loose = LooseItems(place);
  if (loose.empty()) return loose;

  const auto floors = Floors(place);
  std::erase_if(loose, [&](auto* item) {
    // All floors are first tried with a movement, and only if none accepts the item is it forced
    // onto one. PutOnFloor sorts its own copy of the list, so the same floors serve all items.
    return std::ranges::any_of(std::array{true, false}, [&](bool useTween) { return PutOnFloor(*item, floors, useTween, item->Position().XY()); });
  });
  FinishAllMovements(place);
  for (auto* item : loose) Log::Error(item->Path() + " lies in no area, and no floor of the place accepts it");
  return loose;
}

void FinishAllMovements(const LocalSceneManager& place) {
  constexpr int MostLegs = 20;  // most movements in a row, such as down a slide and into the water
  bool isOver = false;
  // Ending one movement can start the next, so passes are repeated until one finds nothing moving.
  // A slide into water takes two passes and a third to notice the end. The limit stops things that
  // would keep moving forever.
  for (int leg = 0; leg < MostLegs && !isOver; ++leg) {
    isOver = true;
    for (auto& item : Things(place)) {
      auto* holder = item ? item->HoldingArea() : nullptr;
      if (!holder || !holder->IsPlacing(item)) continue;
      holder->EndPlacement(item);
      isOver = false;
    }
  }
}

}  // namespace QX::Vesk::Core
