/*
 * Implements the small statues and a slot that only gives things away. A statue's shape decides
 * its picture and is kept in its save record. Touching, taking and releasing a statue raise the
 * shared OnDragging event with the shape, so listeners need no link to a single statue.
 */
#include "game/content/Belvane/Atlantis/AtlantisThings.h"

#include <algorithm>

#include "engine/physics/Collider2D.h"
#include "game/core/items/RecordOf.h"
#include "game/content/Belvane/Atlantis/SaveRecords.h"

namespace QX::Vesk::Belvane {

void ShapeType::Describe(Description& d) { d("Type", Type)("SVG", SVG); }

void AtlantisStatueItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("currentStatue", currentStatue)("statueSVG", statueSVG)("allStatue", allStatue);
}

void AtlantisStatueItem::Initialize() {
  ItemDraggable::Initialize();
  SetStatueSVG(currentStatue);
}

void AtlantisStatueItem::SetStatueSVG(ShapeTypeEnum) {
  const auto shape = std::ranges::find(allStatue, currentStatue, &ShapeType::Type);
  // A shape without an entry in allStatue leaves the picture as it was.
  if (shape != allStatue.end() && statueSVG) statueSVG->picture = shape->SVG;
}

void AtlantisStatueItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<StatueSaveData>("a statue", *this, data);
  ItemDraggable::ApplySaveData(data);
  currentStatue = static_cast<ShapeTypeEnum>(record->StatueIndex);
  SetStatueSVG(currentStatue);
}

std::shared_ptr<SaveData> AtlantisStatueItem::GetSaveData() {
  auto record = Extend<StatueSaveData>(ItemDraggable::GetSaveData());
  // Saved as the enum's number, so a new order of ShapeTypeEnum would change the statues in
  // existing saves.
  record->StatueIndex = static_cast<int>(currentStatue);
  return record;
}

void AtlantisStatueItem::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  OnDragging(currentStatue, true);
}

/// Raises OnDragging again, because a statue that is taken out of the crown has left its hole only now.
void AtlantisStatueItem::OnTaken() {
  ItemDraggable::OnTaken();
  OnDragging(currentStatue, true);
}

void AtlantisStatueItem::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  OnDragging(currentStatue, false);
}

// Switches the collider off after the base class has set up the slot. Nothing in this class
// switches it on again.
void ActionAreaAttachSlotOneTimeUse::Initialize() {
  ActionAreaAttachSlot::Initialize();
  if (AreaCollider()) AreaCollider()->SetEnabled(false);
}

}  // namespace QX::Vesk::Belvane
