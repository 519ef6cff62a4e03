/*
 * Remembers where each thing last came to rest, and builds the saved state of the open place from
 * these notes. Look() walks through the areas and updates `spots`, which lasts from call to call.
 * WriteDown() looks once more, saves what lies still, and then puts the remaining things back into
 * their noted areas, but only in the saved tree. A State can also be made directly from the place,
 * without notes; SaveTo() writes either kind to the database.
 */
#include "game/core/scenes/OpenPlace.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "engine/data/Log.h"
#include "engine/math/SameChance.h"
#include "engine/time/Time.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/SavedAreas.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {
namespace {

constexpr double LongestWay = 5;  // seconds after which a thing counts as lying in its new area, even if it still moves

bool IsHeld(const ItemDraggable& item) { return item.Drag() && item.Drag()->IsDragging(); }

}  // namespace

// Noting where things lie

void OpenPlace::Look() {
  const SameChance undisturbed;  // restores the random generator afterwards, as new things get random ids here
  Look(place);
  if (auto* dock = place.AnimalDock()) Look(*dock);
}

// Calls itself for each object found, so things that lie in or on other things are noted as well.
// Objects that aren't ItemDraggable get no note, but their contents do.
void OpenPlace::Look(SaveableObject& holder) {
  for (auto* area : holder.GetSaveableAreas())
    for (auto* object : area->PossessedObjects()) {
      if (auto* item = dynamic_cast<ItemDraggable*>(object)) Note(*item, *area);
      Look(*object);
    }
}

// While a thing moves, its old note stays valid. If it is first seen moving in a new area at
// second 100, a look at 103 still keeps the old area, and one at 105 accepts the new one with the
// position of that moment. Movement within the noted area leaves the position as it was.
void OpenPlace::Note(ItemDraggable& item, ActionAreaAttach& area) {
  Spot& spot = spots[item.UniqueDataID()];
  spot.moves = area.IsPlacing(&item) || tween::IsTweening(&item.Owner());
  if (spot.moves) {
    if (spot.area == &area) return;
    if (spot.comesTo != &area) {
      spot.comesTo = &area;
      spot.since = Time::Now();
    }
    if (Time::Now() - spot.since < LongestWay) return;
  }
  spot.area = &area;
  spot.position = PositionData(item.Owner());
  spot.inHolder = item.Parent() ? std::make_shared<LocalPositionData>(item) : nullptr;
}

// Creating the saved state

OpenPlace::State::State(LocalSceneManager& open, const HierarchyHelper::Filter& counts) : location(LocationTypeHelper::GetCurrentLocationId()) {
  place.tree = HierarchyHelper::SaveHierarchy(open, place.records, counts);
  // SaveHierarchy only collects what areas hold, so the camera's record is added here.
  if (auto* camera = open.CameraController(); camera && camera->MarkedForSaving()) place.records.push_back(camera->GetSaveData());
  if (auto* friends = open.AnimalDock()) dock.tree = HierarchyHelper::SaveHierarchy(*friends, dock.records, counts);
  if (auto* sky = open.DayNightController()) time = sky->GetTimeState();
}

void OpenPlace::State::SaveTo(SaveDatabase& save, const std::vector<PortalData>& travellers) const {
  save.RemoveDataOfScene(location);
  save.SaveScene(place.tree, place.records);
  // Without a dock in this place, the dock that is already saved stays untouched.
  if (dock.tree) save.SaveDock(dock.tree, dock.records);
  if (!travellers.empty()) save.AddPortalData(travellers);
  // Must come after the place and the dock are stored, as FindRecord() can only then tell whether
  // a thing is still contained in them.
  for (auto& record : usedUp) if (!save.FindRecord(record->UniqueId)) save.AddOrphinData(record);
  if (time) save.SaveTimeState(*time);
}

