/*
 * Wraps a thing that lands on the paper and then moves it to the table top. The arrival callback
 * drives this: it plays the effects, starts a jump to a random spot, and the end of the jump hands
 * the thing from the paper's area to the table's. Initialize has to run first, since it finds both
 * areas by their place in the saveable list. The other class here is an area that either refuses
 * wrapped things or blocks wrapping while a thing is in it.
 */
#include "game/content/Quorra/Floor1/QuorraFloor1WrappingTable.h"

#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Floor1/WrappingPaperManager.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RestingPlace.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float HopHeight = 0.6f, HopTime = 0.5f;

}  // namespace

void QuorraFloor1WrappingTable::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("paperSVG", paperSVG)("wrapEffect", wrapEffect);
}

void QuorraFloor1WrappingTable::Initialize() {
  SaveableObjectStatic::Initialize();
  const auto areas = GetSaveableAreas();
  tableArea = areas.empty() ? nullptr : areas[0];
  // Stays null if there is no second area or if it isn't a slot. Arriving things then fail the
  // area check below and are neither wrapped nor moved.
  wrappingArea = areas.size() < 2 ? nullptr : dynamic_cast<ActionAreaAttachSlot*>(areas[1]);
  UpdateVisual();
}

void QuorraFloor1WrappingTable::ChangePaperColor(WrapEffectType type) {
  paperType = type;
  UpdateVisual();
}

void QuorraFloor1WrappingTable::UpdateVisual() {
  // A type that isn't listed yields an empty entry, which clears the picture.
  if (paperSVG) paperSVG->picture = WrappingPaperManager::GetWrappingPaperData(paperType).tablePaperSvg;
}

void QuorraFloor1WrappingTable::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  if (area != wrappingArea) return;
  Wrap(item);
  Hop(item);
}

void QuorraFloor1WrappingTable::Wrap(ItemDraggable* item) {
  if (wrapEffect) wrapEffect->Play(0);
  if (item->EffectManager()) item->EffectManager()->WrapItem(paperType, true, -1, true);
  PlaceSounds::Play("Item_Gift_Wrap_Wrapping", Owner());
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayGeneralWrapping(&Owner());
}

void QuorraFloor1WrappingTable::Hop(ItemDraggable* item) {
  if (!tableArea) return;
  const Bounds top = tableArea->AreaCollider()->WorldBounds();
  const Vec2 anywhere{Random::Range(top.min.x, top.max.x), Random::Range(top.min.y, top.max.y)};
  const Vec2 goal = RestingPlace::Near(anywhere, *item, {}, *tableArea, {});  // hides less of the things on the table
  auto hop = tween::Jump(&item->Owner(), Vec3(goal), HopHeight, 1, HopTime);
  // The thing or the table may be gone when the jump ends, so both are checked before the
  // handover.
  hop.OnComplete([table = Ref(this), item = Ref(item)] { if (table && item) table->OnHopped(item); });
  wrappingArea->SetPlacementTween(item, hop);
}

// Releases the thing from the paper before the table takes it, so that two areas don't claim it at
// once.
void QuorraFloor1WrappingTable::OnHopped(ItemDraggable* item) {
  wrappingArea->InterruptAction(item);
  tableArea->ForceTriggerAction(item);
}

void ActionAreaAttachRejectWrappedItem::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("canWrap", canWrap);
}

bool ActionAreaAttachRejectWrappedItem::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // With canWrap false, wrapped things are not refused here and the base class alone decides.
  return !(canWrap && item->IsWrapped()) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaAttachRejectWrappedItem::LetWrap(ItemDraggable* item, bool can) {
  // Areas with canWrap true leave the thing's own setting alone. In the others, wrapping is
  // switched off on entry and on again on exit.
  if (!canWrap && item->EffectManager()) item->EffectManager()->SetCanWrap(can);
}

void ActionAreaAttachRejectWrappedItem::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttach::OnActionTriggered(item);
  LetWrap(item, false);
}

void ActionAreaAttachRejectWrappedItem::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  LetWrap(item, true);
}

}  // namespace QX::Vesk::Quorra
