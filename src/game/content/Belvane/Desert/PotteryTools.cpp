/*
 * Lets colour pots, brushes and hammers work on clay pots. For a colour pot or brush,
 * TriggerHooverAreas() casts for the pots' checking areas and calls their OnItemHovering(), which
 * picks the effect by the kind of tool. The hammer takes another way: its looping swing calls
 * OnHammerHit(), which looks for a pot itself. Turns and delayed calls run on between these steps,
 * so they are cancelled or replaced before new ones start.
 */
#include "game/content/Belvane/Desert/PotteryTools.h"

#include <utility>

#include "engine/time/Time.h"
#include "game/content/Belvane/Desert/BelvaneDesertPotteryPot.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/scenes/helpers/SoundHelpers.h"

namespace QX::Vesk::Belvane {
namespace {

using CheckingArea = BelvaneDesertPotteryPotItemHoveringCheckingArea;
constexpr float TurnTime = 0.25f, TippedTime = 0.1f;
constexpr double StrokeGap = 0.1;

/// Calls OnItemHovering for the pots at the spot, but for no other areas. Returns false if there is no pot.
bool HoverOverPots(ItemDraggable& tool, Vec2 at, LayerMask mask) {
  std::vector<CheckingArea*> areas;
  SortedRaycaster<CheckingArea>::RaycastForwardUnsorted(at, mask, areas);
  bool isOverOne = false;
  for (auto* area : areas) {
    // Skips the tool's own slot, areas that hang below the tool itself, and areas that refuse it.
    // A refusal counts as no pot, so a brush then tries its second point.
    if (tool.IsOwnSlot(area) || area->Transform().IsBelow(&tool.Owner()) || !area->CanItemTriggerHooverArea(&tool)) continue;
    area->OnItemHovering(&tool);
    isOverOne = true;
  }
  return isOverOne;
}

}  // namespace

void BelvaneDesertPotteryPotItemHoveringCheckingArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("parent", parent);
}

BelvaneDesertPotteryPot* BelvaneDesertPotteryPotItemHoveringCheckingArea::Parent() const { return parent; }

void BelvaneDesertPotteryPotItemHoveringCheckingArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttach::OnItemHovering(item);
  if (!parent) return;
  const bool isMeant = item->CheckIfMeantFor(*this);
  // A colour pot tips even if this pot isn't meant, but then adds no colour. Over an unshaped lump
  // it does nothing, as it isn't a brush either.
  if (auto* colour = ThingAs<BelvaneDesertPotteryColorPot>(item); colour && !parent->IsInClayState()) {
    colour->Rotate();
    if (isMeant) parent->BrushPot(colour->ColorIndex());
  } else if (auto* brush = ThingAs<BelvaneDesertPotteryBrush>(item)) {
    // Each step moves the end of the stroke to 0.1 s from now, so a brush that stays on the pot
    // paints one band. Steps at 5.00, 5.05 and 5.12 s are one stroke, and a step at 5.30 s starts
    // another, as the last one ended at 5.22 s.
    if (Time::Now() > brushCoolDownTime) hasPainted = false;
    brushCoolDownTime = Time::Now() + StrokeGap;
    // The flag is only set once the pot is meant, so a stroke that begins before that can still
    // paint its band.
    if (!isMeant || std::exchange(hasPainted, true)) return;
    // A baked pot can't be painted. The brush is only heard.
    if (parent->IsBaked()) ThingSounds::Play("Desert_Pot_Brush", brush->Component::Owner());
    else parent->BrushPaint(brush->ColorIndex());
  }
}

// Colour pots

void BelvaneDesertPotteryColorPot::Describe(Description& d) {
  ItemDraggableStatic::Describe(d);
  d("colorIndex", colorIndex)("rotatePivot", rotatePivot);
}

void BelvaneDesertPotteryColorPot::TriggerHooverAreas() { HoverOverPots(*this, Position().XY(), raycastMask); }

