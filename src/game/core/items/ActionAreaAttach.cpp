/*
 * Keeps track of the objects in an area and of the order in which they are drawn. A thing is
 * listed in OnActionTriggered, reported again in OnItemPositioned once it has arrived, and removed
 * in OnActionInterrupted. Objects from the scene are listed by Initialize, but attached only by
 * SetOwner, which therefore has to come later. A second list holds the sorting data, which also
 * covers stains and decorations. SortInArea uses it to stack the drawing orders on a reference or,
 * without one, to sort by height on the screen.
 */
#include "game/core/items/ActionAreaAttach.h"

#include <algorithm>
#include <cmath>

#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/SortedRendererCalculator.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/scenes/ObjectSortable.h"

namespace QX::Vesk::Core {
namespace {

ItemDraggable* AsItem(SaveableObject* object) { return dynamic_cast<ItemDraggable*>(object); }

constexpr int Level = SortedRendererStaticValues::SortingOrderDistancePerLevel;

float WidthOf(const ItemDraggable& item) { return item.EffectManager() ? item.EffectManager()->ItemBounds().Size().x : 1; }

template <class T> int Compare(T a, T b) { return a < b ? -1 : a > b ? 1 : 0; }

}  // namespace

void ActionAreaAttach::Describe(Description& d) {
  ActionArea::Describe(d);
  d("maxItems", maxItems)("maxStackingDepth", maxStackingDepth)("sortAbsoluteInside", sortAbsoluteInside);
  d("isFloorArea", isFloorArea);
}

void ActionAreaAttach::Initialize() {
  ActionArea::Initialize();
  InitializeAreaObjects(&Transform());
}

void ActionAreaAttach::InitializeAreaObjects(SceneObject* parent) {
  possessedObjects.clear();
  sortedObjectList.clear();
  possessedSortableObjects.clear();
  // Loops over a copy, as initializing a child may change the list of children. A child that is
  // both saveable and sortable is treated as saveable only.
  for (auto* child : std::vector<SceneObject*>(parent->Children())) {
    if (auto* object = child->Get<SaveableObject>()) {
      possessedObjects.push_back(object);
      object->Initialize();
    } else if (auto* sortable = child->Get<ObjectSortable>()) {
      possessedSortableObjects.push_back(sortable);
      sortable->Initialize();
    }
  }
}

void ActionAreaAttach::SetOwner(SaveableObject* to) {
  ActionArea::SetOwner(to);
  for (auto* object : PossessedObjects())
    if (auto* item = AsItem(object)) {
      // Calls the base version, as the item is already listed. OnItemAttached isn't raised for
      // these items.
      ActionArea::OnActionTriggered(item);
      item->EnterArea(this);
    }
}

std::vector<SaveableObject*> ActionAreaAttach::PossessedObjects() const {
  std::vector<SaveableObject*> objects;
  objects.reserve(possessedObjects.size());
  // Skips references that have become null, so they don't count towards maxItems either. As the
  // result is a copy, callers may remove objects while they loop over it.
  for (SaveableObject* object : possessedObjects)
    if (object) objects.push_back(object);
  return objects;
}

bool ActionAreaAttach::Holds(const SaveableObject* object) const {
  return object && std::ranges::any_of(possessedObjects, [&](auto& held) { return held.Get() == object; });
}

SaveableObject* ActionAreaAttach::GetPossessedObjectWithID(const std::string& id) const {
  for (auto* object : PossessedObjects())
    if (object->UniqueDataID() == id) return object;
  return nullptr;
}

// Accepting things

bool ActionAreaAttach::IsAreaFull() const {
  return maxItems != -1 && static_cast<int>(PossessedObjects().size()) >= maxItems;
}

bool ActionAreaAttach::IsItemDepthAccepted(ItemDraggable* item) const {
  return MaxStackingDepth() == -1 || MaxStackingDepth() >= item->GetStackingDepth();
}

bool ActionAreaAttach::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // Stains skip the tests for space, depth and filters, because they are never added to
  // possessedObjects.
  if (item->IsBlot()) return AcceptsStains();
  return !IsAreaFull() && IsItemDepthAccepted(item) && ActionArea::CanItemTriggerArea(item, ignoreActiveStatus);
}

// By default, areas that belong to a thing refuse stains, so they need the second test.
bool ActionAreaAttach::OnlyHolds() const { return AcceptsStains() || AsItem(Owner()); }

void ActionAreaAttach::OverrideChildAreaStackingDepth(ItemDraggable* item, int maxDepth) {
  for (auto* area : item->GetSaveableAreas()) {
    // Each level allows one thing less: with a maxDepth of 3, the areas on this item get 2, those
    // on the next item 1, then 0. The lower bound keeps 0 from turning into -1, which would mean
    // no limit. With -1 the override is lifted, and each area's own limit counts for the things on
    // it.
    area->overrideMaxStackingDepth = maxDepth == -1 ? -1 : std::max(maxDepth - 1, 0);
    for (auto* object : area->PossessedObjects())
      if (auto* onTop = AsItem(object)) OverrideChildAreaStackingDepth(onTop, area->MaxStackingDepth());
  }
}

