#include "game/core/items/LooseItems.h"

#include <algorithm>
#include <array>
#include <utility>

#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {
namespace {

/// In no area that is saved. Hidden things are used up; the place knows of them in another way.
bool IsLoose(const LocalSceneManager& place, const ItemDraggable& item) {
  const auto& orphans = place.OrphanItems();
  return item.Owner().IsActive() && !item.HoldingArea() && !item.IsBlot() &&
         std::ranges::find(orphans, &item, &Ref<ItemDraggable>::Get) == orphans.end();
}

/// Nothing falls upwards, though the next storey may be nearer to what was high on a wall.
void SortByDistance(std::vector<ActionAreaAttach*>& floors, Vec2 at) {
  constexpr float Step = 1;
  std::ranges::stable_sort(floors, {}, [at](auto* floor) {
    auto* region = floor->AreaCollider();
    const Vec2 there = region ? region->ClosestPoint(at) : floor->Position().XY();
    return std::pair(there.y > at.y + Step, Distance(at, there));
  });
}

bool PutOnFloor(ItemDraggable& item, std::vector<ActionAreaAttach*> floors, bool useTween, Vec2 at) {
  SortByDistance(floors, at);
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

float WidthOf(const ItemDraggable& item) { return item.EffectManager() ? item.EffectManager()->ItemBounds().Size().x : 0; }

/// Side by side with what lies there.
bool HasRoomFor(ItemDraggable& item, ActionAreaAttach& tray) {
  constexpr float Far = 1000, Overlap = 0.2f;
  const Vec2 middle = tray.Position().XY();
  float room = tray.RestingPointOf(item, middle + Vec2{Far, 0}).x - tray.RestingPointOf(item, middle - Vec2{Far, 0}).x;
  for (auto* object : tray.PossessedObjects())
    if (auto* other = dynamic_cast<ItemDraggable*>(object)) room -= WidthOf(*other) * (1 - Overlap);
  return room >= 0 || tray.PossessedObjects().empty();
}

}  // namespace

bool PutOnNearestFloor(LocalSceneManager& place, ItemDraggable& item, bool useTween, std::optional<Vec2> at) {
  return PutOnFloor(item, Floors(place), useTween, at.value_or(item.Position().XY()));
}

ActionAreaAttach* FindNearestFloor(LocalSceneManager& place, ItemDraggable& item) {
  auto floors = Floors(place);
  SortByDistance(floors, item.Position().XY());
  const auto found = std::ranges::find_if(floors, [&](auto* floor) { return floor->CanItemTriggerArea(&item, true); });
  return found == floors.end() ? nullptr : *found;
}

void HandOut(ItemDraggable& item, ActionAreaAttach* tray, std::optional<Vec2> at) {
  item.ToggleObject(ObjectState::Active, true);
  if (tray && HasRoomFor(item, *tray) && tray->TriggerAction(&item, true, at)) return;
  auto* place = LocalSceneManager::Find();
  if (!place || !PutOnNearestFloor(*place, item, true)) item.TryToAttach();
}

std::vector<ItemDraggable*> SettleLooseItems(LocalSceneManager& place) {
  std::vector<ItemDraggable*> loose;
  for (ItemDraggable* item : Things(place)) if (item && IsLoose(place, *item)) loose.push_back(item);
  if (loose.empty()) return loose;

  const auto floors = Floors(place);
  std::erase_if(loose, [&](auto* item) {
    return std::ranges::any_of(std::array{true, false}, [&](bool useTween) { return PutOnFloor(*item, floors, useTween, item->Position().XY()); });
  });
  EndAllWays(place);
  for (auto* item : loose) Log::Error(item->Path() + " lies in no area, and no floor of the place takes it");
  return loose;
}

void EndAllWays(const LocalSceneManager& place) {
  constexpr int MostLegs = 20;  // down a slide, onto a trampoline, into the water, …
  bool isOver = false;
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