void BelvaneDesertPotteryColorPot::Rotate() {
  // While the pot is tipped, further calls only put off its rise, so steady hovering keeps it
  // tipped.
  if (isTipped) return RevertSoon();
  if (!rotatePivot) return;
  isTipped = true;
  rotateTween = tween::RotateLocal(rotatePivot, {0, 0, 70}, TurnTime);
  RevertSoon();
}

void BelvaneDesertPotteryColorPot::RevertSoon() {
  // Cancels the waiting call first, so at most one is pending and the 0.1 s count from the latest
  // request.
  InvokeHelper::CancelInvoke(revertInvoke);
  revertInvoke = InvokeHelper::Invoke(this, &BelvaneDesertPotteryColorPot::RevertRotate, TippedTime);
}

void BelvaneDesertPotteryColorPot::RevertRotate() {
  if (!rotatePivot || !isTipped) return;
  // Lets a running turn finish first. Tipping takes 0.25 s, so after a single Rotate() the tries
  // at about 0.1 and 0.2 s are put off and the pot rises at about 0.3 s.
  if (rotateTween.IsActive()) return RevertSoon();
  // isTipped stays set until the pot is upright, so Rotate() can't start a new tilt during the
  // rise.
  rotateTween = tween::RotateLocal(rotatePivot, {}, TurnTime).OnComplete([pot = Ref(this)] { if (pot) pot->isTipped = false; });
}

void BelvaneDesertPotteryColorPot::OnOnItemPositioned(ActionArea* area) {
  ItemDraggableStatic::OnOnItemPositioned(area);
  RevertSoon();
}

void BelvaneDesertPotteryColorPot::Reset() {
  ItemDraggableStatic::Reset();
  InvokeHelper::CancelInvoke(revertInvoke);
  rotateTween.Kill(true);
  // Set after the tween is killed, so that the tween can't overwrite the upright position.
  if (rotatePivot) rotatePivot->SetLocalRotation({});
  isTipped = false;
}

// Brushes

void BelvaneDesertPotteryBrush::Describe(Description& d) {
  ItemDraggableStatic::Describe(d);
  d("svgList", svgList)("svgRender", svgRender)("rotatePivot", rotatePivot)("brushPoint", brushPoint)("colorIndex", colorIndex);
}

void BelvaneDesertPotteryBrush::SetColorIndex(int index) {
  colorIndex = index;
  // Colours count from 1, so index 2 takes svgList[1]. An index outside the list keeps the old
  // picture, though colorIndex still changes.
  if (svgRender && index >= 1 && index <= static_cast<int>(svgList.size())) svgRender->picture = svgList[index - 1];
}

/// Paints the pot at the brush's tip, or else at the brush's middle, as small children may aim with that.
void BelvaneDesertPotteryBrush::TriggerHooverAreas() {
  const bool paints = HoverOverPots(*this, (brushPoint ? *brushPoint : Owner()).Position().XY(), raycastMask);
  if (!paints && rotatePivot) HoverOverPots(*this, rotatePivot->Position().XY(), raycastMask);
}

void BelvaneDesertPotteryBrush::Rotate(bool isRotate) {
  // Ends a turn that is still running, as a quick pick-up and drop would otherwise leave two
  // tweens turning the same pivot.
  rotateTween.Kill();
  if (rotatePivot) rotateTween = tween::RotateLocal(rotatePivot, {0, 0, isRotate ? 180.0f : 0.0f}, TurnTime);
}

void BelvaneDesertPotteryBrush::HandleOnDragStartSpecificActions() {
  ItemDraggableStatic::HandleOnDragStartSpecificActions();
  Rotate(true);
  ThingSounds::Play("Desert_Pot_Brush", Owner(), false);
}

