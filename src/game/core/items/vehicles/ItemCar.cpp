/*
 * Ties a vehicle's behaviour to its seats, keeps a dragged car on its height, and turns wheels by
 * the distance driven. Seats are looked up anew at each call, so no list of them has to be kept up
 * to date. The wheels work apart from the car class: they follow the drag events of whatever item
 * they are given.
 */
#include "game/core/items/vehicles/ItemCar.h"

#include <algorithm>

#include "game/core/items/LooseItems.h"
#include "game/core/items/vehicles/OstrelOstrel1CarAttachArea.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/TapAnswer.h"

namespace QX::Vesk::Core {
namespace {

std::vector<OstrelOstrel1CarAttachArea*> Seats(const ItemToRideOn& vehicle) {
  std::vector<OstrelOstrel1CarAttachArea*> seats;
  for (auto* area : vehicle.GetSaveableAreas())
    if (auto* seat = dynamic_cast<OstrelOstrel1CarAttachArea*>(area)) seats.push_back(seat);
  return seats;
}

}  // namespace

// A vehicle without seats counts as empty, too.
bool ItemToRideOn::IsEmpty() const {
  return std::ranges::none_of(Seats(*this), [](auto* seat) { return !seat->PossessedObjects().empty(); });
}

void ItemToRideOn::Reset() {
  ItemDraggable::Reset();
  for (auto* seat : Seats(*this)) seat->TryStopSound();
}

void ItemToRideOn::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);  // also enables touches; SetCarDrag disables them again for an empty vehicle
  // All seats get the answer for the whole vehicle: with one of two seats taken, the drag
  // colliders of both are enabled.
  if (InnerState() == ObjectState::Active)
    for (auto* seat : Seats(*this)) seat->SetCarDrag(!IsEmpty());
}

void ItemCar::TryToAttach(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween) {
  auto* place = IsWrapped() ? nullptr : LocalSceneManager::Find();
  // A wrapped car, a missing place or a place that offers no floor leads to the usual way of
  // attaching.
  if (!place || !PutOnNearestFloor(*place, *this, useTween)) ItemToRideOn::TryToAttach(ignoredAreaTypes, desiredPosition, useTween);
}

void ItemCar::AnswerTap() {
  if (auto* horn = Owner().GetBelow<TapAnswer>()) horn->Answer();
}

void ItemCar::HandleOnDragStartSpecificActions() {
  groundY = Position().y;
  ItemToRideOn::HandleOnDragStartSpecificActions();
}

void ItemCar::HandleOnDraggingSpecificActions() {
  // The finger's vertical movement is undone in each step, before the base class acts on the
  // position.
  Owner().SetPosition(Vec2{Position().x, groundY});
  ItemToRideOn::HandleOnDraggingSpecificActions();
}

void OstrelOstrel1CarTire::Describe(Description& d) {
  Component::Describe(d);
  d("tires", tires)("itemDraggable", itemDraggable)("tireRadius", tireRadius);
}

void OstrelOstrel1CarTire::Initialize() {
  // Must be done whenever a place opens, as things lose all listeners when a place is left.
  if (itemDraggable) itemDraggable->OnItemDragStart.AddOnce(this, &OstrelOstrel1CarTire::OnItemDragStart);
}

void OstrelOstrel1CarTire::OnItemDragStart(ItemDraggable* item) {
  startX = Position().x;
  // The first wheel's angle stands for all of them, so wheels that differ are aligned by the first
  // movement.
  startAngle = tires.empty() || !tires.front() ? 0 : tires.front()->LocalAngle();
  item->OnItemDragging.AddOnce(this, &OstrelOstrel1CarTire::OnItemDragging);
  item->OnItemDragEnd.AddOnce(this, &OstrelOstrel1CarTire::OnItemDragEnd);
}

void OstrelOstrel1CarTire::OnItemDragging(ItemDraggable*) {
  // Computed from the start of the drag, not added up step by step, so moving back restores the
  // angle. From x 2 to 5, with a start angle of 10 and a `tireRadius` of 40, the result is 10 + 3
  // * 40 = 130 degrees.
  const float angle = startAngle + (Position().x - startX) * tireRadius;
  for (SceneObject* tire : tires)
    if (tire) tire->SetLocalAngle(angle);
}

void OstrelOstrel1CarTire::OnItemDragEnd(ItemDraggable* item) {
  item->OnItemDragging.Remove(this, &OstrelOstrel1CarTire::OnItemDragging);
  item->OnItemDragEnd.Remove(this, &OstrelOstrel1CarTire::OnItemDragEnd);
}

}  // namespace QX::Vesk::Core
