/*
 * Manages an object's areas, state, drawing order and save record. Initialize() collects the
 * areas, makes this object their owner and subscribes to their events, so that it hears of things
 * that come and go. A change of state passes through ToggleInside(), which notes what was shut
 * individually, toggles the areas and then shuts those parts again. The record is created at first
 * use, and holds the id by which looks are chosen.
 */
#include "game/core/scenes/SaveableObject.h"

#include <algorithm>
#include <climits>

#include "engine/data/Log.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/Belongings.h"
#include "game/core/scenes/save/HierarchyData.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

void SaveableObject::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("ownedAreas", ownedAreas)("sortedRendererController", sortedRendererController);
}

void SaveableObject::FindAreas() {
  if (ownedAreas.empty()) ownedAreas = Belongings::Areas(*this);
  // Areas on the object itself are appended if the list lacks them, so the order of the listed
  // ones doesn't change.
  for (auto* area : Owner().GetAll<ActionArea>())
    if (std::ranges::find(ownedAreas, area, &Ref<ActionArea>::Get) == ownedAreas.end()) ownedAreas.push_back(area);
}

void SaveableObject::Initialize() {
  FindAreas();
  if (sortedRendererController) sortedRendererController->Initialize();
  for (ActionArea* area : std::vector<Ref<ActionArea>>(ownedAreas)) {
    if (!area) {
      Log::Info(Name() + " Has Area Missing !!!!");
      continue;
    }
    area->Initialize();
    area->SetOwner(this);
  }
  ListenToOwnedAreaActions();
  ObjectInitializer::Initialize();
}

void SaveableObject::ListenToOwnedAreaActions() {
  for (auto* area : GetSaveableAreas()) {
    area->OnItemAttached.AddOnce(this, &SaveableObject::OnItemAttachedToOwnedArea);
    area->OnItemInPosition.AddOnce(this, &SaveableObject::OnItemInPositionInOwnedArea);
    area->OnItemDetached.AddOnce(this, &SaveableObject::OnItemDetachedFromOwnedArea);
    area->OnItemIsHovering.AddOnce(this, &SaveableObject::OnItemHoveringInOwnedArea);
  }
}

std::vector<ActionAreaAttach*> SaveableObject::GetSaveableAreas() const {
  std::vector<ActionAreaAttach*> areas;
  for (ActionArea* area : ownedAreas)
    if (area && area->GetClass().IsKindOf(ActionAreaAttach::Info())) areas.push_back(static_cast<ActionAreaAttach*>(area));
  return areas;
}

void SaveableObject::SortOwnedAreas() {
  for (auto* area : GetSaveableAreas()) area->SortChildObjects();
}

void SaveableObject::ToggleObject(ObjectState state, bool withChildren) {
  currentState = state;
  ToggleInside(state, withChildren);
}

void SaveableObject::ToggleInside(ObjectState state, bool withChildren) {
  if (state == innerState) return;
  // Must come before `innerState` changes, as it compares the areas with the object's old state.
  NoteWhatIsShut();
  const bool hides = state == ObjectState::InActiveAndHiding, hid = innerState == ObjectState::InActiveAndHiding;
  innerState = state;  // must be set first: the areas of a hidden object can't be shown
  ToggleOwnedAreas(state, withChildren);
  // The pictures change only on the way into or out of hiding; switching the object off without
  // hiding it leaves them alone.
  if (hides != hid && sortedRendererController) sortedRendererController->ToggleRenderers(!hides);
  RestoreShutStates();
}

void SaveableObject::NoteWhatIsShut() {
  const auto before = std::exchange(shut, {});
  const auto note = [&](ActionArea* area, SaveableObject* thing, ObjectState state, ObjectState holder) {
    // A destroyed thing reads as null too, so without Lost() its entry could pass for one about
    // the area itself.
    const auto known = std::ranges::find_if(before, [&](auto& s) { return s.area == area && s.thing == thing && !s.thing.Lost(); });
    // A greater state is more shut, so this finds what was shut individually. Otherwise, an old
    // entry stays if the state is still the one that RestoreShutStates() gave. Say an area was
    // hidden while the object was Active, and then the object is hidden and shown: at the showing,
    // both are InActiveAndHiding, the entry matches, and the area ends up hidden again.
    if (state > holder) shut.push_back({area, thing, state});
    else if (known != before.end() && state == std::max(known->state, holder)) shut.push_back(*known);
  };
  for (ActionArea* area : ownedAreas) {
    if (!area) continue;
    // The area goes before its things, because restoring it toggles them too, and a thing's
    // restored state depends on the area's.
    note(area, nullptr, area->CurrentState(), innerState);
    if (auto* holder = dynamic_cast<ActionAreaAttach*>(area))
      for (auto* thing : holder->PossessedObjects()) note(area, thing, thing->CurrentState(), std::max(area->CurrentState(), innerState));
  }
}