void BelvaneDesertPotteryBrush::HandleOnDragEndSpecificActions() {
  Rotate(false);
  std::vector<BelvaneDesertPotteryBrushHolderPot*> holders;
  std::vector<Hit2D> hits;
  const Vec2 at = (rotatePivot ? *rotatePivot : Owner()).Position().XY();
  SortedRaycaster<BelvaneDesertPotteryBrushHolderPot>::RaycastForwardSorted(at, raycastMask, holders, hits);
  // The brush goes into the jar below it if that has room, and otherwise back into its own.
  if (!holders.empty() && holders.front()->CanItemTriggerArea(this, false)) parentArea = holders.front();
  // Runs last, so that the drop goes by the parentArea chosen above.
  ItemDraggableStatic::HandleOnDragEndSpecificActions();
}

void BelvaneDesertPotteryBrush::Reset() {
  ItemDraggableStatic::Reset();
  rotateTween.Kill();
  if (rotatePivot) rotatePivot->SetLocalRotation({});
}

void BelvaneDesertPotteryBrush::OnDestroy() {
  ItemDraggableStatic::OnDestroy();
  rotateTween.Kill();
}

void BelvaneDesertPotteryBrushHolderPot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("colorIndex", colorIndex);
}

void BelvaneDesertPotteryBrushHolderPot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (auto* brush = ThingAs<BelvaneDesertPotteryBrush>(item)) brush->SetColorIndex(colorIndex);
}

// Hammers

void BelvaneDesertHammer::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("hammerPivot", hammerPivot)("hitPoints", hitPoints)("speed", speed);
}

void BelvaneDesertHammer::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  if (!hammerPivot) return;
  StopSwinging();
  // One loop turns the hammer to 45 degrees, strikes, and turns it back. With a speed of 0.25 the
  // first hit comes after 0.25 s and the next ones every 0.5 s. A larger speed makes the swing
  // slower.
  sequence = Sequence::Create();
  sequence.Append(tween::RotateLocal(hammerPivot, {0, 0, 45}, speed).SetEase(Ease::Linear));
  sequence.AppendCallback([hammer = Ref(this)] { if (hammer) hammer->OnHammerHit(); });
  sequence.Append(tween::RotateLocal(hammerPivot, {}, speed).SetEase(Ease::Linear));
  sequence.SetLoops(-1);
}

BelvaneDesertPotteryPot* BelvaneDesertHammer::PotAt(Vec2 spot) const {
  std::vector<CheckingArea*> areas;
  std::vector<Hit2D> hits;
  SortedRaycaster<CheckingArea>::RaycastForwardSorted(spot, raycastMask, areas, hits);
  return areas.empty() ? nullptr : areas.front()->Parent();
}

void BelvaneDesertHammer::TriggerHooverAreas() {
  ItemDraggable::TriggerHooverAreas();
  // Finds the pot under the finger, as small children hold the finger to it. The hammer's head is further left and may miss.
  auto* below = PotAt(Position().XY());
  // Kept for OnHammerHit(), which runs from the swing and not from this step. Each step sets it
  // anew, so it becomes null when the finger leaves the pot.
  potBelow = below && CheckIfMeantFor(*below) ? below : nullptr;
}

void BelvaneDesertHammer::OnHammerHit() {
  // Without a first hit point nothing is struck, not even potBelow.
  if (hitPoints.empty() || !hitPoints[0]) return;
  auto* pot = PotAt(hitPoints[0]->Position().XY());
  // The pot under the head comes first, and the one under the finger is used if the head misses. A
  // strike hits one pot at most.
  if (!pot) pot = potBelow;
  if (pot) pot->OnHit();
}

// The swing loops without end, so it must be killed before the pivot is set upright, or it would
// go on turning it.
void BelvaneDesertHammer::StopSwinging() {
  sequence.Kill();
  if (hammerPivot) hammerPivot->SetLocalRotation({});
}

void BelvaneDesertHammer::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  StopSwinging();
}

void BelvaneDesertHammer::Reset() {
  ItemDraggable::Reset();
  StopSwinging();
}

void BelvaneDesertHammer::OnDestroy() {
  ItemDraggable::OnDestroy();
  sequence.Kill();
}

}  // namespace QX::Vesk::Belvane
