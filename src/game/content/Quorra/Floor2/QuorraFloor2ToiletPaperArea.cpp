/*
 * Holds rolls of paper out of sight and shows linkedPaper as long as one is left. A roll that is
 * positioned here is hidden, and one that is taken out is shown again. OnTouch wakes the first
 * held roll, moves it to the touched point, releases it from the area and passes it to the finger,
 * so the drag goes on without a second touch.
 */
#include "game/content/Quorra/Floor2/QuorraFloor2ToiletPaperArea.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Ostrel {

void QuorraFloor2ToiletPaperArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("linkedPaper", linkedPaper)("OnTouch", &QuorraFloor2ToiletPaperArea::OnTouch);
}

void QuorraFloor2ToiletPaperArea::Initialize() {
  ActionAreaAttach::Initialize();
  if (linkedPaper) linkedPaper->SetActive(false);
}

void QuorraFloor2ToiletPaperArea::ToggleArea(ObjectState state, bool withChildren) {
  ActionAreaAttach::ToggleArea(state, withChildren);
  // Runs after the base call, so the rolls end up hidden whichever state was asked for.
  for (auto* sheet : PossessedObjects()) sheet->ToggleObject(ObjectState::InActiveAndHiding, true);
}

void QuorraFloor2ToiletPaperArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  item->ToggleObject(ObjectState::InActiveAndHiding, true);
  if (linkedPaper) linkedPaper->SetActive(true);
}

void QuorraFloor2ToiletPaperArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  item->ToggleObject(ObjectState::Active, true);
  // Asked after the base call has released the item, so linkedPaper goes only with the last roll.
  if (linkedPaper && PossessedObjects().empty()) linkedPaper->SetActive(false);
}

Vec2 QuorraFloor2ToiletPaperArea::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> /*desiredPosition*/) {
  // Ignores the caller's wish and passes the area's own position instead.
  return ActionAreaAttach::GetItemTargetPosition(itemPosition, Position().XY());
}

ItemDraggable* QuorraFloor2ToiletPaperArea::GetPaper() const { return Quorra::FirstHeld(this); }

void QuorraFloor2ToiletPaperArea::OnTouch(QXRaycastHit hit) {
  auto* sheet = GetPaper();
  if (!sheet) return;
  sheet->ToggleObject(ObjectState::Active, true);
  sheet->Owner().SetParent(Transform().Parent());
  sheet->Owner().SetPosition(Vec3(hit.worldPosition.XY()));
  if (Holds(sheet)) InterruptAction(sheet);
  sheet->PassToFinger(hit);
}

}  // namespace QX::Vesk::Ostrel
