/*
 * Lets the player choose wrapping paper from rolls on a wall. A touch on a roll replays its
 * animation and changes the paper on the linked table, while a drag takes a sheet from the hidden
 * stack, gives it the roll's type and passes it to the finger. Both gestures go through the same
 * lookup, so neither does anything once the stack is empty. Sheets that come back to the stack are
 * hidden again.
 */
#include "game/content/Quorra/Floor1/QuorraFloor1WrappingWallPaperManager.h"

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Quorra/Floor1/ItemWrappingPaper.h"
#include "game/content/Quorra/Floor1/QuorraFloor1WrappingTable.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void WrappingWallPaper::Describe(Description& d) {
  Component::Describe(d);
  d("paperType", paperType);
}

void QuorraFloor1WrappingWallPaperManager::WallPaperSvg::Describe(Description& d) {
  d("paperType", paperType)("animator", animator);
}

void QuorraFloor1WrappingWallPaperManager::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("warppingTable", warppingTable)("wallPaperSvgList", wallPaperSvgList);
  d("OnTouch", &QuorraFloor1WrappingWallPaperManager::OnTouch)("OnTouchDrag", &QuorraFloor1WrappingWallPaperManager::OnTouchDrag);
}

void QuorraFloor1WrappingWallPaperManager::Initialize() {
  SaveableObjectStatic::Initialize();
  const auto areas = GetSaveableAreas();
  actionArea = areas.empty() ? nullptr : areas.front();
}

void QuorraFloor1WrappingWallPaperManager::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemAttachedToOwnedArea(area, item);
  item->ToggleObject(ObjectState::InActiveAndHiding, true);
}

void QuorraFloor1WrappingWallPaperManager::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  // Repeats the hiding done on attachment, so that a sheet is also hidden once it has settled in
  // the stack.
  item->ToggleObject(ObjectState::InActiveAndHiding, true);
}

const WrappingWallPaper* QuorraFloor1WrappingWallPaperManager::Touched(const QXRaycastHit& hit) const {
  const bool hasSheets = actionArea && !actionArea->PossessedObjects().empty();
  // A touch on something without a WrappingWallPaper component is treated like a touch on nothing.
  return hasSheets && hit.raycastReceiver ? hit.raycastReceiver->Get<WrappingWallPaper>() : nullptr;
}

void QuorraFloor1WrappingWallPaperManager::OnTouch(QXRaycastHit hit) {
  const auto* roll = Touched(hit);
  if (!roll) return;
  // An animation that is still running is left to finish, but the table changes its paper and the
  // sound plays on each touch.
  for (auto& wall : wallPaperSvgList)
    if (wall.paperType == roll->PaperType() && wall.animator && !wall.animator->IsPlaying()) wall.animator->Restart();
  if (warppingTable) warppingTable->ChangePaperColor(roll->PaperType());
  PlaceSounds::Play("Item_Gift_Wrap_Unroll", Owner());
}

void QuorraFloor1WrappingWallPaperManager::OnTouchDrag(QXRaycastHit hit) {
  const auto* roll = Touched(hit);
  auto* sheet = roll ? FirstHeld<ItemWrappingPaper>(actionArea) : nullptr;
  // A sheet that has no drag component stays in the stack unchanged.
  if (!sheet || !sheet->Drag()) return;
  // The sheet gets its type, parent and position while it is still hidden. It is shown only then,
  // so it appears under the finger in the right paper and not at the stack.
  sheet->SetPaperType(roll->PaperType());
  auto& object = sheet->Component::Owner();
  object.SetParent(Parent());
  object.SetPosition(hit.worldPosition);
  sheet->ToggleObject(ObjectState::Active, true);
  sheet->PassToFinger(hit);
}

}  // namespace QX::Vesk::Quorra
