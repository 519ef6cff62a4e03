/*
 * Flies things to the bin's opening, hands them to ActionAreaDestroy there, and moves the lid
 * according to `type`. For a ToggleLid, `lidState` settles who may move it: a tap counts only in
 * Closed or Openned, a held thing opens only a Closed lid, and a thrown thing takes a Closed lid
 * into Transition until it has shut again. A movement started by ToggleLid ends in
 * OnLidAnimationFinish, which runs the one stored callback, and this sets the resting state. A
 * FlipLid doesn't use the state and just plays its animation.
 */
#include "game/core/items/areas/VeskTrashbin.h"

#include "common/touch/QXRaycastReceiver.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

constexpr float FlySpeed = 30, LeastFlyTime = 0.15f;
constexpr float SwallowedSize = 0.3f, SwallowTime = 0.3f;
constexpr float LidTime = 0.5f;

}  // namespace

const EnumInfo& EnumOf(VeskTrashbin::TrashbinType) {
  static const EnumInfo info("TrashbinType", {{"NoLid", 0}, {"FlipLid", 1}, {"ToggleLid", 2}});
  return info;
}

void VeskTrashbin::Describe(Description& d) {
  ActionAreaDestroy::Describe(d);
  d("type", type)("repositionPoint", repositionPoint)("animationTarget", animationTarget)("animator", animator);
  d("touchReceiver", touchReceiver)("openLidSound", openLidSound)("closeLidSound", closeLidSound);
  d("destroySound", destroySound)("lidOpenSortingOffset", lidOpenSortingOffset)("openAngle", openAngle);
}

void VeskTrashbin::Initialize() {
  ActionAreaDestroy::Initialize();
  SetupTrashbin();
}

void VeskTrashbin::SetupTrashbin() {
  // `animatorRender` stays null in all other cases, and ShiftLidOrder then does nothing.
  if (type == TrashbinType::ToggleLid && lidOpenSortingOffset != 0 && animator)
    animatorRender = animator->Get<PictureRenderer>();
  if (!touchReceiver) return;
  if (type == TrashbinType::FlipLid) touchReceiver->OnTouchAndRelease.AddOnce(this, &VeskTrashbin::HandleOnFlipLidTouch);
  if (type == TrashbinType::ToggleLid) touchReceiver->OnTouchAndRelease.AddOnce(this, &VeskTrashbin::HandleOnToggleLidTouch);
}

// Things that are thrown in

void VeskTrashbin::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // Without an opening or a tween there is no flight, and a ToggleLid isn't moved for the thing.
  if (!repositionPoint || !useTween) return OnItemReadyToPosition(item, useTween, desiredPosition);
  if (type == TrashbinType::ToggleLid && lidState == LidState::Closed) {
    // Transition keeps taps and held things from moving the lid until CloseOverItem has shut it.
    lidState = LidState::Transition;
    ToggleLid(true, {});
  }
  const Vec3 mouth = repositionPoint->Position();
  // A thing 6 units away needs 6 / 30 + 0.15 = 0.35 seconds. The fixed part keeps the flight
  // visible from close by.
  auto flight = tween::Move(&item->Owner(), mouth, Distance(item->Position(), mouth) / FlySpeed + LeastFlyTime);
  flight.OnComplete([bin = Ref<VeskTrashbin>(this), item = Ref<ItemDraggable>(item), desiredPosition] {
    // The thing may have left the bin during the flight; then it must not be swallowed.
    if (bin && item && bin->Holds(item)) bin->OnItemReadyToPosition(item, true, desiredPosition);
  });
  // Unlike OnComplete, this is also called if a save removes the thing during the flight.
  flight.OnKill([bin = Ref<VeskTrashbin>(this)] { if (bin) bin->CloseOverItem(); });
}

void VeskTrashbin::OnItemReadyToPosition(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  ActionAreaDestroy::PositionItem(item, useTween, desiredPosition);
  if (useTween && type == TrashbinType::FlipLid) PlayFlipLidAnimation();
}

void VeskTrashbin::StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) {
  ActionAreaDestroy::StartPositionItemSequence(item, targetPosition);
  tween::Scale(&item->Owner(), SwallowedSize, SwallowTime);
}

