/*
 * Lets dropped things jump into a bin before the base class destroys them. TriggerAction starts
 * the jump and keeps it in a list, and its end leads to OnItemOnDestroyPoint, which hands the
 * thing to the base class and plays the bin's animation. Until then a new drag can still interrupt
 * the jump. The list holds what is needed to stop one jump or all of them.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3TrashBinArea.h"

#include "common/touch/QXRaycastReceiver.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float JumpHeight = 1, JumpTime = 1, SwallowedSize = 0.3f, SwallowTime = 0.5f;

}  // namespace

void QuorraFloor3TrashBinArea::Describe(Description& d) {
  ActionAreaDestroy::Describe(d);
  d("animation", animation)("receiver", receiver);
}

void QuorraFloor3TrashBinArea::Initialize() {
  ActionAreaDestroy::Initialize();
  if (receiver) receiver->OnTouchAndRelease.AddOnce(this, &QuorraFloor3TrashBinArea::HandleOnTouch);
}

void QuorraFloor3TrashBinArea::HandleOnTouch(QXRaycastHit) { PlayAnimation(); }

void QuorraFloor3TrashBinArea::PlayAnimation() {
  if (animation) animation->Restart();
  PlaceSounds::Play("Trashcan", Transform());
}

bool QuorraFloor3TrashBinArea::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> /*desiredPosition*/) {
  if (!item || !CanItemTriggerArea(item, false)) return false;
  // The requested position is ignored: things go to the attach point, or to the bin's own position
  // if there is none.
  const Vec2 target = (slotAttachPoint ? slotAttachPoint.Get() : &Transform())->Position().XY();
  item->ToggleObject(ObjectState::InActive, true);
  RecordDestroyingObject(item);
  // Without a tween there is no jump, and the base class takes over at once.
  if (!useTween) return ActionAreaDestroy::TriggerAction(item, false, target);
  // Ends an earlier jump of the same thing, so that two jumps don't move it at once.
  KillJump(item);
  item->OnItemDragStart.AddOnce(this, &QuorraFloor3TrashBinArea::OnActionInterrupted);
  auto jump = tween::Jump(&item->Component::Owner(), Vec3(target), JumpHeight, 1, JumpTime);
  jumps.push_back({item, jump});
  // The thing or the bin may be gone when the jump ends, so both are held as Refs and checked.
  jump.OnComplete([bin = Ref(this), item = Ref(item), target] {
    if (bin && item) bin->OnItemOnDestroyPoint(item, target);
  });
  return true;
}

void QuorraFloor3TrashBinArea::OnItemOnDestroyPoint(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  KillJump(item);
  // Calls the base version directly, because this class's own TriggerAction would start another
  // jump.
  ActionAreaDestroy::TriggerAction(item, true, desiredPosition);
  PlayAnimation();
}

/// Shrinks the thing in the bin's opening before it disappears.
void QuorraFloor3TrashBinArea::StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) {
  SceneObject* thing = &item->Component::Owner();
  // The move needs the target in the parent's space. With an unturned, unscaled parent at (2, 1),
  // the world point (5, 3) becomes (3, 2).
  const Vec2 target = thing->Parent() ? thing->Parent()->ToLocal(Vec3(targetPosition)).XY() : targetPosition;
  StartPlacement(item, ItemTweener::MoveItemDraggable(item, target, isItemTransitionSmooth, ArrivalCallback(), SwallowTime));
  // Takes as long as the move, so both end together.
  tween::Scale(thing, SwallowedSize, SwallowTime);
}

void QuorraFloor3TrashBinArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaDestroy::OnActionInterrupted(item);
  KillJump(item);
}

void QuorraFloor3TrashBinArea::KillJump(const ItemDraggable* item) {
  // Loops over a copy, so that a change to jumps during Kill can't break the loop.
  for (auto& jump : std::vector(jumps)) if (!item || jump.item == item) jump.sequence.Kill();
  // Also drops entries whose thing no longer exists.
  std::erase_if(jumps, [=](auto& jump) { return !item || !jump.item || jump.item == item; });
}

void QuorraFloor3TrashBinArea::OnDestroy() {
  ActionAreaDestroy::OnDestroy();
  KillJump(nullptr);
}

}  // namespace QX::Vesk::Ostrel
