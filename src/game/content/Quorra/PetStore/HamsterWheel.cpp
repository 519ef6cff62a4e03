#include "game/content/Quorra/PetStore/HamsterWheel.h"

#include "game/content/Quorra/Shared/FlickeringWheels.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {
namespace {

// In seconds. The wheel speeds up or slows down within `SpeedTime`. When the pet has left, the wheel runs on for `RunsOn` before it
// slows down, and stands still for `StandsStill` before the animation ends.
constexpr float SpeedTime = 1, RunsOn = 0.1f, StandsStill = 1;

}  // namespace

void HamsterWheel::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("animator", animator)("wheelObj", wheelObj)("maxSpeed", maxSpeed);
}

void HamsterWheel::Initialize() {
  ActionAreaAttachSlot::Initialize();
  smooth = 0;
  targetRotation = wheelObj->Rotation();
  // After this delay, a saved pet is back in the wheel.
  InvokeExtensions::Invoke(this, [this] { StartIfTaken(); }, 0.2f);
}

void HamsterWheel::StartIfTaken() {
  if (IsSlotTaken()) StartRunning();
}

void HamsterWheel::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (IsActive()) StartRunning();
}

void HamsterWheel::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  if (IsActive()) StopRunning();
}

void HamsterWheel::StartRunning() {
  stopSequence.Kill();
  rotate = true;
  animator->SetBool("Playing", true);
  TweenSpeed(maxSpeed);
}

void HamsterWheel::StopRunning() {
  stopSequence.Kill();
  stopSequence = Sequence::Create();
  stopSequence.SetTarget(this);
  stopSequence.AppendInterval(RunsOn);
  stopSequence.AppendCallback([this] { TweenSpeed(0); });
  stopSequence.AppendInterval(SpeedTime + StandsStill);
  stopSequence.AppendCallback([this] { animator->SetBool("Playing", false); });
}

void HamsterWheel::TweenSpeed(float to) {
  rotateTweener.Kill();
  rotateTweener = tween::Value([this] { return smooth; }, [this](float now) { smooth = now; }, to, SpeedTime).SetTarget(this);
}

void HamsterWheel::Update() {
  if (rotate) TurnFlickering({wheelObj}, targetRotation, smooth);
}

void HamsterWheel::OnDestroy() {
  stopSequence.Kill();
  rotateTweener.Kill();
  ActionAreaAttachSlot::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
