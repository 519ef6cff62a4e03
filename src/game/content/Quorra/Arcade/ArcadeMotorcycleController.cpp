/*
 * Touches set a target angle, and Update turns the motorcycle towards it at a fixed speed. The
 * score looks at the angle reached so far, not at the target, so the child has to steer early
 * enough. The seat places a friend relative to its holder, so that the friend follows the tilt.
 */
#include "game/content/Quorra/Arcade/ArcadeMotorcycleController.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreenEarth.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float MaxLean = 30, ReleaseTime = 0.1f;
constexpr const char* TurnSound = "MotoRacing_Turn";

}  // namespace

void ArcadeMotorcycleController::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("moto", moto)("receiver", receiver)("rotateSpeed", rotateSpeed)("targetAngle", targetAngle);
}

void ArcadeMotorcycleController::Initialize() {
  ObjectInitializer::Initialize();
  defaultMotoPosition = moto->Position();
  if (!receiver) return;
  receiver->OnTouch.AddOnce(this, &ArcadeMotorcycleController::OnTouch);
  receiver->OnTouching.AddOnce(this, &ArcadeMotorcycleController::OnTouching);
}

void ArcadeMotorcycleController::OnTouching(QXRaycastHit hit) {
  if (hit.touch->fingerId != fingerID) return;
  const Vec2 way = (hit.worldPosition - moto->Position()).XY();
  // The angle is measured from straight up and limited to 30 degrees. A finger 1 to the right and
  // 1 up gives 45, so the target is -30; one 0.2 to the left and 1 up gives about 11.
  const float angle = std::min(std::abs(std::atan2(way.x, way.y)) * RadToDeg, MaxLean);
  targetAngle = way.x < 0 ? angle : -angle;
  if (auto* sounds = PlaceSounds::Player(); sounds && !sounds->IsSoundPlaying(TurnSound)) PlaceSounds::Play(TurnSound, Owner());
  // Each call postpones the check by 0.1 seconds, so it runs only when touches stop coming. As the
  // check calls this method again for a hidden finger, it repeats until the finger is seen, slides
  // away or is lifted.
  InvokeHelper::CancelInvoke(curInvoke);
  curInvoke = InvokeHelper::Invoke(this, &ArcadeMotorcycleController::FollowHiddenFinger, ReleaseTime);
}

/// Called when the receiver hasn't noticed the finger for a moment. A rider who leans over the finger hides it, but it still steers.
/// If the finger has slid away, the motorcycle straightens. If the finger was lifted, the motorcycle stays tilted.
void ArcadeMotorcycleController::FollowHiddenFinger() {
  auto* touch = QXInput::GetTouch(fingerID);
  auto* camera = Camera::Main();
  if (!touch || !camera) return;
  const Vec2 point = camera->ScreenToWorld(Vec3(touch->touchPosition)).XY();
  if (receiver->Get<Collider2D>()->Contains(point)) OnTouching({touch, Vec3(point)});
  else Release();
}

void ArcadeMotorcycleController::OnRelease(QXTouch* touch) {
  if (touch->fingerId == fingerID) Release();
}

void ArcadeMotorcycleController::Release() {
  fingerID = QXTouch::freeFingerId;
  targetAngle = 0;
}

// The old tween is killed first, so that two of them never shake the motorcycle at once. It can
// stop anywhere in its swing, hence the return to the default position.
void ArcadeMotorcycleController::ToggleState(bool isEnable) {
  runningTween.Kill();
  if (isEnable) {
    runningTween = tween::MoveY(moto, defaultMotoPosition.y + 0.05f, 0.1f).SetEase(Ease::Linear).SetLoops(-1, LoopKind::Yoyo);
  } else {
    moto->SetPosition(defaultMotoPosition);
    targetAngle = 0;
  }
}

// Expects angles from 0 to 360: a full lean to the right, -30, reads as 330. Small leans count as
// straight ahead, such as 3 or 357.
EarthRoadType ArcadeMotorcycleController::GetCurrentDirection() const {
  const float z = moto->LocalAngle();
  return z > 5 && z < 180 ? EarthRoadType::left : z > 180 && z < 350 ? EarthRoadType::right : EarthRoadType::normal;
}

void ArcadeMotorcycleController::Update() {
  const float angle = AngleBetween(0, moto->LocalAngle());
  if (angle == targetAngle) return;
  const float step = rotateSpeed * Time::Delta();
  // The step ends exactly at the target: from 29.4 with a step of 1.5, the angle becomes 30, not
  // 30.9.
  moto->SetLocalAngle(targetAngle > angle ? std::min(angle + step, targetAngle) : std::max(angle - step, targetAngle));
}

void ArcadeMotorcycleController::OnDestroy() {
  tween::Kill(moto.Get());
  ObjectInitializer::OnDestroy();
}

void ArcadeMotorcycleSeatSlot::Describe(Description& d) { ActionAreaAttachSlot::Describe(d); }

Vec2 ArcadeMotorcycleSeatSlot::RestingPointOf(ItemDraggable& item, Vec2 /*letGo*/) {
  // The offset turns with the holder: at 30 degrees, (0, 1) becomes about (-0.5, 0.87).
  return (GetSlotAttachPoint(&item)->Position() + ItemHolder()->Rotation() * Vec3(GetAnimalTargetPositionOffset(&item))).XY();
}

void ArcadeMotorcycleSeatSlot::StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) {
  StartPlacement(item, ItemTweener::MoveItemDraggable(item, ItemHolder()->ToLocal(Vec3(targetPosition)).XY(), isItemTransitionSmooth,
                                                      ArrivalCallback()));
}

}  // namespace QX::Vesk::Quorra
