/*
 * Sends areas along a path one after another and hides each at the end. OnSceneInitialized reads
 * the points, hides the areas and makes the first call to ShotFood, which then renews itself by a
 * timer and goes through ownedAreas in a circle. When a slot is shown, it sorts its contents: an
 * empty plate gets one piece of food, and surplus things are hidden.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3ConveyorBelt.h"

#include "engine/time/Tween.h"
#include "game/core/items/kinds/OstrelHouse1Plate.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

// With five areas, each is sent again after 5 * 1.2 = 6 seconds, when its ride of 5.3 is over.
// With four it would be after 4.8, in the middle of the ride.
constexpr float RideTime = 5.3f;

}  // namespace

void QuorraFloor3ConveyorBelt::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("path", path);
}

void QuorraFloor3ConveyorBelt::Initialize() {
  SaveableObjectStatic::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &QuorraFloor3ConveyorBelt::OnSceneInitialized);
}

void QuorraFloor3ConveyorBelt::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.Remove(this, &QuorraFloor3ConveyorBelt::OnSceneInitialized);
  pathArray.clear();
  if (path) for (auto* point : path->Children()) pathArray.push_back(point->Position());
  for (ActionArea* slot : ownedAreas) if (slot) slot->ToggleArea(ObjectState::InActiveAndHiding, true);
  // ShotFood reads the first point and divides by the number of areas, so neither list may be
  // empty.
  if (pathArray.empty() || ownedAreas.empty()) return;
  ShotFood();
  PlaceSounds::Play("General_ConveyorBelt", Owner());
}

void QuorraFloor3ConveyorBelt::ShotFood() {
  ActionArea* slot = ownedAreas[currentIndex];
  currentIndex = (currentIndex + 1) % ownedAreas.size();
  if (slot) {
    // Moved before it is shown, or it would appear for a moment at the end of the path.
    slot->Transform().SetPosition(pathArray.front());
    slot->ToggleArea(ObjectState::Active, true);
    tween::Path(&slot->Transform(), pathArray, RideTime).SetEase(Ease::Linear).OnComplete([slot = Ref(slot)] {
      if (slot) slot->ToggleArea(ObjectState::InActiveAndHiding, true);
    });
  }
  // Also reached for an empty entry, which leaves a gap on the belt but doesn't stop it.
  currentInvoke = InvokeHelper::Invoke(this, &QuorraFloor3ConveyorBelt::ShotFood, shotFoodInterval);
}

void QuorraFloor3ConveyorBelt::OnDestroy() {
  // The timer goes first, so that no new ride begins while the running ones are killed.
  InvokeHelper::CancelInvoke(currentInvoke);
  for (ActionArea* slot : ownedAreas) if (slot) tween::Kill(&slot->Transform());
  SaveableObjectStatic::OnDestroy();
}

// The areas on the belt

void QuorraFloor3ConveyorBeltSlot::Initialize() {
  ActionAreaAttach::Initialize();
  isItemTransitionSmooth = true;
}

bool QuorraFloor3ConveyorBeltSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // One thing at a time, even if the caller ignores the active status.
  return PossessedObjects().empty() && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

Vec2 QuorraFloor3ConveyorBeltSlot::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> /*desiredPosition*/) {
  return ActionAreaAttach::GetItemTargetPosition(itemPosition, Position().XY());
}

// Doesn't ask CanItemTriggerArea. Food that a plate has refused can therefore come back, although
// the plate already occupies the slot.
bool QuorraFloor3ConveyorBeltSlot::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> /*desiredPosition*/) {
  if (!item) return false;
  OnActionTriggered(item);
  PositionItem(item, false, Position().XY());
  return true;
}

void QuorraFloor3ConveyorBeltSlot::ToggleArea(ObjectState state, bool withChildren) {
  ActionAreaAttach::ToggleArea(state, withChildren);
  if (state == ObjectState::Active) PossessItemsInSlot();
}

void QuorraFloor3ConveyorBeltSlot::PossessItemsInSlot() {
  const auto held = PossessedObjects();
  if (held.size() < 2) return;
  OstrelHouse1Plate* plate = nullptr;
  std::vector<ItemDraggable*> loose;
  for (auto* object : held) {
    // Only the first plate counts as one. A second is treated like loose food.
    auto* asPlate = plate ? nullptr : ThingAs<OstrelHouse1Plate>(object);
    if (asPlate) plate = asPlate;
    else if (auto* item = dynamic_cast<ItemDraggable*>(object)) loose.push_back(item);
  }
  const auto areas = plate ? plate->GetSaveableAreas() : std::vector<ActionAreaAttach*>();
  const bool serve = !areas.empty() && areas.front()->PossessedObjects().empty();
  // With an empty plate and foods A and B, A goes onto the plate and B is hidden. Without a plate,
  // A stays visible and B is hidden. With a full plate, both are hidden.
  if (!loose.empty() && (serve || !plate)) {
    auto* first = loose.front();
    loose.erase(loose.begin());
    if (serve) {
      // The slot must let go of the food before the plate takes it.
      InterruptAction(first);
      // If the plate refuses the food, it stays on the belt.
      if (!areas.front()->ForceTriggerAction(first)) ForceTriggerAction(first);
    }
    first->ToggleObject(ObjectState::Active, true);
  }
  for (auto* item : loose) item->ToggleObject(ObjectState::InActiveAndHiding, true);
}

}  // namespace QX::Vesk::Quorra