// Adding and removing things

void ActionAreaAttach::OnActionTriggered(ItemDraggable* item) {
  if (item->IsBlot()) {
    item->EnterArea(this);
    return;
  }
  // A thing must be in one area only. Otherwise it would be saved twice.
  if (auto* holder = item->HoldingArea(); holder && holder != this) holder->InterruptAction(item);
  ActionArea::OnActionTriggered(item);
  // A thing that is dropped again in the area that holds it is still listed. It must not be
  // entered twice and keeps its place in the order of arrival.
  if (!Holds(item)) possessedObjects.push_back(item);
  // Done now, as other things may be put on this one before it has arrived.
  OverrideChildAreaStackingDepth(item, MaxStackingDepth());
  // Listeners already find the thing in PossessedObjects() and the stacking depths updated, but
  // the item itself is told only afterwards.
  OnItemAttached(this, item);
  item->EnterArea(this);
}

void ActionAreaAttach::OnItemPositioned(ItemDraggable* item) {
  ActionArea::OnItemPositioned(item);
  if (stateAffectsChildren) item->ToggleObject(currentState, true);
  OnItemInPosition(this, item);
  // A wrapped thing isn't told of its arrival, though the area's listeners are.
  if (!item->IsWrapped()) item->OnOnItemPositioned(this);
}

void ActionAreaAttach::OnActionInterrupted(ItemDraggable* item) {
  ActionArea::OnActionInterrupted(item);
  if (item->IsBlot()) {
    // OnActionTriggered doesn't list stains as possessed, so only the sorting data has to go.
    RemoveItemFromPossessedSortingData(item);
    return;
  }
  RemovePossessedObject(item);
  OverrideChildAreaStackingDepth(item, -1);
  OnItemDetached(this, item);
  item->LeaveArea(this);
}

void ActionAreaAttach::RemovePossessedObject(ItemDraggable* item) {
  std::erase_if(possessedObjects, [&](auto& object) { return !object || object == item; });
  RemoveItemFromPossessedSortingData(item);
}

void ActionAreaAttach::ReleaseAllItems() {
  // InterruptAction may change possessedObjects, so the loop needs the copy. Objects that aren't
  // items stay.
  for (auto* object : PossessedObjects())
    if (auto* item = AsItem(object)) InterruptAction(item);
}

void ActionAreaAttach::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  OnItemIsHovering(this, item);
}

void ActionAreaAttach::ToggleArea(ObjectState state, bool withChildren) {
  ActionArea::ToggleArea(state, withChildren);
  if (!withChildren) return;
  // Passes on currentState instead of `state`, as the two differ if the area has to stay hidden
  // along with its owner.
  for (auto* object : PossessedObjects()) object->ToggleObject(currentState, true);
}

void ActionAreaAttach::OnDestroy() {
  // Objects that are destroyed together with the area are no longer in this list.
  auto objects = PossessedObjects();
  // Releases the newest object first, and clears the events only after the loop, so that listeners
  // still learn of each detached item.
  for (auto object = objects.rbegin(); object != objects.rend(); ++object) {
    tween::Kill(&(*object)->Owner());
    if (auto* item = AsItem(*object)) InterruptAction(item);
  }
  OnItemAttached.Clear();
  OnItemInPosition.Clear();
  OnItemDetached.Clear();
  OnItemIsHovering.Clear();
  ActionArea::OnDestroy();
}

// Drawing order

int ActionAreaAttach::SortByTimeAdded(const PossessedSortingData& a, const PossessedSortingData& b) {
  return Compare(a.timeAdded, b.timeAdded);
}

int ActionAreaAttach::SortByLowestFirst(const PossessedSortingData& a, const PossessedSortingData& b) {
  // The higher object counts as less: for heights of 500 and 200 the result is -1, so the one at
  // 500 comes first in a sorted list and is drawn behind.
  return a.yPos != b.yPos ? Compare(b.yPos, a.yPos) : SortByTimeAdded(a, b);
}

void ActionAreaAttach::RemoveItemFromPossessedSortingData(ISortingProxy* proxy) {
  std::erase_if(sortedObjectList, [&](auto& entry) { return !entry.sortingProxy || entry.sortingProxy == proxy; });
}

