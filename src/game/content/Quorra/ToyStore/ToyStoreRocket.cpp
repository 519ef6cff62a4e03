/*
 * Flies a toy rocket from its pad through random targets to a destination, where it explodes, and
 * brings it back. The pad launches it and hands over three callbacks. Update takes the rocket from
 * Raising to Flying and Exploded, and a timer returns it to StandBy; the callbacks run after the
 * rise, at the explosion and after the reset. The pad uses them to detach the rocket and draw it
 * in front, to shake the plane, and to put everything back. Touches on the pad are off from launch
 * to reset.
 */
#include "game/content/Quorra/ToyStore/ToyStoreRocket.h"

#include <cmath>
#include <numbers>

#include "engine/drawing/Animation.h"
#include "engine/math/Random.h"
#include "engine/objects/Layers.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float RaiseHeight = 3, NearTarget = 1, ExplodeTime = 2, FollowShare = 0.1f;
constexpr float TargetAhead = 3, TargetAside = 5, TargetSpread = 5;
constexpr int MostDraws = 200;
constexpr float Degrees = 180 / std::numbers::pi_v<float>;

// Depth is ignored, so a target counts as reached from less than 1 unit away in x and y. The rise
// therefore ends after about 2 of its 3 units.
bool IsNear(Vec3 a, Vec3 b) { return (a - b).XY().Length() < NearTarget; }

Vec3 Step(Vec3 from, Vec3 to, float length) {
  const Vec3 way = to - from;
  return way.Length() <= length ? to : from + way.Normalized() * length;
}

Vec3 RandomPointInSphere(float radius) {
  Vec3 point;
  // Draws from the cube around the sphere until a point falls inside, which about 52% of draws do
  // (pi / 6). This spreads the points evenly over the sphere.
  do point = {Random::Range(-1.0f, 1.0f), Random::Range(-1.0f, 1.0f), Random::Range(-1.0f, 1.0f)};
  while (point.Length() > 1);
  return point * radius;
}

}  // namespace

void ToyStoreRocketFlyArea::Describe(Description& d) { Component::Describe(d); }

bool ToyStoreRocketFlyArea::IsInFlyArea(Vec3 position) const {
  std::vector<ToyStoreRocketFlyArea*> found;
  return SortedRaycaster<ToyStoreRocketFlyArea>::RaycastForwardUnsorted(position.XY(), LayerMask{}, found);
}

void ToyStoreRocket::Describe(Description& d) {
  Component::Describe(d);
  d("sortedRendererController", sortedRendererController)("fire", fire)("explode", explode)("maxSpeed", maxSpeed);
  d("maxAngularSpeed", maxAngularSpeed)("acceleration", acceleration)("minFlyTime", minFlyTime)("maxFlyTime", maxFlyTime);
  d("flyArea", flyArea)("destination", destination)("model", model)("animator", animator)("seat", seat);
}

void ToyStoreRocket::Launch(Callback raiseCallback, Callback explodeCallback, Callback resetCallback) {
  // Ignores a launch during a flight, for example when the pad was tapped in the countdown after a
  // passenger sat down.
  if (state != State::StandBy) return;
  RaiseDelegate = std::move(raiseCallback);
  ExplodeDelegate = std::move(explodeCallback);
  ResetDelegate = std::move(resetCallback);
  state = State::Raising;
  home = Position();
  currentVelocity = {};
  forwardSpeed = rotateSpeed = flyTime = 0;
  // Keeps the random range in order: with a minimum of 10 and a maximum of 0, the maximum becomes
  // 20.
  if (maxFlyTime < minFlyTime) maxFlyTime = minFlyTime * 2;
  flyToEndPositionTIme = Random::Range(minFlyTime, maxFlyTime);
  targetPosition = Position() + Vec3(0, RaiseHeight, 0);
  pointer = Position();
  animator->Restart();
  if (fire) fire->Play(0);
  PlaceSounds::Play("ToyStore_Rocket_Launch", Owner());
  if (!flySoundID) flySoundID = PlaceSounds::Play("ToyStore_Rocket_Fly", Owner());
}

void ToyStoreRocket::Update() {
  if (state == State::StandBy) return;
  flyTime += Time::Delta();
  if (state == State::Exploded && HasRider()) return GlideHome();
  MoveTowardsTargetPosition();
  if (IsNear(Position(), targetPosition)) OnReachTarget();
}

void ToyStoreRocket::MoveTowardsTargetPosition() {
  const float dt = Time::Delta();
  forwardSpeed += Clamp(maxSpeed - forwardSpeed, -acceleration * dt, acceleration * dt);
  targetVelocity = (targetPosition - pointer).Normalized() * forwardSpeed;
  // The velocity changes by at most acceleration * dt, so the pointer flies curves instead of
  // corners. The rocket trails it, covering a tenth of the gap in each call.
  currentVelocity = Step(currentVelocity, targetVelocity, acceleration * dt);
  pointer = pointer + currentVelocity * dt;
  Owner().SetPosition(Position() + (pointer - Position()) * FollowShare);

  const Vec3 way = (pointer - Position()).Normalized();
  if (way.Length() <= 0) return;
  const Vec3 up = Owner().Up();
  // Rounding can push the dot product just past 1, where acos gives NaN, hence the clamp. The
  // further the nose is off course, the faster it turns: at 90 degrees, with half of
  // maxAngularSpeed.
  rotateSpeed = std::acos(Clamp(up.x * way.x + up.y * way.y, -1, 1)) * Degrees / 180 * maxAngularSpeed;
  const Vec3 turned = Step(up, way, rotateSpeed * dt);
  // At angle 0 the rocket points up, which atan2 calls 90 degrees, so 90 is subtracted. Flying
  // right gives -90.
  Owner().SetAngle(std::atan2(turned.y, turned.x) * Degrees - 90);
}

