/*
 * Lets a dragged sheet of paper wrap the thing beneath it and then sends the sheet home. The first
 * area that takes the sheet is remembered in `parentArea`, and from then on attaching always leads
 * back there. At the end of a drag, wrapping is tried first and the base class's handling follows.
 */
#include "game/content/Quorra/Floor1/ItemWrappingPaper.h"

#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Quorra/Floor1/WrappingPaperManager.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {

void ItemWrappingPaper::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("paperSVG", paperSVG)("paperType", paperType);
}

void ItemWrappingPaper::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &ItemWrappingPaper::OnPreparingSave);
}

/// Returns a sheet to the stack if a finger still holds it. Otherwise, it would be saved as lying on the floor.
void ItemWrappingPaper::OnPreparingSave() {
  if (parentArea && !HoldingArea()) TryToAttach();
}

void ItemWrappingPaper::SetPaperType(WrapEffectType type) {
  paperType = type;
  UpdateVisual();
}

void ItemWrappingPaper::UpdateVisual() {
  if (paperSVG) paperSVG->picture = WrappingPaperManager::GetWrappingPaperData(paperType).wallPaperSvg;
}

void ItemWrappingPaper::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  if (!parentArea) parentArea = area;
}

void ItemWrappingPaper::HandleOnDragEndSpecificActions() {
  // TryToWrapItem() searches from the sheet's current position, so it runs before the base class
  // can move the sheet.
  if (!IsOnlyTouched()) TryToWrapItem();
  ItemDraggable::HandleOnDragEndSpecificActions();
}

void ItemWrappingPaper::TryToAttach(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween) {
  // A sheet that no area has taken yet has no stack, so it attaches like other things. Later, all
  // three arguments are ignored.
  if (!parentArea) return ItemDraggable::TryToAttach(ignoredAreaTypes, desiredPosition, useTween);
  Component::Owner().SetPosition(parentArea->Position());
  parentArea->ForceTriggerAction(this);
}

void ItemWrappingPaper::TryToWrapItem() {
  // Big balloons and unfolded maps are touched at a child object, so this looks for receivers of touches, not for things.
  std::vector<QXCommon::QXRaycastReceiver*> touched;
  std::vector<Hit2D> hits;
  const Vec2 point = (raycastTransform ? *raycastTransform : Component::Owner()).Position().XY();
  SortedRaycaster<QXCommon::QXRaycastReceiver>::RaycastForwardSorted(point, raycastMask, touched, hits);
  for (auto& hit : hits) {
    auto* thing = hit.collider->Owner().GetAbove<ItemDraggable>();
    if (!thing || !IsInReach(*hit.collider)) continue;
    if (dynamic_cast<ItemWrappingPaper*>(thing)) continue;  // sheets aren't wrapped, as they return to the stock
    // The first thing of a fitting size ends the search, even if WrapItem() then refuses it. Other
    // sizes are passed over, so a thing behind them can still be wrapped.
    if (thing->Size() == ItemDraggableSize::ItemSmall || thing->Size() == ItemDraggableSize::ItemBig) return WrapItem(thing);
  }
}

void ItemWrappingPaper::WrapItem(ItemDraggable* item) {
  auto* effects = item->EffectManager();
  // A thing that can't be wrapped causes no effect and no sound.
  if (!effects || !effects->CanWrap()) return;
  effects->PlayWrapEffect();
  effects->WrapItem(paperType, true, -1, true);
  PlaceSounds::Play("TakeAway", Component::Owner());
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayGeneralWrapping(&Component::Owner());
}

}  // namespace QX::Vesk::Quorra