void ActionAreaAttach::AddItemToPossessedSortingData(ISortingProxy* proxy, Vec2 position) {
  constexpr float BehindAll = 1e6f;
  const Vec2 at = Transform().ToLocal(Vec3(position)).XY();
  const auto* item = dynamic_cast<ItemDraggable*>(proxy);
  // A stain is flat: all things are drawn in front of it.
  const float y = item && item->IsBlot() ? BehindAll : std::nearbyint(at.y * 1000);
  std::erase_if(sortedObjectList, [](auto& entry) { return !entry.sortingProxy; });
  auto known = std::ranges::find(sortedObjectList, proxy, [](auto& entry) { return entry.sortingProxy.Get(); });
  if (known != sortedObjectList.end()) {
    // The entry keeps its timeAdded, so moving a thing doesn't make it newer than others at the
    // same height.
    known->yPos = y;
    known->at = at;
    return;
  }
  // Things added in the same step would get equal times. If 5.0 and 5.001 are taken, a third thing
  // added at 5.0 gets 5.002.
  double time = Time::Now();
  for (auto& entry : sortedObjectList)
    if (entry.timeAdded >= time) time = entry.timeAdded + 0.001;
  sortedObjectList.push_back({proxy, y, time, at});
}

SortingGroup* ActionAreaAttach::AreaSortingGroup() {
  if (!areaSortingGroup && sortAbsoluteInside && !IsItemsSortingAbsolute())
    areaSortingGroup = Transform().GetOrAdd<SortingGroup>();
  return areaSortingGroup;
}

void ActionAreaAttach::SortInArea(ISortingProxy* proxy, Vec2 position) {
  if (!sortAbsoluteInside) return ActionArea::SortInArea(proxy, position);
  AddItemToPossessedSortingData(proxy, position);
  const auto reference = ItemsReference();
  if (!reference) return SortOnGround(proxy, position);

  std::ranges::stable_sort(sortedObjectList, [](auto& a, auto& b) { return SortByLowestFirst(a, b) < 0; });
  int order = reference->sortingOrder;
  // All entries get new orders, one level apart, starting at the reference. The loop runs over a
  // copy, as setting an order may lead back to this list.
  for (auto& entry : std::vector<PossessedSortingData>(sortedObjectList)) {
    if (entry.sortingProxy) entry.sortingProxy->SetSortingLayerValueAndOrder(reference->sortingLayerValue, order);
    order += SortedRendererStaticValues::SortingOrderDistancePerLevel;
  }
  if (auto* group = AreaSortingGroup()) {
    group->sortingLayer.value = reference->sortingLayerValue;
    group->sortingOrder = reference->sortingOrder;
  }
}

void ActionAreaAttach::SortOnGround(ISortingProxy* proxy, Vec2 position) {
  ActionArea::SortInArea(proxy, position);
  auto* newcomer = dynamic_cast<ItemDraggable*>(proxy);
  if (!newcomer) return;
  struct Neighbour {
    float x, width;
    int top;
  };
  std::vector<Neighbour> behind;
  // Read after the base call, which sorts the newcomer first. Orders are compared only within this
  // layer.
  const int layer = newcomer->GetSortingLayerValue();
  std::ranges::stable_sort(sortedObjectList, [](auto& a, auto& b) { return SortByLowestFirst(a, b) < 0; });
  for (auto& entry : sortedObjectList) {
    auto* item = dynamic_cast<ItemDraggable*>(entry.sortingProxy.Get());
    if (!item || item->GetSortingLayerValue() != layer) continue;
    // Uses the recorded position, as an item that is still moving may be elsewhere at the moment.
    const Vec2 at = Transform().ToWorld(Vec3(entry.at)).XY();
    const float width = WidthOf(*item);
    int order = SortedRendererCalculator::GetSortingCoordinatesInLocation(at).sortingOrder;
    // Raises the item to the next full level above any neighbour behind it that would cover it. If
    // Level were 100, a top of 730 would give 800. As `order` only grows, neighbours that were
    // already passed stay below it, and one pass is enough.
    for (auto& other : behind)
      if (other.top >= order && std::abs(other.x - at.x) < width + other.width) order = (other.top / Level + 1) * Level;
    // The newcomer is always set, because the base call may have given it another order. The
    // others are set only if theirs changes.
    if (item == newcomer || entry.order != order) item->SetSortingLayerValueAndOrder(layer, order);
    entry.order = order;
    // MaxSortingOrder() must be read after the new order is set, so that items further in front
    // clear the whole stack.
    behind.push_back({at.x, width, item->MaxSortingOrder()});
  }
}

void ActionAreaAttach::UpdateAreaSorting() {
  // Items sorted by their height on the screen don't depend on the area's own order.
  if (IsItemsSortingAbsolute()) return;
  for (auto* object : PossessedObjects())
    if (object->GetClass().IsKindOf(SaveableObjectDynamic::Info())) SortInArea(object, object->Position().XY());
}

void ActionAreaAttach::SortChildObjects() {
  // Decorations come first, so when all are entered for the first time, they count as older and
  // lie behind things at the same height.
  for (ObjectSortable* sortable : std::vector<Ref<ObjectSortable>>(possessedSortableObjects))
    if (sortable) SortInArea(sortable, sortable->Position().XY());
  for (auto* object : PossessedObjects()) {
    SortInArea(object, object->Position().XY());
    // Comes after the object's own sorting, as the areas on it may take their order from the
    // object.
    object->SortOwnedAreas();
  }
}

}  // namespace QX::Vesk::Core