bool ToyStoreRocket::HasRider() const { return seat && !seat->PossessedObjects().empty(); }

void ToyStoreRocket::GlideHome() {
  constexpr float Share = 0.05f;  // share of the remaining way that the rocket covers in each step
  Owner().SetPosition(Position() + (home - Position()) * Share);
  const Vec3 up = Owner().Up() + (Vec3{0, 1, 0} - Owner().Up()) * Share;
  Owner().SetAngle(std::atan2(up.y, up.x) * Degrees - 90);
}

// The rise leaves the old target in place, so a later Update comes back here as Flying and picks
// the next one. In the Exploded state nothing happens, which keeps the rocket from exploding
// twice.
void ToyStoreRocket::OnReachTarget() {
  if (state == State::Raising) OnReachRaiseUpPosition();
  else if (state == State::Flying && IsNear(Position(), destination->Position())) Explode();
  else if (state == State::Flying) targetPosition = NewTarget();
}

void ToyStoreRocket::OnReachRaiseUpPosition() {
  state = State::Flying;
  if (RaiseDelegate) RaiseDelegate();
}

Vec3 ToyStoreRocket::NewTarget() const {
  if (FlyToEndPosition()) return destination->Position();
  // A draw lies 3 units ahead and 5 to one side, shifted by up to 5 more, and is kept only inside
  // the fly area. Without a fly area all draws fail and the rocket heads for the destination.
  for (int i = 0; i < MostDraws; ++i) {
    const float side = Random::Value() > 0.5f ? -1 : 1;
    Vec3 spread = RandomPointInSphere(TargetSpread);
    spread.z = 0;
    const Vec3 target = Position() + Owner().Up() * TargetAhead + Owner().Right() * (TargetAside * side) + spread;
    if (IsInFlyArea(target)) return target;
  }
  return destination->Position();  // the rocket is too far away from the fly area
}

void ToyStoreRocket::Explode() {
  state = State::Exploded;
  animator->Stop();
  if (fire) fire->Stop();
  if (explode) explode->Play(0);
  if (ExplodeDelegate) ExplodeDelegate();
  // An empty rocket has vanished after 0.3 seconds, well before the reset at 2 seconds.
  if (!HasRider()) tween::Scale(model, Vec3(), 0.2f).SetDelay(0.1f);
  PlaceSounds::Play("ToyStore_Rocket_Fireworks", Owner());
  if (flySoundID) PlaceSounds::Stop(*flySoundID);
  flySoundID.reset();
  InvokeExtensions::Invoke(this, [this] { OnExplodeFinish(); }, ExplodeTime);
}

void ToyStoreRocket::OnExplodeFinish() {
  // StandBy comes before the callback, so the pad takes touches again only when Launch accepts
  // them.
  Reset();
  if (ResetDelegate) ResetDelegate();
}

void ToyStoreRocket::Reset() {
  animator->progress = 0;
  animator->UpdateMesh();
  tween::Scale(model, 1, 0.3f).SetEase(Ease::OutBack);
  state = State::StandBy;
  PlaceSounds::Play("ToyStore_Rocket_Land", Owner());
}

void ToyStoreRocket::OnDestroy() { tween::Kill(model.Get()); }

void ToyStoreRocketInteract::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("receiver", receiver)("rocket", rocket)("plane", plane);
}

void ToyStoreRocketInteract::Initialize() {
  SaveableObjectStatic::Initialize();
  receiver->OnTouchAndRelease.AddOnce(this, &ToyStoreRocketInteract::HandleOnTouch);
  rocket->Initialize();
  rocketOriginalPosition = rocket->Position();
}

void ToyStoreRocketInteract::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  constexpr float Countdown = 0.8f;  // seconds between sitting down in the rocket and its launch
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  // Passengers restored while the place opens must not set off the rocket.
  if (area == rocket->Seat() && !IsPlaceOpening()) InvokeExtensions::Invoke(this, [this] { LaunchRocket(); }, Countdown);
}

void ToyStoreRocketInteract::ToggleTouch(bool on) { receiver->Get<Collider2D>()->SetEnabled(on); }

void ToyStoreRocketInteract::LaunchRocket() {
  rocket->Launch([this] { OnRocketRaiseUp(); }, [this] { OnRocketExplode(); }, [this] { OnRocketReset(); });
  ToggleTouch(false);
}

void ToyStoreRocketInteract::OnRocketRaiseUp() {
  rocket->Owner().SetParent(nullptr);
  rocket->SetRendererLayerAndOrder(SortingLayers::Find(SortedRendererStaticValues::SortingLayerFrontPlan), 0);
  SortOwnedAreas();
}

void ToyStoreRocketInteract::OnRocketExplode() {
  if (plane) plane->CrossFade("ToyStore_Plane_Shake", 0.3f);
}

void ToyStoreRocketInteract::OnRocketReset() {
  auto& object = rocket->Owner();
  object.SetParent(&Owner());
  if (sortedRendererController)
    rocket->SetRendererLayerAndOrder(sortedRendererController->GetBottomSortingLayerValue(), sortedRendererController->GetBottomOrderInLayer());
  // The glide home only comes close to the pad, and an empty rocket is still far away, so both are
  // put exactly in place here.
  object.SetPosition(rocketOriginalPosition);
  object.SetAngle(0);
  SortOwnedAreas();
  ToggleTouch(true);
}

}  // namespace QX::Vesk::Quorra
