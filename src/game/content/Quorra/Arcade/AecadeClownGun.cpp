/*
 * Lets the player aim a clown gun by touch and fires balls from a pool while a finger is held.
 * SetGunShootState turns the gun on and off. Touches set the aim and Update does the firing, so a
 * quick tap is remembered in owesShot until a shot is due. The fingers on the gun are kept in a
 * list, and the first one aims. A ball returns to the pool through OnOnComplete.
 */
#include "game/content/Quorra/Arcade/AecadeClownGun.h"

#include "common/sound/SoundPlayer.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"
#include "engine/time/Tween.h"
#include "game/content/Quorra/Arcade/ArcadeClownGunBall.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {

void AecadeClownGun::Describe(Description& d) {
  ObjectSortable::Describe(d);
  d("clownBallPool", clownBallPool)("svgRender", svgRender)("svgList", svgList)("shootPoint", shootPoint);
  d("shootPointsList", shootPointsList)("originalPoint", originalPoint)("midleIndex", midleIndex);
  d("shakingDistance", shakingDistance)("shakingDuration", shakingDuration)("intervalTime", intervalTime);
  d("canShoot", canShoot)("isTouched", isTouched);
}

/// Listens to QXInput for the end of a touch, as the finger may be lifted beside the gun.
void AecadeClownGun::Initialize() {
  ObjectSortable::Initialize();
  canShoot = false;
  touchArea = Get<Collider2D>();
  touchArea->SetEnabled(false);
  // The resting height, to which SetGunShootState returns the picture before it bobs or stops.
  originalY = svgRender->Owner().LocalPosition().y;
  Get<QXRaycastReceiver>()->OnTouch.AddOnce(this, &AecadeClownGun::OnTouch);
  QXInput::Instance().OnTouchUp.AddOnce(this, &AecadeClownGun::OnRelease);
}

void AecadeClownGun::SetGunShootState(bool isRunning) {
  canShoot = isRunning;
  touchArea->SetEnabled(isRunning);
  auto& picture = svgRender->Owner();
  // The old tween must end before the height is reset, or it would go on moving the picture.
  // Starting from originalY each time also keeps repeated starts from shifting the gun.
  tween::Kill(&picture);
  picture.SetLocalPosition({picture.LocalPosition().x, originalY, 0});
  if (isRunning) {
    // Bobs between originalY and originalY - shakingDistance without end, until the tween is
    // killed.
    tween::MoveLocalY(&picture, originalY - shakingDistance, shakingDuration).SetEase(Ease::Linear).SetLoops(-1, LoopKind::Yoyo);
    PlaceSounds::Play("Clown_Active_Loop", Owner());
    return;
  }
  AimAt(midleIndex);
  // A shot still owed is dropped when the gun is turned off. The fingers are forgotten too, so
  // lifting one later has no effect in OnRelease.
  isTouched = owesShot = false;
  fingers.clear();
  if (auto* player = PlaceSounds::Player()) player->Stop("Clown_Active_Loop");
}

// The same index picks the picture and the muzzle point, so svgList and shootPointsList must be in
// the same order, and index must be valid for both.
void AecadeClownGun::AimAt(int index) {
  svgRender->picture = svgList[index];
  shootPoint->SetPosition(shootPointsList[index]->Position());
}

void AecadeClownGun::OnTouch(QXRaycastHit touch) {
  if (!canShoot) return;
  fingers.push_back(touch.touch->fingerId);
  // Further fingers are only noted. They don't move the aim or clear hasShot, but they keep the
  // gun firing when the first is lifted.
  if (isTouched) return;
  isTouched = true;
  hasShot = false;
  OnTouching(Vec3(touch.touch->touchPosition));
}

void AecadeClownGun::OnTouching(Vec3 touchPosition) {
  auto* camera = Camera::Main();
  if (!isTouched || !canShoot || !camera) return;
  const Vec3 point(camera->ScreenToWorld({touchPosition.x, touchPosition.y, 0}).XY());
  const int last = static_cast<int>(shootPointsList.size()) - 1;
  // Beyond either end the height of the touch doesn't matter. This needs a list that isn't empty
  // and runs from left to right.
  if (point.x < shootPointsList.front()->Position().x) return AimAt(0);
  if (point.x > shootPointsList.back()->Position().x) return AimAt(last);
  int nearest = 0;
  const auto distance = [&](int i) { return Distance(point, Vec3(shootPointsList[i]->Position().XY())); };
  for (int i = 1; i <= last; ++i)
    if (distance(i) <= distance(nearest)) nearest = i;
  AimAt(nearest);
}

void AecadeClownGun::OnRelease(QXTouch* touch) {
  // Touches that didn't start on the gun aren't in the list and are ignored; the hold ends when
  // the last listed finger is lifted.
  if (!std::erase(fingers, touch->fingerId) || !fingers.empty()) return;
  isTouched = false;
  // A tap that was too short for a shot is still owed one.
  owesShot = canShoot && !hasShot;
}

void AecadeClownGun::Update() {
  if (!canShoot) return;
  if (isTouched) {
    // Relies on fingers not being empty while isTouched is set. If the front finger is lifted, the
    // next one in the list takes over the aim.
    if (auto* touch = QXInput::GetTouch(fingers.front())) OnTouching(Vec3(touch->touchPosition));
    addTime += Time::Delta();
  }
  // Held fingers fire once addTime exceeds intervalTime. An owed shot waits only for the time
  // since the last shot: with an interval of 0.5 s and a shot 0.2 s ago, it comes after about 0.3
  // s more.
  if (addTime > intervalTime || (owesShot && Time::Now() - shotAt > intervalTime)) Shoot();
}

void AecadeClownGun::Shoot() {
  hasShot = true;
  owesShot = false;
  addTime = 0;
  shotAt = Time::Now();
  auto* ball = clownBallPool->PopPool<ArcadeClownGunBall>();
  const Vec3 from = shootPoint->Position();
  ball->Owner().SetPosition(from);
  if (auto* renderer = ball->Get<PictureRenderer>()) {  // draws the ball behind the barrel
    renderer->sortingLayer = svgRender->sortingLayer;
    renderer->sortingOrder = svgRender->sortingOrder - 1;
  }
  // The ball's direction runs from originalPoint to the muzzle: from (0, 0) to (1, 2) gives (1,
  // 2), not scaled to length 1. The callback holds a Ref and tests it, as the gun may be gone
  // before the ball is done.
  ball->SetShootState(true, from - originalPoint->Position(), [gun = Ref<AecadeClownGun>(this)](SceneObject* shot) {
    if (gun) gun->OnOnComplete(shot);
  });
  PlaceSounds::Play("Clown_Gun", Owner());
}

void AecadeClownGun::OnOnComplete(SceneObject* ball) { clownBallPool->PushPool(ball); }

void AecadeClownGun::OnDestroy() {
  // The bobbing tween has no end of its own, so it is stopped before the gun goes.
  if (svgRender) tween::Kill(&svgRender->Owner());
  ObjectSortable::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