void VeskTrashbin::OnItemPositioned(ItemDraggable* item) {
  ActionAreaDestroy::OnItemPositioned(item);
  PlaySlotSound(destroySound);
}

// The lid

void VeskTrashbin::CloseOverItem() {
  // A lid that a tap has opened stays open, and one opened for a held thing has its own countdown.
  // `closingOverItem` matters when two things fly in together: the second would otherwise start
  // the closing again and shift the drawing order twice.
  if (type != TrashbinType::ToggleLid || lidState != LidState::Transition || closingOverItem) return;
  closingOverItem = true;
  ShiftLidOrder(lidOpenSortingOffset);
  ToggleLid(false, [this] {
    lidState = LidState::Closed;
    closingOverItem = false;
    ShiftLidOrder(-lidOpenSortingOffset);
  });
}

void VeskTrashbin::ShiftLidOrder(int by) {
  if (animatorRender) animatorRender->sortingOrder += by;
}

void VeskTrashbin::OnItemHovering(ItemDraggable* item) {
  ActionAreaDestroy::OnItemHovering(item);
  if (type == TrashbinType::ToggleLid) HeldOver(*item, *this);
}

void VeskTrashbin::OpenForHeld() {
  lidState = LidState::ItemHovering;
  ToggleLid(true, {});
}

void VeskTrashbin::ShutAgain() {
  lidState = LidState::Transition;
  ToggleLid(false, [this] { lidState = LidState::Closed; });
}

void VeskTrashbin::HandleOnFlipLidTouch(const QXRaycastHit&) { PlayFlipLidAnimation(); }

void VeskTrashbin::HandleOnToggleLidTouch(const QXRaycastHit&) {
  if (lidState != LidState::Closed && lidState != LidState::Openned) return;
  const bool open = lidState == LidState::Closed;
  lidState = LidState::Transition;
  ToggleLid(open, [this, open] { lidState = open ? LidState::Openned : LidState::Closed; });
}

void VeskTrashbin::ToggleLid(bool open, std::function<void()> callback) {
  if (animator) {
    animationCallback = std::move(callback);
    // Opening plays forward from 0, closing backward from the full duration, so a movement starts
    // from its own end even if the last one was cut short.
    animator->progress = open ? 0 : animator->Duration();
    animator->direction = open;
    animator->Play();
    // OnLidAnimationFinish is overloaded; the type of this pointer picks the version that takes
    // the animator. Remove needs the same one.
    void (VeskTrashbin::*heard)(OstrelSVGAnimator*) = &VeskTrashbin::OnLidAnimationFinish;
    animator->OnComplete.AddOnce(this, heard);
  } else if (animationTarget) {
    animationCallback = std::move(callback);
    TurnLid(open ? static_cast<float>(openAngle) : 0, [bin = Ref<VeskTrashbin>(this)] { if (bin) bin->OnLidAnimationFinish(); });
  }
  PlaySlotSound(open ? openLidSound : closeLidSound);
}

void VeskTrashbin::TurnLid(float angle, std::function<void()> completion) {
  if (!animationTarget) return;
  // A turn that is still running would pull the lid towards its old angle.
  tween::Kill(animationTarget);
  tween::Turn(animationTarget, angle, LidTime).OnComplete(std::move(completion));
}

void VeskTrashbin::OnLidAnimationFinish() {
  // The field is emptied before the call, so a callback that starts a new lid movement can store
  // its own callback without losing it.
  if (auto callback = std::exchange(animationCallback, {})) callback();
}

void VeskTrashbin::OnLidAnimationFinish(OstrelSVGAnimator* finished) {
  void (VeskTrashbin::*heard)(OstrelSVGAnimator*) = &VeskTrashbin::OnLidAnimationFinish;
  finished->OnComplete.Remove(this, heard);
  OnLidAnimationFinish();
}

void VeskTrashbin::PlayFlipLidAnimation() {
  // Goes on if the animator is idle or there is an `animationTarget` to turn. With an animator
  // alone, a tap during the flip has no effect.
  if (!(animator && !animator->IsPlaying()) && !animationTarget) return;
  if (animator) animator->Restart();
  TurnLid(static_cast<float>(openAngle), {});
  PlaySlotSound(openLidSound);
}

}  // namespace QX::Vesk::Core