void SaveableObject::RestoreShutStates() {
  for (auto& [area, thing, state] : std::vector<Shut>(shut)) {
    if (!area || thing.Lost()) continue;
    // Combining states with max() keeps a part from being more active than its holder. A thing
    // that is no longer on the area is left alone.
    if (!thing) area->ToggleArea(std::max(state, innerState), true);
    else if (static_cast<ActionAreaAttach&>(*area).Holds(thing)) thing->ToggleObject(std::max(state, area->CurrentState()), true);
  }
}

void SaveableObject::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  for (ActionArea* area : std::vector<Ref<ActionArea>>(ownedAreas)) {
    if (area) area->ToggleArea(state, withChildren);
    else Log::Error("SaveableObject: some ownedAreas in " + Name() + " are missing!");
  }
}

void SaveableObject::SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) {
  maxSortingOrder = sortedRendererController
      ? sortedRendererController->SetSortingLayerAndRelativeSortingOrder(sortingLayerValue, sortingOrder) : INT_MIN;
}

int SaveableObject::GetSortingLayerValue() {
  return sortedRendererController ? sortedRendererController->GetBottomSortingLayerValue() : 0;
}
int SaveableObject::GetOrderInLayer() {
  const int own = sortedRendererController ? sortedRendererController->GetBottomOrderInLayer() : 0;
  // A thing on a tray or in a bag gets touches before its container does, even if the thing's back is drawn behind the container.
  const auto* holder = Owner().Parent() ? Owner().Parent()->Get<ActionAreaAttachRedirect>() : nullptr;
  // A thing of order 3 in a container of order 7 gets 8, while one of order 12 keeps 12. The
  // container's own order is found in the same way, so nesting works.
  return holder && holder->Owner() && holder->Holds(this) ? std::max(own, holder->Owner()->GetOrderInLayer() + 1) : own;
}

void SaveableObject::ApplySaveData(std::shared_ptr<SaveData> data) { saveData = std::move(data); }

std::shared_ptr<SaveData> SaveableObject::GetSaveData() { return OwnSaveData(); }

const std::shared_ptr<SaveData>& SaveableObject::OwnSaveData() {
  if (!saveData) saveData = NewSaveData();
  return saveData;
}

const std::string& SaveableObject::UniqueDataID() { return OwnSaveData()->UniqueId; }
int SaveableObject::DefaultLocationID() { return OwnSaveData()->DefaultLocationId; }

int SaveableObject::ChooseLookById(int count) {
  unsigned mixed = 0;
  // Unsigned arithmetic may wrap here, which is well defined. For the id "AB", 65 * 31 + 66 =
  // 2081, and with three looks 2081 % 3 = 2. Another formula would change the looks of saved
  // objects.
  for (const char letter : UniqueDataID()) mixed = mixed * 31 + static_cast<unsigned char>(letter);
  return count > 0 ? static_cast<int>(mixed % static_cast<unsigned>(count)) : 0;
}

std::shared_ptr<HierarchyData> SaveableObject::GetHierarchyData() { return std::make_shared<HierarchyData>(*this); }

Vec2 SaveableObject::GetObjectDimensions() const {
  Vec2 dimensions;
  if (!sortedRendererController) return dimensions;
  for (Renderer* renderer : sortedRendererController->Renderers()) {
    if (!renderer) continue;
    const Vec3 size = renderer->WorldBounds().Size();
    // Width and height may come from different renderers: sizes 2 x 1 and 1 x 3 give 2 x 3.
    dimensions = {std::max(dimensions.x, size.x), std::max(dimensions.y, size.y)};
  }
  return dimensions;
}

}  // namespace QX::Vesk::Core
