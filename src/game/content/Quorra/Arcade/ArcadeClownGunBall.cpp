/*
 * A ball moves and shrinks each frame until it hits a tooth or its time is up, and then hands
 * itself to the callback it was given. The pool restores the size and position of used balls and
 * gives out the one that has waited longest.
 */
#include "game/content/Quorra/Arcade/ArcadeClownGunBall.h"

#include <utility>

#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/content/Quorra/Arcade/ArcadeClownFace.h"
#include "game/core/items/SortedRaycaster.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float Speed = 6, FlightTime = 0.6f, OutOfSight = 0.3f;

}  // namespace

void ArcadeClownGunBall::Describe(Description& d) {
  Component::Describe(d);
  d("raycastMask", raycastMask);
}

void ArcadeClownGunBall::SetShootState(bool state, Vec3 dir, std::function<void(SceneObject*)> callBack) {
  bShoot = state;
  shootDir = dir;
  finishShoot = std::move(callBack);
}

void ArcadeClownGunBall::Update() {
  if (!bShoot) return;
  addTime += Time::Delta();
  Owner().Move(Owner().DirectionToWorld(shootDir * (Time::Delta() * Speed)));
  // The size is 0.5 after 0.15 seconds and 0 after 0.3, but the ball flies on unseen and can still
  // hit until 0.6 seconds.
  const float size = Clamp01(1 - addTime / OutOfSight);  // the ball shrinks, as if it flew into the mouth
  Owner().SetLocalScale({size, size, 1});
  CheckBallHitState();
  if (bShoot && addTime > FlightTime) FinishShoot();
}

void ArcadeClownGunBall::CheckBallHitState() {
  std::vector<ActionArea*> draggingHooverTriggers;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(Owner().Position().XY(), raycastMask, draggingHooverTriggers);
  for (auto* area : draggingHooverTriggers)
    if (auto* tooth = dynamic_cast<ArcadeClownTeeth*>(area)) {
      tooth->OnHitTeeth();
      FinishShoot();
    }
}

// Several teeth can be hit in one check, which calls this more than once. The callback is taken
// out before it runs, so it runs once per shot.
void ArcadeClownGunBall::FinishShoot() {
  addTime = 0;
  bShoot = false;
  if (auto tell = std::exchange(finishShoot, nullptr)) tell(&Owner());
}

void ArcadeClownBallPool::Describe(Description& d) {
  Component::Describe(d);
  d("ballTemplates", ballTemplates);
}

SceneObject* ArcadeClownBallPool::PopPool() {
  if (idleBalls.empty()) return Copy(*ballTemplates[Random::Range(0, static_cast<int>(ballTemplates.size()))], &Owner());
  SceneObject* ball = idleBalls.front();
  idleBalls.erase(idleBalls.begin());
  return ball;
}

// Push a ball once per flight: duplicates aren't checked.
void ArcadeClownBallPool::PushPool(SceneObject* ball) {
  ball->SetParent(&Owner());
  ball->SetLocalPosition({});
  ball->SetLocalScale({1, 1, 1});
  idleBalls.push_back(ball);
}

}  // namespace QX::Vesk::Quorra