// Finds the saved counterpart of a live area by its owner's id and its name. Empty if the area or
// its owner is gone, if the owner isn't in the saved trees (yet), or if the area is a slot that
// already has a thing. Other areas take any number.
std::optional<OpenPlace::Seat> OpenPlace::FindSeat(State& state, ActionAreaAttach* area) {
  if (!area || !area->Owner()) return {};
  const SavedArea saved = SavedAreas(*area->Owner()).NameOf(*area);
  const std::string id = area->Owner()->GetHierarchyData()->dataId;
  for (auto* content : {&state.place, &state.dock}) {
    const auto holder = HierarchyHelper::GetHierarchyFromId(content->tree, id);
    if (!holder) continue;
    const bool isTaken = area->IsSlot() && std::ranges::count(holder->ChildNodes(), saved, &HierarchyData::Child::area);
    return isTaken ? std::nullopt : std::optional(Seat{content, holder, saved});
  }
  return {};
}

void OpenPlace::PutAt(const Spot& spot, SaveData& record) {
  auto* thing = dynamic_cast<ItemSaveData*>(&record);
  if (!thing) return;
  thing->Position = spot.position;
  thing->LocalPosition = spot.inHolder;
}

OpenPlace::State OpenPlace::WriteDown() {
  const SameChance undisturbed;
  Look();
  auto moving = LooseItems(place);
  Records usedUp;
  for (ItemDraggable* item : place.OrphanItems()) {
    if (!item) continue;
    usedUp.push_back(item->GetSaveData());
    for (auto* onTop : ThingsOn(*item)) if (!NeedsNoArea(place, *onTop)) moving.push_back(onTop);
  }
  // Decides what SaveHierarchy() may keep, and also collects: a thing that is now in another area
  // than its noted one is left out and added to `moving`. A thing without a noted area is kept
  // where it is.
  const auto lies = [&](ActionAreaAttach& area, SaveableObject& object) {
    auto* item = dynamic_cast<ItemDraggable*>(&object);
    if (!item) return true;
    if (NeedsNoArea(place, *item)) return false;
    const Spot& spot = spots[item->UniqueDataID()];
    if (!spot.area || spot.area == &area) return true;
    moving.push_back(item);
    return false;
  };
  State state(place, lies);
  state.usedUp = std::move(usedUp);
  // Things that still move inside their noted area were kept by `lies`, but with their present
  // position. It is replaced by the noted one.
  for (auto* content : {&state.place, &state.dock})
    for (auto& record : content->records)
      if (const auto spot = spots.find(record->UniqueId); spot != spots.end() && spot->second.moves) PutAt(spot->second, *record);

  while (!moving.empty()) {
    // Puts things back into the areas where they last lay, containers before their contents. If such an area is gone or taken, the
    // thing goes to the nearest floor.
    const auto home = [&](ItemDraggable* item) { return FindSeat(state, spots[item->UniqueDataID()].area); };
    // If a tray and a cup from it were both picked up, the cup finds no seat until the tray is
    // back in the tree. So the tray is taken first, and the cup in a later round.
    auto next = std::ranges::find_if(moving, [&](auto* item) { return home(item).has_value(); });
    const bool goesBack = next != moving.end();
    if (!goesBack) next = moving.begin();
    ItemDraggable* item = *next;
    // Must happen before SaveHierarchy() below, as `lies` can add to `moving` and so make the
    // iterator invalid.
    moving.erase(next);
    state.isCalm &= IsHeld(*item);
    const auto seat = goesBack ? home(item) : FindSeat(state, FindNearestFloor(place, *item));
    Records records;
    const auto node = HierarchyHelper::SaveHierarchy(*item, records, lies);
    // Relies on the thing's own record being the first. On a substitute floor the noted position
    // isn't used, as it belongs to the old area.
    if (goesBack) PutAt(spots[item->UniqueDataID()], *records.front());
    if (seat) seat->holder->children->push_back({node, seat->area});
    // Without any seat, the records join the used-up things, so they still reach the save.
    std::ranges::move(records, std::back_inserter(seat ? seat->content->records : state.usedUp));
  }
  return state;
}

}  // namespace QX::Vesk::Core
